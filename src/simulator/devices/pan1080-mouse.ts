/*
 * Supplies what the shared mouse firmware leaves open for this chip: the command numbers, the byte
 * that tells a matrix page, the first settings and the loaders. Every report enters through
 * handle, which settles the reset flag and then leaves the dispatch to the base class. Reads from
 * 128 up that no case there claims come back to answerSetting, which answers versions and the flag
 * itself and takes the rest from the stored settings.
 */
import { u16ToBytes } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { pan1080Firmware } from '@/device/families/mouse-firmware'
import { pan1080MouseCommands as commands } from '@/device/families/pan1080-mouse-commands'
import { type MouseCommands, SimulatedMouse } from './mouse'
import { newCountdown, newOptions } from './new-mouse'
import type { SimulatedFlash } from './simulated-device'

const BOOT_PRODUCT = 0x4025
const FAST_PRODUCT = 0x402a
const FAST_BOOT_PRODUCT = 0x402b

/** A mouse on the PAN1080 chip. */
export class SimulatedPan1080Mouse extends SimulatedMouse {
  /** True from a factory reset to the first write after it. */
  isReset = false
  protected readonly commands: MouseCommands = {
    options: commands.MOUSE_SET_OPTIONPARAM0,
    matrix: commands.SET_KEYMATRIX,
    macro: commands.SET_MACRO_SIMPLE,
    recoil: commands.SET_CONTROLRECOIL,
    stages: commands.MOUSE_SET_OPTIONPARAM1,
    reset: commands.SET_RESET,
  }

  constructor(entry: DeviceCatalogEntry, model: DeviceModel, flash?: SimulatedFlash) {
    const bootProduct = model.family === 'CommonMs8KPan1080' ? FAST_BOOT_PRODUCT : BOOT_PRODUCT
    const loaders = { bootProduct, support: pan1080Firmware, versions: { usb: 0x0105, rf: 0x0203 } }
    // Keyed by the number of the write, because a read looks its setting up under its own number
    // minus 128.
    super(entry, model, loaders, flash, {
      [commands.MOUSE_SET_OPTIONPARAM0]: newOptions(),
      [commands.SET_COUNTDOWN]: newCountdown(commands.SET_COUNTDOWN),
    })
  }

  /**
   * While this holds, the id query is answered with four 0xff bytes and neither version nor
   * abilities.
   */
  protected override get hidesModel(): boolean {
    return this.entry.pid === FAST_PRODUCT && this.loaders?.state.waiting === 'rf'
  }

  override factoryReset(): void {
    this.isReset = true
    super.factoryReset()
  }

  protected override handle(data: Uint8Array): number[] | void {
    // This has to come before the dispatch: a reset command sets the flag further down, and
    // clearing it afterwards would lose that. Reads, from 128 up, leave the flag alone.
    if (data[0] < 128) this.isReset = false
    return super.handle(data)
  }

  protected pageOf(data: Uint8Array): number {
    return data[4]
  }

  protected override answerSetting(command: number): number[] {
    const { usb = 0, rf = 0 } = this.versions
    if (command === commands.GET_USB_VERSION) return [command, ...u16ToBytes(usb)]
    if (command === commands.GET_RF_VERSION) return [command, ...u16ToBytes(rf)]
    if (command === commands.GET_WANGBA_RESET) return [command, Number(this.isReset)]
    return super.answerSetting(command)
  }
}
