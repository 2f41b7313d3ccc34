import { useEffect } from 'react'

/** Tells when the pointer's button is released, wherever on the page. */
export function useRelease(onRelease: () => void): void {
  useEffect(() => {
    document.addEventListener('pointerup', onRelease)
    return () => document.removeEventListener('pointerup', onRelease)
  }, [onRelease])
}
