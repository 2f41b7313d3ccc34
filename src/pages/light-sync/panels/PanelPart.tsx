/*
 * Frames one section of a panel under a heading, with the title also naming the group for screen
 * readers.
 */
import type { ReactNode } from 'react'
import styles from '../light-sync.module.css'

interface PanelPartProps {
  title: string
  /** Beside the title. */
  aside?: ReactNode
  children?: ReactNode
}

export const PanelPart = ({ title, aside, children }: PanelPartProps) => (
  <div role="group" aria-label={title} className={styles.part}>
    <header>
      <h2>{title}</h2>
      {aside}
    </header>
    {children}
  </div>
)
