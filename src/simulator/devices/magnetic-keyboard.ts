import { setFields } from '@/common/set-fields'
import { checksumOf, u16ToBytes, u32ToBytes } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import {
  magneticKeyboardCommands as commands,
  MagnetismOp,
  SLOTS,
  WHOLE_MATRIX,
} from '@/device/families/magnetic-keyboard-commands'
import { CHUNK, readOf, REPORT } from '@/device/families/reports'
import { upgradeCommands } from '@/device/upgrade/upgrade-commands'
import { put, SimulatedFirmware } from './firmware'
import { keyboardLoaders } from './keyboard-loaders'
import type { SimulatedLoaders } from './loaders'
import { factoryState, isPrecise, type KeyboardState, stepsOf, widthOf } from './magnetic-keyboard-state'
import type { SimulatedFlash } from './simulated-device'
import { SimulatedScreen } from './simulated-screen'

const MACRO_BYTES = 280

/** Writes whose checksum covers one byte more. */
const longChecksums: number[] = [commands.SET_LEDPARAM, commands.SET_SLEDPARAM]

/** What lasts only as long as the keyboard has power. */
const measuring = [commands.SET_MAGNETISM_REPORT, commands.SET_CALIBRATION]

/** Millimetres from the top to the bottom. */
const WHOLE_WAY = 3.3

/** Milliseconds that the picture memory takes to be empty. */
const ERASE_TIME = 3000

/** Bytes of a picture from the computer, and the milliseconds between two that are written down. */
const HOST_COLOURS = 378
const NOTE_PERIOD = 1000

/** The firmware of a keyboard with magnetic switches. */
export class SimulatedMagneticKeyboard extends SimulatedFirmware<KeyboardState> {
  declare readonly loaders: SimulatedLoaders
  readonly screen: SimulatedScreen
  /** How many pictures for its keys have come from the computer. */
  hostPictures = 0
  private hostParts: number[][] = []
  private isNoting = false

  constructor(
    protected readonly entry: DeviceCatalogEntry,
    readonly model: DeviceModel,
    flash?: SimulatedFlash,
  ) {
    super(entry, factoryState(entry, model), flash, keyboardLoaders(entry, model))
    this.screen = new SimulatedScreen(entry.other?.screen?.size, flash?.screen)
    // What an older simulator kept may lack a part.
    this.state = { ...factoryState(entry, model), ...this.state }
  }

  /** Someone holds the keys for a factory reset. */
  factoryReset(): void {
    this.dropParts()
    this.state = factoryState(this.entry, this.model)
    this.save()
    this.report(0x0d, 0, 0)
  }

  /** Someone switches to another onboard profile on the keyboard. */
  switchProfile(profile: number): void {
    this.state.profile = profile
    this.save()
    this.report(0x01, profile, 0)
  }

  /** Someone changes a plain setting on the keyboard: the setting by the command that writes it, and what is reported. */
  change(write: number, bytes: number[], ...event: number[]): void {
    this.state.settings[write] = [readOf(write), ...bytes]
    this.save()
    this.report(...event)
  }

  override powerOn(): void {
    super.powerOn()
    for (const command of measuring) delete this.state.settings[command]
    delete this.state.hostColours
    for (const tables of this.state.magnetism) delete tables[MagnetismOp.按键按压行程数值]
  }

  showColours(colours: number[]): void {
    this.state.hostColours = colours
    this.hostPictures++
    this.save()
  }

  /** Reports with which a program asks for the depth of all keys. */
  readonly reading: number = 4

  /** A program has asked how deep the keys are. */
  get isMeasuring(): boolean {
    return measuring.some(command => this.state.settings[command]?.[1])
  }

  get isCalibrating(): boolean {
    return this.state.settings[commands.SET_CALIBRATION]?.[1] === 1
  }

  /** The places of its keys in its tables. */
  get slots(): number[] {
    const hasKey = (slot: number) => this.model.defaultMatrix.slice(slot * 4, slot * 4 + 4).some(Boolean)
    return Array.from({ length: SLOTS }, (_, slot) => slot).filter(hasKey)
  }

  /** Someone presses a key down by a share of its way. */
  sink(slot: number, share: number): void {
    this.press(slot, Math.round(share * WHOLE_WAY * stepsOf(this.model)))
  }

  /** Someone presses a key so far down, in the keyboard's own units. */
  press(slot: number, travel: number): void {
    put(this.magnetism(MagnetismOp.按键按压行程数值), slot * 2, u16ToBytes(travel))
    if (this.state.settings[commands.SET_MAGNETISM_REPORT]?.[1]) this.report(0x1b, ...u16ToBytes(travel))
  }

  protected override isIntact(data: Uint8Array): boolean {
    const at = longChecksums.includes(data[0]) ? 8 : 7
    return data[at] === checksumOf(data, at)
  }

  protected handle(data: Uint8Array): number[] | void {
    const isRead = data[0] >= 128 && data[0] !== commands.SET_FLASH_ERASE
    return this.screen.take(data) ?? (isRead ? this.answer(data) : this.accept(data))
  }

  protected override apply(writes: (() => unknown)[]): void {
    this.state.isReset = false
    super.apply(writes)
  }

