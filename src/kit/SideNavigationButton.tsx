import { menuIcons, type MenuIconName } from '@/templates/icons'
import styles from './tabs.module.css'
import { breakLines, hasLargeLetters } from './text-lines'

interface SideNavigationButtonProps {
  text: string
  icon?: MenuIconName
  isCurrent: boolean
  disabled?: boolean
  w?: number
  /** The pointer or the focus has reached it: a click may follow. */
  onApproach?: () => void
  onClick: () => void
}

const limits = { Chinese: 10, Japanese: 10, Korean: 12 }

export function Menu_左侧导航按钮({
  text,
  icon,
  isCurrent,
  disabled,
  w = 265,
  onApproach,
  onClick,
}: SideNavigationButtonProps) {
  const Icon = icon && menuIcons[icon]
  const size = hasLargeLetters() ? styles.largeLetters : styles.smallLetters
  return (
    <button
      type="button"
      className={`${styles.navigation} ${size}`}
      style={{ width: w }}
      aria-current={isCurrent ? 'page' : undefined}
      disabled={disabled}
      onPointerEnter={onApproach}
      onFocus={onApproach}
      onClick={onClick}
    >
      {Icon && <Icon />}
      {breakLines(text, limits).join('\n')}
    </button>
  )
}
