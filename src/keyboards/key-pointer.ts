import type { PointerEvent } from 'react'
import { requestRedraw } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { canHover, toggleKey } from './key-selection'
import { KeyTip } from './key-tip'

const PRIMARY = 1

const keyUnder = ({ target }: PointerEvent) => (target as Element).closest<HTMLElement>('[data-key]')

let hovered: string | undefined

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
    const key = keyUnder(event)
    const code = key?.dataset.key
    if (code === hovered) return
    leaveKey()
    if (!key || !code) return
    // A finger arrives with its button down, and its press follows.
    if (event.buttons === PRIMARY && event.pointerType === 'mouse') toggleKey(appStore, code)
    enterKey(code, key)
  },
  onPointerDown(event: PointerEvent): void {
    const key = keyUnder(event)
    if (key && event.buttons === PRIMARY) toggleKey(appStore, key.dataset.key!)
  },
  onPointerLeave: leaveKey,
}
