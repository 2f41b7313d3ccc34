/*
 * Lets the user set the countdown in seconds, by number input or by a reset to the default. Both
 * ways go through one setter that writes straight to the current device's mouse settings, and the
 * value shown is read back from the store.
 */
import { ResetButton } from '@/kit/PillButton'
import { useStoreValue } from '@/kit/render-hooks'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { MouseNumberInput } from '../MouseNumberInput'
import css from './performance.module.css'

const DEFAULT = 10
const range = { min: 1, max: 99 }

/**
 * The device is looked up at the time of the call, so the write goes to the one that is current
 * then. `void` drops the value of the assignment.
 */
const set = (seconds: number) => void (appStore.getCurrentDevice().鼠标设置.CountDown = seconds)

/** The countdown that some mice show on their screen. */
export function CountdownPanel() {
  const seconds = useStoreValue(store => store.getCurrentDevice().鼠标设置.CountDown)
  return (
    <div className={css.panel} {...useClosedUntil()}>
      <p>{getString('可任意设置屏幕倒计时')}</p>
      <section>
        <h3>{getString('屏幕倒计时')}</h3>
        <div className={css.labelled}>
          <MouseNumberInput label={getString('屏幕倒计时')} value={seconds} range={range} onChange={set} />
          {getString('秒')}
        </div>
      </section>
      <ResetButton
        text={getString('重置')}
        color="var(--color-highlight-2-text)"
        w={120}
        onClick={() => set(DEFAULT)}
      />
    </div>
  )
}
