/*
 * Lays out one setting as a row, with the name and its optional help together in front of the
 * control.
 */
import type { ReactNode } from 'react'
import css from './settings.module.css'

interface SettingRowProps {
  name: string
  /** Stands behind the name. */
  help?: ReactNode
  children: ReactNode
}

export const SettingRow = ({ name, help, children }: SettingRowProps) => (
  <div className={css.setting}>
    <span>
      {name}
      {help}
    </span>
    {children}
  </div>
)
