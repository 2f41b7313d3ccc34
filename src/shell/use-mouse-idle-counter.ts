import { useEffect } from 'react'
import { appStore } from '@/store/app-store'

/** Counts the seconds since the pointer last moved; the pages redraw less often while nobody is there. */
export function useMouseIdleCounter(): void {
  useEffect(() => {
    let timer = 0
    const restart = () => {
      appStore.mouseIdleDuration = 0
      clearInterval(timer)
      timer = window.setInterval(() => appStore.mouseIdleDuration++, 1000)
    }
    restart()
    window.addEventListener('mousemove', restart, { passive: true })
    return () => {
      clearInterval(timer)
      window.removeEventListener('mousemove', restart)
    }
  }, [])
}
