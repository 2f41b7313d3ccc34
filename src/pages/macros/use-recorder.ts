import { useEffect } from 'react'
import { platformInfo } from '@/common/platform-info'
import { requestRedraw } from '@/kit/render-hooks'
import { isLeftOut, isTyping } from './pressed-elements'
import { macroEditor } from './macro-editor'

/** The record button, for the key that pressed it. */
const keepsKey = ({ target, code }: KeyboardEvent) =>
  code === macroEditor.endKey && (target as Element).matches('[data-records]')

/** While Command is held, a Mac tells of no other key that it is released. */
const hidesReleases = ({ key }: KeyboardEvent) => key === 'Meta' && platformInfo.platform === 'mac'

/**
 * Hands what is typed and clicked to the editor. A press that it takes does nothing else, and neither does what the
 * browser makes of it later: repeated keys, clicks, a menu, a step back in the history.
 */
function listen(): AbortController {
  const listening = new AbortController()
  const takenKeys = new Set<string>()
  const takenButtons = new Set<number>()
  const on = <Type extends keyof WindowEventMap>(type: Type, listener: (event: WindowEventMap[Type]) => void) =>
    window.addEventListener(type, listener, { capture: true, signal: listening.signal })
  const stop = (event: Event) => {
    event.preventDefault()
    event.stopPropagation()
    requestRedraw()
  }

  const releaseAll = ({ timeStamp }: Event) => {
    macroEditor.releaseHeld(timeStamp)
    takenKeys.clear()
  }

  on('keydown', event => {
    // It may be held since before the recording.
    if (event.repeat) return takenKeys.has(event.code) || macroEditor.state !== 'stop' ? stop(event) : undefined
    if (isTyping(event) || keepsKey(event) || !macroEditor.press(event)) return
    takenKeys.add(event.code)
    stop(event)
  })
  on('keyup', event => {
    if (!takenKeys.delete(event.code)) return
    macroEditor.release(event)
    stop(event)
    if (hidesReleases(event)) releaseAll(event)
  })
  on('mousedown', event => {
    takenButtons.delete(event.button)
    if (isLeftOut(event) || !macroEditor.press(event)) return
    takenButtons.add(event.button)
    stop(event)
  })
  on('mouseup', event => {
    macroEditor.release(event)
    if (takenButtons.has(event.button)) stop(event)
  })
  for (const type of ['click', 'auxclick', 'contextmenu'] as const) {
    on(type, event => {
      const isFromKey = type === 'click' && event.detail === 0
      if (takenButtons.has(event.button) && !isFromKey) stop(event)
    })
  }
  on('blur', event => {
    if (event.target === window) releaseAll(event)
  })
  return listening
}

/** While the page is shown; whoever leaves it, or loses the device, ends the recording. */
export function useRecorder(): void {
  useEffect(() => {
    const listening = listen()
    return () => {
      listening.abort()
      macroEditor.end()
    }
  }, [])
}
