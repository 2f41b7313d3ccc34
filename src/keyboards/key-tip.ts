import { languageChanged } from '@/languages/strings'
import { appStore, type AppStore } from '@/store/app-store'
import { assignmentStatusOf } from '@/store/key-status'
import { bindingTextOf, isFnAssignment, keyNameOf } from './binding-text'
import css from './key-tip.module.css'

let tip: HTMLElement | undefined
/** Writes the open tip anew. */
let rewrite = () => {}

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

/** Shows it above the key. */
function show(store: AppStore, code: string, key: Element): void {
  const told = tipOf(store, code)
  if (!told) return hide()
  const name = keyNameOf(store, code)
  const element = init()
  element.replaceChildren(
    line(css.title, ...(told.needsFn ? [fnMark(), ' + ', name] : [name])),
    line(css.body, told.text),
  )
  const { left, top, width } = key.getBoundingClientRect()
  element.style.left = `${left + width / 2}px`
  element.style.top = `${top}px`
  element.hidden = false
  appStore.isKeyTipVisible = true
  rewrite = () => show(store, code, key)
}

function hide(): void {
  if (!appStore.isKeyTipVisible) return
  init().hidden = true
  rewrite = () => {}
  appStore.isKeyTipVisible = false
}

languageChanged.subscribe(() => rewrite())

/** One tip for every keyboard drawing. */
export const KeyTip = { init, show, hide }
