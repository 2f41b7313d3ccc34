/**
 * Commands of PAN1080 mice. A read is its write plus 128. The simulated mouse reads this table too, so each number
 * stands here only.
 */
export const pan1080MouseCommands = {
  MOUSE_SET_OPTIONPARAM0: 16,
  SET_KEYMATRIX: 17,
  SET_MACRO_SIMPLE: 18,
  MOUSE_SET_OPTIONPARAM1: 19,
  SET_CONTROLRECOIL: 20,
  SET_COUNTDOWN: 21,
  SET_RESET: 34,
  GET_RF_VERSION: 128,
  /** Of the mice that report 8000 times a second. */
  GET_USB_VERSION: 173,
  GET_WANGBA_RESET: 214,
} as const
