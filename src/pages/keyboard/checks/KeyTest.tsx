/*
 * Shows which keys are held and which were pressed before, for testing a keyboard. Key events from
 * the global listener and from the focused box run through the same handler, which passes them to
 * the pure-looking steps of key-strokes. Their result is the one state from which both the held
 * keys and the history are drawn.
 */
import { type KeyboardEvent as TypedKey, useLayoutEffect, useRef, useState } from 'react'
import { useMultilingualKeyText } from '@/kit/key-texts'
import { useKeyListener } from '@/kit/use-key-listener'
import { getString } from '@/languages/strings'
import { Choice } from '../travel/TravelPair'
import css from './checks.module.css'
import { hideKey, noStrokes, pressKey, releaseKey } from './key-strokes'

/** What was pressed, with the latest in view. */
function History({ codes, nameOf }: { codes: string[]; nameOf: (code: string) => string }) {
  const box = useRef<HTMLDivElement>(null)
  // Runs before the browser paints, so the newest entry is in view at once without a visible jump.
  useLayoutEffect(() => void box.current!.scrollTo(0, box.current!.scrollHeight), [codes])
  return (
    <div ref={box} className={css.history} role="log" aria-label={getString('输入值')} data-scrolls>
      {codes.map((code, i) => (
        <span key={i}>{nameOf(code)}</span>
      ))}
    </div>
  )
}

/** The keys that are held, as the computer sees them, and those pressed before. */
export function KeyTest() {
  const [isOn, setOn] = useState(false)
  const [strokes, setStrokes] = useState(noStrokes)
  const names = useMultilingualKeyText().multilingualKeyCodeToDisplayText_wrap
  // A code without a display text is shown as it is.
  const nameOf = (code: string) => names[code] ?? code
  // Changes are given as functions of the latest strokes, since several events may come before the
  // next drawing, and a plain value would lose some of them.
  const hear = ({ type, code }: Pick<KeyboardEvent, 'type' | 'code'>) => {
    const change = type === 'keydown' ? pressKey : releaseKey
    // Events with an empty code name no key and are skipped.
    if (code) setStrokes(strokes => change(strokes, code))
  }
  useKeyListener({ enabled: isOn, onKeyDown: hear, onKeyUp: hear, additionalCleanup: () => setStrokes(noStrokes) })
  // Without a mouse the focus stands here while keys are tested, and the Tab key leads away.
  const hearHere = (event: TypedKey) => {
    // While the test is off, keys keep their usual effect here.
    if (!isOn || event.key === 'Tab') return
    // Keeps tested keys from acting on the page, such as Space scrolling it.
    event.preventDefault()
    hear(event)
  }
  // When the focus leaves the box, every held key is released in turn, because its keyup may go
  // elsewhere and it would stay shown as held.
  return (
    <section className={css.test}>
      <h3>
        <Choice text="按键测试" value={isOn} onChange={setOn} />
      </h3>
      <div
        className={css.held}
        role="group"
        aria-label={getString('按键测试')}
        tabIndex={isOn ? 0 : -1}
        onKeyDown={hearHere}
        onKeyUp={hearHere}
        onBlur={() => setStrokes(strokes => strokes.held.reduce(releaseKey, strokes))}
      >
        {strokes.shown.map(code => (
          <button key={code} type="button" tabIndex={-1} onClick={() => setStrokes(strokes => hideKey(strokes, code))}>
            {nameOf(code)}
          </button>
        ))}
        {!strokes.shown.length && <p>{getString(isOn ? '按下键盘上的按键' : '开启后显示按下的按键')}</p>}
      </div>
      <h4>{getString('输入值')}</h4>
      <History codes={strokes.history} nameOf={nameOf} />
    </section>
  )
}
