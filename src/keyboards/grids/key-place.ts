/*
 * Turns a key's position into left, top, width and height, with unchanged numbers.
 */
import type { KeyPosition } from '@/keys/layout/key-positions'

export const placeOf = ({ x, y, w, h }: KeyPosition) => ({ left: x, top: y, width: w, height: h })
