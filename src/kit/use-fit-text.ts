import { useLayoutEffect, useRef, useState, type CSSProperties } from 'react'
import { setFields } from '@/common/set-fields'

interface FitOptions {
  maxSizePx: number
  minSizePx?: number
  lineHeightRatio?: number
  mode?: 'multi-line' | 'single-line'
}

const STEPS = 16
const rounded = (size: number) => Number(size.toFixed(2))

function styleOf(size: number, ratio?: number) {
  return { fontSize: `${rounded(size)}px`, lineHeight: ratio ? `${rounded(size * ratio)}px` : undefined }
}

/** The largest size below `max` that fits, found by halving the interval. */
function largestFit(min: number, max: number, fits: (size: number) => boolean): number {
  let [low, high] = [min, max]
  for (let i = 0; i < STEPS; i++) {
    const middle = (low + high) / 2
    if (fits(middle)) low = middle
    else high = middle
  }
  return rounded(low)
}

/** Sizes a text so that it fits into its element; measured when the text or the element's size changes. */
export function useFitTextFontSize<Element extends HTMLElement>(text: string, options: FitOptions) {
  const { maxSizePx, minSizePx = 8, lineHeightRatio, mode = 'multi-line' } = options
  const ref = useRef<Element>(null)
  const [fontSizePx, setSize] = useState(maxSizePx)
  const inlineStyle: CSSProperties = styleOf(fontSizePx, lineHeightRatio)
  useLayoutEffect(() => {
    const element = ref.current!
    const fits = (size: number) => {
      setFields(element.style, styleOf(size, lineHeightRatio))
      return mode === 'single-line'
        ? element.scrollWidth <= element.clientWidth
        : element.scrollHeight <= element.clientHeight
    }
    const smallerSize = () => {
      if (mode === 'multi-line') return largestFit(minSizePx, maxSizePx, fits)
      // A line is as much shorter as its letters are smaller. Each try would lay out the page; both widths are rounded.
      const size = (maxSizePx * (element.clientWidth - 1)) / element.scrollWidth
      return Math.max(minSizePx, Math.floor(size * 100) / 100)
    }
    const fit = () => {
      const best = !text || fits(maxSizePx) ? maxSizePx : smallerSize()
      setFields(element.style, styleOf(best, lineHeightRatio))
      setSize(best)
    }
    // Also called once at the start, before anything is painted.
    const observer = new ResizeObserver(fit)
    observer.observe(element)
    return () => observer.disconnect()
  }, [text, maxSizePx, minSizePx, lineHeightRatio, mode])
  return { ref, fontSizePx, inlineStyle }
}
