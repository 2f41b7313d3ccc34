import type { HTMLAttributes, KeyboardEvent, SyntheticEvent } from 'react'
import styles from './layout.module.css'

const stop = (event: SyntheticEvent) => {
  event.stopPropagation()
  event.preventDefault()
}

const stopKeys = (event: KeyboardEvent) => event.key !== 'Tab' && stop(event)

interface ShieldProps extends HTMLAttributes<HTMLDivElement> {
  isUp: boolean
}

/**
 * Keeps pointer and keys off its children for a moment. `inert` does that too, but makes the browser style and paint all
 * of them anew, which for a keyboard takes longer than a device needs to answer.
 */
export const Shield = ({ isUp, children, ...rest }: ShieldProps) => (
  <div {...rest} onKeyDownCapture={isUp ? stopKeys : undefined} onClickCapture={isUp ? stop : undefined}>
    <div className={styles.shield} hidden={!isUp} />
    {children}
  </div>
)
