const grid = '#grid-view-for-macro'
const textFields = 'input, textarea, [contenteditable]'
const controls = `button, a, ${textFields}, select, header, nav, dialog, [role=toolbar], [popover]`

/** Presses on the page's controls are meant for them, but what stands in the grid of events only shows them. */
export function isLeftOut({ target, offsetX }: MouseEvent): boolean {
  const element = target as Element
  if (element.matches(grid)) return offsetX >= element.clientWidth
  return Boolean(element.closest(element.closest(grid) ? textFields : controls))
}

export const isTyping = ({ target }: Event) => Boolean((target as Element).closest?.(`${textFields}, dialog`))
