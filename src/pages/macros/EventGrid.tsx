import type { ReactNode } from 'react'
import { baseCode } from '@/keys/layout/grid-key'
import { MacroGridView } from '@/kit/Grids'
import { useMultilingualKeyText } from '@/kit/key-texts'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import type { MacroEvent } from '@/store/macro-events'
import { unreleasedPresses } from '@/store/macros'
import css from './cells.module.css'
import { macroEditor } from './macro-editor'
import { PressCell } from './PressCell'
import { DelayCell, MoveCell } from './ValueCells'

/** Stands where the awaited press will. */
const AwaitedPress = () => (
  <div className={css.cell} data-awaited role="status">
    {getString('请按下按键或点击鼠标')}
  </div>
)

/** The events of the open macro. While something is added at the end, it stays in view. */
export function EventGrid() {
  const events = useStoreReference(() => macroEditor.events)
  const capture = useStoreValue(() => macroEditor.capture)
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
  if (capture) void cells.splice(capture.at, capture.count, <AwaitedPress key="awaited" />)
  return (
    <MacroGridView autoScroll={isRecording || capture?.at === events.length} autoScrollKey={events.length}>
      {cells}
    </MacroGridView>
  )
}
