import type { ReactNode } from 'react'
import styles from './layout.module.css'

interface SettingRowProps {
  name: string
  /** Explains it below the name. */
  hint?: string
  /** Stands behind the name. */
  help?: ReactNode
  children: ReactNode
}

/** A setting in a card: what it is called, and the control that sets it. */
export const SettingRow = ({ name, hint, help, children }: SettingRowProps) => (
  <div className={styles.setting}>
    <span>
      {name}
      {help}
      {hint && <small>{hint}</small>}
    </span>
    {children}
  </div>
)
