/*
 * Adapts the magnetic keyboard protocol to models that differ in a few points: extra bytes in the
 * id reply, finer switch steps, light sync over the cable, power saving or another firmware
 * description. The subclasses override only those points and inherit the rest. For the precision
 * class order matters: getPrecisionEnum has to run before travels are converted, since it stores
 * the step size.
 */
import { SwitchPrecision } from '@/device/core/device-protocol'
import { longHeadFirmware, yc3123Firmware } from './keyboard-firmware'
import { MagneticKeyboardProtocol } from './magnetic-keyboard'
import { magneticKeyboardCommands as commands } from './magnetic-keyboard-commands'

/**
 * Byte 1 of a feature list reply has to hold this value, or getFeatureList treats the reply as
 * missing.
 */
const FEATURE_LIST = 0xaa

/** Keyboards that remember whether they were reset to their factory settings. */
export class WangBaResetKeyboardProtocol extends MagneticKeyboardProtocol {
  async getWangBaReset(): Promise<number | undefined> {
    return (await this.queryId())?.[10]
  }
}

/**
 * Steps are device units to the millimetre: a travel of 0.3 mm is 30, 60 or 300 units.
 */
const precisions = {
  [SwitchPrecision.Precision001]: { text: '0.01mm', steps: 100 },
  [SwitchPrecision.Precision0005]: { text: '0.005mm', steps: 200 },
  [SwitchPrecision.Precision0001]: { text: '0.001mm', steps: 1000 },
} as const

/** Keyboards that tell how finely their switches measure. */
export class PrecisionMagneticKeyboardProtocol extends MagneticKeyboardProtocol {
  /**
   * Until the keyboard has told its precision, travels are converted at 100 steps to the
   * millimetre.
   */
  private precision = SwitchPrecision.Precision001
  /**
   * The width also decides the order of a bulk write: with two bytes this table goes before the
   * hold times, with one byte after the partner slots.
   */
  protected override readonly topDeadZoneWidth = 2

  get magneticSwitchPrecision() {
    return precisions[this.precision].text
  }

  async getFeatureList(): Promise<Uint8Array | undefined> {
    const reply = await this.ask(commands.GET_FEATURE_LIST)
    return reply?.[1] === FEATURE_LIST ? reply : undefined
  }

  override async getPrecisionEnum(): Promise<SwitchPrecision | undefined> {
    const code = (await this.getFeatureList())?.[2]
    // An unknown code leaves the precision as it was, so conversion goes on with the last known
    // steps.
    if (code === undefined || !(code in precisions)) return undefined
    // Stores the code as well as returning it; the text and the step count above and below follow
    // from it.
    return (this.precision = code)
  }

  /**
   * The base class uses this both to write and to read travels, so the two directions stay in
   * step.
   */
  override get磁轴行程步进倍数(): number {
    return precisions[this.precision].steps
  }
}

/** On these chips the host drives the colours over the cable, whatever the firmware says. */
export class Kv6602KeyboardProtocol extends MagneticKeyboardProtocol {
  override async supportsLightSync(): Promise<boolean> {
    // A model that says nothing about light sync counts as able; only an explicit false rules it
    // out.
    return this.model.lightSync !== false && this.deviceType.connect === 'usb'
  }
}

export class Kv6609KeyboardProtocol extends Kv6602KeyboardProtocol {
  async setKbPowerSaveMode(on: boolean): Promise<boolean> {
    // The flag goes into byte 3, where the read below looks for it.
    return this.tell([commands.SET_LEDONOFF, 0, 0, Number(on)])
  }

  async getKbPowerSaveMode(): Promise<boolean | undefined> {
    const reply = await this.ask(commands.GET_LEDONOFF)
    return reply && reply[3] === 1
  }
}

/** Chips that answer the id query in boot mode too, and say so. */
export class Yc3123KeyboardProtocol extends MagneticKeyboardProtocol {
  override readonly firmware = yc3123Firmware

  override async getDeviceIsBoot(): Promise<boolean> {
    return (await this.queryId())?.[9] === 1
  }
}

export class Pan1086KeyboardProtocol extends Yc3123KeyboardProtocol {
  override readonly firmware = longHeadFirmware
}

export class Yc3121V300KeyboardProtocol extends MagneticKeyboardProtocol {
  override readonly firmware = longHeadFirmware
}

/**
 * Joins the reset query of its parent with the long-head firmware, which
 * Yc3121V300KeyboardProtocol has without that query.
 */
export class Yc3121V300WangBaResetKeyboardProtocol extends WangBaResetKeyboardProtocol {
  override readonly firmware = longHeadFirmware
}
