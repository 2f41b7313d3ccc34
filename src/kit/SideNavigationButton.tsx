/*
 * Draws one entry of a side navigation: an optional icon, a label broken into lines and, where the
 * entry can't be used, the reason in a tooltip. `obstacle` steers all of it: with one set, the
 * approach callback is withheld, `usedIf` is told that the button is not in use, and the tooltip
 * shows while the button is reached.
 */
import { useRef } from 'react'
import { menuIcons, type MenuIconName } from '@/templates/icons'
import styles from './tabs.module.css'
import { breakLines, hasLargeLetters } from './text-lines'
import { Tooltip } from './Tooltip'
import { useReached } from './use-reached'
import { usedIf } from './used-if'

interface SideNavigationButtonProps {
  text: string
  icon?: MenuIconName
  isCurrent: boolean
  /** Why it can't be used. */
  obstacle?: string
  w?: number
  /** The pointer or the focus has reached it: a click may follow. */
  onApproach?: () => void
  onClick: () => void
}

/**
 * The languages that `breakLines` gets a limit for; the table names none for others.
 */
const limits = { Chinese: 10, Japanese: 10, Korean: 12 }

export function Menu_左侧导航按钮({
  text,
  icon,
  isCurrent,
  obstacle,
  w = 265,
  onApproach,
  onClick,
}: SideNavigationButtonProps) {
  const Icon = icon && menuIcons[icon]
  const size = hasLargeLetters() ? styles.largeLetters : styles.smallLetters
  const button = useRef<HTMLButtonElement>(null)
  // `isReached` is needed with an obstacle too, since it is what opens the tooltip.
  const { isReached, handlers } = useReached(obstacle ? undefined : onApproach)
  return (
    <button
      ref={button}
      type="button"
      className={`${styles.navigation} ${size}`}
      style={{ width: w }}
      aria-current={isCurrent ? 'page' : undefined}
      aria-description={obstacle}
      {...handlers}
      {...usedIf(!obstacle, onClick)}
    >
      {Icon && <Icon />}
      <span>{breakLines(text, limits).join('\n')}</span>
      {obstacle && <Tooltip text={obstacle} position="right" visible={isReached} triggerRef={button} />}
    </button>
  )
}
