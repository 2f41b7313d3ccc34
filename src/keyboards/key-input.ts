import type { FocusEvent, KeyboardEvent, PointerEvent } from 'react'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { requestRedraw } from '@/kit/render-hooks'
import { appStore, type AppStore } from '@/store/app-store'
import { KeyTip } from './key-tip'
import { type Direction, firstOf, neighbourOf } from './neighbours'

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

/** The id of the key that the arrow keys have come to; only one drawing has the focus. */
export const CURSOR = 'key-cursor'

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
  /** The keyboard was reached without a mouse. After a click, what is typed is for the page. */
  private hearsKeys = false
  /** Set from a press until its release. */
  private stroke?: AbortController

  readonly handlers = {
    onPointerOver: ({ target }: PointerEvent) => this.hover(keyOf(target)?.dataset.key),
    onPointerDown: (event: PointerEvent) => {
      this.hearsKeys = false
      const code = keyOf(event.target)?.dataset.key
      if (code && event.buttons === PRIMARY) this.reach(code)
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
    onFocus: ({ currentTarget }: FocusEvent) => {
      this.hearsKeys = currentTarget.matches(':focus-visible')
      if (this.hearsKeys) this.moveTo(this.start())
    },
    onKeyDown: (event: KeyboardEvent) => this.hearsKeys && this.type(event),
    onBlur: () => {
      this.hearsKeys = false
      this.hover()
    },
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
    document.getElementById(CURSOR)?.removeAttribute('id')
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

  /** Where somebody begins who comes to the keyboard without a mouse. */
  private start(): string | undefined {
    const codes = Object.keys(this.layout).filter(code => this.takes(code))
    return codes.find(code => appStore.keyboardState.keys[code]?.isSelected) ?? firstOf(this.layout, codes)
  }

  /** Puts the cursor of the arrow keys on a key. */
  private moveTo(code?: string): void {
    this.hover(code)
    if (this.hovered) this.elementOf(this.hovered).id = CURSOR
  }

  private type(event: KeyboardEvent): void {
    const direction = directions[event.key]
    if (direction && this.hovered) {
      this.moveTo(neighbourOf(this.layout, this.hovered, direction, code => this.takes(code)))
    } else if (direction) this.moveTo(this.start())
    else if (event.key === ' ' && this.hovered && !event.repeat) {
      this.reach(this.hovered)
      this.release()
    } else return
    event.preventDefault()
  }
}