  protected answer(data: Uint8Array): number[] {
    const { state } = this
    const { usb = 0, rf = 0, oled = 0, flash = 0 } = this.versions
    const page = (bytes: number[], number: number) => bytes.slice(number * REPORT, (number + 1) * REPORT)
    switch (data[0]) {
      case commands.GET_ID: {
        const inBoot = Number(this.loaders.state.waiting === 'rf')
        const takesHostColours = 1
        const flags = [0, 0, inBoot, Number(state.isReset), takesHostColours]
        return [data[0], ...u32ToBytes(this.entry.id), ...u16ToBytes(usb), ...flags]
      }
      case commands.GET_RF_VERSION:
        return [data[0], ...u16ToBytes(rf)]
      case commands.GET_SCREEN_VERSIONS:
        return [data[0], ...u16ToBytes(oled), ...u16ToBytes(flash)]
      case upgradeCommands.RADIO_STATUS:
        return this.radioStatus
      case readOf(commands.SET_KEYMATRIX):
        return page(state.layers[data[1]]?.[data[6]] ?? [], data[3])
      case readOf(commands.SET_FN):
        return page(state.fnLayers[data[1]]?.[data[2]] ?? [], data[4])
      case readOf(commands.SET_MULTI_MAGNETISM):
        return page(this.magnetism(data[1]), data[2])
      case readOf(commands.SET_USERPIC):
        return page(state.pictures[data[1]] ?? [], data[3])
      case readOf(commands.SET_PROFILE):
        return [data[0], state.profile]
      case commands.GET_FEATURE_LIST:
        return isPrecise(this.model) ? [data[0], 0xaa, 1] : [data[0]]
      default:
        return state.settings[data[0] - 128] ?? [data[0]]
    }
  }

  protected accept(data: Uint8Array): void {
    switch (data[0]) {
      case commands.SET_KEYMATRIX:
        return this.acceptKeys(data, this.state.layers[data[1]]?.[data[6]], data[2], data[3], data[5])
      case commands.SET_FN: {
        // The action of one key on an Fn layer has no mark of a last part: it is whole.
        const final = data[3] === WHOLE_MATRIX ? data[6] : 1
        return this.acceptKeys(data, this.state.fnLayers[data[1]]?.[data[2]], data[3], data[4], final)
      }
      case commands.SET_MULTI_MAGNETISM:
        return this.stage(data[0], data[4] === 1, () => put(this.magnetism(data[1]), data[3] * CHUNK, data.subarray(8)))
      case commands.SET_KEY_MAGNETISM:
        return this.stage(commands.SET_MULTI_MAGNETISM, data[3] === 1, () =>
          this.putSlot(data[1], data[2], data.subarray(8)),
        )
      case commands.SET_USERPIC:
        return this.stage(data[0], data[5] === 1, () =>
          put(this.state.pictures[data[1]] ?? [], data[3] * CHUNK, data.subarray(8, 8 + data[4])),
        )
      case commands.SET_MACRO:
        return this.acceptTable(this.state.macros, MACRO_BYTES, data)
      case commands.SET_SYNC_COLOR:
        return this.acceptHostColours(data)
      case commands.SET_LEDPARAM:
        delete this.state.hostColours
        return this.acceptSetting(data)
      case commands.SET_USERGIF_START:
        return this.apply([() => setFields(this.state, { animation: [], animationLength: 0, animationTimes: [] })])
      case commands.SET_USERGIF:
        return this.apply([
          () => put(this.animationFrame(data[1], data[4], data[5] | (data[6] << 8)), data[2] * CHUNK, data.subarray(8)),
        ])
      case commands.SET_FLASH_ERASE:
        this.screen.erase()
        return void setTimeout(() => this.report(0x2c, 0, 0), ERASE_TIME)
      case commands.SET_PROFILE:
        return this.apply([() => (this.state.profile = data[1])])
      case commands.SET_RESET:
        return this.factoryReset()
      default:
        return this.acceptSetting(data)
    }
  }

  private acceptSetting(data: Uint8Array): void {
    this.apply([() => (this.state.settings[data[0]] = [data[0] + 128, ...data.subarray(1)])])
  }

  /** They come many times a second: of those pictures few are worth writing down. */
  private acceptHostColours(data: Uint8Array): void {
    const [, , chunk, length, final] = data
    this.hostParts[chunk] = [...data.subarray(8, 8 + length)]
    if (final !== 1) return
    this.state.hostColours = this.hostParts.flat().slice(0, HOST_COLOURS)
    this.hostPictures++
    if (this.isNoting) return
    this.isNoting = true
    setTimeout(() => {
      this.isNoting = false
      this.save()
    }, NOTE_PERIOD)
  }

  private acceptKeys(data: Uint8Array, matrix: number[] | undefined, slot: number, chunk: number, final: number): void {
    if (!matrix) return
    const isWhole = slot === WHOLE_MATRIX
    const at = isWhole ? chunk * CHUNK : slot * 4
    this.stage(data[0], final === 1, () => put(matrix, at, data.subarray(8, isWhole ? REPORT : 12)))
  }

  protected animationFrame(number: number, count: number, milliseconds: number): number[] {
    this.state.animationLength = count
    this.state.animationTimes[number] = milliseconds
    return (this.state.animation[number] ??= Array(SLOTS * 3).fill(0))
  }

  /** The tables of the profile in use. The switches that the keyboard carries are the same on every profile. */
  private magnetism(op: number): number[] {
    const tables = this.state.magnetism[op === MagnetismOp.轴体类型 ? 0 : this.state.profile]
    return (tables[op] ??= Array(SLOTS * widthOf(op, this.model)).fill(0))
  }

  private putSlot(op: MagnetismOp, slot: number, values: Uint8Array): void {
    if (op !== MagnetismOp.动态键程可选标志) {
      return put(this.magnetism(op), slot * widthOf(op, this.model), values.subarray(0, widthOf(op, this.model)))
    }
    const triggers = this.magnetism(MagnetismOp.所有按键动态键程可选标志)
    for (let point = 0; point < 4; point++) triggers[point * SLOTS + slot] = values[point]
  }
}
