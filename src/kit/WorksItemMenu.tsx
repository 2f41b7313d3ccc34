import { useState } from 'react'
import IconMore from '~icons/mingcute/more-1-line'
import { getString } from '@/languages/strings'
import { DropDown } from './DropDown'
import { IconButton } from './IconButton'

/** What can be done with a work besides the buttons of its row. Each is also the key of its text. */
type WorksAction = 'download' | 'share' | 'report' | 'rename' | 'edit'

interface WorksItemMenuProps {
  menuItems: WorksAction[]
  onSelect: (action: WorksAction) => void
}

/** The button at the end of a work's row, with its menu. What an entry does is up to the list. */
export function WorksItemMenu({ menuItems, onSelect }: WorksItemMenuProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <DropDown
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      options={menuItems.map(id => ({ id, label: getString(id), isCurrent: false }))}
      onSelect={action => onSelect(action as WorksAction)}
    >
      <IconButton label={getString('操作')} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        <IconMore />
      </IconButton>
    </DropDown>
  )
}
