import { clamp } from '@/common/clamp'

interface Size {
  width: number
  height: number
}

type Box = Size & { left: number; top: number }

export type MenuSide = 'top' | 'right' | 'bottom'

const ABOVE = 40
const GAP = 10
const EDGE = 8

/** Whether the choices of an item find no room to its right. */
export const opensToTheLeft = (item: Box, choices: Size, window: Size) =>
  item.left + item.width + choices.width > window.width - EDGE

/** Where an item of a cell's menu stands beside its cell, inside the window. */
export function placeItem(side: MenuSide, cell: Box, item: Size, window: Size) {
  const centred = cell.left + (cell.width - item.width) / 2
  const [left, top] = {
    top: [centred, cell.top - ABOVE],
    right: [cell.left + cell.width + GAP, cell.top + (cell.height - item.height) / 2],
    bottom: [centred, cell.top + cell.height + GAP],
  }[side]
  return {
    left: clamp(left, EDGE, window.width - item.width - EDGE),
    top: clamp(top, EDGE, window.height - item.height - EDGE),
  }
}
