import { useEffect, useRef, useState } from 'react'

/** Milliseconds that a rate is taken from. */
const MEASURED_TIME = 500

/** How often the mouse reports while it moves. Browsers hand on its reports in bunches, one for each frame. */
export function usePollingRate() {
  const [polling, setPolling] = useState({ isRunning: false, hz: 0 })
  const measured = useRef({ count: 0, since: 0 })
  const { isRunning } = polling
  const forget = () => void (measured.current = { count: 0, since: 0 })
  useEffect(() => {
    if (!isRunning) return
    forget()
    const onMove = (event: PointerEvent) => {
      measured.current.count += Math.max(1, event.getCoalescedEvents?.().length ?? 1)
    }
    const measure = (now: number) => {
      frame = requestAnimationFrame(measure)
      const { count, since } = measured.current
      if (!since) measured.current.since = now
      if (!since || now - since < MEASURED_TIME) return
      measured.current = { count: 0, since: now }
      const hz = Math.round((count * 1000) / (now - since))
      setPolling(polling => (polling.hz === hz ? polling : { ...polling, hz }))
    }
    let frame = requestAnimationFrame(measure)
    window.addEventListener('pointermove', onMove, { passive: true })
    return () => {
      cancelAnimationFrame(frame)
      window.removeEventListener('pointermove', onMove)
    }
  }, [isRunning])
  return {
    polling,
    startPollingTest: () => setPolling({ isRunning: true, hz: 0 }),
    stopPollingTest: () => setPolling(({ hz }) => ({ isRunning: false, hz })),
    resetPollingTest() {
      forget()
      setPolling(({ isRunning }) => ({ isRunning, hz: 0 }))
    },
  }
}
