/*
 * Shows the measured rate and the buttons that control the measurement, all of which lives in
 * usePollingRate. While it runs, the panel offers to measure again or to stop; otherwise only to
 * start. The figure stands outside that choice, so it is shown in both states.
 */
import type { MouseEvent } from 'react'
import IconFlash from '~icons/mingcute/flash-line'
import IconPlay from '~icons/mingcute/play-fill'
import IconReset from '~icons/mingcute/refresh-2-line'
import IconStop from '~icons/mingcute/stop-fill'
import { getString } from '@/languages/strings'
import css from './mouse-testing.module.css'
import { usePollingRate } from './use-polling-rate'

/**
 * Without its default action a mousedown doesn't move the focus to the button, while the click
 * still comes. Presses bubble to the section, so one handler serves every button in it.
 * useMouseTest listens in the capture phase and counts these presses all the same.
 */
const keepFocus = (event: MouseEvent) => event.preventDefault()

/** How often the mouse reports, as far as the browser hands its reports on. */
export function PollingRatePanel() {
  const { polling, startPollingTest, stopPollingTest, resetPollingTest } = usePollingRate()
  const { isRunning, hz } = polling
  return (
    <section className={css.polling} data-running={isRunning} onMouseDown={keepFocus}>
      <h2>{getString('回报率')}</h2>
      <output>
        <span>{hz}</span>
        <small> Hz</small>
      </output>
      {isRunning ? (
        <>
          <p>
            <IconFlash />
            {getString('持续快速移动鼠标')}
          </p>
          <div>
            <button type="button" className={css.again} aria-label={getString('重新测量')} onClick={resetPollingTest}>
              <IconReset />
            </button>
            <button type="button" className={css.stop} onClick={stopPollingTest}>
              <IconStop />
              {getString('停止测试')}
            </button>
          </div>
        </>
      ) : (
        <div>
          <button type="button" onClick={startPollingTest}>
            <IconPlay />
            {getString('开始测试')}
          </button>
        </div>
      )}
    </section>
  )
}
