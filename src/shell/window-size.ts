import { loadStored, saveStored } from '@/common/storage'
import { isAmount, isObject } from '@/store/record-checks'

interface WindowSize {
  width: number
  height: number
}

export interface WindowSizeState {
  /** What the overlay for small windows shows: nothing, a first warning, or one of a window that has shrunk further. */
  warning: 'none' | 'first' | 'second'
  size: WindowSize
  /** The small size that the user went on with. */
  accepted?: WindowSize
}

const ACCEPTED = 'acceptedWindowSize'

const isSize = (value: unknown): value is WindowSize =>
  isObject(value) && isAmount(value.width) && isAmount(value.height)

const isBelow = (size: WindowSize, { width, height }: WindowSize) => size.width < width || size.height < height

/** What the pages are made for. */
const leastSize = { width: 1280, height: 720 }

const isSmall = (size: WindowSize) => isBelow(size, leastSize)

/** A small window that was accepted, maybe on an earlier visit, is warned of again only when it is smaller still. */
export function checkWindowSize({ warning, size: last, accepted }: WindowSizeState, size: WindowSize): WindowSizeState {
  if (!isSmall(size) || (accepted && !isBelow(size, accepted))) return { warning: 'none', size, accepted }
  if (warning === 'none') warning = isSmall(last) ? 'second' : 'first'
  return { warning, size, accepted }
}

export const firstWindowSize = (size: WindowSize) =>
  checkWindowSize({ warning: 'none', size: leastSize, accepted: loadStored(ACCEPTED, isSize) }, size)

export function acceptWindowSize(size: WindowSize): WindowSizeState {
  saveStored(ACCEPTED, size)
  return { warning: 'none', size, accepted: size }
}
