/*
 * Turns clicks on keys into a list in the store and shows that list, joined with plus signs, above
 * the choices. pickKey changes the list, canPick closes keys against what is already picked, and
 * usePicksOfButton takes showCombination so that the picks follow the selected button.
 */
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { KeyChoices } from '@/pages/keyboard/remap/KeyChoices'
import { canPick, onOneLine, pickKey } from '@/pages/keyboard/remap/picks'
import { appStore } from '@/store/app-store'
import { showCombination } from '@/store/mouse/mouse-picks'
import { MouseForm } from './MouseForm'
import { usePicksOfButton } from './use-mouse-buttons'

/** Lets the selected button press one to three keys together. */
export function ComboPanel() {
  // A code without a text here is shown as itself.
  const { all } = useMultilingualKeyCells().multilingualKeyCodeCellText
  const picked = useStoreValue(store => store.改键_组合键列表_全局)
  usePicksOfButton(showCombination)
  return (
    <MouseForm
      picked={picked.map(code => onOneLine(all[code] ?? code)).join(' + ')}
      hint={getString('组合键最多可选择3个字符')}
    >
      <KeyChoices
        columns={[16, 16]}
        picked={picked}
        canPick={code => canPick(picked, code)}
        onPick={code => pickKey(appStore, code)}
      />
    </MouseForm>
  )
}
