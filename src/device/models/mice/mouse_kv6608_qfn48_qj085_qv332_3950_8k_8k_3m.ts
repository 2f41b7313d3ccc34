import type { MouseModel } from '../model'
import { buttonsBackFirst } from '../mouse-buttons'

export default {
  family: 'CommonMSCH585',
  buttons: buttonsBackFirst,
} satisfies MouseModel
