/*
 * WangBaResetMouseProtocol takes the shared list that leaves slot 6 empty.
 */
import type { MouseModel } from '../model'
import { buttonsWithoutLight } from '../mouse-buttons'

export default {
  family: 'WangBaResetMouseProtocol',
  buttons: buttonsWithoutLight,
} satisfies MouseModel
