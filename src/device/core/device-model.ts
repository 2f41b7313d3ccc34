/** The classes that drive devices, by the name that a model gives as its family. */
export type KeyboardFamily =
  | 'MagneticKeyboardProtocol'
  | 'WangBaResetKeyboardProtocol'
  | 'PrecisionMagneticKeyboardProtocol'
  | 'ColourCodeKeyboardProtocol'
  | 'Kv6602KeyboardProtocol'
  | 'Kv6609KeyboardProtocol'
  | 'Pan1086KeyboardProtocol'
  | 'Yc3121V300KeyboardProtocol'
  | 'Yc3123KeyboardProtocol'
  | 'CommonKbYcBase'
  | 'CommonKbYc500'

export type MouseFamily = 'CommonMSCH585' | 'CommonMsPan1080' | 'CommonMs8KPan1080' | 'CommonMsNRF54L'

/** Values that a model sets over those of its family. */
export interface ModelTraits {
  /** Codes that the light's option byte carries for several colours and for a single one. */
  DAZZLE?: number
  NORMAL?: number
  /** Top speed step of the main light. */
  MAXSPEED?: number
  /** Preset colours by their code, as 0xRRGGBB. */
  COMMONCOLOR?: Record<number, number>
}

/** What a device object takes from its model. Every layer holds four numbers a slot. */
export interface DeviceModel extends ModelTraits {
  family: KeyboardFamily | MouseFamily
  defaultMatrix: readonly number[]
  defaultFnMatrix?: readonly number[]
  defaultFnMacMatrix?: readonly number[]
  defaultFnIosMatrix?: readonly number[]
  defaultMacroMatrix?: readonly number[]
}
