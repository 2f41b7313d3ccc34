/*
 * Acts as a keyboard that a host talks to through feature reports. A report that sendFeature
 * accepts goes to execute, which either prepares an answer or changes the state; getFeature then
 * hands out whatever reply is waiting, so a host must send its read command before it fetches.
 * Changes that come in parts wait as closures until a final part runs them together. Applied
 * changes are saved as JSON, from which a later instance with the same flash starts again.
 */
import { checksumOf, u16ToBytes, u32ToBytes } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { EventSubject } from '@/device/core/event-subject'
import {
  CHUNK,
  magneticKeyboardCommands as commands,
  MagnetismOp,
  readOf,
  REPORT,
  SLOTS,
  WHOLE_MATRIX,
} from '@/device/families/magnetic-keyboard-commands'
import { factoryState, type KeyboardState, widthOf } from './magnetic-keyboard-state'
import type { SimulatedDevice, SimulatedFlash, SimulatedInputReport, SimulatedInterface } from './simulated-device'

const FIRMWARE_VERSION = 0x0400

/** What a test or a curious developer can make the keyboard do with a report. */
export type Fault = 'refuse' | 'drop'

/**
 * With nothing to load, the constructor begins from the factory state, and changes last only as
 * long as the object.
 */
const noFlash: SimulatedFlash = { load: () => undefined, save: () => {} }

/** Writes whose checksum covers one byte more. */
const longChecksums: number[] = [commands.SET_LEDPARAM, commands.SET_SLEDPARAM]

/**
 * The firmware of a keyboard with magnetic switches. It believes nothing without a checksum, keeps one reply that the
 * next command overwrites, and applies what comes in parts when the last part is there.
 */
export class SimulatedMagneticKeyboard implements SimulatedDevice {
  readonly interfaces: readonly SimulatedInterface[]
  readonly inputReports = new EventSubject<SimulatedInputReport>()
  /** Every report that arrived, oldest first. */
  readonly log: Uint8Array[] = []
  /** Decides over reports before the keyboard sees them. */
  fault: (report: Uint8Array) => Fault | undefined = () => undefined
  /** Milliseconds that every report takes. */
  delay = 0

  state: KeyboardState
  /**
   * All zeros until the first intact command arrives.
   */
  private reply = new Uint8Array(REPORT)
  private readonly staged = new Map<number, (() => void)[]>()

  constructor(
    private readonly entry: DeviceCatalogEntry,
    private readonly model: DeviceModel,
    private readonly flash = noFlash,
  ) {
    const { vid: vendorId, pid: productId, displayName: productString } = entry
    const common = { vendorId, productId, productString, usagePage: 0xffff }
    this.interfaces = [
      { ...common, usage: 2, interfaceNumber: 2, reports: [{ reportId: 0, reportCount: REPORT, type: 'feature' }] },
      { ...common, usage: 1, interfaceNumber: 1, reports: [{ reportId: 0, reportCount: REPORT, type: 'out-input' }] },
    ]
    const stored = flash.load()
    this.state = stored ? (JSON.parse(stored) as KeyboardState) : factoryState(entry, model)
  }

  /**
   * `on` is an index into `interfaces`, not an interfaceNumber: 0 means the one with
   * interfaceNumber 2.
   */
  async sendFeature(on: number, _reportId: number, data: Uint8Array): Promise<void> {
    if (this.delay) await new Promise(done => setTimeout(done, this.delay))
    if (on !== 0) throw new Error('The interface takes no reports')
    // Logged before `fault` decides, so refused and dropped reports are here too. The copy keeps
    // the entry intact if the caller reuses its buffer.
    this.log.push(data.slice())
    const fault = this.fault(data)
    if (fault === 'refuse') throw new Error('The device refused the report')
    // A dropped report and one with a wrong checksum look alike to the host: sending succeeds, but
    // the previous reply stays.
    if (!fault && this.isIntact(data)) this.execute(data)
  }

  async getFeature(on: number): Promise<Uint8Array> {
    if (this.delay) await new Promise(done => setTimeout(done, this.delay))
    if (on !== 0) throw new Error('The interface has no feature reports')
    // Fetching doesn't use the reply up: a second fetch without a command between gets the same
    // bytes again.
    return this.reply.slice()
  }

  async write(): Promise<void> {
    throw new Error('The interface takes no output reports')
  }

