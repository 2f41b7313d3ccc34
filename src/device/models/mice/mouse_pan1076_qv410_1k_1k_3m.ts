/*
 * Pairs the CommonMsPan1080 family with the shared usual sixteen-slot button list.
 */
import type { MouseModel } from '../model'
import { usualButtons } from '../mouse-buttons'

export default {
  family: 'CommonMsPan1080',
  buttons: usualButtons,
} satisfies MouseModel
