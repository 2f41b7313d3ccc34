/*
 * Pairs the CommonMs8KPan1080 family with the shared usual sixteen-slot button list.
 */
import type { MouseModel } from '../model'
import { usualButtons } from '../mouse-buttons'

export default {
  family: 'CommonMs8KPan1080',
  buttons: usualButtons,
} satisfies MouseModel
