/*
 * Renders a button with the radio role and no state of its own: the parent decides which is
 * checked.
 */
import css from '../panel.module.css'

interface RingOptionProps {
  text: string
  isCurrent: boolean
  onClick: () => void
}

/** One of several small choices. */
export const RingOption = ({ text, isCurrent, onClick }: RingOptionProps) => (
  <button type="button" role="radio" className={css.ring} aria-checked={isCurrent} onClick={onClick}>
    {text}
  </button>
)
