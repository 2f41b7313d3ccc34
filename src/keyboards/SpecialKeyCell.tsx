import { getString } from '@/languages/strings'
import { frameToolIcons, functionIcons } from '@/templates/icons'
import css from './key-cells.module.css'

const icons = { ...functionIcons, ...frameToolIcons }

interface SpecialKeyCellProps {
  /** The function's name; also the source of its caption. */
  type: keyof typeof icons
  /** For functions that are chosen; tools are only used. */
  isCurrent?: boolean
  disabled?: boolean
  onClick: () => void
}

/** A function that a key can take, or a tool, with its caption. */
export function SpecialKeyCell({ type, isCurrent, disabled, onClick }: SpecialKeyCellProps) {
  const Icon = icons[type]
  return (
    <button type="button" className={css.special} aria-pressed={isCurrent} disabled={disabled} onClick={onClick}>
      <Icon />
      <span>{getString(type)}</span>
    </button>
  )
}
