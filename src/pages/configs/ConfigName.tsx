/*
 * Shows a configuration's name as a button, or as a text field while the parent says that it is
 * being renamed. The parent owns that flag: a click on the button calls onStart, and leaving the
 * field calls onEnd, on which the parent should take the flag back. Enter merely blurs the field,
 * so both ways of finishing go through the same handler.
 */
import { type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react'
import { tell } from '@/device/core/subjects'
import { LimitedField } from '@/kit/LimitedField'
import { useHover } from '@/kit/pointer-hooks'
import { Tooltip } from '@/kit/Tooltip'
import { keepName, MAX_NAME_LENGTH } from '@/kit/work-names'
import { getString } from '@/languages/strings'
import css from './LocalConfigsPage.module.css'

/** Enter ends the typing by leaving the field, so that a name is taken once. */
const leaveOnEnter = ({ key, nativeEvent, target }: KeyboardEvent) =>
  key === 'Enter' && !nativeEvent.isComposing && (target as HTMLElement).blur()

interface NameFieldProps {
  title: string
  /** Called when the typing ends; with a name if that is another. */
  onEnd: (name?: string) => void
}

function NameField({ title, onEnd }: NameFieldProps) {
  const box = useRef<HTMLDivElement>(null)
  // The title is just the starting value; what is typed stays here until the field is left.
  const [name, setName] = useState(title)
  // Selects the old name before the first paint, so that typing replaces it.
  useLayoutEffect(() => box.current!.querySelector('input')!.select(), [])
  const finish = () => {
    // A blank name is reported, yet onEnd still runs, without a name, so that the field can close
    // and the old name stays.
    if (!name.trim()) tell('error', '名称不能为空')
    onEnd(name.trim() && name !== title ? name : undefined)
  }
  return (
    <div ref={box} className={css.field} onBlur={finish} onKeyDown={leaveOnEnter}>
      <LimitedField label={<span>{getString('配置名称')}</span>} value={name} fit={keepName} onChange={setName} />
    </div>
  )
}

function NameLabel({ title, onClick }: { title: string; onClick: () => void }) {
  const label = useRef<HTMLButtonElement>(null)
  const isHovered = useHover(label)
  const isLong = title.length > MAX_NAME_LENGTH
  return (
    <button ref={label} type="button" className={css.name} onClick={onClick}>
      {isLong ? `${title.slice(0, MAX_NAME_LENGTH)}...` : title}
      <Tooltip text={title} visible={isLong && isHovered} triggerRef={label} />
    </button>
  )
}

interface ConfigNameProps extends NameFieldProps {
  isRenaming: boolean
  onStart: () => void
}

/** The name of a configuration, which a click lets its user change. */
export const ConfigName = ({ isRenaming, onStart, ...props }: ConfigNameProps) =>
  isRenaming ? <NameField {...props} /> : <NameLabel title={props.title} onClick={onStart} />
