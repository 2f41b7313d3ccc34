/*
 * Turns the state of a simulated device into a flat map from named places to their content as
 * text, so that a test can tell exactly what an action changed. `memoryOf` chooses the reader by
 * the class of the device; a test takes one map before and one after, and `changesBetween` lists
 * the differences. Bytes without meaning of their own, such as checksums and tables of keys that
 * don't use them, are left out, since they would show up as false changes.
 */
import { DPI_STAGES } from '@/device/codec/dpi-table'
import { keysOfMatrix } from '@/device/codec/key-action-codec'
import { magneticKeyboardCommands as commands, MagnetismOp, SLOTS } from '@/device/families/magnetic-keyboard-commands'
import { modeOfByte } from '@/device/families/magnetism-tables'
import { SimulatedMouse } from '@/simulator/devices/mouse'
import { SimulatedPan1080Mouse } from '@/simulator/devices/pan1080-mouse'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { widthOf } from '@/simulator/devices/magnetic-keyboard-state'
import { codeOf } from '@/store/keys/key-layers'

export type Device = SimulatedMagneticKeyboard | SimulatedMouse

/** The command of the block with most settings of a mouse. */
export const MOUSE_OPTIONS = 16

/** What a device keeps, by a name for each place, such as "触发行程 KeyW" or "SET_DEBOUNCE 1". */
type Memory = Map<string, string>

/** Places where nothing was ever written hold zeros. */
const isEmpty = (value = '') => !/[1-9]/.test(value)

/** The places whose content differs, each with what was there and what is there now. */
export function changesBetween(before: Memory, after: Memory): [place: string, change: string][] {
  // A place that is missing and one that holds "0,0,0,0" count as the same. From "0,0,0,0" to
  // "0,4,0,0" is a change.
  const differs = (place: string) => {
    const [old, now] = [before.get(place), after.get(place)]
    return old !== now && !(isEmpty(old) && isEmpty(now))
  }
  // Places of both maps are compared, as one may exist on just one side; it then reads "undefined"
  // on the other.
  return [...new Set([...before.keys(), ...after.keys()])]
    .filter(differs)
    .map(place => [place, `${before.get(place)} → ${after.get(place)}`])
}

/**
 * The first profile, 0, adds nothing to the name, so places there read the same as those that have
 * no profile.
 */
const onProfile = (profile: number) => (profile ? ` on profile ${profile}` : '')

/** A setting is kept as it came, with the checksum in its midst. */
const checksumAt = (command: number) =>
  command === commands.SET_LEDPARAM || command === commands.SET_SLEDPARAM ? 8 : 7

/**
 * Turns the table of commands around, to name a setting by its number.
 */
const commandNames = new Map(Object.entries(commands).map(([name, number]) => [number as number, name]))

/** Most tables matter only for keys that are used in some way: what the others have there means nothing. */
const usedBy: Partial<Record<MagnetismOp, (mode: ReturnType<typeof modeOfByte>) => boolean | undefined>> = {
  // The mode is undefined where the byte of a key stands for none, and such a key then counts as
  // not using the table. Tables not listed here are kept for all keys with a switch.
  [MagnetismOp.RT触发行程]: mode => mode?.fire,
  [MagnetismOp.RT抬起行程]: mode => mode?.fire,
  [MagnetismOp.动态键程的起始行程]: mode => mode?.option === 'dks',
  [MagnetismOp.所有按键动态键程可选标志]: mode => mode?.option === 'dks',
  [MagnetismOp.MT的长按时间]: mode => mode?.option === 'mt',
  [MagnetismOp.Snap对号]: mode => mode?.option === 'snap',
}

/** Its four parts each have a byte for every key. */
const byKey = (triggers: number[]) => triggers.map((_, at) => triggers[(at % 4) * SLOTS + Math.floor(at / 4)])

