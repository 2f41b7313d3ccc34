import { type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react'
import { tell } from '@/device/core/subjects'
import styles from './data-table.module.css'
import { LimitedField } from './LimitedField'
import { useHover } from './pointer-hooks'
import { Tooltip } from './Tooltip'
import { MAX_NAME_LENGTH } from './work-names'

interface NameFieldProps {
  title: string
  /** What the name is of, for screen readers. */
  label: string
  /** The old name is not there to be changed. */
  startsEmpty?: boolean
  /** What a name becomes that is too long. */
  fit: (name: string, before: string) => string
  /** Called when the typing ends; with a name if that is another. */
  onEnd: (name?: string) => void
}

function NameField({ title, label, startsEmpty, fit, onEnd }: NameFieldProps) {
  const box = useRef<HTMLDivElement>(null)
  const [name, setName] = useState(startsEmpty ? '' : title)
  useLayoutEffect(() => box.current!.querySelector('input')!.select(), [])
  const finish = () => {
    if (!name.trim()) tell('error', '名称不能为空')
    onEnd(name.trim() && name !== title ? name : undefined)
  }
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.nativeEvent.isComposing) return
    if (event.key === 'Escape') onEnd()
    if (event.key !== 'Enter') return
    // Else it would press the name, which has the focus then.
    event.preventDefault()
    // Leaving the field ends the typing, so that a name is taken once.
    ;(event.target as HTMLElement).blur()
  }
  return (
    <div ref={box} className={styles.field} onBlur={finish} onKeyDown={onKeyDown}>
      <LimitedField label={<span>{label}</span>} value={name} fit={fit} onChange={setName} />
    </div>
  )
}

function NameLabel({ title, onClick }: { title: string; onClick: () => void }) {
  const label = useRef<HTMLButtonElement>(null)
  const isHovered = useHover(label)
  const isLong = title.length > MAX_NAME_LENGTH
  return (
    <button ref={label} type="button" className={styles.name} onClick={onClick}>
      <span>{isLong ? `${title.slice(0, MAX_NAME_LENGTH)}...` : title}</span>
      <Tooltip text={title} visible={isLong && isHovered} triggerRef={label} />
    </button>
  )
}

interface WorkNameProps extends NameFieldProps {
  isRenaming: boolean
  onStart: () => void
}

/** The name of a work in a list, which a click lets its user change. */
export const WorkName = ({ isRenaming, onStart, ...props }: WorkNameProps) =>
  isRenaming ? <NameField {...props} /> : <NameLabel title={props.title} onClick={onStart} />
