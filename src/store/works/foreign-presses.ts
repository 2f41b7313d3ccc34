import { logged } from '@/common/logged'
import { configToMatrix, matrixToHid } from '@/device/codec/key-action-codec'
import { macroFromBytes, macroToBytes, usualMacros } from '@/device/codec/macro-codec'
import type { KeyConfig, KeyIdentity } from '@/device/core/key-config'
import { tellLoadingFailure } from '@/device/core/loading-failure'
import type { MacroStep } from '@/device/core/macro'
import type { AppStore } from '../app-store'
import { identityOf } from '../keys/key-layers'
import {
  macroTypeToPlayMode,
  type MacroRecord,
  type PlayMode,
  uiMacroEventListToMacroList,
} from '../macros/macro-events'
import { FIRE } from '../mouse/mouse-remap'
import type { KeyStroke } from './config-contents'
import { LONGEST_MACRO } from './config-payload'
import { configHere, factoryLayerOf } from './config-translation'
import { getIotDbConfigById } from './configurations'
import { decodeBuffer } from '../macros/macro-payload'
import { safeInflateRaw } from '../packing'

/** The code of a key or button that is pressed, or that the pointer moves. */
export type Press = number | 'pointer'

/** A key, and all that it presses, in its order. */
export interface KeyPresses {
  key: KeyIdentity
  codes: Press[]
  /** How it plays its macro, if it has one. */
  playback?: { mode: PlayMode; times: number }
}

/** First byte of the action that does one thing when its key is tapped, and another when it is held. */
const HOLD_OR_TAP = 24
/** In a byte for either, mouse buttons follow the keys. */
const FIRST_BUTTON = 240

/** Told by the bytes that a device gets, so that nothing else can be shown than is pressed. */
function codesIn(config: KeyConfig): number[] {
  const action = configToMatrix(config)
  const [kind, ...bytes] = action
  if (kind === 0) return bytes.filter(Boolean)
  if (kind === HOLD_OR_TAP) return [bytes[1], bytes[0]]
  if (kind === FIRE) return [bytes[0] < FIRST_BUTTON ? bytes[0] : matrixToHid([1, 0, bytes[0], 0])]
  return [matrixToHid(action)]
}

/** One key in the place of another is what configurations are for, and the page shows it. */
const isPlain = (config: KeyConfig) => codesIn(config).length < 2 && configToMatrix(config)[0] !== FIRE

function pressIn(step: MacroStep): Press[] {
  if (step.type === 'mouse_move') return ['pointer']
  return step.type !== 'delay' && step.action === 'down' ? [step.value] : []
}

/** Also of a macro that is too long for a device: its user may shorten it. A way of the pointer has many steps. */
function pressesIn(macro: MacroStep[], repeatCount = 1): { codes: Press[]; times: number } {
  const played = macroFromBytes(macroToBytes(macro, repeatCount, { ...usualMacros, size: Infinity })!)
  const presses = played.steps.flatMap(pressIn)
  const codes = presses.filter((press, i) => press !== 'pointer' || presses[i - 1] !== press)
  return { codes, times: played.repeatCount }
}

const pressesOther = ({ key, codes }: KeyPresses) => codes.some(code => code !== key.original)

function pressesOf(config: KeyConfig): KeyPresses[] {
  if (config.type === 'ConfigMacro') {
    const { codes, times } = pressesIn(config.macro, config.repeatCount)
    return [{ key: config, codes, playback: { mode: macroTypeToPlayMode(config.macroType), times } }]
  }
  return isPlain(config) ? [] : [{ key: config, codes: codesIn(config) }].filter(pressesOther)
}

function combosOf(stroke: KeyStroke['行程设置']): KeyConfig[] {
  if (stroke.type === 'DKS') return stroke.修改按键.map(({ 改键 }) => 改键)
  if (stroke.type === 'MT') return [stroke.按住_改键, stroke.单击_改键]
  return stroke.type === 'TGL' ? [stroke.改键] : []
}

const pressesOfStroke = ({ 按键, 行程设置 }: KeyStroke): KeyPresses[] =>
  [{ key: identityOf(按键)!, codes: combosOf(行程设置).flatMap(codesIn) }].filter(pressesOther)

/**
 * The keys that would press more than one key by themselves with a saved configuration that somebody else made: its user
 * has never seen what. One's own carries the id under which it is saved. Nothing when that can't be told now.
 */
export async function foreignPressesIn(store: AppStore, id: string): Promise<KeyPresses[] | undefined> {
  const config = await getIotDbConfigById(id)
  if (!config || config.localId === id) return []
  const made = await factoryLayerOf(store, config).catch(logged())
  if (!made) return void (await tellLoadingFailure())
  const here = configHere(store, config, made)
  if ('errCode' in here) return []
  return [...here.changed.flatMap(pressesOf), ...here.strokes.flatMap(pressesOfStroke)]
}

/** Letters of a text may take several bytes. */
const LARGEST_MACRO = 4 * LONGEST_MACRO

/** The macro that somebody else has shared; nothing for a damaged one. A small file can hold so many events that the page would hang. */
export const macroOfOthers = (data: Uint8Array): MacroRecord | undefined =>
  (safeInflateRaw(data) ?? data).length <= LARGEST_MACRO ? decodeBuffer(data) : undefined

/** What a shared macro presses. Nothing for one that can't be kept. */
export function pressesOfMacro(data: Uint8Array): Press[] {
  const macro = macroOfOthers(data)
  return macro ? pressesIn(uiMacroEventListToMacroList(macro.event)).codes : []
}
