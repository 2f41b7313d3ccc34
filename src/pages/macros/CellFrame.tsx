import { type MouseEvent, type ReactNode, useRef, useState } from 'react'
import type { MacroEvent } from '@/store/macros/macro-events'
import css from './cells.module.css'
import { CellMenu } from './CellMenu'
import { macroEditor } from './macro-editor'

interface CellFrameProps {
  event: MacroEvent
  /** What the cell shows, for those who can't see it. */
  label: string
  /** Its drawing. */
  children: ReactNode
  /** Lies over the drawing while a value is being edited. */
  field?: ReactNode
  /** Marks what keeps the macro from being saved. */
  isFaulty?: boolean
  onChange: () => void
  /** The id of a text in the drawing that was clicked; true if that is a value, which can be edited where it stands. */
  onText?: (id: string) => boolean
}

/** The cell of an event. A click opens its menu, unless something is being recorded. */
export function CellFrame({ event, label, children, field, isFaulty, onChange, onText }: CellFrameProps) {
  const cell = useRef<HTMLDivElement>(null)
  const [isOpen, setOpen] = useState(false)
  const onClick = ({ target }: MouseEvent) => {
    if (macroEditor.state !== 'stop') return
    const text = (target as Element).closest('text')
    if (!(text && onText?.(text.id)) && !field) setOpen(!isOpen)
  }
  const remove = () => {
    // The event behind it moves into this cell.
    const next = cell.current!.nextElementSibling ? cell.current! : cell.current!.previousElementSibling
    next?.querySelector('button')?.focus()
    macroEditor.delete(event)
  }
  /** While a field is open, only another value of the cell takes the focus from it. */
  const onMouseDown = (event: MouseEvent) => {
    if (field && !(event.target as Element).closest('text, input')) event.preventDefault()
  }
  return (
    <div
      ref={cell}
      className={css.cell}
      data-type={event.type}
      data-faulty={isFaulty || undefined}
      onContextMenu={event => event.preventDefault()}
    >
      <button type="button" aria-label={label} aria-expanded={isOpen} onMouseDown={onMouseDown} onClick={onClick}>
        {children}
      </button>
      {field}
      {isOpen && (
        <CellMenu
          cell={cell}
          onClose={() => setOpen(false)}
          onAdd={kind => macroEditor.addAfter(event, kind)}
          onChange={onChange}
          onDelete={remove}
        />
      )}
    </div>
  )
}
