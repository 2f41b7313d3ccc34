/*
 * Works out in plain numbers where a tooltip goes, without touching the page. The wanted place is
 * centred on the trigger, then moved into the window, and the arrow is measured from the place
 * that results.
 */
import { clamp } from '@/common/clamp'

export type TooltipPosition = 'top' | 'bottom' | 'left' | 'right'

interface Size {
  width: number
  height: number
}

type Box = Size & { left: number; top: number }

/**
 * Between the trigger and the tooltip.
 */
const GAP = 12
/**
 * Kept free at the window's edges, and also between the arrow and the tooltip's corners.
 */
const EDGE = 8
const ARROW = 12

/** Where a tooltip stands beside its trigger, inside the window, and how far along its side the arrow is. */
export function placeTooltip(position: TooltipPosition, trigger: Box, tooltip: Size, window: Size) {
  const centerX = trigger.left + trigger.width / 2
  const centerY = trigger.top + trigger.height / 2
  const isAbove = position === 'top' || position === 'bottom'
  const wanted = {
    top: [centerX - tooltip.width / 2, trigger.top - tooltip.height - GAP],
    bottom: [centerX - tooltip.width / 2, trigger.top + trigger.height + GAP],
    left: [trigger.left - tooltip.width - GAP, centerY - tooltip.height / 2],
    right: [trigger.left + trigger.width + GAP, centerY - tooltip.height / 2],
  }[position]
  const left = clamp(wanted[0], EDGE, window.width - tooltip.width - EDGE)
  const top = clamp(wanted[1], EDGE, window.height - tooltip.height - EDGE)
  const side = isAbove ? tooltip.width : tooltip.height
  // Must follow the clamping above, so that the arrow still points at the trigger after the
  // tooltip was moved.
  const arrow = clamp((isAbove ? centerX - left : centerY - top) - ARROW / 2, EDGE, side - EDGE - ARROW)
  return { left, top, arrow }
}

/** A width given as text counts by its leading number. */
export function tooltipMaxWidth(maxWidth: number | string, windowWidth: number): number {
  // '300px' gives 300, while 'wide' gives NaN and so 400.
  const wanted = typeof maxWidth === 'number' ? maxWidth : parseInt(maxWidth, 10)
  return Math.min(Number.isNaN(wanted) ? 400 : wanted, windowWidth * 0.8)
}
