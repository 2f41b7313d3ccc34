import type { ScreenOption } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'

/** What a device shows that doesn't tell of its screen. */
const plainScreen: ScreenOption = { mode: '16', size: { w: 128, h: 128 } }

export const screenOf = ({ other }: Pick<DeviceDescriptor, 'other'>): ScreenOption => other?.screen ?? plainScreen

const MEBIBYTE = 2 ** 20
const USUAL_MEMORY = 7
/** Frames are counted in one byte. */
const MOST_FRAMES = 255
const MOST_FRAMES_OF_ONE_COLOUR = 50

/** Models whose catalog entry names their picture memory in bytes. */
const countsInBytes = [3674]

/** The most frames that an animation may have on the device's screen. */
export function maxFramesOn(device: Pick<DeviceDescriptor, 'id' | 'other'>): number {
  const { mode, size } = screenOf(device)
  const memory = size.memorySize ?? USUAL_MEMORY
  const pixels = size.w * size.h
  if (mode === '24' && countsInBytes.includes(device.id)) return Math.floor(memory / (pixels * 3))
  if (mode === 'single') return MOST_FRAMES_OF_ONE_COLOUR
  return Math.min(Math.floor((memory * MEBIBYTE) / (pixels * (mode === '24' ? 3 : 2))), MOST_FRAMES)
}
