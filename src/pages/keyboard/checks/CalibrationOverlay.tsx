import { type CSSProperties, useEffect, useId, useRef, useState } from 'react'
import { stateChanged, tell } from '@/device/core/subjects'
import { after, until } from '@/common/waiting'
import { calibratedKeys } from '@/keyboards/calibrated-keys'
import { KeyboardView } from '@/keyboards/KeyboardView'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { useStoreValue } from '@/kit/render-hooks'
import { SpokenStatus } from '@/kit/SpokenStatus'
import { useHeldEscape } from '@/kit/use-held-escape'
import { useKeyListener } from '@/kit/use-key-listener'
import { useModal } from '@/kit/use-modal'
import { fillIn, getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { endCalibration, restartCalibration } from '@/store/keys/calibration'
import { layoutOfDevice } from '@/store/keys/device-layout'
import css from './calibration.module.css'

/** Milliseconds that a keyboard needs to end its calibration. */
const END_TIME = 1000
/** One that is asleep or out of reach ends it much later, when nobody waits for the word any more. */
const LONGEST_END = 10_000

interface StartDialogProps {
  text: string
  textId: string
  onClose: () => void
  onStart: () => void
}

/** Waits until the keyboard is ready. */
function StartDialog({ text, textId, onClose, onStart }: StartDialogProps) {
  const isReady = useStoreValue(store => store.getCurrentDevice().磁轴.磁轴按键校准事件 === 'ing_调用中', true)
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') onClose()
    if (key === 'Enter' && isReady) onStart()
  }
  useKeyListener({ isLayer: true, preventDefault: false, onKeyDown })
  return (
    <section className={css.start}>
      <h1>{getString('行程校准弹窗标题')}</h1>
      <p id={textId}>{text}</p>
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton disabled={!isReady} onClick={onStart}>
          {getString(isReady ? '开始校准' : '正在启动行程校准')}
        </DialogConfirmButton>
      </DialogButtonRow>
    </section>
  )
}

/** The white ground is about as wide on all sides. */
const shapeOf = ({ width, height }: KeyMappingUiInfo) => (width + 70) / (height + 70)

const keysOf = (picture?: KeyMappingUiInfo) =>
  Object.keys(appStore.keyboardState.keys).filter(code => picture?.layout[code]?.type === 'key')

interface FinishButtonProps {
  keys: string[]
  /** By radio nobody knows which keys are done. */
  counts: boolean
  onClick: () => void
}

/** Its keys do nothing else while they are pressed for their calibration. Once all are done, they end it too. */
function FinishButton({ keys, counts, onClick }: FinishButtonProps) {
  const button = useRef<HTMLButtonElement>(null)
  const total = keys.length
  const done = useStoreValue(store => keys.filter(code => store.calibratedKeyCodeSet.has(code)).length, true)
  const isDone = done === total
  const holdEscape = useHeldEscape(onClick)
  const onKeyDown = (event: KeyboardEvent) => {
    holdEscape(event)
    // The last key may still be held.
    if (isDone && !event.repeat && [' ', 'Enter'].includes(event.key)) onClick()
  }
  useKeyListener({ isLayer: true, onKeyDown, onKeyUp: holdEscape })
  useEffect(() => {
    if (isDone) button.current!.focus()
  }, [isDone])
  return (
    <>
      {counts && <output>{fillIn(getString('{total}个按键已校准{done}个'), { done, total })}</output>}
      <DialogConfirmButton ref={button} onClick={onClick}>
        {getString('完成校准')}
      </DialogConfirmButton>
      <small aria-hidden>{getString('不用鼠标时，按住Esc一秒可完成校准')}</small>
    </>
  )
}

/** Lets the keyboard learn the whole way of its keys, each of which fills as it is pressed. */
export default function CalibrationOverlay() {
  const dialog = useRef<HTMLDialogElement>(null)
  // The keyboard that is calibrated: another one may be in view when it has ended that.
  const [device] = useState(() => appStore.getCurrentDevice())
  // On their own the keys show no selection.
  const [picture] = useState(() => layoutOfDevice(device))
  const [isStarted, setStarted] = useState(false)
  const isByRadio = device.deviceType.connect !== 'usb'
  const text = getString(isByRadio ? '行程校准提示文本_无线模式' : '行程校准提示文本_有线模式')
  const textId = useId()
  useModal(dialog)
  const end = () => endCalibration(device)
  const start = () => {
    restartCalibration(appStore, device)
    setStarted(true)
    // A key that is pressed for its calibration must not press the button that was clicked.
    dialog.current!.focus()
  }
  const finish = () => {
    const isAnyDone = isByRadio || appStore.calibratedKeyCodeSet.size > 0
    end()
    appStore.isLoading = true
    after(END_TIME, () => {
      appStore.isLoading = false
      stateChanged()
    })
    void until(() => !device.磁轴.磁轴按键校准页面是否开启, LONGEST_END).then(hasEnded => {
      if (hasEnded && isAnyDone && device.isOnline) tell('success', '行程校准已完成')
    })
  }
  return (
    <dialog
      ref={dialog}
      className={css.overlay}
      closedby="none"
      tabIndex={-1}
      aria-label={getString('行程校准弹窗标题')}
      aria-describedby={isStarted ? undefined : textId}
    >
      <p role="status">{isStarted && text}</p>
      <SpokenStatus>{isStarted && getString('不用鼠标时，按住Esc一秒可完成校准')}</SpokenStatus>
      <div className={css.keyboard} style={{ '--shape': picture ? shapeOf(picture) : 3 } as CSSProperties}>
        {!isByRadio && (
          <div>
            {/* What was pressed before the start doesn't count. */}
            <KeyboardView {...calibratedKeys} look={isStarted ? calibratedKeys.look : undefined} info={picture} />
          </div>
        )}
      </div>
      <footer>{isStarted && <FinishButton keys={keysOf(picture)} counts={!isByRadio} onClick={finish} />}</footer>
      {!isStarted && <StartDialog text={text} textId={textId} onClose={end} onStart={start} />}
    </dialog>
  )
}
