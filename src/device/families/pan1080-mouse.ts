/*
 * Reads and writes the settings of PAN1080 mice as blocks: one with the general options, and one
 * for each profile with its DPI stages. The codecs translate between blocks and records, while
 * this class adds the command numbers, the debounce conversion and the limits. Versions share one
 * helper, which the class for faster mice uses with another command.
 */
import { dpiStagesToBytes, dpiTableFromReport, DPI_STAGES } from '@/device/codec/dpi-table'
import { optionBlockFromBytes, optionBlockToBytes } from '@/device/codec/mouse-option-block'
import { readU16, u16ToBytes } from '@/device/core/bytes'
import type { Pan1080MouseProtocol } from '@/device/core/device-protocol'
import type { DpiStage, DpiTable, MouseOptionRecord } from '@/device/core/mouse-records'
import { ChecksumMode } from '@/device/link/command-frame'
import { type ButtonCommands, MouseButtonsProtocol } from './mouse-buttons'
import { pan1080Firmware } from './mouse-firmware'
import { pan1080MouseCommands as commands } from './pan1080-mouse-commands'
import { readOf, withData } from './reports'

/** Mice on the PAN1080 chip. They keep most settings in one block, which is written as a whole. */
export class CommonMsPan1080 extends MouseButtonsProtocol implements Pan1080MouseProtocol {
  readonly type = 'mousePan1080'
  readonly firmware = pan1080Firmware
  protected readonly buttonCommands: ButtonCommands = {
    matrix: commands.SET_KEYMATRIX,
    macro: commands.SET_MACRO_SIMPLE,
    recoil: commands.SET_CONTROLRECOIL,
    countDown: commands.SET_COUNTDOWN,
    reset: commands.SET_RESET,
  }

  override getRFVersion(): Promise<number | undefined> {
    return this.versionFrom(commands.GET_RF_VERSION)
  }

  /**
   * The codec leaves debounce as the raw byte, so debounceOf converts it here; setMouseOption0
   * goes the other way with debounceByte.
   */
  async getMouseOption0(): Promise<MouseOptionRecord | undefined> {
    const block = await this.readSettings([readOf(commands.MOUSE_SET_OPTIONPARAM0)])
    const options = block && optionBlockFromBytes(block, this.lightCodes)
    return options && { ...options, debounce: this.debounceOf(options.debounce) }
  }

  /**
   * Since the whole block is replaced, the record must be complete. To change one option, start
   * from what getMouseOption0 returned.
   */
  async setMouseOption0(options: MouseOptionRecord): Promise<boolean> {
    const block = optionBlockToBytes(options, this.debounceByte(options.debounce), this.lightCodes)
    // Byte 0 of the block is the place of the command, so the block itself serves as the report.
    block[0] = commands.MOUSE_SET_OPTIONPARAM0
    return this.tell(block)
  }

  async getMouseOption1(profile: number): Promise<DpiTable | undefined> {
    const block = await this.readSettings([readOf(commands.MOUSE_SET_OPTIONPARAM1), profile])
    return block && dpiTableFromReport(block)
  }

  /**
   * Stages beyond DPI_STAGES are dropped, and the number sent is that of the stages kept. The
   * header fills bytes 0 to 3 and the stages start at byte 8.
   */
  async setMouseOption1(profile: number, current: number, dpis: DpiStage[]): Promise<boolean> {
    const stages = dpis.slice(0, DPI_STAGES)
    const header = [commands.MOUSE_SET_OPTIONPARAM1, profile, current > DPI_STAGES ? 0 : current, stages.length]
    return this.tell(withData(header, dpiStagesToBytes(stages)))
  }

  /**
   * The version is the 16-bit number at byte 1. Both a missing reply and a version of 0 give
   * undefined.
   */
  protected async versionFrom(command: number): Promise<number | undefined> {
    const reply = await this.ask(command)
    return (reply && readU16(reply, 1)) || undefined
  }

  /**
   * The length goes low byte first: a matrix of 256 bytes gives 17, profile, 0, 1, page.
   */
  protected matrixHeader(profile: number, page: number): number[] {
    return [commands.SET_KEYMATRIX, profile, ...u16ToBytes(this.defaultMatrix.length), page]
  }
}

/** Mice that report 8000 times a second. */
export class CommonMs8KPan1080 extends CommonMsPan1080 {
  override getUSBVersion(): Promise<number | undefined> {
    return this.versionFrom(commands.GET_USB_VERSION)
  }
}

/** Mice that remember whether they were reset to their factory settings. */
export class WangBaResetMouseProtocol extends CommonMsPan1080 {
  /**
   * Gives byte 1 of the reply as it is, so a 0 stays 0 here, unlike with versions.
   */
  async getWangBaReset(): Promise<number | undefined> {
    return (await this.commonMsg([commands.GET_WANGBA_RESET], ChecksumMode.Bit7))?.[1]
  }
}
