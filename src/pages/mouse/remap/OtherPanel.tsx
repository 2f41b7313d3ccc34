/*
 * Holds two things for the selected button: a fire key with its interval and count, and a way to
 * disable the button. The fire key's values lie in 火力键 in the store, which FireKeyChooser writes
 * too, so the text in the header follows a choice made there. isChoosing swaps the whole form for
 * the chooser and back, while OtherPanel itself stays mounted.
 */
import { useState } from 'react'
import { setFields } from '@/common/set-fields'
import { mouseFunctionOf } from '@/device/codec/key-action-tables'
import { useMultilingualKeyCells } from '@/kit/key-texts'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { TextAround } from '@/kit/TextAround'
import { getString, joined } from '@/languages/strings'
import { onOneLine } from '@/pages/keyboard/remap/picks'
import { appStore } from '@/store/app-store'
import { showFireKey } from '@/store/mouse/mouse-picks'
import { selectedButton, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { FireKeyChooser } from './FireKeyChooser'
import { MouseForm } from './MouseForm'
import css from './remap.module.css'
import { usePicksOfButton } from './use-mouse-buttons'

/**
 * Holds for the interval in milliseconds as well as for the count.
 */
const range = { min: 1, max: 255 }

/** The key or button that is pressed again and again, in words. */
function useFireKeyName(): string {
  // A key goes before a mouse button, and a code without a text is shown as itself.
  const { all } = useMultilingualKeyCells().multilingualKeyCodeCellText
  const { 选中的按键: key, 选中的鼠标按键: button } = useStoreValue(store => store.state_鼠标改键.火力键)
  return key ? onOneLine(all[key] ?? key) : getString(mouseFunctionOf(button) ?? '')
}

/**
 * isBack puts the focus on the button that opened the chooser, which was unmounted meanwhile and
 * so could not keep it.
 */
function FireKey({ isBack, onChoose }: { isBack: boolean; onChoose: () => void }) {
  const fire = useStoreValue(store => store.state_鼠标改键.火力键)
  const isSelected = useStoreValue(store => Boolean(selectedButton(store)))
  // Takes only the fields to change, so that a new interval leaves the count and the chosen key as
  // they are.
  const set = (change: Partial<typeof fire>) => setFields(appStore.state_鼠标改键.火力键, change)
  return (
    <section>
      <h3>{getString('火力键')}</h3>
      <p className={css.hint}>{getString('火力键说明')}</p>
      <div className={css.fire}>
        <span>
          {getString('连续按下的按键')}
          <button type="button" className={css.fireKey} aria-pressed={isSelected} autoFocus={isBack} onClick={onChoose}>
            {useFireKeyName() || <i>{getString('选择')}</i>}
          </button>
        </span>
        <label>
          {getString('间隔')}
          <NumberStepperInput
            label={`${getString('间隔')} (ms)`}
            value={fire.间隔}
            range={range}
            onChange={间隔 => set({ 间隔 })}
          />
          ms
        </label>
        <label>
          {getString('循环')}
          <TextAround text={getString('{count}次')}>
            <NumberStepperInput
              label={getString('循环')}
              value={fire.次数}
              range={range}
              onChange={次数 => set({ 次数 })}
            />
          </TextAround>
        </label>
      </div>
    </section>
  )
}

/**
 * Acts at once on a click by setting 禁用按键, without making a pick first.
 */
function DisableButton() {
  const isSelected = useStoreValue(store => Boolean(selectedButton(store)))
  return (
    <section>
      <h3>{getString('禁用鼠标按键')}</h3>
      <ol className={css.explanation}>
        <li>{getString('禁用鼠标说明文本_1')}</li>
        <li>{getString('禁用鼠标说明文本_2')}</li>
        <li>{getString('禁用按键说明文本_3')}</li>
      </ol>
      <StandardButton
        text={getString('禁用鼠标按键')}
        disabled={!isSelected}
        onClick={() => 设置改键_鼠标(appStore, '禁用按键')}
      />
    </section>
  )
}

/** Lets the selected button press a key again and again, or do nothing. */
export function OtherPanel() {
  // Undefined until the chooser is first opened, true while it is open, false after it has closed.
  // Only false moves the focus back, so opening the tab does not take it.
  const [isChoosing, setChoosing] = useState<boolean>()
  const picked = useFireKeyName()
  // Has to stand before the early return: React needs the same hooks at each render, and the picks
  // stay tied to the button while the chooser is open.
  usePicksOfButton(showFireKey)
  if (isChoosing) return <FireKeyChooser onClose={() => setChoosing(false)} />
  return (
    <MouseForm picked={picked && joined(getString('火力键'), getString('：'), picked)} hint={getString('请选择功能')}>
      <FireKey isBack={isChoosing === false} onChoose={() => setChoosing(true)} />
      <DisableButton />
    </MouseForm>
  )
}
