/*
 * Usual buttons; expandModel spreads own last, adding debounceSteps to the model.
 */
import type { MouseModel } from '../model'
import { usualButtons } from '../mouse-buttons'

export default {
  family: 'CommonMSCH585',
  own: { debounceSteps: 2 },
  buttons: usualButtons,
} satisfies MouseModel
