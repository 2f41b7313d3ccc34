/*
 * Takes the shared list that leaves slot 6 empty after Dpi.
 */
import type { MouseModel } from '../model'
import { buttonsWithoutLight } from '../mouse-buttons'

export default {
  family: 'CommonMsPan1080',
  buttons: buttonsWithoutLight,
} satisfies MouseModel
