/** The audio device speaks in frames of its own: a head, the control, what follows, and an end. */
export const audioCodes = {
  HEAD: [0xa5, 0x5a],
  END: 0x16,
  IDENTITY: 17,
  VOLUME: 18,
} as const

/** What a frame is about within its control. */
export const audioParameters = {
  IDENTITY: 255,
  SET_VOLUME: 2,
  GET_VOLUME: 130,
} as const

/** Where the data of an identity frame tell the device's id. */
export const AUDIO_ID_AT = 50
