/*
 * Pairs the CommonMSCH585 family with the shared usual sixteen-slot button list.
 */
import type { MouseModel } from '../model'
import { usualButtons } from '../mouse-buttons'

export default {
  family: 'CommonMSCH585',
  buttons: usualButtons,
} satisfies MouseModel
