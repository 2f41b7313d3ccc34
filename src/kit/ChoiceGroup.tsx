import { type FocusEvent, type HTMLAttributes, type KeyboardEvent, type RefObject } from 'react'
import { useEffect, useLayoutEffect, useRef } from 'react'
import { stepFocus, whereKeysPoint } from './step-focus'
import { isTypedForPage } from './typed-keys'

interface ChoiceGroupProps extends HTMLAttributes<HTMLDivElement> {
  ref?: RefObject<HTMLDivElement | null>
  /** What is chosen. */
  label?: string
  /** Which elements are the choices, where other controls stand between them. */
  choices?: string
  /** Rows of a choice with controls of its own. The Tab key comes only to those in the row where it stops. */
  rows?: string
}

const isChosen = (choice: Element) =>
  choice.matches('[aria-pressed=true], [aria-checked=true], [aria-current=true], [aria-current=page]')
const isFocused = (choice: Element) => choice === document.activeElement
const isStop = ({ tabIndex }: HTMLElement) => tabIndex === 0

/** Where the Tab key shall come to: the choice that has the focus, is in force, or had the focus last; else the first. */
function placeStop(choices: HTMLElement[]): HTMLElement | undefined {
  const stop: HTMLElement | undefined =
    choices.find(isFocused) ?? choices.find(isChosen) ?? choices.find(isStop) ?? choices[0]
  for (const choice of choices) if (isStop(choice) !== (choice === stop)) choice.tabIndex = choice === stop ? 0 : -1
  return stop
}

/** Lets the Tab key pass what stands beside the other choices. What it passed before stays as it was. */
function placeStopsInRows(rows: HTMLElement[], choices: HTMLElement[], stop?: HTMLElement): void {
  const current = rows.find(row => row.contains(document.activeElement)) ?? rows.find(row => row.contains(stop ?? null))
  for (const row of rows) {
    const controls = Array.from(row.querySelectorAll<HTMLElement>('button, input, [role=slider]'))
    for (const control of controls.filter(control => !choices.includes(control))) {
      if (row !== current && isStop(control)) {
        control.tabIndex = -1
        control.dataset.passed = ''
      } else if (row === current && control.dataset.passed !== undefined) {
        control.tabIndex = 0
        delete control.dataset.passed
      }
    }
  }
}

/**
 * Things to choose from. All are one stop of the Tab key, from where the arrow keys lead to the others: only a click,
 * Space or Enter chooses.
 */
export function ChoiceGroup({ ref, label, choices = 'button:not([role=menuitem])', rows, ...props }: ChoiceGroupProps) {
  const own = useRef<HTMLDivElement>(null)
  const box = ref ?? own
  const usable = () =>
    Array.from(box.current!.querySelectorAll<HTMLButtonElement>(choices)).filter(({ disabled }) => !disabled)
  const inFocus = useRef<{ choice: HTMLElement; at: number }>(undefined)
  const follow = () => {
    const elements = usable()
    const stop = placeStop(elements)
    const at = elements.findIndex(isFocused)
    if (at >= 0) inFocus.current = { choice: elements[at], at }
    if (rows) placeStopsInRows(Array.from(box.current!.querySelectorAll<HTMLElement>(rows)), elements, stop)
  }
  const onBlur = ({ relatedTarget }: FocusEvent) => {
    if (relatedTarget) inFocus.current = undefined
    follow()
  }
  useLayoutEffect(follow)
  // Where a choice that had the focus is gone, the one in its place has it, unless the page around has another use for it.
  useEffect(() => {
    const { current: last } = inFocus
    if (last && !last.choice.isConnected && document.activeElement === document.body)
      (usable()[last.at] ?? usable().at(-1))?.focus()
  })
  const onKeyDown = (event: KeyboardEvent) => {
    const elements = usable()
    if (elements.some(isFocused) && !isTypedForPage(event.target)) stepFocus(event, elements, whereKeysPoint)
  }
  return (
    <div role="group" aria-label={label} {...props} ref={box} onFocus={follow} onBlur={onBlur} onKeyDown={onKeyDown} />
  )
}
