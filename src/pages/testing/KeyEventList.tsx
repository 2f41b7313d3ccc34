/*
 * Shows the key events in the order in which they are given, or a hint while there are none. Rows
 * are memoised by their event object, so a new event needn't render the old rows again.
 */
import { memo } from 'react'
import IconDown from '~icons/mingcute/arrow-down-line'
import IconUp from '~icons/mingcute/arrow-up-line'
import IconKeyboard from '~icons/mingcute/keyboard-line'
import IconClock from '~icons/mingcute/time-line'
import { getString, useLanguage } from '@/languages/strings'
import type { KeyEventRow } from './key-test'
import css from './testing.module.css'

const twoDigits = (part: number) => `${part}`.padStart(2, '0')

/** Hours to milliseconds, on the user's clock. */
function clockTime(at: number): string {
  // Uses local time and pads each part, as in 09:05:03.007.
  const date = new Date(at)
  const hours = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')
  return `${hours}.${`${date.getMilliseconds()}`.padStart(3, '0')}`
}

const EventRow = memo(function EventRow({ event }: { event: KeyEventRow }) {
  // An unchanged event lets memo skip the row, so a change of language has to reach it through
  // this hook.
  useLanguage()
  // The space bar's key is a blank, which trims to nothing, so its code "Space" is shown. An
  // interval of 0 is still displayed; only undefined hides it.
  const { type, at, key, code, interval } = event
  const isPress = type === 'keydown'
  return (
    <li data-type={type}>
      <time>{clockTime(at)}</time>
      <kbd>{key.trim() || code}</kbd>
      <span>
        {isPress ? <IconDown /> : <IconUp />}
        {isPress ? getString('按键按下') : getString('按键抬起')}
      </span>
      {interval !== undefined && (
        <small>
          <IconClock />
          {interval} {getString('毫秒')}
        </small>
      )}
    </li>
  )
})

/** What the keyboard has sent, the latest on top. */
export const KeyEventList = ({ events }: { events: KeyEventRow[] }) => (
  <section className={css.events}>
    <h2>{getString('按键事件')}</h2>
    {events.length ? (
      <ol>
        {events.map(event => (
          <EventRow key={event.id} event={event} />
        ))}
      </ol>
    ) : (
      <div className={css.noEvents}>
        <IconKeyboard />
        {getString('请按下键盘上的任意按键')}
      </div>
    )}
  </section>
)
