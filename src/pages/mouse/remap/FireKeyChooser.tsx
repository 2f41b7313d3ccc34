/*
 * Chooses what the fire key repeats: a mouse button from the upper list or a keyboard key from the
 * lower ones. Both kinds of click end in choose, which writes 火力键 in the store and then closes;
 * the back button closes without writing.
 */
import { setFields } from '@/common/set-fields'
import IconBack from '~icons/mingcute/left-line'
import { mouseFunctionTable } from '@/device/codec/key-action-tables'
import type { KeyCode } from '@/device/core/special-key-code'
import { SpecialKeyCell } from '@/keyboards/SpecialKeyCell'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { KeyChoices, PickList } from '@/pages/keyboard/remap/KeyChoices'
import { appStore } from '@/store/app-store'
import { functionIcons } from '@/templates/icons'
import css from './remap.module.css'

/**
 * The names are keys of mouseFunctionTable and functionIcons too, so a new one needs an entry in
 * both.
 */
const buttons = ['鼠标左键', '鼠标右键', '鼠标前进', '鼠标后退', '鼠标滚轮点击'] as const

/** Takes the place of its tab until a key or button is chosen that is to be pressed again and again. */
export function FireKeyChooser({ onClose }: { onClose: () => void }) {
  const { 选中的按键: key, 选中的鼠标按键: button } = useStoreValue(store => store.state_鼠标改键.火力键)
  // At least one of the two is null at each call, so a key replaces a button and the other way
  // round. A click on the current button passes null for both and leaves no choice; a click on the
  // picked key keeps it.
  const choose = (选中的按键: string | null, 选中的鼠标按键: KeyCode | null) => {
    setFields(appStore.state_鼠标改键.火力键, { 选中的按键, 选中的鼠标按键 })
    onClose()
  }
  return (
    <div className={css.chooser} data-scrolls>
      <header>
        <button type="button" aria-label={getString('返回')} autoFocus onClick={onClose}>
          <IconBack />
        </button>
        <h2>{getString('火力键')}</h2>
      </header>
      <PickList title={getString('鼠标按键')} columns={10}>
        {buttons.map(name => (
          <SpecialKeyCell
            key={name}
            type={name}
            icon={functionIcons[name]}
            isCurrent={mouseFunctionTable[name] === button}
            onClick={() => choose(null, mouseFunctionTable[name] === button ? null : mouseFunctionTable[name])}
          />
        ))}
      </PickList>
      <KeyChoices columns={[16, 16]} picked={key ? [key] : []} onPick={code => choose(code, null)} />
    </div>
  )
}
