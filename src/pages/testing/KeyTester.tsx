import { useEffect, useState } from 'react'
import { after } from '@/common/waiting'
import { SpokenStatus } from '@/kit/SpokenStatus'
import { useHeldEscape } from '@/kit/use-held-escape'
import { useKeyListener } from '@/kit/use-key-listener'
import { getString } from '@/languages/strings'
import { type KeyTest, newKeyTest, RATE_WINDOW, strokesPerMinute, withKeyEvent, withRecentPresses } from './key-test'
import { KeyEventList } from './KeyEventList'
import { TestStage } from './TestStage'
import { drawingSize, keyTesterKeyPositions } from './tester-keys'
import css from './testing.module.css'

const leadToTabs = () => document.querySelector<HTMLElement>('[role=tab][aria-selected=true]')!.focus()

/** What was pressed without a mouse would take the next keys. */
const testKeysAgain = () => (document.activeElement as HTMLElement | null)?.blur()

/** Follows the keys that the user presses while the page has the focus. */
function useKeyTest() {
  const [test, setTest] = useState(newKeyTest)
  const holdEscape = useHeldEscape(leadToTabs)
  const follow = (event: KeyboardEvent) => {
    holdEscape(event)
    // It may be held since before the page had the focus.
    if (event.repeat) return
    const { code, key, timeStamp: time } = event
    const at = Date.now() - (performance.now() - time)
    setTest(test => withKeyEvent(test, { type: event.type as 'keydown' | 'keyup', code, key, time, at }))
  }
  // Held back from the browser, too: F5 would reload the page, and F3 open a field that takes the next keys.
  useKeyListener({ takesTab: true, onKeyDown: follow, onKeyUp: follow })
  useEffect(() => {
    // Nobody tells the page when they are released elsewhere.
    const releaseAll = () => setTest(test => ({ ...test, held: [] }))
    window.addEventListener('blur', releaseAll)
    window.addEventListener('click', testKeysAgain)
    return () => {
      window.removeEventListener('blur', releaseAll)
      window.removeEventListener('click', testKeysAgain)
    }
  }, [])
  const { recentPresses } = test
  useEffect(() => {
    if (!recentPresses.length) return
    const forget = () => setTest(test => withRecentPresses(test, performance.now()))
    return after(recentPresses[0] + RATE_WINDOW - performance.now(), forget)
  }, [recentPresses])
  return { test, reset: () => setTest(newKeyTest) }
}

const Drawing = ({ held, tested }: KeyTest) => (
  <div className={css.keyboard}>
    <div style={drawingSize}>
      {keyTesterKeyPositions.map(({ code, label, x, y, w, h }) => (
        <span
          key={code}
          data-key={code}
          data-state={held.includes(code) ? 'held' : tested.includes(code) ? 'tested' : undefined}
          style={{ left: x, top: y, width: w, height: h }}
        >
          {label}
        </span>
      ))}
    </div>
    <p aria-hidden>{getString('不用鼠标时，按住Esc一秒可暂停测试')}</p>
  </div>
)

/** Milliseconds after which a screen reader knows the page and hears what changes in it. */
const HEARING_TIME = 500

/** Every key is tested, also those that lead through other pages: who only hears this one has to know the way out. */
function SpokenWayOut() {
  const [isSaid, setSaid] = useState(false)
  useEffect(() => after(HEARING_TIME, () => setSaid(true)), [])
  return <SpokenStatus>{isSaid && getString('不用鼠标时，按住Esc一秒可暂停测试')}</SpokenStatus>
}

interface FigureProps {
  title: string
  value: string
  /** For what changes by itself: it is read when somebody comes to it. */
  isQuiet?: boolean
}

const Figure = ({ title, value, isQuiet }: FigureProps) => (
  <section>
    <h2>{title}</h2>
    <output aria-live={isQuiet ? 'off' : undefined}>{value}</output>
    <svg viewBox="0 0 360 48" preserveAspectRatio="none" aria-hidden>
      <path d="M0 30c30 0 30-18 60-18s30 24 60 24 30-30 60-30 30 24 60 24 30-12 60-12 30 12 60 12" />
    </svg>
  </section>
)

function Figures({ tested, pressCount, recentPresses }: KeyTest) {
  const testedCount = keyTesterKeyPositions.filter(({ code }) => tested.includes(code)).length
  return (
    <div className={css.figures}>
      <Figure title={getString('已测试按键')} value={`${testedCount} / ${keyTesterKeyPositions.length}`} />
      <Figure title={getString('按键次数')} value={`${pressCount}`} />
      <Figure
        title={getString('每分钟按键次数')}
        value={`${strokesPerMinute(recentPresses.length, pressCount)}`}
        isQuiet
      />
    </div>
  )
}

/** Lights up each key that works, and lists what it sends. */
export function KeyTester() {
  const { test, reset } = useKeyTest()
  return (
    <TestStage page="keyboard" onReset={reset}>
      <SpokenWayOut />
      <div className={css.columns}>
        <div>
          <Drawing {...test} />
          <Figures {...test} />
        </div>
        <KeyEventList events={test.events} />
      </div>
    </TestStage>
  )
}
