import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react'
import { baseCode } from '@/keys/layout/grid-key'
import { MacroGridView } from '@/kit/Grids'
import { useMultilingualKeyText } from '@/kit/key-texts'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import type { MacroEvent } from '@/store/macros/macro-events'
import { unreleasedPresses } from '@/store/macros/unreleased-presses'
import css from './cells.module.css'
import { macroEditor } from './macro-editor'
import { PressCell } from './PressCell'
import { DelayCell, MoveCell } from './ValueCells'

/** Stands where the awaited press will. */
const AwaitedPress = ({ ref }: { ref: RefObject<HTMLDivElement | null> }) => (
  <div
    ref={ref}
    className={css.cell}
    data-awaited
    role="status"
    aria-label={getString('请按下按键或点击鼠标')}
    tabIndex={-1}
  >
    {getString('请按下按键或点击鼠标')}
  </div>
)

const isFocusLost = () => document.activeElement === document.body

/** What waits for a press has the focus if the menu of a cell asked for it, and then leaves it to the press. */
function useFocusOnPress(place?: number): RefObject<HTMLDivElement | null> {
  const awaited = useRef<HTMLDivElement>(null)
  const leave = useRef(() => {})
  useLayoutEffect(() => {
    leave.current()
    leave.current = () => {}
    const cells = awaited.current?.parentElement?.children
    if (!cells || !isFocusLost()) return
    awaited.current!.focus()
    leave.current = () => isFocusLost() && cells[place!]?.querySelector('button')?.focus()
  }, [place])
  return awaited
}

/** The events of the open macro. While something is added at the end, it stays in view. */
export function EventGrid() {
  const events = useStoreReference(() => macroEditor.events)
  const capture = useStoreValue(() => macroEditor.capture)
  const awaited = useFocusOnPress(capture?.at)
  const isRecording = useStoreValue(store => store.宏编辑.isRecord === 'start')
  const names = useMultilingualKeyText().multilingualKeyCodeToDisplayText_wrap
  // A key that is held during a recording is still to be released.
  const unreleased = isRecording ? [] : unreleasedPresses(events)
  const cellOf = (event: MacroEvent, i: number): ReactNode => {
    if (event.type === 'delay') return <DelayCell key={i} event={event} />
    if (event.type === 'position') return <MoveCell key={i} event={event} />
    // A stored macro may hold any text as a key. The second of two alike plays the same as the first.
    const codes = event.type === 'keyboard' ? [event.keyCode, baseCode(event.keyCode)] : []
    const code = codes.find(code => Object.hasOwn(names, code))
    return <PressCell key={i} event={event} name={code ? names[code] : ''} isFaulty={unreleased.includes(event)} />
  }
  const cells = events.map(cellOf)
  if (capture) void cells.splice(capture.at, capture.count, <AwaitedPress key="awaited" ref={awaited} />)
  return (
    <MacroGridView autoScroll={isRecording || capture?.at === events.length} autoScrollKey={events.length}>
      {cells}
    </MacroGridView>
  )
}
