import { type ReactNode, useEffect, useState } from 'react'
import { fetchedPart } from '@/kit/fetched'
import { withTexts } from '@/languages/strings'
import { acceptWindowSize, checkWindowSize, firstWindowSize } from './window-size'

const WindowTooSmallDialog = fetchedPart(() => withTexts(import('./WindowTooSmallDialog'), 'window-size'), null)

const SETTLE_MILLISECONDS = 300

const currentSize = () => ({ width: window.innerWidth, height: window.innerHeight })

/** Follows the window's size and tells whether to warn of it. */
function useWindowSizeWarning() {
  const [state, setState] = useState(() => firstWindowSize(currentSize()))
  useEffect(() => {
    let timer = 0
    const check = () => {
      clearTimeout(timer)
      timer = window.setTimeout(() => setState(last => checkWindowSize(last, currentSize())), SETTLE_MILLISECONDS)
    }
    window.addEventListener('resize', check)
    return () => {
      clearTimeout(timer)
      window.removeEventListener('resize', check)
    }
  }, [])
  return { ...state, accept: () => setState(acceptWindowSize(currentSize())) }
}

/** Warns of a browser window that is too small for the page. What would lie over that waits. */
export function WindowTooSmallOverlay({ children }: { children: ReactNode }) {
  const state = useWindowSizeWarning()
  return state.warning === 'none' ? children : <WindowTooSmallDialog {...state} />
}
