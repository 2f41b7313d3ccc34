/*
 * Overwrites the state of a simulated keyboard or mouse directly, without a report, so the device
 * holds values that the application did not send. setElsewhere chooses the routine by the class of
 * the device. A keyboard gets its travels and advanced keys first, then layers, pictures and
 * settings; a mouse gets buttons, stages and one block of options. Many values are derived from a
 * slot or level, so a mix-up between neighbours shows.
 */
import { keysOfMatrix } from '@/device/codec/key-action-codec'
import { magneticKeyboardCommands as commands, MagnetismOp, SLOTS } from '@/device/families/magnetic-keyboard-commands'
import { readOf } from '@/device/families/reports'
import { put as putBytes } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { isNarrow, widthOf } from '@/simulator/devices/magnetic-keyboard-state'
import { SimulatedMouse } from '@/simulator/devices/mouse'
import { SimulatedPan1080Mouse } from '@/simulator/devices/pan1080-mouse'
import { codeOf } from '@/store/keys/key-layers'
import { type Device, MOUSE_OPTIONS } from './device-memory.test-support'

/** Bytes of an action that presses a key. */
const press = (usage: number) => [0, 0, usage, 0]

/** Functions that need more than an action: bytes of the mode, further tables, and what the key does on further layers. */
const advanced: Record<string, { mode: number; tables?: [MagnetismOp, number][]; layers?: number[] }> = {
  KeyZ: { mode: 3, tables: [[MagnetismOp.MT的长按时间, 27]], layers: [5, 6] },
  KeyX: { mode: 2, tables: [[MagnetismOp.动态键程的起始行程, 25]], layers: [5, 6, 7, 8] },
  KeyC: { mode: 4, layers: [5] },
  KeyV: { mode: 5, layers: [5] },
  KeyB: { mode: 0x83, tables: [[MagnetismOp.MT的长按时间, 31]], layers: [9, 10] },
  KeyG: { mode: 7 },
  KeyH: { mode: 7 },
  KeyN: { mode: 0x80 },
}

/** Every key has travels of its own. There is an advanced key of each kind, a disabled one, and one with a function beside Fn. */
function setKeyboard({ state, model }: SimulatedMagneticKeyboard): void {
  // The lookups below assert that a code exists, so the matrix has to contain each key in advanced
  // as well as KeyJ and KeyK. A missing one would make the offset NaN, which splice takes as 0,
  // and the first slot would be overwritten silently.
  const slots = new Map(keysOfMatrix(model.defaultMatrix).map(key => [codeOf(key), key.slot]))
  for (const tables of state.magnetism) {
    const put = (op: MagnetismOp, slot: number, value: number) => {
      // Only the first byte of an entry is set: with a width of 2, slot 10 goes to index 20 and
      // index 21 stays as it was.
      const width = widthOf(op, model)
      tables[op] ??= Array(SLOTS * width).fill(0)
      tables[op][slot * width] = value
    }
    if (!isNarrow(model)) for (const slot of slots.values()) put(MagnetismOp.轴体类型, slot, 1 + (slot % 3))
    // Limited to tables that are there already, because put would create a missing one.
    const own = [MagnetismOp.触发行程, MagnetismOp.抬起行程, MagnetismOp.死区, MagnetismOp.顶部死区].filter(
      op => tables[op],
    )
    // Slot 9 in the second table gets 20 + 2 + 1 = 23.
    for (const [i, op] of own.entries()) for (const slot of slots.values()) put(op, slot, 20 + (slot % 7) + i)
    for (const [code, { mode, tables: more = [] }] of Object.entries(advanced)) {
      const slot = slots.get(code)!
      put(MagnetismOp.按键模式, slot, mode)
      for (const op of [MagnetismOp.RT触发行程, MagnetismOp.RT抬起行程]) put(op, slot, 9)
      for (const [op, value] of more) put(op, slot, value)
    }
    put(MagnetismOp.Snap对号, slots.get('KeyG')!, slots.get('KeyH')!)
    put(MagnetismOp.Snap对号, slots.get('KeyH')!, slots.get('KeyG')!)
    const triggers = (tables[MagnetismOp.所有按键动态键程可选标志] ??= Array(SLOTS * 4).fill(0))
    // The table is four runs of SLOTS bytes, one for each point; KeyX gets 1, 4, 16 and 64 in
    // them.
    for (let point = 0; point < 4; point++) triggers[point * SLOTS + slots.get('KeyX')!] = 1 << (2 * point)
  }
  for (const layers of state.layers) {
    for (const [code, { layers: usages = [] }] of Object.entries(advanced))
      for (const [sub, usage] of usages.entries()) layers[sub].splice(slots.get(code)! * 4, 4, ...press(usage))
    // As many bytes go in as come out, so the offsets of later slots stay valid.
    layers[0].splice(slots.get('KeyJ')! * 4, 4, 0, 0, 0, 0)
    layers[0].splice(slots.get('KeyK')! * 4, 4, ...press(11))
  }
  state.fnLayers[0][0].splice(slots.get('KeyJ')! * 4, 4, ...press(12))
  for (const key of slots.values()) for (const picture of state.pictures) picture.splice(key * 3, 3, 1, key, 2)
  const { SET_LEDPARAM, SET_KBOPTION, SET_SLEEPTIME } = commands
  state.settings[SET_LEDPARAM].splice(1, 7, 2, 1, 3, 24, 10, 20, 30)
  // Pairs have the low byte first: 2, 1 at index 10 reads as 258.
  state.settings[SET_SLEEPTIME].splice(8, 8, 1, 1, 2, 1, 3, 1, 4, 1)
  state.settings[SET_KBOPTION] = [readOf(SET_KBOPTION), 0, 0, 1, 2, 1]
  state.isReset = false
}

type Bytes = [at: number, bytes: number[]]

const ch585Options: Bytes[] = [
  [9, [3, 12]],
  [15, [4, 1, 1, 1, 1, 4, 5, 6, 2]],
  [28, [1]],
  [39, [253, 2, 1]],
]
const pan1080Options: Bytes[] = [
  [9, [4, 3]],
  [12, [31, 0, 2, 7, 6]],
  [24, [2, 1, 3, 24, 10]],
  [32, [1, 2, 3, 4, 5, 6, 7, 8]],
  [50, [90, 110, 1, 1, 0, 5, 6, 7, 8, 9, 1]],
]

function setMouse(mouse: SimulatedMouse): void {
  const { buttons, stages, settings } = mouse.state
  for (const matrix of buttons) putBytes(matrix, 16, press(5))
  for (const report of Object.values(stages)) {
    report[2] = 1
    // Byte 3 bounds the loop. Level 1 has byte 26 raised by one and bytes 43 to 45 set to 9, 1, 7.
    for (let level = 0; level < report[3]; level++) {
      report[24 + 2 * level]++
      putBytes(report, 40 + 3 * level, [9, level, 7])
    }
  }
  const options = mouse instanceof SimulatedPan1080Mouse ? pan1080Options : ch585Options
  for (const [at, bytes] of options) putBytes(settings[MOUSE_OPTIONS], at, bytes)
}

/** Another computer has set everything, and left nothing as it came. */
export const setElsewhere = (device: Device) =>
  device instanceof SimulatedMouse ? setMouse(device) : setKeyboard(device)
