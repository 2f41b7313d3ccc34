/*
 * Adds a screen to the receiver and sorts commands between the two. Those in the screen's command
 * table are answered here, go to the screen, or are remembered in told; others fall through to the
 * base class, which may pass them on by radio. The chip decides the loaders, the order in which
 * the screen takes its pixels, and how the USB version is written.
 */
import { u16ToBytes } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import { LONG_HEAD, SHORT_HEAD } from '@/device/core/firmware'
import { ERASED, receiverCommands as commands } from '@/device/families/receiver-commands'
import type { LoaderSetup } from './loaders'
import { type PairedDevices, SimulatedReceiver } from './receiver'
import type { SimulatedFlash } from './simulated-device'
import { SimulatedScreen } from './simulated-screen'

type ReceiverChip = 'pan1080' | 'ch585'

const loaders: Record<ReceiverChip, LoaderSetup> = {
  pan1080: {
    bootProduct: 0x402e,
    support: { usb: SHORT_HEAD, rf: LONG_HEAD, oled: LONG_HEAD },
    versions: { usb: 0x25, rf: 0x12, oled: 0x0103 },
  },
  ch585: {
    bootProduct: 0x503e,
    support: { usb: SHORT_HEAD, oled: LONG_HEAD },
    versions: { usb: 0x0105, oled: 0x0103 },
  },
}

const PICTURES_VERSION = 0x0201

const ownCommands: number[] = Object.values(commands)

/** A receiver with a small screen. The commands for the screen never reach the devices behind it. */
export class SimulatedScreenReceiver<Paired extends PairedDevices = PairedDevices> extends SimulatedReceiver<Paired> {
  readonly screen: SimulatedScreen

  constructor(
    entry: SimulatedReceiver['identity'] & Pick<DeviceCatalogEntry, 'other'>,
    paired: Paired,
    private readonly chip: ReceiverChip,
    flash?: SimulatedFlash,
  ) {
    super(entry, paired, loaders[chip], flash)
    this.screen = new SimulatedScreen(entry.other?.screen?.size, flash?.screen, chip === 'ch585' ? 'row' : 'col')
  }

  /** What the screen was told besides pictures, by the number of the command. */
  get told(): Record<number, number[]> {
    return (this.state.told ??= {})
  }

  /**
   * The base class checks the integrity only of commands that count as its own, so this also has
   * the screen's commands checked here rather than at a paired device.
   */
  protected override isOwn(command: number): boolean {
    return ownCommands.includes(command) || super.isOwn(command)
  }

  protected override handle(data: Uint8Array): number[] | void {
    const [command] = data
    const { usb = 0, rf = 0, oled = 0 } = this.versions
    // The boot state is in the table too, yet the base class handles it.
    if (command === commands.GET_BOOT_STATE || !ownCommands.includes(command)) return super.handle(data)
    switch (command) {
      case commands.GET_USB_VERSION:
        return [command, ...this.versionBytes(usb)]
      case commands.GET_RF_VERSION:
        // A chip without radio firmware in its loaders falls back to 0 here.
        return [command, 0, 0, rf]
      case commands.GET_SCREEN_VERSIONS:
        return [command, ...u16ToBytes(oled), ...u16ToBytes(PICTURES_VERSION)]
      case commands.SET_FLASH_ERASE:
        this.screen.erase()
        return [command, ...ERASED]
      default:
        // The screen gets the first chance; only when it returns nothing is the report kept, and a
        // later one with the same command replaces it.
        return this.screen.take(data) ?? this.apply([() => (this.told[command] = [...data])])
    }
  }

  /** The older chip writes a small version in decimal digits. */
  private versionBytes(version: number): number[] {
    // The hex digits are read as a decimal number: 0x25 becomes "25" and is sent as the byte 25,
    // not 37. Both digits must therefore be 0 to 9. From 256 up, as with 0x0105, the version goes
    // out as two plain bytes.
    const isShort = this.chip === 'pan1080' && version < 256
    return isShort ? [Number(version.toString(16)), 0] : u16ToBytes(version)
  }
}
