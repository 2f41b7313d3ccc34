/*
 * Translates between the settings of CH585 mice and the bytes of their reports. A read turns the
 * matching write command into its read form, asks through an inherited method, and passes
 * undefined on when no answer comes. A write builds one report and hands it to the inherited tell,
 * whose result it returns. The positions of the fields are fixed separately for each direction, so
 * a change to one side has to be made on the other too.
 */
import { dpiStagesToBytes, dpiTableFromReport, DPI_STAGES } from '@/device/codec/dpi-table'
import { decodeLight, encodeLight } from '@/device/codec/light-codec'
import { reportRateOfCode, reportRateToCode } from '@/device/codec/report-rates'
import { readU16, signedByte, u16ToBytes } from '@/device/core/bytes'
import type { MouseProtocol } from '@/device/core/device-protocol'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import type { DpiStage, DpiTable, MouseAllParams } from '@/device/core/mouse-records'
import { ch585MouseCommands as commands } from './ch585-mouse-commands'
import { type ButtonCommands, MouseButtonsProtocol } from './mouse-buttons'
import { ch585Firmware } from './mouse-firmware'
import { readOf, withData } from './reports'

/**
 * The order matters: reading and writing both hand this list to the light codec, where the
 * position of a name is its mode byte, so LightNeon is 3.
 */
const lightModes = ['LightOff', 'LightAlwaysOn', 'LightBreath', 'LightNeon', 'LightWave', 'LightSnake']

const MOST_PROFILES = 8
/** Where the parameter block holds the level of the buttons' low latency. */
const LOW_LATENCY = 40

/** Mice on the CH585 chip. */
export class CommonMSCH585 extends MouseButtonsProtocol implements MouseProtocol {
  readonly type = 'mouse'
  readonly firmware = ch585Firmware
  protected readonly buttonCommands: ButtonCommands = {
    matrix: commands.Set_设置所有按键,
    macro: commands.Set_设置指定宏,
    recoil: commands.Set_设置压枪宏,
    countDown: commands.Set_设置倒计时,
    reset: commands.Set_恢复出厂设置,
  }

  async getAllParams0(): Promise<MouseAllParams | undefined> {
    const block = await this.readSettings([readOf(commands.Set_设置所有参数0)])
    return block && this.paramsFrom(block)
  }

  async setAllParams0(
    profile: number,
    debounce: number,
    scrollUpTime: number,
    sleepTime_24: number,
    sleepTime_bt: number,
    reportRate: number,
    silentHeight: number,
    lineRepair: boolean,
    waveRepair: boolean,
    motionSync: boolean,
    listReportRate: number[],
    按键低延时 = 0,
  ): Promise<boolean> {
    // Flags travel as 1 or 0, and paramsFrom takes nothing but 1 as on.
    const flags = [lineRepair, waveRepair, motionSync].map(Number)
    // The data start at byte 8, in the order that paramsFrom reads: the sleep times take two bytes
    // each, at 11 and 13, the flags stand at 17 to 19, and up to eight report rates follow from 20
    // to 27.
    const report = withData(
      [commands.Set_设置所有参数0],
      [
        profile,
        this.debounceByte(debounce),
        scrollUpTime,
        ...u16ToBytes(sleepTime_24),
        ...u16ToBytes(sleepTime_bt),
        reportRateToCode(reportRate),
        silentHeight,
        ...flags,
        ...listReportRate.slice(0, MOST_PROFILES).map(reportRateToCode),
      ],
    )
    // This byte lies behind the listed fields, which end at 27 at the latest, so it is set by
    // position. A caller that leaves the argument out writes 0.
    report[LOW_LATENCY] = 按键低延时
    return this.tell(report)
  }

  async getDPI(profile: number): Promise<DpiTable | undefined> {
    const block = await this.readSettings([readOf(commands.Set_设置SENSORDPI参数), profile])
    return block && dpiTableFromReport(block)
  }

  async setDPI(profile: number, current: number, dpis: DpiStage[]): Promise<boolean> {
    const stages = dpis.slice(0, DPI_STAGES)
    // A profile of 8 or more is written as profile 0. The count is taken after the cut, so it
    // matches the stages that are really sent.
    const header = [commands.Set_设置SENSORDPI参数, profile < MOST_PROFILES ? profile : 0, current, stages.length]
    return this.tell(withData(header, dpiStagesToBytes(stages)))
  }

  /** The reply has its fields from byte 1 on, where the write has them from byte 8. */
  async getMouseLightParam(): Promise<(DeviceLightSetting & { open: boolean }) | undefined> {
    const reply = await this.readBlock([readOf(commands.Set_鼠标灯效参数)])
    // Byte 1 is the switch, where 0 means on, so the codec gets the reply from byte 2.
    const light = reply && decodeLight(reply.subarray(2), lightModes, this.lightCodes)
    return light && { ...light, open: reply[1] === 0 }
  }

  async setMouseLightParam(open: boolean, light: DeviceLightSetting): Promise<boolean> {
    const bytes = encodeLight(light, lightModes, this.lightCodes)
    // The switch is inverted here as well: an open light is sent as 0.
    return this.tell(withData([commands.Set_鼠标灯效参数], [open ? 0 : 1, ...bytes]))
  }

  /** Degrees, to the left below 0. */
  async getSNESOR_ANGLE(): Promise<number | undefined> {
    const reply = await this.ask(readOf(commands.Set_设置传感器角度))
    // The byte is read as signed: 246 stands for -10, ten degrees to the left.
    return reply && signedByte(reply[1])
  }

  async setSNESOR_ANGLE(angle: number): Promise<boolean> {
    return this.tell([commands.Set_设置传感器角度, angle])
  }

  async setSNEDORFPS20000(on: boolean): Promise<boolean> {
    return this.tell([commands.Set_设置传感器帧率, Number(on)])
  }

  async set24G真8K(on: boolean): Promise<boolean> {
    return this.tell([commands.Set_设置24G真8K, Number(on)])
  }

  /**
   * Counterpart of setAllParams0, with positions counted from the start of the report, header
   * included. The list of rates has one entry for each of the eight profiles.
   */
  protected paramsFrom(block: Uint8Array): MouseAllParams {
    return {
      profile: block[8],
      debounce: this.debounceOf(block[9]),
      scrollUpTime: block[10],
      sleepTime_24: readU16(block, 11),
      sleepTime_bt: readU16(block, 13),
      currentReportRate: reportRateOfCode(block[15]),
      silentHeight: block[16],
      lineRepair: block[17] === 1,
      waveRepair: block[18] === 1,
      motionSync: block[19] === 1,
      listReportRate: Array.from(block.subarray(20, 28), reportRateOfCode),
      FPS20000: block[28] === 1,
      按键低延时: block[LOW_LATENCY],
    }
  }

  protected matrixHeader(profile: number, page: number): number[] {
    return [commands.Set_设置所有按键, profile, page]
  }
}
