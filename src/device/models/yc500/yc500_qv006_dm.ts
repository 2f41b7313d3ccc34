/*
 * Shares all its keys and codes with the base it names.
 */
import type { KeyboardVariant } from '../model'
import like from './yc500_qv006'

export default {
  family: 'CommonKbYc500',
  like,
} satisfies KeyboardVariant
