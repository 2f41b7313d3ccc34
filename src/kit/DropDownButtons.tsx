/*
 * Draws the button that opens a language list and tells whether that list is open; the list itself
 * is its owner's. The visible text is shortened, while the title and the spoken name keep all of
 * it. A disabled button loses its caret.
 */
import IconGlobe from '~icons/mingcute/earth-2-line'
import { getString } from '@/languages/strings'
import styles from './buttons.module.css'
import { usedIf } from './used-if'

interface DropDownButtonProps {
  text: string
  disabled?: boolean
  onClick?: () => void
}

export const caret = (
  <svg viewBox="0 0 12 8" className={styles.caret}>
    <path fill="currentColor" d="M1 0h10c.9 0 1.3 1 .7 1.6l-5 6a1 1 0 0 1-1.4 0l-5-6C-.3 1 .1 0 1 0z" />
  </svg>
)

const LONGEST_NAME = 10

/**
 * Ten characters stay whole; eleven become the first 7 and three dots, ten again, so the result
 * never exceeds the limit.
 */
const shortened = (text: string) => (text.length > LONGEST_NAME ? `${text.slice(0, 7)}...` : text)

/** `isCurrent` while its list is open. */
export const LanguageDropDownButton = (props: DropDownButtonProps & { isCurrent: boolean }) => (
  <button
    type="button"
    className={styles.language}
    aria-expanded={props.isCurrent}
    title={props.text}
    aria-label={`${getString('语言')}${getString('：')}${props.text}`}
    // Else screen readers would tell the title besides.
    aria-description=""
    {...usedIf(!props.disabled, props.onClick)}
  >
    <IconGlobe />
    <span>{shortened(props.text)}</span>
    {!props.disabled && caret}
  </button>
)
