import { checksumOf, readU16, readU32, u32ToBytes } from '@/device/core/bytes'
import type { FirmwareSupport } from '@/device/core/firmware'
import {
  CONFIRMED,
  enterCommand,
  FLASH_CHUNK,
  loaderLayouts,
  PACKET,
  upgradeCommands as commands,
} from '@/device/upgrade/upgrade-commands'
import { type FirmwarePart, versionOfImage } from '../cloud/firmware-images'

export interface LoaderSetup {
  /** The USB product as which the device shows itself while its boot loader runs. */
  bootProduct: number
  support: FirmwareSupport
  /** Parts that the device lacks have no version. */
  versions: Partial<Record<FirmwarePart, number>>
}

/** What the loaders keep without power. */
interface LoaderState {
  versions: LoaderSetup['versions']
  /** The part whose boot loader runs; "usb" is the whole device. */
  waiting?: FirmwarePart
}

interface Transfer {
  part: FirmwarePart
  /** Bare packets to come. */
  packets: number
  length: number
  bytes: number[]
}

const entries: [FirmwarePart, number[]][] = [
  ['usb', enterCommand(commands.ENTER_BOOT)],
  ['rf', enterCommand(commands.ENTER_RADIO_BOOT)],
  ['oled', enterCommand(commands.ENTER_SCREEN_BOOT)],
]

const startsWith = (report: Uint8Array, bytes: number[]) => bytes.every((byte, i) => byte === report[i])

const sumOf = (bytes: number[]) => bytes.reduce((sum, byte) => sum + byte, 0)

/** The loaders of a simulated device: they count bare packets, check what arrived, and run only an image of their own. */
export class SimulatedLoaders {
  state: LoaderState
  private transfer?: Transfer

  constructor(
    readonly setup: LoaderSetup,
    /** Called after every change; with `restarts` the device leaves the bus and comes back. */
    private readonly onChange: (restarts: boolean) => void,
  ) {
    this.state = { versions: { ...setup.versions } }
  }

  /** Bytes 7 and 8 of the status that tells of the radio. */
  get radioStatus(): number[] {
    const flag = Number(this.state.waiting === 'rf')
    return [flag, flag]
  }

  /** A device without power forgets a transfer; what it had already begun to overwrite stays so, and waits for the rest. */
  powerOn(): void {
    this.transfer = undefined
    if (this.state.waiting !== 'usb') this.state.waiting = this.state.versions.rf === 0 ? 'rf' : undefined
  }

  /** Answers the reply to a report that belongs to an upgrade; nothing for one that the running firmware gets. */
  take(report: Uint8Array): number[] | undefined {
    if (this.transfer && this.transfer.bytes.length < this.transfer.packets * PACKET) {
      this.transfer.bytes.push(...report)
      return []
    }
    const isIntact = report[7] === checksumOf(report, 7)
    const reply = this.finish(report) ?? (isIntact ? this.obey(report) : undefined)
    return reply ?? (this.state.waiting === 'usb' ? [] : undefined)
  }

  private obey(report: Uint8Array): number[] | undefined {
    const { waiting, versions } = this.state
    const entered = entries.find(([part, bytes]) => part in versions && startsWith(report, bytes))
    if (entered) return this.enter(entered[0])
    if (startsWith(report, [commands.BOOT_LOADER, commands.START])) return this.start(report)
    if ('oled' in versions && report[0] === commands.SCREEN_STATUS) return [report[0], Number(waiting === 'oled')]
    if (waiting === 'oled' && report[0] === commands.SCREEN_START) return this.expect('oled', readU16(report, 1), 0)
    return 'flash' in versions ? this.takeFlash(report) : undefined
  }

  private enter(part: FirmwarePart): number[] {
    this.state.waiting = part
    this.onChange(part === 'usb')
    return []
  }

  private start(report: Uint8Array): number[] | undefined {
    const { waiting } = this.state
    if (waiting !== 'usb' && waiting !== 'rf') return undefined
    // The checksum stands where the highest byte of the length would.
    return this.expect(waiting, readU16(report, this.layoutOf(waiting).packetsAt), readU32(report, 4) & 0xffffff)
  }

  /** The old firmware makes room for the new one. Until all of that is there, the part has none. */
  private expect(part: FirmwarePart, packets: number, length: number): number[] {
    if (part !== 'usb') this.state.versions[part] = 0
    this.transfer = { part, packets, length, bytes: [] }
    return []
  }

  /** The command that ends a transfer tells what should have arrived. */
  private finish(report: Uint8Array): number[] | undefined {
    const { transfer } = this
    if (!transfer || transfer.part === 'flash') return undefined
    const { part, packets, length, bytes } = transfer
    const sum = sumOf(bytes)
    const [check, name, verdictAt] =
      part === 'oled'
        ? [[commands.SCREEN_CHECK, ...u32ToBytes(sum)], 1, 1]
        : [this.layoutOf(part).check({ packets, length, sum }), 2, this.layoutOf(part).verdictAt]
    if (!startsWith(report, check.slice(0, name))) return undefined
    this.transfer = undefined
    const isSound = startsWith(report, check) && this.install(part, bytes)
    return Array.from({ length: PACKET }, (_, i) => (i === verdictAt && isSound ? CONFIRMED : 0))
  }

  private takeFlash(report: Uint8Array): number[] | undefined {
    if (report[0] === commands.FLASH_START) {
      this.transfer = { part: 'flash', packets: 0, length: readU32(report, 1) * FLASH_CHUNK, bytes: [] }
      return [report[0], 1]
    }
    if (report[0] !== commands.FLASH_DATA || this.transfer?.part !== 'flash') return undefined
    const { bytes, length } = this.transfer
    const number = readU16(report, 1) + (readU16(report, 4) << 16)
    if (number * FLASH_CHUNK === bytes.length) bytes.push(...report.subarray(8))
    if (bytes.length === length) this.install('flash', bytes)
    return []
  }

  private install(part: FirmwarePart, bytes: number[]): boolean {
    const version = versionOfImage(bytes, part)
    if (version === undefined) return false
    this.state.versions[part] = version
    this.state.waiting = undefined
    this.onChange(part === 'usb')
    return true
  }

  private layoutOf(part: FirmwarePart) {
    return loaderLayouts[(part === 'usb' && this.setup.support.loader) || 'common']
  }
}
