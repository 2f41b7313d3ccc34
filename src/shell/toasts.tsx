import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'
import { toast, Toaster } from 'sonner'
import { clamp } from '@/common/clamp'
import { deviceChangeSubject, type UserMessage } from '@/device/core/subjects'
import { fillIn, getString, joined, useLanguage } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import styles from './frame.module.css'
import './toasts.css'

const look = {
  padding: '12px 20px',
  font: 'inherit',
  fontSize: 14,
  whiteSpace: 'pre-line',
  color: 'var(--color-off-white)',
  background: '#4a4a4a',
  borderColor: '#666666',
  borderRadius: 12,
}

const host = document.body.appendChild(document.createElement('div'))
host.className = 'toasts'
host.popover = 'manual'

/** Dialogs lie above everything else on the page but what is shown after them. */
function raise(): void {
  // Whatever took it along, the next message has to show.
  if (!host.isConnected) document.body.append(host)
  host.hidePopover()
  host.showPopover()
}

/** Screen readers hear nothing from beside a dialog, so the toasts live in the uppermost one. */
function moveInto(dialog?: Element): void {
  const home = dialog ?? document.body
  if (host.parentElement !== home) home.append(host)
  raise()
}

const openDialogs = () => Array.from(document.querySelectorAll('dialog:modal'))
moveInto(openDialogs().at(-1))

function followDialogs({ type, target }: Event): void {
  if (!(target instanceof HTMLDialogElement)) return
  if (type === 'toggle' && target.matches(':modal')) moveInto(target)
  // Once it is closed, it is taken from the page with all that is in it.
  if (type === 'beforetoggle' && target.open && target.contains(host)) {
    moveInto(openDialogs().findLast(dialog => dialog !== target))
  }
}
for (const type of ['toggle', 'beforetoggle']) document.addEventListener(type, followDialogs, { capture: true })

function dismiss(id: string): void {
  toast.dismiss(id)
  for (const [text, other] of shown) if (other === id) shown.delete(text)
}

/** Toasts that a device which can be used refutes. */
const untilDevice = new Set<string>()
deviceChangeSubject.subscribe(({ type }) => {
  if (type !== 'add') return
  for (const id of untilDevice) dismiss(id)
  untilDevice.clear()
})

function Toasts() {
  useLanguage()
  return (
    <Toaster
      customAriaLabel={getString('消息')}
      theme="dark"
      position="top-right"
      offset={5}
      style={{ font: 'inherit' }}
      toastOptions={{ style: look }}
    />
  )
}
flushSync(() => createRoot(host).render(<Toasts />))

/** There is nothing to press in a message. As a stop of the Tab key it would send the focus back where it came from. */
const passByMessages = () => host.querySelectorAll('li[tabindex]').forEach(item => item.removeAttribute('tabindex'))
new MutationObserver(passByMessages).observe(host, { childList: true, subtree: true })

/** In the top bar is room for messages left of the device's button, whose name may be long. */
function makeRoom(): void {
  const button = document.querySelector(`.${styles.device}`)
  host.style.setProperty('--right', button && `${innerWidth - button.getBoundingClientRect().left + 16}px`)
}

/** The button also comes and grows while a message is shown. The name of the program gives way to it then. */
const brandSize = new ResizeObserver(makeRoom)

/** Long enough to read what there is to do; other messages need no answer. */
const timeFor = ({ type }: UserMessage, text: string) =>
  type === 'error' || type === 'warning' ? clamp(100 * text.length, 3000, 10_000) : appStore.toastOptions.duration

/** How many messages there were. */
let count = 0
/** The toasts that are shown, by their texts. One that is on its way out would take a new message along. */
const shown = new Map<string, string>()

/** A repeated message renews the toast that still shows it. Its text is put there anew, or screen readers wouldn't tell it. */
export function showToast(told: UserMessage): void {
  const { type, message, values = {}, options } = told
  const parts = [message].flat().map(part => getString(part))
  const text = fillIn(joined(...parts), values)
  const id = shown.get(text) ?? `${count} ${text}`
  shown.set(text, id)
  if (options?.untilDevice) untilDevice.add(id)
  // Not every page has a top bar.
  document.querySelectorAll(`.${styles.brand}`).forEach(brand => brandSize.observe(brand))
  raise()
  const duration = options?.until ? Infinity : (options?.autoClose ?? timeFor(told, text))
  const end = () => void shown.delete(text)
  toast[type](<span key={++count}>{text}</span>, { id, duration, onAutoClose: end, onDismiss: end })
  void options?.until?.finally(() => dismiss(id))
}
