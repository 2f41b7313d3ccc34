/*
 * Draws three kinds of tabs that share their behaviour through `tab`, which supplies role,
 * selection, focus order and handlers as button props. The tabs hold no state: the owner passes
 * `isCurrent` and changes it in `onClick`. For the arrow keys they must stand inside an element
 * with the role `tablist`, as the key handler looks up its neighbours there.
 */
import type { CSSProperties, KeyboardEvent, ReactNode } from 'react'
import { stepFocus } from './step-focus'
import styles from './tabs.module.css'
import { breakLines, hasLargeLetters } from './text-lines'

interface TabProps {
  text: string
  isCurrent: boolean
  onClick?: () => void
}

/**
 * The neighbours are read from the page at each key press, in document order, so tabs may come and
 * go. The tab that `stepFocus` answers is clicked as well, which runs its `onClick` as a pointer
 * would. Without a surrounding tablist or an answer nothing happens.
 */
function onKeyDown(event: KeyboardEvent<HTMLElement>): void {
  const row = event.currentTarget.closest('[role=tablist]')
  if (row) stepFocus(event, Array.from(row.querySelectorAll<HTMLElement>('[role=tab]')))?.click()
}

/** The Tab key stops at the current tab only, from where the arrow keys lead to the others. */
export const tab = ({ isCurrent, onClick }: Omit<TabProps, 'text'>) =>
  ({
    type: 'button',
    role: 'tab',
    'aria-selected': isCurrent,
    tabIndex: isCurrent ? 0 : -1,
    onClick,
    onKeyDown,
  }) as const

interface MainTabProps extends TabProps {
  hideShadow?: boolean
  offsetY?: number
}

/** Stands on the panel that it opens. */
export function MainTab({ hideShadow, offsetY = 0, ...props }: MainTabProps) {
  // Only the current tab casts a shadow; a negative `offsetY` moves it up, so -2 gives `0 -2px
  // 4px`.
  const boxShadow = props.isCurrent && !hideShadow ? `0 ${offsetY}px 4px rgb(0 0 0 / 25%)` : undefined
  return (
    <button {...tab(props)} className={styles.main} style={{ boxShadow }}>
      {props.text}
    </button>
  )
}

interface SecondaryTabProps extends TabProps {
  abbreviation?: string
}

/**
 * Passed to `breakLines` for the title only; the abbreviation is shown as it comes.
 */
const limits = { Chinese: 5, Japanese: 5, Korean: 6 }

/** For the dark column beside a panel. */
export function SecondaryTab({ abbreviation, ...props }: SecondaryTabProps) {
  return (
    <button {...tab(props)} className={styles.secondary}>
      <span className={hasLargeLetters() ? styles.largeTitle : styles.smallTitle}>
        {breakLines(props.text, limits).join('\n')}
      </span>
      {abbreviation && <small>{abbreviation}</small>}
    </button>
  )
}

interface UnderlineTabProps extends TabProps {
  icon?: ReactNode
  style?: CSSProperties
  textStyle?: CSSProperties
  activeColor?: string
  inactiveColor?: string
  activeBarColor?: string
  inactiveBarColor?: string
  indicatorHeight?: number
}

/**
 * `isCurrent` is taken out of the props here, so it has to be handed back to `tab`, or the tab
 * would lose its selection and its place in the focus order.
 */
export function UnderlineTab({ isCurrent, indicatorHeight = 5, ...props }: UnderlineTabProps) {
  const { activeColor = 'var(--color-text)', inactiveColor = 'var(--color-text-soft)' } = props
  const { activeBarColor = 'var(--color-highlight-2)', inactiveBarColor = 'transparent' } = props
  // The bar is drawn for tabs that aren't current too, transparent unless `inactiveBarColor` says
  // otherwise.
  const bar = { height: indicatorHeight, background: isCurrent ? activeBarColor : inactiveBarColor }
  return (
    <button {...tab({ ...props, isCurrent })} className={styles.underline} style={props.style}>
      <span style={{ color: isCurrent ? activeColor : inactiveColor, ...props.textStyle }}>
        {props.icon}
        <span>{props.text}</span>
      </span>
      <i style={bar} />
    </button>
  )
}
