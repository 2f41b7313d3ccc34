/*
 * Disables the selected key and lists those that are disabled already. The button and the list
 * share one field of the store, the single selected key: a click in the list selects a key there,
 * and its cell is then drawn as pressed.
 */
import { BasicKeyCell } from '@/keyboards/BasicKeyCell'
import { keyNameOf } from '@/keyboards/binding-text'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useMultilingualKeyText } from '@/kit/key-texts'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 禁用按键, 禁用按键列表 } from '@/store/keys/remap'
import { dropPicks, reset_键盘状态_UI层, 更新键盘_选中状态 } from '@/store/keys/selection'
import { onceRead } from '../key-request'
import { HalvedPanel } from './HalvedPanel'
import css from './remap.module.css'

/**
 * Disabling gets the store and no code, so the selection may be reset only afterwards.
 */
function disableSelected(): void {
  禁用按键(appStore)
  reset_键盘状态_UI层(appStore)
}

/**
 * Selects a key from the list instead of from the keyboard, so it has to bring the keyboard's
 * selected state along itself. What was picked for the key before is dropped, so that it isn't
 * applied to this one.
 */
function select(code: string): void {
  appStore.当前选中按键_单键 = code
  更新键盘_选中状态(appStore, code)
  dropPicks(appStore)
  appStore.改键_显示高亮 = false
}

function DisableButton() {
  const code = useStoreValue(store => store.当前选中按键_单键)
  return <StandardButton text={getString('禁用按键')} disabled={!code} onClick={disableSelected} />
}

/** The keys that do nothing now; a selected one can be restored. */
function DisabledKeys() {
  const codes = useStoreValue(禁用按键列表)
  const selected = useStoreValue(store => store.当前选中按键_单键)
  // An empty list proves nothing until the layer is read, so until then this is the reason to
  // wait.
  const none = useStoreValue(store => onceRead(store, '没有禁用的按键'))
  // A code with no label here, or an empty one, is shown by its name from keyNameOf.
  const { multilingualKeyCodeToDisplayText_wrap: labels } = useMultilingualKeyText()
  if (!codes.length) return <p className={css.hint}>{getString(none)}</p>
  return (
    <ChoiceGroup label={getString('当前禁用项')} className={css.keys}>
      {codes.map(code => (
        <BasicKeyCell
          key={code}
          text={labels[code] || keyNameOf(appStore, code)}
          press={code === selected}
          onClick={() => select(code)}
        />
      ))}
    </ChoiceGroup>
  )
}

export default function DisableKeyPanel() {
  const explanation = [
    getString('禁用按键说明文本_1'),
    getString('禁用按键说明文本_2'),
    getString('禁用按键说明文本_3'),
  ]
  return (
    <HalvedPanel title={getString('禁用按键')} explanation={explanation} button={<DisableButton />}>
      <h3>{getString('当前禁用项')}</h3>
      <DisabledKeys />
    </HalvedPanel>
  )
}
