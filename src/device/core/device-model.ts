import type { FnSystem } from './catalog-types'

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
  | 'Yc3121V300WangBaResetKeyboardProtocol'
  | 'Yc3121Hall8kKeyboardProtocol'
  | 'Yc3123KeyboardProtocol'
  | 'CommonKbYcBase'
  | 'CommonKbYc500'

export type MouseFamily =
  | 'CommonMSCH585'
  | 'CommonMsPan1080'
  | 'CommonMs8KPan1080'
  | 'CommonMsNRF54L'
  | 'WangBaResetMouseProtocol'

/** Classes of devices that have no keys of their own: receivers, the audio device, boot loaders. */
export type PlainFamily =
  | 'CommonDongle'
  | 'CommonDgCh585'
  | 'commonAudio'
  | 'Kv5088Help'
  | 'Pan108KBRFHelp'
  | 'HelpYc3123'
  | 'Kv6609Help'
  | 'KV6602Help'
  | 'KV5088_YC3121Help'
  | 'YzwHelp'
  | 'MouseCh585help'
  | 'Mousehelp'
  | 'Mouse8khelp'
  | 'Donglehelp'
  | 'DongleCh585help'

/** Values that a model sets over those of its family. */
export interface ModelTraits {
  /** Codes that the light's option byte carries for several colours and for a single one. */
  DAZZLE?: number
  NORMAL?: number
  /** Top speed step of the main light. */
  MAXSPEED?: number
  /** Preset colours by their code, as 0xRRGGBB. */
  COMMONCOLOR?: Record<number, number>
  /** Milliseconds that the keyboard needs after a change of its main light. */
  lightPause?: number
  /** Milliseconds that the keyboard needs after a macro, before the layer that plays it. */
  macroPause?: number
  /** Steady colours that the side light reports as modes of their own, from mode 6 on. */
  sideLightColours?: readonly number[]
  /** The side light's modes by their number, where it has fewer than the family's. */
  sideLightModes?: readonly string[]
  /** The side light has no single colour: it is written and read as multicoloured. */
  sideLightDazzles?: true
  /** The keyboard tells whether its lights have power. */
  tellsLedPower?: true
  /** False where the host can't drive the colours, though the family allows it. */
  lightSync?: false
  /** Names of the colours that the keyboard is sold in, from number 1 on. */
  colourways?: readonly string[]
  /** How many steps the mouse counts for one millisecond of debounce. */
  debounceSteps?: number
}

/** What a device object takes from its model. Every layer holds four numbers a slot. */
export interface DeviceModel<Family = KeyboardFamily | MouseFamily | PlainFamily> extends ModelTraits {
  family: Family
  defaultMatrix: readonly number[]
  defaultFnMatrix?: readonly number[]
  defaultFnMacMatrix?: readonly number[]
  defaultFnIosMatrix?: readonly number[]
  defaultMacroMatrix?: readonly number[]
}

/** The Fn layer that a keyboard leaves the factory with. Without one, its keys do there what they always do. */
export function fnMatrixOf(model: DeviceModel, system: FnSystem): readonly number[] {
  const { defaultFnMatrix: win, defaultFnMacMatrix: mac, defaultFnIosMatrix: ios = win } = model
  return { win, mac, ios }[system] ?? model.defaultMatrix
}
