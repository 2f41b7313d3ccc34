import { useEffect, useRef, useState } from 'react'

/** Milliseconds that a rate is taken from. */
const MEASURED_TIME = 500

/** How often the mouse reports while it moves. Browsers hand on its reports in bunches, one for each frame. */
export function usePollingRate() {
  const [polling, setPolling] = useState({ isRunning: false, hz: 0 })
  const measured = useRef({ count: 0, since: 0 })
  const { isRunning } = polling
  const begin = () => void (measured.current = { count: 0, since: performance.now() })
  useEffect(() => {
    if (!isRunning) return
    begin()
    const onMove = (event: PointerEvent) => {
      measured.current.count += Math.max(1, event.getCoalescedEvents?.().length ?? 1)
    }
    const measure = () => {
      const { count, since } = measured.current
      const hz = Math.round((count * 1000) / (performance.now() - since))
      begin()
      setPolling(polling => (polling.hz === hz ? polling : { ...polling, hz }))
    }
    const timer = setInterval(measure, MEASURED_TIME)
    window.addEventListener('pointermove', onMove, { passive: true })
    return () => {
      clearInterval(timer)
      window.removeEventListener('pointermove', onMove)
    }
  }, [isRunning])
  return {
    polling,
    startPollingTest: () => setPolling({ isRunning: true, hz: 0 }),
    stopPollingTest: () => setPolling(({ hz }) => ({ isRunning: false, hz })),
    resetPollingTest() {
      begin()
      setPolling(({ isRunning }) => ({ isRunning, hz: 0 }))
    },
  }
}