  /** Someone holds the keys for a factory reset. */
  factoryReset(): void {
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

  /** An event on the interface that reports what happens on the keyboard. */
  report(...data: number[]): void {
    // Fewer values are filled up with zeros; more than REPORT - 1 would make `set` throw a
    // RangeError.
    const bytes = new Uint8Array(REPORT - 1)
    bytes.set(data)
    this.inputReports.next({ on: 1, reportId: 0, data: bytes })
  }

  private isIntact(data: Uint8Array): boolean {
    // The checksum stands right behind the bytes it covers: at byte 7, or at byte 8 for the
    // commands in longChecksums.
    const at = longChecksums.includes(data[0]) ? 8 : 7
    return data[at] === checksumOf(data, at)
  }

  private save(): void {
    this.flash.save(JSON.stringify(this.state))
  }

  private execute(data: Uint8Array): void {
    // Writes are echoed as well: their reply is the command byte followed by zeros, even for a
    // part that is only staged.
    this.reply = Uint8Array.from({ length: REPORT }, (_, i) => (i === 0 ? data[0] : 0))
    // Commands from 128 up read, except SET_FLASH_ERASE, which goes to accept like a write.
    const isRead = data[0] >= 128 && data[0] !== commands.SET_FLASH_ERASE
    const answer = isRead ? this.answer(data) : undefined
    // A short answer keeps the zeros behind it; a longer one must be cut, or `set` would throw.
    if (answer) this.reply.set(answer.slice(0, REPORT))
    if (!isRead) this.accept(data)
  }

  private answer(data: Uint8Array): number[] {
    const { state } = this
    // Pages of a table carry no command byte: page 2 is the bytes from 2 * REPORT up to 3 *
    // REPORT. A page past the end is empty, which leaves just the echoed command in the reply.
    const page = (bytes: number[], number: number) => bytes.slice(number * REPORT, (number + 1) * REPORT)
    switch (data[0]) {
      case commands.GET_ID: {
        const inBoot = 0
        const takesHostColours = 1
        const flags = [0, 0, inBoot, Number(state.isReset), takesHostColours]
        return [data[0], ...u32ToBytes(this.entry.id), ...u16ToBytes(FIRMWARE_VERSION), ...flags]
      }
      case readOf(commands.SET_KEYMATRIX):
        return page(state.layers[data[1]]?.[data[6]] ?? [], data[3])
      case readOf(commands.SET_FN):
        return page(state.fnLayers[data[1]]?.[data[2]] ?? [], data[4])
      case readOf(commands.SET_MULTI_MAGNETISM):
        return page(this.magnetism(data[1]), data[2])
      case readOf(commands.SET_PROFILE):
        return [data[0], state.profile]
      case commands.GET_FEATURE_LIST:
        return this.model.family === 'PrecisionMagneticKeyboardProtocol' ? [data[0], 0xaa, 1] : [data[0]]
      default:
        // Settings are kept as ready answers under the number of their write: what command 7 wrote
        // lies under 7 and begins with 135, so read command 135 finds it with 135 - 128.
        return state.settings[data[0] - 128] ?? [data[0]]
    }
  }

  private accept(data: Uint8Array): void {
    switch (data[0]) {
      // The two key commands place their fields differently: SET_FN has its second index in byte
      // 2, which moves slot, chunk and final flag one byte on.
      case commands.SET_KEYMATRIX:
        return this.acceptKeys(data, this.state.layers[data[1]]?.[data[6]], data[2], data[3], data[5])
      case commands.SET_FN:
        return this.acceptKeys(data, this.state.fnLayers[data[1]]?.[data[2]], data[3], data[4], data[6])
      case commands.SET_MULTI_MAGNETISM:
        // The table is looked up when the write runs, so the profile in use at the final part
        // decides where all parts go.
        return this.stage(data, data[4], () => this.put(this.magnetism(data[1]), data[3] * CHUNK, data.subarray(8)))
      case commands.SET_KEY_MAGNETISM:
        return this.stage(data, data[3], () => this.putSlot(data[1], data[2], data.subarray(8)))
      case commands.SET_PROFILE:
        return this.apply([() => (this.state.profile = data[1])])
      case commands.SET_RESET:
        // Not through apply, which would clear isReset right after the reset.
        return this.factoryReset()
      default:
        return this.apply([() => (this.state.settings[data[0]] = [data[0] + 128, ...data.subarray(1)])])
    }
  }

  private acceptKeys(data: Uint8Array, matrix: number[] | undefined, slot: number, chunk: number, final: number): void {
    if (!matrix) return
    const isWhole = slot === WHOLE_MATRIX
    // A whole matrix comes in chunks of CHUNK bytes, a single key as four: slot 5 fills bytes 20
    // to 23.
    const at = isWhole ? chunk * CHUNK : slot * 4
    this.stage(data, final, () => this.put(matrix, at, data.subarray(8, isWhole ? REPORT : 12)))
  }

  /** The tables of the profile in use. */
  private magnetism(op: number): number[] {
    const tables = this.state.magnetism[this.state.profile]
    // A table that is missing is made of zeros and kept in the state, so that later writes land in
    // what gets saved.
    return (tables[op] ??= Array(SLOTS * widthOf(op)).fill(0))
  }

  private putSlot(op: MagnetismOp, slot: number, values: Uint8Array): void {
    if (op !== MagnetismOp.动态键程可选标志) {
      return this.put(this.magnetism(op), slot * widthOf(op), values.subarray(0, widthOf(op)))
    }
    // One key's four values lie apart here, because this table is ordered by point first: point 2
    // of slot 5 is at 2 * SLOTS + 5.
    const triggers = this.magnetism(MagnetismOp.所有按键动态键程可选标志)
    for (let point = 0; point < 4; point++) triggers[point * SLOTS + slot] = values[point]
  }

  private put(table: number[], at: number, bytes: Uint8Array): void {
    // Bytes beyond the end are ignored, so the padding of a last chunk can't make the table grow
    // and shift its pages.
    for (let i = 0; i < bytes.length && at + i < table.length; i++) table[at + i] = bytes[i]
  }

  private stage(data: Uint8Array, final: number, write: () => void): void {
    const isMagnetism = data[0] === commands.SET_KEY_MAGNETISM
    // Both magnetism commands share one group, so a final part of either applies the waiting parts
    // of both.
    const group = isMagnetism ? commands.SET_MULTI_MAGNETISM : data[0]
    const parts = [...(this.staged.get(group) ?? []), write]
    this.staged.set(group, final ? [] : parts)
    if (final) this.apply(parts)
  }

  private apply(writes: (() => unknown)[]): void {
    // In order of arrival: where two parts touch the same byte, the later one wins. One save
    // follows for all of them.
    for (const write of writes) write()
    this.state.isReset = false
    this.save()
  }
}
