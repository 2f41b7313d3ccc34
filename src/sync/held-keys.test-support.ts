import { configToMatrix, keysOfMatrix, type MatrixKey } from '@/device/codec/key-action-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import { deadZoneToByte, dynamicTravelToByte, travelToByte } from '@/device/codec/yc500-travels'
import { readU16 } from '@/device/core/bytes'
import { isSameKey, isUntoldMacro, type KeyConfig } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { MagnetismOp, SLOTS, systemCodes } from '@/device/families/magnetic-keyboard-commands'
import { holdTimeByte, modeByteOf, modeOfByte, travelTables } from '@/device/families/magnetism-tables'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { isNarrow, stepsOf, widthOf } from '@/simulator/devices/magnetic-keyboard-state'
import { SimulatedYc500Keyboard } from '@/simulator/devices/yc500-keyboard'
import { codeOf } from '@/store/keys/key-layers'
import { magnetismModesOf } from '@/store/keys/magnetic-records'
import { record } from './sessions.test-support'

/** Stands in a keyboard's Fn layer for a key without a function of its own there. */
const UNCHANGED = '0,0,3,0'

const narrowTravel = (op: MagnetismOp, millimetres: number) => {
  if (op === MagnetismOp.死区) return deadZoneToByte(millimetres, 10)
  return op === MagnetismOp.动态键程的起始行程 ? dynamicTravelToByte(millimetres, 10) : travelToByte(millimetres, 10)
}

const rapidDistances = ['firePressTravel', 'fireLiftTravel']

/**
 * Where the pages show something else than the keyboard does, by its own tables: every key of the profile and the Fn
 * layers in view. Nothing of this goes through what the program reads or remembers.
 */
export function differencesFrom(keyboard: SimulatedMagneticKeyboard): string[] {
  const { state, model } = keyboard
  const { 显示按键层: profile, 所有改键信息, 所有Fn改键信息 } = record().KB改键设置
  const { magnetism } = record().deviceType
  const modes = magnetism ? magnetismModesOf(record().磁轴.所有按键, record().磁轴.snapKeys) : []
  const keys = keysOfMatrix(model.defaultMatrix).filter(key => codeOf(key))
  const differences: string[] = []
  const compare = (what: string, shown: unknown, held: unknown) => {
    if (String(shown) !== String(held)) differences.push(`${what}: ${shown} is shown, ${held} is held`)
  }

  function compareAction(what: string, key: MatrixKey, configs: KeyConfig[], layer: number[]): void {
    const config = configs.find(other => isSameKey(other, key))
    const held = layer.slice(key.slot * 4, key.slot * 4 + 4)
    // The page of an advanced key shows combinations only: a function in the place of one, as a broken write leaves it, is none.
    if (held[0] && config?.type === 'combo' && !configToMatrix(config).some(Boolean)) return
    if (config?.type !== 'ConfigMacro') {
      return compare(what, config ? Uint8Array.from(configToMatrix(config)) : key.action, held)
    }
    // By radio a part may get lost in both writes, and most keyboards never tell what is in a macro.
    const isCertain = record().deviceType.connect === 'usb' || keyboard instanceof SimulatedYc500Keyboard
    if (!isCertain) return compare(what, configToMatrix(config), held)
    const shown = isUntoldMacro(config) ? [] : macroToBytes(config.macro, config.repeatCount)!
    const macro = (held[0] === 9 && state.macros[held[2]]) || []
    compare(`macro of ${what}`, shown, macro.slice(0, shown.length))
  }

  const heldIn = (op: MagnetismOp, slot: number) => {
    const table = state.magnetism[profile][op] ?? Array(SLOTS * 2).fill(0)
    return widthOf(op, model) === 1 ? table[slot] : readU16(table, slot * 2)
  }

  /** Of half a pair, as a write leaves it that broke off, the pages show both keys: either undoes it. */
  function isPaired(slot: number, { bindKeyOriginal: original = 0, bindKeyIndex: index = 0 }: MagnetismMode): boolean {
    const partner = keys.find(key => isSameKey(key, { original, index }))!.slot
    const names = (one: number, other: number) =>
      modeOfByte(heldIn(MagnetismOp.按键模式, one))?.option === 'snap' && heldIn(MagnetismOp.Snap对号, one) === other
    return names(slot, partner) || names(partner, slot)
  }

  function compareMode(what: string, slot: number, mode: MagnetismMode): void {
    if (mode.option === 'snap') compare(`pair of ${what}`, true, isPaired(slot, mode))
    else compare(`mode of ${what}`, modeByteOf(mode), heldIn(MagnetismOp.按键模式, slot))
    for (const [op, field] of travelTables) {
      const travel = mode[field]
      if (travel === undefined || (rapidDistances.includes(field) && !mode.fire)) continue
      const units = isNarrow(model) ? narrowTravel(op, travel) : Math.round(travel * stepsOf(model))
      compare(`${field} of ${what}`, units, heldIn(op, slot))
    }
    if (mode.mt_time === undefined) return
    compare(`time of ${what}`, holdTimeByte(mode.mt_time), heldIn(MagnetismOp.MT的长按时间, slot))
  }

  for (const key of keys) {
    const code = codeOf(key)!
    const mode = modes.find(other => isSameKey(other, key))
    const layers = mode?.configs?.map(config => [config]) ?? [所有改键信息[0].configs]
    for (const [sub, configs] of layers.entries())
      compareAction(`${code} on ${sub}`, key, configs, state.layers[profile][sub])
    if (mode) compareMode(code, key.slot, mode)
    for (const { fnSys, profile: fnLayer, configs } of 所有Fn改键信息) {
      const held = state.fnLayers[systemCodes[fnSys!]][fnLayer]
      const hasOwn = held.slice(key.slot * 4, key.slot * 4 + 4).join() !== UNCHANGED
      if (hasOwn) compareAction(`${code} with Fn`, key, configs, held)
    }
  }
  return differences
}
