import type { PointerEvent } from 'react'
import { requestRedraw } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { canHover, toggleKey } from './key-selection'
import { KeyTip } from './key-tip'

const PRIMARY = 1

const keyOf = (element: EventTarget | null) => (element as Element | null)?.closest<HTMLElement>('[data-key]')

let hovered: string | undefined

/** Where the pointer was last seen on the keyboard, and on which key. */
let last: { x: number; y: number; code?: string } | undefined

/** Pixels; no key is smaller. */
const STEP = 10

const codeAt = (x: number, y: number) => keyOf(document.elementFromPoint(x, y))?.dataset.key

/** The keys that the pointer has come to since it was last seen. A fast one is seen only on some that it crosses. */
function keysOnTheWay(x: number, y: number): Set<string | undefined> {
  const from = last ?? { x, y }
  const steps = Math.ceil(Math.hypot(x - from.x, y - from.y) / STEP) || 1
  const codes = Array.from({ length: steps }, (_, i) => {
    const share = (i + 1) / steps
    return codeAt(from.x + (x - from.x) * share, from.y + (y - from.y) * share)
  })
  return new Set(codes.filter(code => code !== last?.code))
}

function dragTo(x: number, y: number): void {
  for (const code of keysOnTheWay(x, y)) if (code) toggleKey(appStore, code)
  requestRedraw()
}

const remember = ({ clientX, clientY, target }: PointerEvent) =>
  (last = { x: clientX, y: clientY, code: keyOf(target)?.dataset.key })

export function leaveKey(): void {
  if (hovered === undefined) return
  const key = appStore.keyboardState.keys[hovered]
  if (key) key.isHover = false
  hovered = undefined
  KeyTip.hide()
  requestRedraw()
}

function enterKey(code: string, element: Element): void {
  if (!canHover(appStore, code)) return
  hovered = code
  appStore.keyboardState.keys[code].isHover = true
  KeyTip.show(appStore, code, element)
  requestRedraw()
}

/** For the element that holds a keyboard's keys: one set of listeners serves them all. */
export const keyPointerHandlers = {
  onPointerOver(event: PointerEvent): void {
    const key = keyOf(event.target)
    const code = key?.dataset.key
    if (code === hovered) return
    leaveKey()
    if (key && code) enterKey(code, key)
  },
  onPointerDown(event: PointerEvent): void {
    const key = keyOf(event.target)
    if (key && event.buttons === PRIMARY) toggleKey(appStore, key.dataset.key!)
    remember(event)
  },
  onPointerMove(event: PointerEvent): void {
    // A finger scrolls.
    if (event.buttons === PRIMARY && event.pointerType === 'mouse') dragTo(event.clientX, event.clientY)
    remember(event)
  },
  onPointerLeave(): void {
    last = undefined
    leaveKey()
  },
}
