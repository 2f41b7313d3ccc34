import type { ButtonHTMLAttributes } from 'react'
import styles from './choices.module.css'
import { usedIf } from './used-if'

interface ChoiceButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  isCurrent?: boolean
}

/** A small button in a row of them. That of the current choice stays pressed. */
export const ChoiceButton = ({ isCurrent, disabled, onClick, ...props }: ChoiceButtonProps) => (
  <button type="button" className={styles.choice} aria-pressed={isCurrent} {...usedIf(!disabled, onClick)} {...props} />
)
