/*
 * Pairs the CommonMsNRF54L family with the shared usual sixteen-slot button list.
 */
import type { MouseModel } from '../model'
import { usualButtons } from '../mouse-buttons'

export default {
  family: 'CommonMsNRF54L',
  buttons: usualButtons,
} satisfies MouseModel
