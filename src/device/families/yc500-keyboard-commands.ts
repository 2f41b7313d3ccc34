import { magneticKeyboardCommands } from './magnetic-keyboard-commands'

/** Commands of the Yc500 line, which has most of the magnetic family's and writes single keys in its own way. */
export const yc500KeyboardCommands = {
  ...magneticKeyboardCommands,
  SET_KEYMATRIX_SIMPLE: 42,
  SET_FN_SIMPLE: 43,
  GET_MAGNETISM_CALMAX: 180,
  GET_MAGNETISM_CAL: 181,
  GET_REV: 240,
} as const

/** Whole parts of a key layer that are written; the last two slots hold no keys and stay out. */
export const LAYER_PARTS = 9
export const PICTURE_PARTS = 7
export const MACRO_PARTS = 5

/** Sub-layers of each profile, whose number is part of the layer's. */
export const SUB_LAYERS = 4
