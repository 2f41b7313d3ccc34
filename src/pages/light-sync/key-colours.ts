import { keysOfMatrix } from '@/device/codec/key-action-codec'
import type { DJ } from '@/device/core/device-state-model'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import { layoutOfDevice } from '@/store/keys/device-layout'
import { previewArea, type Region, turnedPoint } from './region/region'

/** Slots that have a colour. */
const SLOTS = 126

/** Where the middle of a key is on its keyboard, from -0.5 to 0.5 each way. */
export interface KeyPlace {
  slot: number
  x: number
  y: number
}

export function keyPlacesOf(device: DJ): KeyPlace[] {
  const info = layoutOfDevice(device)
  return keysOfMatrix(device.defaultMatrix ?? []).flatMap(({ slot, original, index }) => {
    const code = hidCodeMapHtmlCode(original, index)
    const entry = code ? info?.layout[code] : undefined
    if (!info || entry?.type !== 'key' || slot >= SLOTS) return []
    const x = (entry.x + entry.width / 2) / info.width - 0.5
    return [{ slot, x, y: (entry.y + entry.height / 2) / info.height - 0.5 }]
  })
}

type Picture = Pick<ImageData, 'width' | 'height' | 'data'>

/** Red, green and blue of each slot: what a picture over the whole preview has under the middle of its key. */
export function coloursUnder(keys: KeyPlace[], region: Region, picture: Picture): Uint8Array {
  const colours = new Uint8Array(SLOTS * 3)
  for (const { slot, x, y } of keys) {
    const point = turnedPoint(region, x * region.sw, y * region.sh)
    const column = Math.floor((point.x / previewArea.width) * picture.width)
    const row = Math.floor((point.y / previewArea.height) * picture.height)
    if (column < 0 || row < 0 || column >= picture.width || row >= picture.height) continue
    const at = (row * picture.width + column) * 4
    const opacity = picture.data[at + 3] / 255
    for (let channel = 0; channel < 3; channel++) {
      colours[slot * 3 + channel] = Math.round(picture.data[at + channel] * opacity)
    }
  }
  return colours
}
