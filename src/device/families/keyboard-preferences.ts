/*
 * Reads and writes small settings that each have their own command: report rate, system detection,
 * debounce, colourway, magnetism preset and LED options. Most hold their value in byte 1 of the
 * reply, which readValue fetches; the report rate sits in byte 2 and the LED block from byte 8.
 * Getters pass a missing reply on as undefined, and setters return whether tell succeeded. Codes
 * are translated here, so callers deal in names and rates.
 */
import { isReportRate, reportRateOfCode, reportRateToCode } from '@/device/codec/report-rates'
import type { LedOptions, MagnetismPreset } from '@/device/core/keyboard-settings'
import { KeyboardOptionsProtocol } from './keyboard-options'
import { magneticKeyboardCommands as commands, systemCodes, systemOfCode } from './magnetic-keyboard-commands'
import { readOf, withData } from './reports'

/** Each preset at the place of its code. */
const presets: MagnetismPreset[] = ['custom', 'comfort', 'sensitive', 'gaming']

/** The flags of the LED block, one byte each; the host system follows them. */
const ledFlags = [
  'keyboardFnKeyMatrix',
  'keyboardLockControl',
  'keyboardMode',
  'ledOff',
  'powerSaveMode',
  'sLedOff',
  'wasdKeyAndArrowKeyExchange',
  'winKeyLockControl',
] as const

/** Settings of the magnetic family that have a command of their own. */
export abstract class KeyboardPreferencesProtocol extends KeyboardOptionsProtocol {
  get skuCount(): number {
    return this.model.colourways?.length ?? 0
  }

  /** A colourway that the model does not know counts as its first. */
  readonly skuToText = (sku: number): string => {
    // Colourways are numbered from 1: number 2 takes the entry at index 1, while 0 looks at index
    // -1, finds nothing and falls back to the first.
    const { colourways = [] } = this.model
    return colourways[sku - 1] ?? colourways[0] ?? ''
  }

  async getReportRate(): Promise<number | undefined> {
    const reply = await this.ask(readOf(commands.SET_REPORT_RATE))
    // The code stands in byte 2, as in the write below, which keeps byte 1 at 0.
    return reply && reportRateOfCode(reply[2])
  }

  async setReportRate(rate: number): Promise<boolean> {
    // A rate that has no code returns false before anything is sent.
    return isReportRate(rate) && this.tell([commands.SET_REPORT_RATE, 0, reportRateToCode(rate)])
  }

  async getAutoOsen(): Promise<boolean | undefined> {
    const value = await this.readValue(commands.SET_AUTO_OS)
    // No reply stays undefined, so that callers can tell unknown from switched off.
    return value === undefined ? undefined : value === 1
  }

  setAutoOsen(on: boolean): Promise<boolean> {
    return this.tell([commands.SET_AUTO_OS, Number(on)])
  }

  getDeBounce(): Promise<number | undefined> {
    return this.readValue(commands.SET_DEBOUNCE)
  }

  setDeBounce(value: number): Promise<boolean> {
    return this.tell([commands.SET_DEBOUNCE, value])
  }

  getSku(): Promise<number | undefined> {
    return this.readValue(commands.SET_SKU)
  }

  setSku(sku: number): Promise<boolean> {
    return this.tell([commands.SET_SKU, sku])
  }

  async getKeyMagnetismMode(): Promise<MagnetismPreset | undefined> {
    const code = await this.readValue(commands.SET_MAGNETISM_MODE)
    // A code past the end of the list gives undefined, just as a missing reply does.
    return code === undefined ? undefined : presets[code]
  }

  setKeyMagnetismMode(mode: MagnetismPreset): Promise<boolean> {
    // The position in the list is the code, so gaming sends 3; reordering the presets would change
    // what keyboards are told.
    return this.tell([commands.SET_MAGNETISM_MODE, presets.indexOf(mode)])
  }

  async getOldKBOption(block: number): Promise<LedOptions | undefined> {
    const reply = await this.ask(readOf(commands.SET_LED_OPTION), block)
    if (!reply) return undefined
    // With eight flags, they fill bytes 8 to 15 and the system code stands in byte 16. A flag
    // counts as on only when its byte is exactly 1.
    const flags = Object.fromEntries(ledFlags.map((flag, i) => [flag, reply[8 + i] === 1]))
    return { ...flags, system: systemOfCode(reply[8 + ledFlags.length]) } as unknown as LedOptions
  }

  setOldKBOption(block: number, options: LedOptions): Promise<boolean> {
    // Mapping over the same list as the read keeps both layouts alike; a flag added there moves
    // the system code in both directions.
    const flags = ledFlags.map(flag => Number(options[flag]))
    const system = systemCodes[options.system as keyof typeof systemCodes]
    return this.tell(withData([commands.SET_LED_OPTION, block], [...flags, system]))
  }

  private async readValue(write: number): Promise<number | undefined> {
    return (await this.ask(readOf(write)))?.[1]
  }
}
