import { keysOfMatrix } from '@/device/codec/key-action-codec'
import { magneticKeyboardCommands as commands, MagnetismOp, SLOTS } from '@/device/families/magnetic-keyboard-commands'
import { modeOfByte } from '@/device/families/magnetism-tables'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { widthOf } from '@/simulator/devices/magnetic-keyboard-state'
import { codeOf } from '@/store/keys/key-layers'

/** What a device keeps, by a name for each place, such as "触发行程 KeyW" or "SET_DEBOUNCE 1". */
export type Memory = Map<string, string>

/** Places where nothing was ever written hold zeros. */
const isEmpty = (value = '') => !/[1-9]/.test(value)

/** The places whose content differs, each with what was there and what is there now. */
export function changesBetween(before: Memory, after: Memory): [place: string, change: string][] {
  const differs = (place: string) => {
    const [old, now] = [before.get(place), after.get(place)]
    return old !== now && !(isEmpty(old) && isEmpty(now))
  }
  return [...new Set([...before.keys(), ...after.keys()])]
    .filter(differs)
    .map(place => [place, `${before.get(place)} → ${after.get(place)}`])
}

const onProfile = (profile: number) => (profile ? ` on profile ${profile}` : '')

/** A setting is kept as it came, with the checksum in its midst. */
const checksumAt = (command: number) =>
  command === commands.SET_LEDPARAM || command === commands.SET_SLEDPARAM ? 8 : 7

const commandNames = new Map(Object.entries(commands).map(([name, number]) => [number as number, name]))

const rapidDistances = [MagnetismOp.RT触发行程, MagnetismOp.RT抬起行程]

/** Its four parts each have a byte for every key. */
const byKey = (triggers: number[]) => triggers.map((_, at) => triggers[(at % 4) * SLOTS + Math.floor(at / 4)])

/** Everything that a keyboard keeps, key by key. What is said of places without a switch means nothing. */
export function memoryOfKeyboard({ state, model }: SimulatedMagneticKeyboard): Memory {
  const memory: Memory = new Map()
  const keys = keysOfMatrix(model.defaultMatrix).map(key => ({ slot: key.slot, code: codeOf(key) }))
  const withSwitch = keys.filter(({ code }) => code)
  const keep = (table: string, bytes: number[], width: number, place = '', of = keys) => {
    for (const { slot, code } of of)
      memory.set(`${table} ${code ?? slot}${place}`, bytes.slice(slot * width, (slot + 1) * width).join())
  }
  for (const [profile, layers] of state.layers.entries())
    for (const [sub, layer] of layers.entries()) keep(`action${sub || ''}`, layer, 4, onProfile(profile))
  for (const [system, layers] of state.fnLayers.entries())
    for (const [number, layer] of layers.entries()) keep(`Fn${system}${number}`, layer, 4)
  for (const [profile, tables] of state.magnetism.entries())
    for (const [name, table] of Object.entries(tables)) {
      const op: MagnetismOp = Number(name)
      // The distances of a rapid trigger that is off mean nothing either.
      const isUsed = (slot: number) =>
        !rapidDistances.includes(op) || modeOfByte(tables[MagnetismOp.按键模式][slot])?.fire
      const bytes = op === MagnetismOp.所有按键动态键程可选标志 ? byKey(table) : table
      const used = withSwitch.filter(({ slot }) => isUsed(slot))
      keep(MagnetismOp[op], bytes, widthOf(op, model), onProfile(profile), used)
    }
  for (const [number, picture] of state.pictures.entries()) keep(`picture${number}`, picture, 3)
  for (const [command, bytes] of Object.entries(state.settings))
    for (const [at, byte] of bytes.entries())
      if (at && at !== checksumAt(Number(command))) memory.set(`${commandNames.get(Number(command))} ${at}`, `${byte}`)
  const { profile, macros, animation, animationLength, animationTimes } = state
  for (const [name, rest] of Object.entries({ profile, macros, animation, animationLength, animationTimes }))
    memory.set(name, JSON.stringify(rest))
  return memory
}

/** Bytes of an action that presses a key. */
const press = (usage: number) => [0, 0, usage, 0]

/** Functions that need more than an action: bytes of the mode, further tables, and what the key does on further layers. */
const advanced: Record<string, { mode: number; tables?: [MagnetismOp, number][]; layers?: number[] }> = {
  KeyZ: { mode: 3, tables: [[MagnetismOp.MT的长按时间, 27]], layers: [5, 6] },
  KeyX: { mode: 2, tables: [[MagnetismOp.动态键程的起始行程, 12]], layers: [5, 6, 7, 8] },
  KeyC: { mode: 4, layers: [5] },
  KeyV: { mode: 5, layers: [5] },
  KeyB: { mode: 0x83, tables: [[MagnetismOp.MT的长按时间, 31]], layers: [9, 10] },
  KeyG: { mode: 7 },
  KeyH: { mode: 7 },
  KeyN: { mode: 0x80 },
}

/**
 * Another computer has used every key: each has travels of its own, one of each kind has an advanced function, and there is a
 * macro, a disabled key, and a key with a function on the Fn layer.
 */
export function setElsewhere({ state, model }: SimulatedMagneticKeyboard): void {
  const slots = new Map(keysOfMatrix(model.defaultMatrix).map(key => [codeOf(key), key.slot]))
  for (const tables of state.magnetism) {
    const put = (op: MagnetismOp, slot: number, value: number) => {
      const width = widthOf(op, model)
      tables[op] ??= Array(SLOTS * width).fill(0)
      tables[op][slot * width] = value
    }
    const own = [MagnetismOp.触发行程, MagnetismOp.抬起行程, MagnetismOp.死区, MagnetismOp.顶部死区].filter(
      op => tables[op],
    )
    for (const [i, op] of own.entries()) for (const slot of slots.values()) put(op, slot, 20 + (slot % 7) + i)
    for (const [code, { mode, tables: more = [] }] of Object.entries(advanced)) {
      const slot = slots.get(code)!
      put(MagnetismOp.按键模式, slot, mode)
      for (const op of rapidDistances) put(op, slot, 9)
      for (const [op, value] of more) put(op, slot, value)
    }
    put(MagnetismOp.Snap对号, slots.get('KeyG')!, slots.get('KeyH')!)
    put(MagnetismOp.Snap对号, slots.get('KeyH')!, slots.get('KeyG')!)
    const triggers = (tables[MagnetismOp.所有按键动态键程可选标志] ??= Array(SLOTS * 4).fill(0))
    for (let point = 0; point < 4; point++) triggers[point * SLOTS + slots.get('KeyX')!] = 1 << (2 * point)
  }
  for (const layers of state.layers) {
    for (const [code, { layers: usages = [] }] of Object.entries(advanced))
      for (const [sub, usage] of usages.entries()) layers[sub].splice(slots.get(code)! * 4, 4, ...press(usage))
    layers[0].splice(slots.get('KeyJ')! * 4, 4, 0, 0, 0, 0)
    layers[0].splice(slots.get('KeyK')! * 4, 4, ...press(11))
  }
  state.fnLayers[0][0].splice(slots.get('KeyJ')! * 4, 4, ...press(12))
  state.isReset = false
}
