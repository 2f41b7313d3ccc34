import type { CatalogOptions, DeviceCatalogEntry, KeyboardLanguage } from '@/device/core/catalog-types'
import {
  ch585LightLayout,
  colourfulSideLightLayout,
  fineSpeedLightLayout,
  keyboardLightLayout,
  keyboardSideLightLayout,
  mouseLightLayout,
  sideLightLayoutWithoutSnake,
  withOnePicture,
} from './light-layouts'

/**
 * Rows of devices that have what their family usually has. Their ids, USB ids, names and sensors are set here and
 * are the maker's to correct. An id must stay: saved works carry it.
 */
const own: Maker = { vid: 0x3151, company: 'kelvoran' }

/** Whoever adds devices of another maker names it behind their rows, with the vendor of their USB ids. */
type Maker = Pick<DeviceCatalogEntry, 'vid' | 'company'>

/** What knobs send when they are turned left, pressed and turned right; pressing some does nothing that a key could. */
const knobs = {
  knob: ['AudioVolumeDown', '', 'AudioVolumeUp'],
  muteKnob: ['AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp'],
  playKnob: ['AudioVolumeDown', 'MediaPlayPause', 'AudioVolumeUp'],
  pageKnob: ['PageUp', '', 'PageDown'],
  trackKnob: ['MediaTrackPrevious', 'MediaPlayPause', 'MediaTrackNext'],
  // Further knobs of keyboards whose first one sends the same.
  secondKnob: ['AudioVolumeDown_index1', '', 'AudioVolumeUp_index1'],
  secondMuteKnob: ['AudioVolumeDown_index1', 'AudioVolumeMute_index1', 'AudioVolumeUp_index1'],
  secondTrackKnob: ['MediaTrackPrevious', 'MediaPlayPause_index1', 'MediaTrackNext'],
}

const languages: Record<'uk' | 'jp' | 'fr', KeyboardLanguage> = { uk: 'englishUK', jp: 'japanese', fr: 'french' }

const screen = { mode: '16', size: { w: 220, h: 128 }, layer: ['1', '2', '3', '4', '5'], date: true } as const

const sideLights = {
  sideLight: keyboardSideLightLayout,
  sideLightWithoutSnake: sideLightLayoutWithoutSnake,
  colourfulSideLight: colourfulSideLightLayout,
}

/** Codes of keys whose cells belong to a knob or to nothing on other keyboards. Those behind ">" stand right of all others. */
type FurtherKeys = `${'+' | '>'}${string}`

/** What sets a keyboard apart from the usual one. */
type Feature =
  | 'winOnly'
  | 'ios'
  | 'fineSpeeds'
  | keyof typeof sideLights
  | 'screen'
  | 'iso'
  | keyof typeof knobs
  | keyof typeof languages
  | FurtherKeys

type KeyboardRow = [id: number, name: string, displayName: string, keyLayout?: string, ...features: Feature[]]

function optionsOf(features: Feature[]): CatalogOptions {
  const options: CatalogOptions = { isSwitchReplaceable: true }
  for (const feature of features) {
    if (feature in knobs)
      options.knobKeyCodes = [...(options.knobKeyCodes ?? []), ...knobs[feature as keyof typeof knobs]]
    if (feature in languages) options.keyboardLanguageType = languages[feature as keyof typeof languages]
    if (feature === 'screen') options.screen = { ...screen, layer: [...screen.layer] }
    if (feature === 'iso') options.isIso = true
    if (feature.startsWith('+')) options.furtherKeyCodes = feature.slice(1).split(' ')
    if (feature.startsWith('>')) options.outerKeyCodes = feature.slice(1).split(' ')
  }
  return options
}

export const keyboards = (pid: number, rows: KeyboardRow[], maker = own): DeviceCatalogEntry[] =>
  rows.map(([id, name, displayName, keyLayout, ...features]) => ({
    ...maker,
    id,
    pid,
    type: 'keyboard',
    name,
    displayName,
    keyLayout: keyLayout || 'Unknown',
    layer: 4,
    fnSysLayer: {
      win: 1,
      ...(!features.includes('winOnly') && { mac: 1 }),
      ...(features.includes('ios') && { ios: 1 }),
    },
    magnetism: true,
    lightLayout: features.includes('fineSpeeds') ? fineSpeedLightLayout : keyboardLightLayout,
    sideLightLayout: features.map(feature => sideLights[feature as keyof typeof sideLights]).find(Boolean),
    other: optionsOf(features),
  }))

/** These keep a pair of keys as actions of the two, so that it ends when one of them is remapped. */
export const keyboardsWithPairActions: typeof keyboards = (...group) =>
  keyboards(...group).map(entry => ({ ...entry, other: { ...entry.other, isYC3123: true } }))

/** These keep a single picture that users paint on the keys, and no animation. */
export const keyboardsWithOnePicture: typeof keyboards = (...group) =>
  keyboards(...group).map(entry => ({ ...entry, lightLayout: withOnePicture(entry.lightLayout!) }))

type MouseRow = [id: number, name: string, displayName: string, sensor?: string]

const mice =
  (usual: Partial<DeviceCatalogEntry>) =>
  (pid: number, rows: MouseRow[], maker = own) =>
    rows.map(([id, name, displayName, sensor = 'PAW3395']): DeviceCatalogEntry => ({
      ...maker,
      ...usual,
      id,
      pid,
      type: 'mouse',
      name,
      displayName,
      sensor,
      mouseLayout: 'KelvoranMouselayout8',
    }))

export const ch585Mice = mice({
  layer: 4,
  dpi: { count: 6, max: 40000, min: 50, delt: 50 },
  other: { defaultDPI: [1200, 2400, 3200, 5600, 8000, 40000], defaultCurrentDPI: 1 },
})

export const litCh585Mice: typeof ch585Mice = (...group) =>
  ch585Mice(...group).map(entry => ({ ...entry, lightLayout: ch585LightLayout }))

export const pan1080Mice = mice({
  layer: 8,
  dpi: { count: 6, max: 26000, min: 50, delt: 50 },
  lightLayout: mouseLightLayout,
  other: { defaultDPI: [800, 1200, 1600, 3200, 5600, 26000], defaultCurrentDPI: 2 },
})
