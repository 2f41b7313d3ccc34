/*
 * DpiUp and DpiDown take slots 5 and 6 in this list.
 */
import type { MouseModel } from '../model'
import { buttonsWithDpiPair } from '../mouse-buttons'

export default {
  family: 'CommonMSCH585',
  buttons: buttonsWithDpiPair,
} satisfies MouseModel
