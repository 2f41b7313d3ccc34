import { u16ToBytes } from '@/device/core/bytes'
import type { MagnetismMode, MagnetismOption } from '@/device/core/magnetic-types'
import { DEFAULT_SWITCH, SwitchType } from '@/device/core/switch-type'
import { MagnetismOp } from './magnetic-keyboard-commands'

const RAPID_TRIGGER = 0x80

const optionCodes: Record<MagnetismOption, number> = { normal: 0, dks: 2, mt: 3, tgl_hold: 4, tgl_dots: 5, snap: 7 }

const optionsByCode = new Map(Object.entries(optionCodes).map(([name, code]) => [code, name as MagnetismOption]))

export const modeByteOf = ({ option, fire }: Pick<MagnetismMode, 'option' | 'fire'>) =>
  optionCodes[option] | (fire ? RAPID_TRIGGER : 0)

/** Nothing for a byte that names no mode: the slot is then left out of a read. */
export function modeOfByte(byte: number): { option: MagnetismOption; fire: boolean } | undefined {
  const option = optionsByCode.get(byte & ~RAPID_TRIGGER)
  return option && { option, fire: (byte & RAPID_TRIGGER) !== 0 }
}

const MT_UNIT = 10

export const switchCodeOf = (name: string | undefined) =>
  SwitchType[(name || DEFAULT_SWITCH) as keyof typeof SwitchType] ?? 0
export const switchOfCode = (code: number) => SwitchType[code] ?? DEFAULT_SWITCH

export type TravelField =
  | 'travel'
  | 'liftTravel'
  | 'firePressTravel'
  | 'fireLiftTravel'
  | 'deadZoneTravel'
  | 'dynamicTravel'
  | 'topDeadZoneTravel'

/** Which field of a key's record a travel table holds, in the order in which a bulk write sends them. */
export const travelTables: [MagnetismOp, TravelField][] = [
  [MagnetismOp.触发行程, 'travel'],
  [MagnetismOp.抬起行程, 'liftTravel'],
  [MagnetismOp.RT触发行程, 'firePressTravel'],
  [MagnetismOp.RT抬起行程, 'fireLiftTravel'],
  [MagnetismOp.死区, 'deadZoneTravel'],
  [MagnetismOp.动态键程的起始行程, 'dynamicTravel'],
]

/** Travels in whole device units, `steps` to the millimetre. */
export const travelBytes = (millimetres: number | undefined, steps: number, width: 1 | 2 = 2) =>
  u16ToBytes(Math.round((millimetres ?? 0) * steps)).slice(0, width)

export const holdTimeByte = (milliseconds: number | undefined) => Math.round((milliseconds ?? 0) / MT_UNIT)
export const holdTimeOf = (byte: number) => byte * MT_UNIT
