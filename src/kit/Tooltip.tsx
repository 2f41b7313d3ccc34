/*
 * Shows a small text box beside the element that `triggerRef` points to. `Tooltip` mounts the box
 * in the document's body only while it is visible, so its listener lives no longer than that. Once
 * mounted, the box is first opened as a popover, then measured and placed through CSS custom
 * properties.
 */
import { useEffect, useLayoutEffect, useRef, type RefObject } from 'react'
import { createPortal } from 'react-dom'
import { writeStyle } from '@/templates/svg-dom'
import { useRenderTicker } from './render-hooks'
import { SvgTextLabel } from './Texts'
import { placeTooltip, tooltipMaxWidth, type TooltipPosition } from './tooltip-place'
import styles from './tooltip.module.css'

interface TooltipProps {
  text: string | string[]
  position?: TooltipPosition
  width?: number
  maxWidth?: number | string
  visible: boolean
  triggerRef: RefObject<HTMLElement | null>
  onClickOutside?: () => void
}

export const Tooltip = ({ visible, ...props }: TooltipProps) =>
  visible ? createPortal(<TooltipBox {...props} />, document.body) : null

function TooltipBox({
  text,
  position = 'top',
  width = 200,
  maxWidth = 400,
  triggerRef,
  ...props
}: Omit<TooltipProps, 'visible'>) {
  const box = useRef<HTMLDivElement>(null)
  useRenderTicker()
  // Above a dialog too.
  useLayoutEffect(() => box.current!.showPopover(), [])
  // Without a dependency list this runs after every render, before the browser paints, so the box
  // follows its trigger. It must come after the effect that opens the popover, since a closed one
  // measures 0 by 0. The trigger has to be mounted by now.
  useLayoutEffect(() => {
    const [tooltip, trigger] = [box.current!, triggerRef.current!]
    const view = { width: window.innerWidth, height: window.innerHeight }
    const size = { width: tooltip.offsetWidth, height: tooltip.offsetHeight }
    const place = placeTooltip(position, trigger.getBoundingClientRect(), size, view)
    for (const [name, value] of Object.entries(place)) writeStyle(tooltip, `--${name}`, `${value}px`)
  })
  // A press on the trigger counts as inside, so that it doesn't report a press outside as well. A
  // new `onClickOutside` replaces the listener.
  useEffect(() => {
    const onPress = ({ target }: Event) => {
      const isInside = [box, triggerRef].some(({ current }) => current?.contains(target as Node))
      if (!isInside) props.onClickOutside?.()
    }
    document.addEventListener('mousedown', onPress)
    return () => document.removeEventListener('mousedown', onPress)
  }, [props.onClickOutside])
  // The smaller limit wins: with the defaults the box gets no wider than 200 pixels. A single text
  // is treated as a list of one.
  return (
    <div
      ref={box}
      role="tooltip"
      popover="manual"
      className={`${styles.tooltip} ${styles[position]}`}
      style={{ maxWidth: Math.min(width, tooltipMaxWidth(maxWidth, window.innerWidth)) }}
    >
      {[text].flat().map((line, i) => (
        <SvgTextLabel key={i} type="辅助内容" text={line} wrap style={{ color: 'var(--color-white)' }} />
      ))}
    </div>
  )
}
