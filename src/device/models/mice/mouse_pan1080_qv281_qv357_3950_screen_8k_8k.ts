/*
 * Slot 6 is empty here; the usual list has 10,5 there.
 */
import type { MouseModel } from '../model'
import { buttonsWithoutLight } from '../mouse-buttons'

export default {
  family: 'CommonMs8KPan1080',
  buttons: buttonsWithoutLight,
} satisfies MouseModel
