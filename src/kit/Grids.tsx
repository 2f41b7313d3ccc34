import type { ReactNode } from 'react'
import styles from './layout.module.css'

interface GridProps {
  children: ReactNode
}

/** For key cells, which show their own overlays: nothing scrolls here. */
export const KeyGridView = ({ children }: GridProps) => <div className={styles.keyGrid}>{children}</div>

export const IconGridView = ({ children }: GridProps) => <div className={styles.iconGrid}>{children}</div>
