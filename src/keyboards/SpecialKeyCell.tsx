import { getString } from '@/languages/strings'
import { functionIcons } from '@/templates/icons'
import css from './key-cells.module.css'

interface SpecialKeyCellProps {
  /** The function's name; also the source of its caption. */
  type: keyof typeof functionIcons
  isCurrent: boolean
  onClick: () => void
}

/** A function that a key can take, with its caption. */
export function SpecialKeyCell({ type, isCurrent, onClick }: SpecialKeyCellProps) {
  const Icon = functionIcons[type]
  return (
    <button type="button" className={css.special} aria-pressed={isCurrent} onClick={onClick}>
      <Icon />
      <span>{getString(type)}</span>
    </button>
  )
}