/** Key by key. What is said of places without a switch means nothing. */
function memoryOfKeyboard({ state, model }: SimulatedMagneticKeyboard): Memory {
  const memory: Memory = new Map()
  // The slot says where the bytes of a key stand in each table; the code merely names it. A key
  // without a code goes by its slot.
  const keys = keysOfMatrix(model.defaultMatrix).map(key => ({ slot: key.slot, code: codeOf(key) }))
  const withSwitch = keys.filter(({ code }) => code)
  // Cuts `width` bytes for each key: slot 3 with a width of 4 gets bytes 12 to 15.
  const keep = (table: string, bytes: number[], width: number, place = '', of = keys) => {
    for (const { slot, code } of of)
      memory.set(`${table} ${code ?? slot}${place}`, bytes.slice(slot * width, (slot + 1) * width).join())
  }
  for (const [profile, layers] of state.layers.entries())
    for (const [sub, layer] of layers.entries()) keep(`action${sub || ''}`, layer, 4, onProfile(profile))
  // Fn layers are named by system and number, as in "Fn01", and belong to no profile.
  for (const [system, layers] of state.fnLayers.entries())
    for (const [number, layer] of layers.entries()) keep(`Fn${system}${number}`, layer, 4)
  for (const [profile, tables] of state.magnetism.entries())
    for (const [name, table] of Object.entries(tables)) {
      const op: MagnetismOp = Number(name)
      // This table comes in four parts, one after the other, while `keep` needs the bytes of a key
      // side by side. `byKey` reorders them: index 5 is taken from `SLOTS + 1`, the second part at
      // slot 1.
      const bytes = op === MagnetismOp.所有按键动态键程可选标志 ? byKey(table) : table
      const isUsed = usedBy[op] ?? (() => true)
      // The mode comes from the same profile, as a key may work differently on each. When its mode
      // changes, places can appear or vanish, and are then listed with "undefined" on one side.
      const used = withSwitch.filter(({ slot }) => isUsed(modeOfByte(tables[MagnetismOp.按键模式][slot])))
      keep(MagnetismOp[op], bytes, widthOf(op, model), onProfile(profile), used)
    }
  for (const [number, picture] of state.pictures.entries()) keep(`picture${number}`, picture, 3)
  // Byte 0 repeats the command and the checksum follows from the rest, so both are skipped.
  for (const [command, bytes] of Object.entries(state.settings))
    for (const [at, byte] of bytes.entries())
      if (at && at !== checksumAt(Number(command))) memory.set(`${commandNames.get(Number(command))} ${at}`, `${byte}`)
  for (const [place, macro] of Object.entries(state.macros)) memory.set(`macro ${place}`, macro.join())
  const { profile, animation, animationLength, animationTimes } = state
  for (const [name, rest] of Object.entries({ profile, animation, animationLength, animationTimes }))
    memory.set(name, JSON.stringify(rest))
  return memory
}

/**
 * Numbers the names upwards: `placesFrom(8, 'profile debounce')` gives 8 for profile and 9 for
 * debounce. A name left out would shift all that follow.
 */
const placesFrom = (start: number, names: string) =>
  Object.fromEntries(names.split(' ').map((name, i) => [start + i, name]))

/** What stands in the block with most settings of a mouse. */
const ofCh585 = {
  ...placesFrom(8, 'profile debounce scroll sleep24 sleep24+ sleepBT sleepBT+ rate lift line ripple motionSync'),
  ...placesFrom(20, 'rate0 rate1 rate2 rate3 rate4 rate5 rate6 rate7 killMode'),
  39: 'angle',
  58: 'leftPress',
}
/**
 * The name "11" fills a place without a known meaning, so that the flags land on 12.
 */
const ofPan1080 = {
  ...placesFrom(8, 'profile rate debounce 11 flags flags+ buttonChange scroll'),
  ...placesFrom(24, 'light0 light1 light2 light3 light4 light5 light6'),
  ...placesFrom(40, 'sleepBT sleepBT+ sleep24 sleep24+'),
  ...placesFrom(50, 'xSensitivity ySensitivity lift line killMode'),
}

function memoryOfMouse(mouse: SimulatedMouse): Memory {
  const { buttons, stages, macros, guns, settings } = mouse.state
  // These names hold just for the block `MOUSE_OPTIONS`; which table applies depends on the class
  // of the mouse.
  const names: Record<number, string> = mouse instanceof SimulatedPan1080Mouse ? ofPan1080 : ofCh585
  const memory: Memory = new Map()
  for (const [profile, matrix] of buttons.entries())
    for (let slot = 0; slot < matrix.length / 4; slot++)
      memory.set(`button ${slot}${onProfile(profile)}`, matrix.slice(slot * 4, slot * 4 + 4).join())
  for (const [profile, report] of Object.entries(stages)) {
    const keep = (name: string, at: number, width = 1) =>
      memory.set(name + onProfile(Number(profile)), report.slice(at, at + width).join())
    keep('level', 2)
    keep('levels', 3)
    // Level 2 has x in bytes 12 and 13, y in 28 and 29, and its colour in 46 to 48. Between 8 and
    // 24 there is room for eight levels.
    for (let level = 0; level < DPI_STAGES; level++) {
      keep(`x ${level}`, 8 + 2 * level, 2)
      keep(`y ${level}`, 24 + 2 * level, 2)
      keep(`colour ${level}`, 40 + 3 * level, 3)
    }
  }
  for (const [name, tables] of Object.entries({ macro: macros, recoil: guns }))
    for (const [place, table] of Object.entries(tables)) memory.set(`${name} ${place}`, table.join())
  for (const [command, bytes] of Object.entries(settings))
    for (const [at, byte] of bytes.entries()) {
      // Places without a name, and those of other blocks, go by command and position, such as "16
      // 30".
      const name = (Number(command) === MOUSE_OPTIONS && names[at]) || `${command} ${at}`
      // Flags are split into bits, so that a change names the one that was switched: a byte of 5
      // sets `flag0` and `flag2`.
      if (name === 'flags') for (let bit = 0; bit < 8; bit++) memory.set(`flag${bit}`, `${(byte >> bit) & 1}`)
      else if (at && at !== 7) memory.set(name, `${byte}`)
    }
  return memory
}

/** Everything that a device keeps without power. */
export const memoryOf = (device: Device) =>
  device instanceof SimulatedMouse ? memoryOfMouse(device) : memoryOfKeyboard(device)
