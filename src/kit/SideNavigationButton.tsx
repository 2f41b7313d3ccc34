import { menuIcons, type MenuIconName } from '@/templates/icons'
import styles from './tabs.module.css'
import { breakLines, hasLargeLetters } from './text-lines'

interface SideNavigationButtonProps {
  text: string
  icon?: MenuIconName
  isCurrent: boolean
  disabled?: boolean
  w?: number
  onClick: () => void
}

const limits = { Chinese: 10, Japanese: 10, Korean: 12 }

export function Menu_左侧导航按钮({ text, icon, isCurrent, disabled, w = 265, onClick }: SideNavigationButtonProps) {
  const Icon = icon && menuIcons[icon]
  const size = hasLargeLetters() ? styles.largeLetters : styles.smallLetters
  return (
    <button
      type="button"
      className={`${styles.navigation} ${size}`}
      style={{ width: w }}
      aria-current={isCurrent ? 'page' : undefined}
      disabled={disabled}
      onClick={onClick}
    >
      {Icon && <Icon />}
      {breakLines(text, limits).join('\n')}
    </button>
  )
}
