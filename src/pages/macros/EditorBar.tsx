/*
 * Draws the toolbar above the macro's events: recording, taking in a single press, fixed pauses
 * and saving. What the buttons show is read from 宏编辑 in the store and from macroEditor, and their
 * clicks go back to macroEditor, so that the bar keeps no recording state of its own. The value of
 * isRecord decides what can be used: 'start' marks the first button and 'single' the second, while
 * the fixed pause and saving need 'stop'.
 */
import { type KeyboardEvent, useState } from 'react'
import IconTap from '~icons/mingcute/finger-tap-line'
import IconRecord from '~icons/mingcute/play-circle-line'
import IconSave from '~icons/mingcute/save-2-line'
import IconStop from '~icons/mingcute/stop-circle-line'
import { onFirstClick } from '@/kit/first-click'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import { useStoreValue } from '@/kit/render-hooks'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { macroEditor } from './macro-editor'
import css from './MacroPage.module.css'

/**
 * The place in the list is the state: the text at 0 shows while isRecording is false, the one at 1
 * while it is true, so the order matters.
 */
const recordTexts = ['开始录制', '停止录制'] as const
/**
 * The keys by which a browser clicks a focused button.
 */
const pressingKeys = ['Space', 'Enter', 'NumpadEnter']

/** A key that is held down would start and stop again and again. */
const ignoreRepeats = (event: KeyboardEvent) => event.repeat && event.preventDefault()

/**
 * A click during a recording goes to save(), which ends the recording as well as storing it.
 */
function RecordButton({ isRecording, isBusy }: { isRecording: boolean; isBusy: boolean }) {
  // The click that a key makes doesn't say which key it was, so the key is remembered here on its
  // way down. It is handed to record() only when the click has no detail; after a click of the
  // mouse, an older key left in this state is passed over.
  const [key, setKey] = useState<string>()
  const onKeyDown = (event: KeyboardEvent) => {
    ignoreRepeats(event)
    if (pressingKeys.includes(event.code)) setKey(event.code)
  }
  return (
    <button
      type="button"
      className={css.record}
      aria-pressed={isRecording}
      data-records
      onKeyDown={onKeyDown}
      {...usedIf(
        !isBusy,
        // A click that a key makes has no detail.
        onFirstClick(({ detail }) =>
          isRecording ? void macroEditor.save() : macroEditor.record(detail ? undefined : key),
        ),
      )}
    >
      {isRecording ? <IconStop /> : <IconRecord />}
      {/* As wide as the longer of the two, so that the tools beside it stay in their places. */}
      <span>
        {recordTexts.map((text, index) => (
          <span key={text} hidden={isRecording !== Boolean(index)}>
            <span>{getString(text)}</span>
          </span>
        ))}
      </span>
    </button>
  )
}

/**
 * Both controls write straight to the store. The length can be changed only while the switch is
 * on, but it stays visible and keeps its value when the switch is off.
 */
function FixedDelay({ disabled }: { disabled: boolean }) {
  const { isFixed, fixedTime } = useStoreValue(store => store.宏编辑)
  return (
    <div className={css.delay}>
      <span>{getString('固定延迟')}</span>
      <ToggleSwitch
        label={getString('固定延迟')}
        value={isFixed}
        disabled={disabled}
        onChange={value => void (appStore.宏编辑.isFixed = value)}
      />
      <NumberStepperInput
        label={`${getString('固定延迟')} (ms)`}
        value={fixedTime}
        range={{ min: 1, max: 65535 }}
        disabled={disabled || !isFixed}
        onChange={value => void (appStore.宏编辑.fixedTime = value)}
      />
      <span>ms</span>
    </div>
  )
}

export function EditorBar() {
  const state = useStoreValue(store => store.宏编辑.isRecord)
  const isBusy = useStoreValue(() => macroEditor.isBusy)
  const isOpen = useStoreValue(store => Boolean(store.currentSelectMacro))
  const isUnsaved = useStoreValue(() => macroEditor.isUnsaved)
  // While a press is awaited, the same button calls end() and so takes the request back.
  const isWaiting = state === 'single'
  return (
    <div role="toolbar" className={css.bar}>
      <RecordButton isRecording={state === 'start'} isBusy={isBusy} />
      <button
        type="button"
        aria-pressed={isWaiting}
        onKeyDown={ignoreRepeats}
        {...usedIf(
          !isBusy,
          onFirstClick(() => (isWaiting ? macroEditor.end() : macroEditor.awaitPress())),
        )}
      >
        <IconTap />
        <span>{getString('单次录入')}</span>
      </button>
      <FixedDelay disabled={state !== 'stop'} />
      <button
        type="button"
        className={css.save}
        data-unsaved={isUnsaved}
        {...usedIf(!isBusy && isOpen && state === 'stop', () => void macroEditor.save())}
      >
        <IconSave />
        <span>{getString('保存')}</span>
      </button>
    </div>
  )
}
