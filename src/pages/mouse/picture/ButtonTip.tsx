/*
 * Draws a tooltip near the pointer, measuring it after rendering to keep it within the window.
 */
import { useLayoutEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import { clamp } from '@/common/clamp'
import css from './picture.module.css'

const EDGE = 8

export interface TipPlace {
  x: number
  y: number
  text: string
}

/** Says beside the pointer what a button does, and stays inside the window. */
export function ButtonTip({ x, y, text }: TipPlace) {
  const box = useRef<HTMLDivElement>(null)
  // Without a dependency list this runs after each render, so new text or a new pointer position
  // is measured again, and before the browser paints, so the tip isn't seen in the wrong place.
  useLayoutEffect(() => {
    const { style, offsetWidth, offsetHeight } = box.current!
    // In a window 1000 wide, a tip 200 wide with the pointer at 900 would start at 920 and is held
    // at 792.
    style.left = `${clamp(x + 20, EDGE, window.innerWidth - offsetWidth - EDGE)}px`
    style.top = `${clamp(y - 40, EDGE, window.innerHeight - offsetHeight - EDGE)}px`
  })
  // Rendered into the body because the picture is scaled with CSS, which would resize a tip inside
  // it too.
  return createPortal(
    <div ref={box} role="tooltip" className={css.tip}>
      {text}
    </div>,
    document.body,
  )
}
