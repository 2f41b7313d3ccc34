interface KeyHearer {
  /** An open dialog or list: while it is there, nothing below it hears a key. */
  isLayer: boolean
  /** Tab is a key like all others here, and something else leads away. */
  takesTab?: boolean
  hear: (event: KeyboardEvent) => void
}

const textFields = 'input:not([type=checkbox], [type=radio], [type=range]), textarea, [contenteditable]'
const takesEnter = 'button, a, textarea'

/** The latest last. */
const hearers: KeyHearer[] = []
/** Who heard a key go down hears it go up, whatever has opened meanwhile. */
const heldKeys = new Map<string, KeyHearer[]>()
/** A control that was reached with the keyboard. Once a key is pressed, `:focus-visible` holds for the others too. */
let focused: EventTarget | null = null
/** What had the focus when a dialog took it, and whether it was reached with the keyboard. */
let opener: { control: EventTarget | null; isFocused: boolean } | undefined
/** The mouse was used since a key last moved the focus. */
let isPointed = false
let isWatching = false

/** Of what is typed into its fields, a dialog hears the two keys that end it. */
function concernsLayer({ key }: KeyboardEvent, target: Element): boolean {
  if (key === 'Enter') return !target.matches(takesEnter)
  return key === 'Escape' || !target.matches(textFields)
}

/**
 * Nobody without a mouse may be held on a page that takes typed keys: past its last stop nothing has the focus, and Tab
 * goes on to the first. After a press of the mouse Tab is for the page, and Shift+Tab still leads away.
 */
const movesFocus = ({ key, shiftKey }: KeyboardEvent) => key === 'Tab' && (shiftKey || !isPointed)

/**
 * A typed key goes to one place: a text field, else the open dialog or list, else a control that was reached with the
 * keyboard, else the pages that take typed keys. A control tells that it has used a key by preventing its default.
 */
function hearersOf(event: KeyboardEvent): KeyHearer[] {
  if (event.isComposing || event.defaultPrevented) return []
  const target = event.target as Element
  const layer = hearers.findLast(({ isLayer }) => isLayer)
  if (layer) return concernsLayer(event, target) ? [layer] : []
  if (target === focused || target.matches(textFields)) return []
  return hearers.filter(({ takesTab }) => takesTab || !movesFocus(event))
}

/** Whether the page takes what is typed while a control has the focus, since a mouse brought it there. */
export const isTypedForPage = (control: EventTarget): boolean =>
  control !== focused && hearers.length > 0 && !hearers.some(({ isLayer }) => isLayer)

/**
 * Held down, these keys act once. Their repeats would answer a question that the first press has opened, and press the
 * button anew that has the focus after it.
 */
const isHeldAnswer = ({ key, repeat, target }: KeyboardEvent) =>
  repeat && (key === 'Escape' || (key === 'Enter' && !(target as Element).matches('textarea')))

function onKeyDown(event: KeyboardEvent): void {
  if (isHeldAnswer(event)) return event.preventDefault()
  const heardBy = hearersOf(event)
  // The Shift of Shift+Tab was not typed.
  if (!heardBy.length && movesFocus(event)) releaseKeys()
  heldKeys.set(event.code, heardBy)
  for (const { hear } of heardBy) hear(event)
}

function onKeyUp(event: KeyboardEvent): void {
  const heardBy = heldKeys.get(event.code) ?? hearersOf(event)
  heldKeys.delete(event.code)
  for (const hearer of heardBy) if (hearers.includes(hearer)) hearer.hear(event)
}

/** A key that is let go in another window is not heard of: with the focus all are released. */
function releaseKeys(): void {
  for (const code of heldKeys.keys()) onKeyUp(new KeyboardEvent('keyup', { code }))
}

function noteFocus(target: EventTarget | null): void {
  focused = target instanceof Element && target.matches(':focus-visible') ? target : null
}

const isInDialog = (target: EventTarget | null) => target instanceof Element && target.closest('dialog') !== null

/** A dialog that was closed with a key gives the focus back as if that key had led there. */
function followFocus({ target, relatedTarget: last }: FocusEvent): void {
  if (isInDialog(target) && !isInDialog(last)) opener = { control: last, isFocused: last === focused }
  noteFocus(target)
  if (isInDialog(last) && target === opener?.control && !opener.isFocused) focused = null
  if (focused) isPointed = false
}

/** Also while nobody hears: a key that has closed a dialog may still be held. */
function watchKeys(): void {
  if (isWatching) return
  isWatching = true
  noteFocus(document.activeElement)
  // A click has led here if no control that was reached with the keyboard did.
  isPointed = !focused
  window.addEventListener('pointerdown', () => (isPointed = true), { capture: true })
  window.addEventListener('focusin', followFocus)
  window.addEventListener('keydown', onKeyDown)
  window.addEventListener('keyup', onKeyUp)
  window.addEventListener('blur', releaseKeys)
}

/** Answers the operation that ends it. */
export function hearKeys(hearer: KeyHearer): () => void {
  hearers.push(hearer)
  watchKeys()
  return () => void hearers.splice(hearers.indexOf(hearer), 1)
}
