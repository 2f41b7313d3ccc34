import { usedIf } from '@/kit/used-if'
import { getString, type TextKey } from '@/languages/strings'
import type { Icon } from '@/templates/own-icons'
import css from './key-cells.module.css'

interface SpecialKeyCellProps {
  /** The function's name: the source of its caption. */
  type: TextKey
  icon: Icon
  /** For functions that are chosen; tools are only used. */
  isCurrent?: boolean
  disabled?: boolean
  onClick: () => void
}

/** A function that a key can take, or a tool, with its caption. */
export const SpecialKeyCell = ({ type, icon: Icon, isCurrent, disabled, onClick }: SpecialKeyCellProps) => (
  <button type="button" className={css.special} aria-pressed={isCurrent} {...usedIf(!disabled, onClick)}>
    <Icon />
    <span>{getString(type)}</span>
  </button>
)
