import { deepEqual } from '@/common/deep-equal'
import { frameLoop } from '@/kit/render-hooks'
import { languageChanged } from '@/languages/strings'
import { appStore, type AppStore } from '@/store/app-store'
import { assignmentStatusOf } from '@/store/keys/key-status'
import { bindingTextOf, isFnAssignment, keyNameOf } from './binding-text'
import css from './key-tip.module.css'

let tip: HTMLElement | undefined
/** The key that the pointer rests on. */
let target: { store: AppStore; code: string; key: Element } | undefined
/** What the open tip says. */
let written: ReturnType<typeof contentOf>

function init(): HTMLElement {
  if (tip) return tip
  tip = document.createElement('div')
  tip.id = 'key-binding-tip'
  tip.className = css.tip
  tip.setAttribute('role', 'tooltip')
  tip.hidden = true
  document.body.append(tip)
  return tip
}

function line(className: string, ...parts: (string | Node)[]): HTMLElement {
  const element = document.createElement('div')
  element.className = className
  element.append(...parts)
  return element
}

function fnMark(): HTMLElement {
  const mark = document.createElement('b')
  mark.textContent = 'Fn'
  return mark
}

/** What a changed key does instead of its own function. */
export function currentFunctionOf(store: AppStore, code: string): string {
  const status = assignmentStatusOf(store, code)
  return status && status !== 'invalid' ? bindingTextOf(store, code) : ''
}

/** What there is to tell of a key: nothing if it has its own function. */
export function tipOf(store: AppStore, code: string) {
  const text = currentFunctionOf(store, code)
  return text ? { text, needsFn: isFnAssignment(store, code) } : undefined
}

function contentOf(store: AppStore, code: string) {
  const told = tipOf(store, code)
  return told && { ...told, name: keyNameOf(store, code) }
}

/** Tells above the key what it does by now: the pointer may have come while that was being read. */
function refresh(): void {
  const told = target && contentOf(target.store, target.code)
  if (deepEqual(told, written)) return
  written = told
  const element = init()
  element.hidden = !told
  appStore.isKeyTipVisible = !element.hidden
  if (!target || !told) return
  element.replaceChildren(
    line(css.title, ...(told.needsFn ? [fnMark(), ' + ', told.name] : [told.name])),
    line(css.body, told.text),
  )
  const { left, top, width } = target.key.getBoundingClientRect()
  element.style.left = `${left + width / 2}px`
  element.style.top = `${top}px`
}

function show(store: AppStore, code: string, key: Element): void {
  target = { store, code, key }
  refresh()
}

function hide(): void {
  target = undefined
  refresh()
}

frameLoop.subscribe(refresh)
languageChanged.subscribe(refresh)

/** One tip for every keyboard drawing. */
export const KeyTip = { init, show, hide }
