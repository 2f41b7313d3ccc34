import type { FocusEvent, KeyboardEvent, PointerEvent } from 'react'
import type { LayoutEntry } from '@/keys/layout/keyboard-layout'
import { directions } from '@/kit/next-box'
import { requestRedraw } from '@/kit/render-hooks'
import { appStore, type AppStore } from '@/store/app-store'
import { isLayerRead } from '@/store/keys/key-layers'
import { KeyTip } from './key-tip'
import { firstOf, neighbourOf } from './neighbours'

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
const CURSOR = 'key-cursor'

const keyOf = (element: EventTarget | null) => (element as Element | null)?.closest<HTMLElement>('[data-key]')

/** Pixels; no key is smaller. */
const STEP = 10

interface Point {
  x: number
  y: number
}

/** A fast pointer is seen only on some of the keys that it crosses. */
function pointsBetween(from: Point, to: Point): Point[] {
  const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STEP) || 1
  return Array.from({ length: steps }, (_, i) => {
    const share = (i + 1) / steps
    return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share }
  })
}

/** Turns the pointer's way over one drawing, and typed keys while it has the focus, into a page's actions. */
export class KeyInput {
  private actions: KeyActions = {}
  private layout: Record<string, LayoutEntry> = {}
  private host?: HTMLElement

  /** The key under the pointer, or the one that the arrow keys have come to. */
  private hovered?: string
  /** What the pointer or the arrow keys have come to, also a key that the page does not take. */
  private reached?: HTMLElement | null
  /** Where the arrow keys were last. Who remaps one key after the other goes on from there. */
  private left?: string
  /** Where the pointer was last seen on the keyboard, and on which key. */
  private last?: Point & { code?: string }
  /** The keyboard was reached without a mouse. After a click, what is typed is for the page. */
  private hearsKeys = false
  /** Set from a press until its release. */
  private stroke?: AbortController

  readonly handlers = {
    onPointerOver: ({ target }: PointerEvent) => this.hover(keyOf(target)),
    onPointerDown: (event: PointerEvent) => {
      // The click that follows gives the focus anew, as one that came with a mouse.
      if (this.hearsKeys) this.host?.blur()
      const code = keyOf(event.target)?.dataset.key
      if (code && event.buttons === PRIMARY) this.reach(code)
      this.remember(event.nativeEvent)
    },
    onPointerMove: (event: PointerEvent) => this.stroke || this.move(event.nativeEvent),
    onPointerLeave: () => {
      if (!this.stroke) this.last = undefined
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

  /** A keyboard that isn't in view has no marks. */
  constructor(private readonly isForeign: boolean) {}

  follow(host: HTMLElement, layout: Record<string, LayoutEntry>, actions: KeyActions): void {
    this.host = host
    this.layout = layout
    this.actions = actions
    if (this.hovered) return
    // The pointer, or the focus, may have come to it before the keyboard was read.
    if (this.hearsKeys) this.moveTo(this.start())
    else if (this.takes(this.reached?.dataset.key ?? '')) this.hover(this.reached)
  }

  /** Before the drawing goes. */
  readonly end = (): void => {
    this.hover()
    this.release()
  }

  private takes(code: string): boolean {
    return this.actions.takes?.(appStore, code) ?? false
  }

  private hover(key?: HTMLElement | null): void {
    const code = key?.dataset.key
    if (key === this.reached && code === this.hovered) return
    this.reached = key
    this.mark(false)
    document.getElementById(CURSOR)?.removeAttribute('id')
    this.host?.removeAttribute('aria-activedescendant')
    KeyTip.hide()
    this.hovered = code && this.takes(code) ? code : undefined
    this.mark(true)
    // Keys that can't be pressed now, such as those under a preset, tell it too.
    if (key && code && this.actions.hasTips && isLayerRead(appStore)) KeyTip.show(appStore, code, key)
    requestRedraw()
  }

  private marksOf(code = '') {
    return this.isForeign ? undefined : appStore.keyboardState.keys[code]
  }

  private mark(isHover: boolean): void {
    const marks = this.marksOf(this.hovered)
    if (marks) marks.isHover = isHover
  }

  /** The first key of a stroke is pressed, the others are dragged over. */
  private reach(code: string): void {
    if (!this.takes(code)) return
    if (this.stroke) return this.actions.onDrag?.(code)
    this.stroke = new AbortController()
    const { signal } = this.stroke
    for (const type of ['pointerup', 'pointercancel']) window.addEventListener(type, this.release, { signal })
    // A fast one leaves the keyboard, or comes back to it, over keys on which it is never seen.
    window.addEventListener('pointermove', this.move, { signal })
    this.actions.onPress?.(code)
  }

  private readonly release = (): void => {
    if (!this.stroke) return
    this.stroke.abort()
    this.stroke = undefined
    this.actions.onRelease?.()
    requestRedraw()
  }

  private readonly move = (event: globalThis.PointerEvent): void => {
    // A finger scrolls.
    if (event.buttons === PRIMARY && event.pointerType === 'mouse') this.dragTo(event.clientX, event.clientY)
    this.remember(event)
  }

  /** Reaches the keys that the pointer has come to since it was last seen, in their order. */
  private dragTo(x: number, y: number): void {
    const codes = pointsBetween(this.last ?? { x, y }, { x, y }).map(point =>
      this.codeOf(document.elementFromPoint(point.x, point.y)),
    )
    for (const code of new Set(codes)) if (code && code !== this.last?.code) this.reach(code)
    requestRedraw()
  }

  private remember({ clientX, clientY, target }: globalThis.PointerEvent): void {
    this.last = { x: clientX, y: clientY, code: this.codeOf(target) }
  }

  /** The key of this drawing that the element is, or stands in. */
  private codeOf(element: EventTarget | null): string | undefined {
    const key = keyOf(element)
    return key && this.host?.contains(key) ? key.dataset.key : undefined
  }

  /** Where somebody begins who comes to the keyboard without a mouse. */
  private start(): string | undefined {
    const codes = Object.keys(this.layout).filter(code => this.takes(code))
    const left = codes.filter(code => code === this.left)
    const selected = [...left, ...codes].find(code => this.marksOf(code)?.isSelected)
    return selected ?? left[0] ?? firstOf(this.layout, codes)
  }

  /** Puts the cursor of the arrow keys on a key. */
  private moveTo(code?: string): void {
    const key = this.host!.querySelector<HTMLElement>(`[data-key="${CSS.escape(code ?? '')}"]`)
    // First, as its tip is placed where the key stands then.
    key?.scrollIntoView({ block: 'nearest', inline: 'nearest' })
    this.hover(key)
    if (!key) return
    this.left = code
    key.id = CURSOR
    this.host!.setAttribute('aria-activedescendant', CURSOR)
  }

  private type(event: KeyboardEvent): void {
    const direction = directions[event.key]
    if (direction && this.hovered) {
      this.moveTo(neighbourOf(this.layout, this.hovered, direction, code => this.takes(code)))
    } else if (direction) this.moveTo(this.start())
    else if ([' ', 'Enter'].includes(event.key) && this.hovered && !event.repeat) {
      this.reach(this.hovered)
      this.release()
    } else return
    event.preventDefault()
  }
}
