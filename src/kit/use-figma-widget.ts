import { useLayoutEffect, useRef, type RefObject } from 'react'

interface FigmaWidget<Widget> {
  ref: RefObject<HTMLElement | null>
  /** Builds the drawing in the container, once; what it returns is handed to the others. */
  onInit: (container: HTMLElement) => Widget
  /** Brings the drawing up to date, after every render. */
  onRefresh: (widget: Widget) => void
  onCleanup?: (widget: Widget) => void
}

/** Lets a component show a template inside the element that `ref` holds. */
export function useFigmaWidget<Widget>({ ref, onInit, onRefresh, onCleanup }: FigmaWidget<Widget>): void {
  const widget = useRef<Widget>(undefined)
  useLayoutEffect(() => {
    const built = onInit(ref.current!)
    widget.current = built
    return () => onCleanup?.(built)
  }, [])
  useLayoutEffect(() => onRefresh(widget.current!))
}
