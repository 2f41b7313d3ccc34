/*
 * Shows one gun as a button that chooses it, next to a menu whose entry opens its table for
 * editing.
 */
import { RowMenu } from '@/kit/RowMenu'
import { getString } from '@/languages/strings'
import css from './recoil.module.css'

interface GunListItemProps {
  gunName: string
  isSelected: boolean
  /**
   * Disables the menu alone; the gun can still be chosen for a button while its table can't be
   * edited.
   */
  canEdit: boolean
  onClick: () => void
  onEdit: () => void
}

export const GunListItem = ({ gunName, isSelected, canEdit, onClick, onEdit }: GunListItemProps) => (
  <li className={css.gun} data-selected={isSelected}>
    <button type="button" aria-pressed={isSelected} onClick={onClick}>
      {gunName}
    </button>
    <RowMenu name={gunName} text={getString('编辑')} disabled={!canEdit} onClick={onEdit} />
  </li>
)
