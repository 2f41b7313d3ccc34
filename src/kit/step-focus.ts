const steps: Record<string, (at: number, count: number) => number> = {
  ArrowDown: (at, count) => (at + 1) % count,
  ArrowRight: (at, count) => (at + 1) % count,
  ArrowUp: (at, count) => (at < 1 ? count : at) - 1,
  ArrowLeft: (at, count) => (at < 1 ? count : at) - 1,
  Home: () => 0,
  End: (_, count) => count - 1,
}

/** Moves the focus within a list or a row of tabs as the pressed key asks; answers what has it then. */
export function stepFocus(
  event: { key: string; preventDefault(): void },
  elements: HTMLElement[],
): HTMLElement | undefined {
  const step = steps[event.key]
  if (!step || !elements.length) return undefined
  event.preventDefault()
  const next = elements[step(elements.indexOf(document.activeElement as HTMLElement), elements.length)]
  next.focus()
  return next
}
