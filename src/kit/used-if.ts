import type { MouseEventHandler } from 'react'

/**
 * What a button does, unless it has nothing to do now. It is never `disabled`, which would take the focus from it: many a
 * button has nothing left to do once it was pressed.
 */
export const usedIf = <Button extends Element>(isUsable: boolean, onClick?: MouseEventHandler<Button>) => ({
  'aria-disabled': !isUsable || undefined,
  onClick: isUsable ? onClick : undefined,
})
