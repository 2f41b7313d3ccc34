/*
 * Simulates a keyboard whose key layers, macros and pictures arrive in numbered parts, on top of
 * the general magnetic keyboard. Reports that ask for something go through answer, those that
 * change something through accept, and both hand on to the base class what they don't handle. Both
 * find a key layer through layerOf, so what was written is read back from the same table.
 */
import { u16ToBytes } from '@/device/core/bytes'
import { SLOTS } from '@/device/families/magnetic-keyboard-commands'
import { CHUNK, readOf, REPORT } from '@/device/families/reports'
import {
  LAYER_PARTS,
  MACRO_PARTS,
  PICTURE_PARTS,
  SUB_LAYERS,
  yc500KeyboardCommands as commands,
} from '@/device/families/yc500-keyboard-commands'
import { put } from './firmware'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'

const MACRO_BYTES = 256
/** The place of the system in the option block, which says whose Fn layer is in use. */
const SYSTEM = 1

const partsOf: Record<number, number> = {
  [commands.SET_KEYMATRIX]: LAYER_PARTS,
  [commands.SET_MACRO]: MACRO_PARTS,
  [commands.SET_USERPIC]: PICTURE_PARTS,
}

/** A keyboard of the Yc500 line: what comes in parts has no mark for the last one, and counts when all are there. */
export class SimulatedYc500Keyboard extends SimulatedMagneticKeyboard {
  /** Sensor readings of each slot, at rest and now. */
  readings = { highest: Array<number>(SLOTS).fill(1000), current: Array<number>(SLOTS).fill(1000) }

  /**
   * While a calibration runs, pressKeysOf holds a key at the bottom until the log has grown by
   * twice this number, 16 entries.
   */
  override readonly reading = 8

  override sink(slot: number, share: number): void {
    // The reading falls as the key sinks: a share of 0.5 gives 800 and a press of 20, a share of 1
    // gives 600 and 40.
    this.readings.current[slot] = 1000 - 400 * share
    this.press(slot, Math.round(share * 40))
  }

  protected override answer(data: Uint8Array): number[] {
    // A page past the end, or of a layer that doesn't exist, is empty.
    const page = (bytes: number[] = []) => bytes.slice(data[2] * REPORT, (data[2] + 1) * REPORT)
    // 32 sensors to a block, low byte first: 1000 goes out as 232, 3.
    const sensors = (values: number[]) => values.slice(data[1] * 32, data[1] * 32 + 32).flatMap(v => [v & 255, v >> 8])
    switch (data[0]) {
      case readOf(commands.SET_KEYMATRIX):
        return page(this.layerOf(data[1]))
      case readOf(commands.SET_MACRO):
        return page(this.state.macros[data[1]] ?? Array(MACRO_BYTES).fill(0))
      case commands.GET_MAGNETISM_CALMAX:
        return sensors(this.readings.highest)
      case commands.GET_MAGNETISM_CAL:
        return sensors(this.readings.current)
      case commands.GET_REV:
        return [data[0], ...u16ToBytes(this.versions.usb ?? 0)]
      default:
        return super.answer(data)
    }
  }

  protected override accept(data: Uint8Array): void {
    const [command, place, slot] = data
    const action = data.subarray(8, 12)
    if (command in partsOf) return this.acceptPart(data)
    if (command === commands.SET_KEYMATRIX_SIMPLE) {
      // Four bytes belong to each slot. For a layer that doesn't exist they go into a passing
      // array, so nothing stored changes.
      return this.apply([() => put(this.layerOf(place) ?? [], slot * 4, action)])
    }
    if (command === commands.SET_FN_SIMPLE) {
      // System 0 holds until the option block has been set.
      const system = this.state.settings[commands.SET_KBOPTION]?.[SYSTEM] ?? 0
      return this.apply([() => put(this.state.fnLayers[system]?.[place] ?? [], slot * 4, action)])
    }
    if (command === commands.SET_USERGIF) {
      // The part number comes second here, not fifth as in acceptPart, and the count of frames
      // travels with each part.
      const [, part, frame, count, milliseconds] = data
      return this.apply([() => put(this.animationFrame(frame, count, milliseconds), part * CHUNK, data.subarray(8))])
    }
    super.accept(data)
  }

  private acceptPart(data: Uint8Array): void {
    const [command, place, , , part] = data
    const target = this.tableFor(command, place)
    // Parts count from zero, so the last has the number one below the count. Without a target the
    // part is dropped.
    if (target) this.stage(command, part === partsOf[command] - 1, () => put(target, part * CHUNK, data.subarray(8)))
  }

  private tableFor(command: number, place: number): number[] | undefined {
    if (command === commands.SET_KEYMATRIX) return this.layerOf(place)
    if (command === commands.SET_USERPIC) return this.state.pictures[0]
    // Only SET_MACRO is left here. The table is made at the first write; reading a missing macro
    // answers zeros without making one.
    return (this.state.macros[place] ??= Array(MACRO_BYTES).fill(0))
  }

  private layerOf(number: number): number[] | undefined {
    // Without magnetism the number is the layer itself and only its first sub-layer is used.
    // Otherwise it counts sub-layers through all layers: were there 4 to a layer, number 6 would
    // be sub-layer 2 of layer 1.
    if (!this.entry.magnetism) return this.state.layers[number]?.[0]
    return this.state.layers[Math.floor(number / SUB_LAYERS)]?.[number % SUB_LAYERS]
  }
}
