import type { KeyboardEvent, PointerEvent } from 'react'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { requestRedraw } from '@/kit/render-hooks'
import { appStore, type AppStore } from '@/store/app-store'
import { KeyTip } from './key-tip'
import { type Direction, neighbourOf } from './neighbours'

/** What a page lets its user do on the keyboard. Its functions get key codes. */
export interface KeyActions {
  /** Which keys can be pressed; the others say that they can't. Without it the keyboard is a picture. */
  takes?: (store: AppStore, code: string) => boolean
  /** A key is pressed: with the pointer, or with the space bar. Each press begins a stroke. */
  onPress?: (code: string) => void
  /** A stroke comes to another key, or back to one. Each is told, however fast the pointer is. */
  onDrag?: (code: string) => void
  /** The stroke ends: wherever the button is released, and also if the keyboard is gone by then. */
  onRelease?: () => void
  /** Changed keys tell what they do. */
  hasTips?: boolean
}

const PRIMARY = 1

const keyOf = (element: EventTarget | null) => (element as Element | null)?.closest<HTMLElement>('[data-key]')

/** Pixels; no key is smaller. */
const STEP = 10

const directions: Record<string, Direction | undefined> = {
  ArrowLeft: 'left',
  ArrowRight: 'right',
  ArrowUp: 'up',
  ArrowDown: 'down',
}

/** Turns the pointer's way over one drawing, and typed keys while it has the focus, into a page's actions. */
export class KeyInput {
  private actions: KeyActions = {}
  private layout: Record<string, LayoutEntry> = {}
  private host?: HTMLElement

  /** The key under the pointer, or the one that the arrow keys have come to. */
  private hovered?: string
  /** Where the pointer was last seen on the keyboard, and on which key. */
  private last?: { x: number; y: number; code?: string }
  /** Set from a press until its release. */
  private stroke?: AbortController

  readonly handlers = {
    onPointerOver: ({ target }: PointerEvent) => this.hover(keyOf(target)?.dataset.key),
    onPointerDown: (event: PointerEvent) => {
      const code = keyOf(event.target)?.dataset.key
      if (event.buttons === PRIMARY) {
        // A field that is still being typed in gives its value to the keys that it was typed for.
        ;(document.activeElement as HTMLElement | null)?.blur()
        if (code) this.reach(code)
      }
      this.remember(event)
    },
    onPointerMove: (event: PointerEvent) => {
      // A finger scrolls.
      if (event.buttons === PRIMARY && event.pointerType === 'mouse') this.dragTo(event.clientX, event.clientY)
      this.remember(event)
    },
    onPointerLeave: () => {
      this.last = undefined
      this.hover()
    },
    onKeyDown: (event: KeyboardEvent) => this.type(event),
    onBlur: () => this.hover(),
  }

  follow(host: HTMLElement, layout: Record<string, LayoutEntry>, actions: KeyActions): void {
    Object.assign(this, { host, layout, actions })
  }

  /** Before the drawing goes. */
  readonly end = (): void => {
    this.hover()
    this.release()
  }

  private takes(code: string): boolean {
    return this.actions.takes?.(appStore, code) ?? false
  }

  private hover(code?: string): void {
    if (code === this.hovered) return
    this.mark(false)
    KeyTip.hide()
    this.hovered = code && this.takes(code) ? code : undefined
    this.mark(true)
    if (this.hovered && this.actions.hasTips) KeyTip.show(appStore, this.hovered, this.elementOf(this.hovered))
    requestRedraw()
  }

  private mark(isHover: boolean): void {
    const key = appStore.keyboardState.keys[this.hovered ?? '']
    if (key) key.isHover = isHover
  }

  private readonly elementOf = (code: string) => this.host!.querySelector(`[data-key="${CSS.escape(code)}"]`)!

  /** The first key of a stroke is pressed, the others are dragged over. */
  private reach(code: string): void {
    if (!this.takes(code)) return
    if (this.stroke) return this.actions.onDrag?.(code)
    this.stroke = new AbortController()
    const { signal } = this.stroke
    for (const type of ['pointerup', 'pointercancel']) window.addEventListener(type, this.release, { signal })
    this.actions.onPress?.(code)
  }

  private readonly release = (): void => {
    if (!this.stroke) return
    this.stroke.abort()
    this.stroke = undefined
    this.actions.onRelease?.()
    requestRedraw()
  }

  private dragTo(x: number, y: number): void {
    for (const code of this.keysOnTheWay(x, y)) if (code) this.reach(code)
    requestRedraw()
  }

  /** The keys that the pointer has come to since it was last seen. A fast one is seen only on some that it crosses. */
  private keysOnTheWay(x: number, y: number): Set<string | undefined> {
    const from = this.last ?? { x, y }
    const steps = Math.ceil(Math.hypot(x - from.x, y - from.y) / STEP) || 1
    const codes = Array.from({ length: steps }, (_, i) => {
      const share = (i + 1) / steps
      const key = keyOf(document.elementFromPoint(from.x + (x - from.x) * share, from.y + (y - from.y) * share))
      return this.host?.contains(key ?? null) ? key?.dataset.key : undefined
    })
    return new Set(codes.filter(code => code !== this.last?.code))
  }

  private remember({ clientX, clientY, target }: PointerEvent): void {
    this.last = { x: clientX, y: clientY, code: keyOf(target)?.dataset.key }
  }

  private type(event: KeyboardEvent): void {
    const direction = directions[event.key]
    if (direction) this.hover(neighbourOf(this.layout, this.hovered, direction, code => this.takes(code)))
    else if (event.key === ' ' && this.hovered && !event.repeat) {
      this.reach(this.hovered)
      this.release()
    } else return
    event.preventDefault()
  }
}
