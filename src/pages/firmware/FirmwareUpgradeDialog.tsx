import { useEffect, useId, useLayoutEffect, useRef, useState } from 'react'
import { setFields } from '@/common/set-fields'
import IconDone from '~icons/mingcute/check-circle-line'
import IconFailed from '~icons/mingcute/warning-line'
import type { DJ } from '@/device/core/device-state-model'
import { stillKeys } from '@/keyboards/keyboard-uses'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { ProgressRing } from '@/kit/ProgressRing'
import { useStoreValue } from '@/kit/render-hooks'
import { SpokenProgress } from '@/kit/SpokenStatus'
import { useKeyListener } from '@/kit/use-key-listener'
import { MouseButtonPicture } from '@/pages/mouse/picture/MouseButtonPicture'
import { getString, joined, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { modelNameOf } from '@/store/device-names'
import { isTakingPictures } from '@/store/taking-pictures'
import css from './FirmwareUpgradeDialog.module.css'

interface UpgradeProps {
  device: DJ
  onClose: () => void
}

/** Time to read what an upgrade asks of its user before it can be confirmed. */
const COUNTDOWN = 3

/** Counts down to 0, and once more to -1, when the button opens. */
function useCountdown(from: number): number {
  const [left, setLeft] = useState(from)
  useEffect(() => {
    if (left < 0) return
    const timer = setTimeout(() => setLeft(left - 1), 1000)
    return () => clearTimeout(timer)
  }, [left])
  return left
}

/** A program that is being replaced starts anew, maybe in the middle of it. */
function start({ 设备升级: job }: DJ): void {
  if (appStore.programUpdate !== undefined) return
  // How the last upgrade ended would show until this one begins.
  if (job.升级事件 === 'none_调用结束')
    setFields(job, { 升级事件: 'start_开始调用', state: { progress: 0, errMsg: '' } })
}

function Question({ device, textId, onClose }: UpgradeProps & { textId: string }) {
  const left = useCountdown(COUNTDOWN)
  return (
    <>
      <h1>{getString('固件升级')}</h1>
      <strong>{modelNameOf(device.设备升级.modelId)}</strong>
      <p id={textId}>{getString('固件升级提示文本')}</p>
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton disabled={left >= 0} onClick={() => start(device)}>
          {left > 0 ? joined(getString('确定'), ' ', `(${left}s)`) : getString('确定')}
        </DialogConfirmButton>
      </DialogButtonRow>
    </>
  )
}

const Progress = ({ percent, isLate }: { percent: number; isLate: boolean }) => (
  <>
    <div className={css.ring}>
      <ProgressRing progress={percent} size={132} strokeWidth={10} />
      <strong>{`${percent}%`}</strong>
    </div>
    <p role="status">{getString(isLate ? '正在向设备写入图片，完成后开始' : '固件升级进度条文本')}</p>
    <SpokenProgress text={getString('固件升级')} progress={percent / 100} />
  </>
)

/** How it ended, for the few seconds until the layer closes. */
const Ending = ({ reason }: { reason: TextKey | '' }) => (
  <>
    {reason ? <IconFailed className={css.failed} /> : <IconDone className={css.done} />}
    <h1>{getString(reason ? '固件升级未完成' : '固件升级完成')}</h1>
    {reason && <p role="alert">{getString(reason)}</p>}
  </>
)

/** The device that is upgraded, if there is a drawing of its kind. */
function Picture({ device: { deviceType, defaultMatrix } }: Pick<UpgradeProps, 'device'>) {
  const { type, isBoot, mouseLayout } = deviceType
  const isDrawn = type === 'mouse' ? !isBoot : type === 'keyboard' && Boolean(defaultMatrix?.length)
  return (
    isDrawn && (
      <div className={css.picture}>
        {type === 'mouse' ? <MouseButtonPicture layout={mouseLayout} /> : <KeyboardView {...stillKeys} />}
      </div>
    )
  )
}

/** Lies over the whole window from the question whether to upgrade until the end of the upgrade. */
export default function FirmwareUpgradeDialog({ device, onClose }: UpgradeProps) {
  const { isRunning, isLate, progress, errMsg } = useStoreValue(() => {
    const { 升级事件, state } = device.设备升级
    return { isRunning: 升级事件 !== 'none_调用结束', isLate: isTakingPictures(device), ...state }
  })
  const layer = useRef<HTMLDivElement>(null)
  const textId = useId()
  // What was pressed is gone once the upgrade runs.
  useLayoutEffect(() => layer.current!.focus(), [isRunning])
  // The page below hears no keys meanwhile.
  const onKeyDown = ({ key }: KeyboardEvent) => !isRunning && key === 'Escape' && onClose()
  useKeyListener({ isLayer: true, preventDefault: false, onKeyDown })
  const hasEnded = progress === 1 || errMsg !== ''
  return (
    <div
      ref={layer}
      tabIndex={-1}
      className={css.layer}
      role="dialog"
      aria-modal="true"
      aria-label={getString('固件升级')}
      aria-describedby={isRunning ? undefined : textId}
    >
      <Picture device={device} />
      <section className={css.panel}>
        {!isRunning && <Question device={device} textId={textId} onClose={onClose} />}
        {isRunning &&
          (hasEnded ? <Ending reason={errMsg} /> : <Progress percent={Math.floor(progress * 100)} isLate={isLate} />)}
      </section>
    </div>
  )
}
