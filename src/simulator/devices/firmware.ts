import { checksumOf } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { EventSubject } from '@/common/event-subject'
import { CHUNK, REPORT } from '@/device/families/reports'
import { upgradeCommands } from '@/device/upgrade/upgrade-commands'
import { type LoaderSetup, SimulatedLoaders } from './loaders'
import type { SimulatedDevice, SimulatedFlash, SimulatedInputReport, SimulatedInterface } from './simulated-device'

/**
 * What a test or a curious developer can make a device do with a report. To a question it may also answer zeros, or what another
 * program has asked. One that it drops leaves the answer to the question before.
 */
export type Fault = 'refuse' | 'drop' | 'answer zeros' | { answerTo: Uint8Array }

const RESTART_DELAY = 300

/** Of the chips' boot loaders, whatever vendor the device names once it runs. */
const BOOT_VENDOR = 0x3151

const LONGEST_LOG = 100_000

export const noFlash: SimulatedFlash = { load: () => undefined, save: () => {} }

/** Keeps what it is given as long as the program runs. */
export function memoryFlash(): SimulatedFlash {
  let kept: string | undefined
  return { load: () => kept, save: content => void (kept = content) }
}

type Identity = Pick<DeviceCatalogEntry, 'id' | 'vid' | 'pid' | 'displayName'>

/** The interface that takes commands, and the one that reports what happens on the device itself. */
const interfacesOf = ({ vid: vendorId, pid: productId, displayName: productString }: Identity) => {
  const common = { vendorId, productId, productString, usagePage: 0xffff }
  const reports = (type: 'feature' | 'out-input') => [{ reportId: 0, reportCount: REPORT, type }]
  return [
    { ...common, usage: 2, interfaceNumber: 2, reports: reports('feature') },
    { ...common, usage: 1, interfaceNumber: 1, reports: reports('out-input') },
  ]
}

/**
 * What the firmware of all chip families has in common. It believes nothing without a checksum, keeps one reply that
 * the next command overwrites, and applies what comes in parts when the last part is there.
 */
export abstract class SimulatedFirmware<State> implements SimulatedDevice {
  readonly inputReports = new EventSubject<SimulatedInputReport>()
  readonly restarts = new EventSubject<void>()
  readonly loaders?: SimulatedLoaders
  /** The reports that arrived, oldest first: all of them, unless it goes on for long. */
  readonly log: Uint8Array[] = []
  /** Decides over reports before the device sees them. */
  fault: (report: Uint8Array) => Fault | undefined = () => undefined
  /** Milliseconds that every report takes. */
  delay = 0
  /** It answers each command with its reply to the one before. */
  isBehind = false

  private reply = new Uint8Array(REPORT)
  private formerReply = this.reply
  private readonly staged = new Map<number, (() => void)[]>()

  constructor(
    readonly identity: Identity,
    /** What the device keeps without power. */
    public state: State,
    private readonly flash = noFlash,
    loaders?: LoaderSetup,
  ) {
    if (loaders) this.loaders = new SimulatedLoaders(loaders, restarts => this.onLoaderChange(restarts))
    const stored = flash.load()
    if (!stored) return
    const { loaders: loaderState, ...rest } = JSON.parse(stored)
    this.state = rest
    if (this.loaders && loaderState) this.loaders.state = loaderState
  }

  get interfaces(): readonly SimulatedInterface[] {
    if (this.loaders?.state.waiting !== 'usb') return interfacesOf(this.identity)
    const boot = { ...this.identity, vid: BOOT_VENDOR, pid: this.loaders.setup.bootProduct, displayName: 'Boot loader' }
    return interfacesOf(boot).slice(0, 1)
  }

  /** The firmware versions of the device's parts. */
  get versions(): LoaderSetup['versions'] {
    return this.loaders?.state.versions ?? {}
  }

