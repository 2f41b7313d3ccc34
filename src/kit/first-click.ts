import type { MouseEvent } from 'react'

/** Takes a double click for one: by the second click, the button may do something else, or stand for another thing. */
export const onFirstClick = <Button extends Element>(act?: (event: MouseEvent<Button>) => void) =>
  act && ((event: MouseEvent<Button>) => void (event.detail < 2 && act(event)))
