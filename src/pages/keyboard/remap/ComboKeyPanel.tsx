/*
 * Keeps the combination in the store, not in the component. A click goes through pickKey, which
 * puts a new list there; that list, read back here, gives the text in the header, the marked cells
 * and the limit on further picks.
 */
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 设置改键 } from '@/store/keys/remap'
import { KeyChoices } from './KeyChoices'
import { canPick, onOneLine, pickKey } from './picks'
import { RemapForm } from './RemapForm'
import { SwapButton } from './SwapButton'

/** Gives the selected key one to three keys, which it then presses together. */
export function ComboKeyPanel() {
  const { all } = useMultilingualKeyCells().multilingualKeyCodeCellText
  // While this is empty, the joined text is '', which RemapForm takes as nothing picked.
  const picked = useStoreValue(store => store.改键_组合键列表_全局)
  return (
    <RemapForm
      picked={picked.map(code => onOneLine(all[code])).join(' + ')}
      hint={getString('组合键最多可选择3个字符')}
      tools={<SwapButton />}
      onConfirm={() => 设置改键(appStore, '组合键')}
    >
      <KeyChoices
        columns={[10, 11]}
        shrinks
        picked={picked}
        canPick={code => canPick(picked, code)}
        onPick={code => pickKey(appStore, code)}
      />
    </RemapForm>
  )
}