  /** What a device answers when it is asked about its radio. */
  protected get radioStatus(): number[] {
    return [upgradeCommands.RADIO_STATUS, 0, 0, 0, 0, 0, 0, ...(this.loaders?.radioStatus ?? [])]
  }

  powerOn(): void {
    this.dropParts()
    this.loaders?.powerOn()
  }

  async sendFeature(on: number, _reportId: number, data: Uint8Array): Promise<void> {
    await this.takeTime()
    if (on !== 0) throw new Error('The interface takes no reports')
    this.log.push(data.slice())
    if (this.log.length > LONGEST_LOG) this.log.splice(0, LONGEST_LOG / 2)
    const fault = this.fault(data)
    if (fault === 'refuse') {
      // What it was a part of comes to nothing.
      this.staged.clear()
      throw new Error('The device refused the report')
    }
    if (fault === 'answer zeros') this.reply = new Uint8Array(REPORT)
    else if (fault !== 'drop') this.take(fault?.answerTo ?? data)
  }

  private take(data: Uint8Array): void {
    const taken = this.loaders?.take(data)
    if (!taken && !this.isIntact(data)) return
    this.formerReply = this.reply
    this.reply = Uint8Array.from({ length: REPORT }, (_, i) => (i === 0 ? data[0] : 0))
    const answer = taken ?? this.handle(data)
    if (answer) this.reply.set(answer.slice(0, REPORT))
  }

  async getFeature(on: number): Promise<Uint8Array> {
    await this.takeTime()
    if (on !== 0) throw new Error('The interface has no feature reports')
    return (this.isBehind ? this.formerReply : this.reply).slice()
  }

  async write(): Promise<void> {
    throw new Error('The interface takes no output reports')
  }

  /** An event on the interface that reports what happens on the device. */
  report(...data: number[]): void {
    const bytes = new Uint8Array(REPORT - 1)
    bytes.set(data)
    this.inputReports.next({ on: 1, reportId: 0, data: bytes })
  }

  /** Answers a read with its reply, and does what a write says. */
  protected abstract handle(data: Uint8Array): number[] | void

  protected isIntact(data: Uint8Array): boolean {
    return data[7] === checksumOf(data, 7)
  }

  dropParts(): void {
    this.staged.clear()
  }

  /** Holds a part of a long write back until the last one is there. */
  protected stage(group: number, isFinal: boolean, write: () => void): void {
    const parts = [...(this.staged.get(group) ?? []), write]
    this.staged.set(group, isFinal ? [] : parts)
    if (isFinal) this.apply(parts)
  }

  /** A macro or recoil table. Header: its place, the part, the part's length, and the mark of the last one. */
  protected acceptTable(tables: Record<number, number[]>, size: number, data: Uint8Array): void {
    const [command, place, part, length, isFinal] = data
    this.stage(command, isFinal === 1, () => {
      // What was there before goes.
      if (part === 0 || !tables[place]) tables[place] = Array(size).fill(0)
      put(tables[place], part * CHUNK, data.subarray(8, 8 + length))
    })
  }

  protected apply(writes: (() => unknown)[]): void {
    for (const write of writes) write()
    this.save()
  }

  protected save(): void {
    // The state is a lot of text for each write of a device that keeps nothing.
    if (this.flash !== noFlash) this.flash.save(JSON.stringify({ ...this.state, loaders: this.loaders?.state }))
  }

  private onLoaderChange(restarts: boolean): void {
    this.save()
    // The reply to the last command is still to be fetched.
    if (restarts) setTimeout(() => this.restarts.next(), RESTART_DELAY)
  }

  private async takeTime(): Promise<void> {
    if (this.delay) await new Promise(done => setTimeout(done, this.delay))
  }
}

/** Puts bytes into a table, as far as it reaches. */
export function put(table: number[], at: number, bytes: ArrayLike<number>): void {
  for (let i = 0; i < bytes.length && at + i < table.length; i++) table[at + i] = bytes[i]
}
