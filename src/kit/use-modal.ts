import { type RefObject, useLayoutEffect } from 'react'
import { giveFocusBack } from './use-focus-back'

/** Opens a dialog above the page as long as it is there. Whatever had the focus gets it back. */
export function useModal(
  dialog: RefObject<HTMLDialogElement | null>,
  takeFocus = (element: HTMLDialogElement) => element.focus(),
): void {
  useLayoutEffect(() => {
    const element = dialog.current!
    element.showModal()
    takeFocus(element)
    return () => {
      element.close()
      giveFocusBack(element)
    }
  }, [])
}
