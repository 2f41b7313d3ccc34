import { BasicKeyCell } from '@/keyboards/BasicKeyCell'
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 设置改键 } from '@/store/keys/remap'
import { canPick, onOneLine, pickKey } from './picks'
import { PickList, RemapForm } from './RemapForm'
import { SwapButton } from './SwapButton'

interface KeyCellsProps {
  labels: [code: string, label: string][]
  picked: string[]
}

const KeyCells = ({ labels, picked }: KeyCellsProps) =>
  labels.map(([code, text]) => (
    <BasicKeyCell
      key={code}
      text={text}
      press={picked.includes(code)}
      disabled={!canPick(picked, code)}
      onClick={() => pickKey(appStore, code)}
    />
  ))

/** Gives the selected key one to three keys, which it then presses together. */
export function ComboKeyPanel() {
  const { basic, extended, all } = useMultilingualKeyCells().multilingualKeyCodeCellText
  const picked = useStoreValue(store => store.改键_组合键列表_全局)
  const basicLabels = Object.entries(basic).map(([code, label]): [string, string] => [code, onOneLine(label)])
  return (
    <RemapForm
      picked={picked.map(code => onOneLine(all[code])).join(' + ')}
      hint={getString('组合键最多可选择3个字符')}
      tools={<SwapButton />}
      onConfirm={() => 设置改键(appStore, '组合键')}
    >
      <PickList title={getString('基本字符')} columns={10} shrinks>
        <KeyCells labels={basicLabels} picked={picked} />
      </PickList>
      <PickList title={getString('拓展字符')} columns={11} shrinks>
        <KeyCells labels={Object.entries(extended)} picked={picked} />
      </PickList>
    </RemapForm>
  )
}
