import { type ReactNode, useId, useLayoutEffect, useRef } from 'react'
import { HelpButton } from './HelpButton'
import styles from './layout.module.css'

interface SettingRowProps {
  name: string
  /** Explains it below the name. */
  hint?: string
  /** Explains it behind a question mark. */
  help?: string
  children: ReactNode
}

/** A setting in a card: what it is called, and the control that sets it. */
export function SettingRow({ name, hint, help, children }: SettingRowProps) {
  const row = useRef<HTMLDivElement>(null)
  const id = useId()
  const texts = [hint && `${id}hint`, help && `${id}help`].filter(Boolean).join(' ')
  // Whatever the control is: none needs to know that it stands in such a row.
  useLayoutEffect(() => {
    const control = row.current!.querySelector(
      ':scope > span ~ :is(button, input), :scope > span ~ * :is(button, input)',
    )
    if (texts) control?.setAttribute('aria-describedby', texts)
  })
  return (
    <div ref={row} className={styles.setting}>
      <span>
        <span>{name}</span>
        {help && <HelpButton id={`${id}help`} text={help} position="right" />}
        {hint && <small id={`${id}hint`}>{hint}</small>}
      </span>
      {children}
    </div>
  )
}
