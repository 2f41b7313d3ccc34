/*
 * Lets the user turn the selected key into a toggle for a combination of keys, either held down or
 * repeated. Clicks, typed keys and the two kind buttons all edit one draft in the app store, and
 * the component draws itself from that draft. The page hook fills the draft from the selected key
 * and answers that key, on which the controls depend. Confirming hands the device write to
 * confirmKey, which decides whether it may run.
 */
import { ChoiceButton } from '@/kit/ChoiceButton'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import {
  handleClick_高级键_切换开关_组合键,
  typedInto,
  同步到界面_高级键_切换开关,
  同步到设备_高级键_长按连点_TGL,
} from '@/store/keys/advanced-keys'
import { appStore } from '@/store/app-store'
import { AdvancedKeyShell } from './AdvancedKeyShell'
import css from './advanced.module.css'
import { confirmKey } from './confirm'
import { AdvancedKeyCell, DksFunctionKeyCell } from './KeyCells'
import { useAdvancedPage, useTypedKeys } from './use-advanced-page'

const kinds = ['长按', '连点'] as const

/**
 * Takes the key cells that are clicked in the shell, while typed keys go through the function
 * below.
 */
const pick = (code: string) => handleClick_高级键_切换开关_组合键(appStore, code)

function type(code: string): void {
  const page = appStore.state_高级键_切换开关
  // The result replaces the whole combination, so typedInto alone decides how a code joins those
  // already there.
  page.组合键 = typedInto(page.组合键, code)
}

/**
 * Tab ends up here through useTypedKeys. With two kinds a flip is enough: 长按 becomes 连点, and the
 * next Tab brings 长按 back.
 */
function changeKind(): void {
  const page = appStore.state_高级键_切换开关
  page.类型 = page.类型 === '长按' ? '连点' : '长按'
}

/**
 * The answer can be dropped because confirmKey itself tells the user when it refuses or the write
 * fails.
 */
const confirm = () => void confirmKey(appStore, 同步到设备_高级键_长按连点_TGL)

/** A key that starts something with one press and ends it with the next. */
export function TglPage() {
  const selected = useAdvancedPage('切换开关', 同步到界面_高级键_切换开关)
  const { 类型: kind, 组合键: codes } = useStoreValue(store => store.state_高级键_切换开关)
  // Shared with the page hook, which clears it on a typed key and on leaving; a successful
  // confirmKey clears it too.
  const isChoosing = useStoreValue(store => store.isHighlightKeyCells)
  // Without a selected key the listener is off, so typing can't fill a combination that belongs to
  // no key.
  useTypedKeys(selected !== null, type, changeKind)
  return (
    <AdvancedKeyShell
      picked={codes}
      canConfirm={selected !== null && codes.length > 0}
      onPick={pick}
      onConfirm={confirm}
    >
      <div className={css.key}>
        <AdvancedKeyCell />
        <p>
          <b>{getString('切换开关文本1')}</b>
          {getString('切换开关文本2')}
        </p>
        <div className={css.toggle}>
          <ChoiceGroup className={css.kinds}>
            {kinds.map(name => (
              <ChoiceButton
                key={name}
                isCurrent={name === kind}
                disabled={!selected}
                onClick={() => (appStore.state_高级键_切换开关.类型 = name)}
              >
                {getString(name)}
              </ChoiceButton>
            ))}
          </ChoiceGroup>
          <DksFunctionKeyCell
            label={getString('组合键')}
            codes={codes}
            isSelected={isChoosing}
            disabled={!selected}
            onClick={() => (appStore.isHighlightKeyCells = !isChoosing)}
          />
        </div>
      </div>
    </AdvancedKeyShell>
  )
}
