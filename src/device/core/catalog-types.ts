export const fnSystems = ['win', 'mac', 'ios'] as const
export type FnSystem = (typeof fnSystems)[number]

export type KeyboardLanguage =
  | 'english'
  | 'turkishQ'
  | 'french'
  | 'frenchQ'
  | 'german'
  | 'germanB'
  | 'frenchW'
  | 'frenchA'
  | 'japanese'
  | 'Russian'
  | 'englishUK'
  | 'englishISO'
  | 'englishQV787'

export interface LightLayoutType {
  type: string
  /** Top brightness level. */
  maxValue?: number
  /** Top speed level; absent when the mode has no speed. */
  maxSpeed?: number
  rgb?: boolean
  dazzle?: boolean
  options?: string[]
}

export interface LightLayout {
  isRgb: boolean
  types: LightLayoutType[]
}

export interface ScreenOption {
  mode: '16' | '24' | 'single'
  size: { w: number; h: number; memorySize?: number; size?: number }
  layer?: string[]
  date?: boolean
  canSwitchMenu?: boolean
  canSwitchLanguage?: boolean
  canSyncSystemInfo?: boolean
}

interface TravelSetting {
  travel?: { min?: number; max?: number; step?: number; default?: number; downDefault?: number }
  deadzone?: { min?: number; max?: number; step?: number; default?: number }
  fireLift?: { step?: number }
}

interface SecondsRange {
  min: number
  max: number
}

/** Between which values of a DPI stage a mouse takes which steps. */
export interface DpiStepRange {
  min: number
  max?: number
  step: number
}

/** Options of single models. */
export interface CatalogOptions {
  screen?: ScreenOption
  travelSetting?: TravelSetting
  sleep24?: { sleep: SecondsRange }
  sleepBT?: { sleep: SecondsRange; deep?: SecondsRange }
  isSwitchReplaceable?: boolean
  supportedSwitchTypes?: string[]
  specialSwitchDisplayName?: Record<string, string>
  /** Left, press and right of each knob; an empty code where there is nothing to set. */
  knobKeyCodes?: string[]
  nonModifiableKnobKeyCodes?: string[]
  /** Keys whose cells belong to a knob or to nothing on other models. */
  furtherKeyCodes?: string[]
  /** Further keys that have a column of their own, right of all others. */
  outerKeyCodes?: string[]
  /** It has the keys beside Enter and the left Shift, which its matrix shares with an American version. */
  isIso?: boolean
  forceSystemKeyCodes?: string[]
  forceSystemKey?: string[]
  noFnLayer?: boolean
  noMagneticSwitch?: boolean
  isLayerSelectionDisabledOnDriver?: boolean
  isYC3123?: boolean
  deBounce?: number
  supportsLightSync?: boolean
  isSupportLowPowerMode?: boolean
  syncLedPowerFromHardware?: boolean
  keyboardLanguageType?: KeyboardLanguage
  sideLightEffectDisplayNames?: Record<string, string>
  defaultLightValues?: {
    lightSpeed?: number
    lightBright?: number
    sideLightSpeed?: number
    sideLightBright?: number
  }
  defaultDPI?: number[]
  defaultCurrentDPI?: number
  dpiStepRanges?: DpiStepRange[]
  dpiDoubleStartValue?: number
  hasRecoilControl?: boolean
  isCountDown?: boolean
  lowLatency?: number
  noMouseTravelCalibration?: boolean
  defaultMagAxis?: Partial<Record<string, number | boolean>>
}

export type CatalogDeviceType = 'keyboard' | 'mouse' | 'dongle' | 'audio'

/** One supported model. */
export interface DeviceCatalogEntry {
  id: number
  vid: number
  pid: number
  /** Firmware code name; it also selects the model's class. */
  name: string
  displayName: string
  type: CatalogDeviceType
  company: string
  keyLayout?: string
  /** Number of onboard profiles. */
  layer?: number
  /** Number of Fn layers for each host system. */
  fnSysLayer?: Partial<Record<FnSystem, number>>
  magnetism?: true
  lightLayout?: LightLayout
  sideLightLayout?: LightLayout
  sensor?: string
  dpi?: { count: number; max: number; min: number; delt: number }
  mouseLayout?: string
  isBoot?: boolean
  other?: CatalogOptions
}
