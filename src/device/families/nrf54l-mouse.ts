/*
 * Turns the settings of magnetic mouse buttons into commands and the replies back into values.
 * Writes go through tell or tellSurely as a command with its arguments, reads through readBlock
 * with the same command passed to readOf. Version and abilities come from one identity reply that
 * is kept, while levels and calibration values are asked for anew at each call. What the mouse
 * shares with its base class, such as the first part of the parameter block, is left to that class
 * and extended here.
 */
import { readU16, signedByte } from '@/device/core/bytes'
import type { MagneticMouseProtocol } from '@/device/core/device-protocol'
import type { ButtonLevels, MouseAllParams, MouseButtonChoice } from '@/device/core/mouse-records'
import { ChecksumMode } from '@/device/link/command-frame'
import { CommonMSCH585 } from './ch585-mouse'
import { CALIBRATED, ch585MouseCommands, magneticButtonCommands as commands } from './ch585-mouse-commands'
import { readOf } from './reports'

/** Raw sensor values of both buttons while their end positions are learnt. */
export interface ButtonCalibration {
  leftAdc: number
  rightAdc: number
  leftCalibrated: boolean
  rightCalibrated: boolean
}

/** Mice on the nRF54L chip: their main buttons are magnetic switches, with a motor under each. */
export class CommonMsNRF54L extends CommonMSCH585 implements MagneticMouseProtocol {
  /**
   * Filled by the first query that succeeds. A failed one leaves it undefined, so the next call
   * asks again.
   */
  private identity?: Uint8Array

  /** Versions and abilities, which stay the same while the mouse is connected. */
  async fetchMouseVersionAndId(): Promise<Uint8Array | undefined> {
    return (this.identity ??= await this.queryId())
  }

  /**
   * The version stands in bytes 5 and 6 of the identity reply. A version of 0 counts as unknown
   * and becomes undefined.
   */
  override async getUSBVersion(): Promise<number | undefined> {
    const reply = await this.fetchMouseVersionAndId()
    return (reply && readU16(reply, 5)) || undefined
  }

  /**
   * An ability counts as present when its byte is exactly 1. Without a reply the result is
   * undefined, which is not the same as both being false.
   */
  async getMouseFeatureSupport() {
    const reply = await this.fetchMouseVersionAndId()
    return reply && { supportMouseMagAxis: reply[18] === 1, supportHapticMotor: reply[19] === 1 }
  }

  /** Forgets what the mouse is paired with over the named links. */
  async setENABLE({ ENABLE_BT = 0, ENABLE_24G = 0 }: { ENABLE_BT?: number; ENABLE_24G?: number }): Promise<boolean> {
    return this.tell([ch585MouseCommands.Set_设置清除绑定信息, 0xaa, 0x55, ENABLE_BT, ENABLE_24G])
  }

  set磁轴顶部校准 = (on: number) => this.tellSurely([commands.磁轴顶部校准, on])
  set磁轴底部校准 = (on: number) => this.tellSurely([commands.磁轴底部校准, on])
  get磁轴顶部校准 = () => this.calibration(commands.磁轴顶部校准)
  get磁轴底部校准 = () => this.calibration(commands.磁轴底部校准)

  /**
   * Stops both calibrations by sending each command with 0. Nothing is awaited or returned, so the
   * caller doesn't learn whether the mouse took it.
   */
  endCalibrationAtOnce(): void {
    for (const command of [commands.磁轴顶部校准, commands.磁轴底部校准])
      this.sendAtOnce([command, 0], ChecksumMode.Bit7)
  }

  set获取按键行程 = () => this.tell([commands.获取按键行程])
  set档位变化自动上传 = (on: boolean) => this.tell([commands.档位变化自动上传, Number(on)])

  set释放行程档位 = (button: MouseButtonChoice, level: number) => this.setLevel(commands.释放行程档位, button, level)
  set按下行程档位 = (button: MouseButtonChoice, level: number) => this.setLevel(commands.按下行程档位, button, level)
  set快速触发行程间隔 = (button: MouseButtonChoice, level: number) =>
    this.setLevel(commands.快速触发行程间隔, button, level)
  set快速触发使能 = (button: MouseButtonChoice, on: number) => this.setLevel(commands.快速触发使能, button, on)
  set马达震动强度 = (button: MouseButtonChoice, strength: number) =>
    this.setLevel(commands.马达震动强度, button, strength)

  get释放行程档位 = () => this.levels(commands.释放行程档位)
  /**
   * The lowest level here is 1, so a 0 from the mouse is given as 1.
   */
  get按下行程档位 = () => this.levels(commands.按下行程档位, 1)
  get快速触发行程间隔 = () => this.levels(commands.快速触发行程间隔, 1)
  get快速触发使能 = () => this.levels(commands.快速触发使能)
  get马达震动强度 = () => this.levels(commands.马达震动强度)

  /**
   * The base class's fields are spread first, so the values read here win where names coincide.
   */
  protected override paramsFrom(block: Uint8Array): MouseAllParams {
    // The names follow the order of the bytes and must not be rearranged: the motor strengths are
    // bytes 53 and 54, 档位变化自动上传 is 55, and the release levels are 56 and 57.
    const [左键马达震动强度, 右键马达震动强度, 档位变化自动上传, 左键释放行程, 右键释放行程, ...more] =
      block.subarray(53)
    // These go on at byte 58, two bytes for each setting with the left button first, and end at
    // byte 63, the last of a 64-byte report.
    const [左键按下行程, 右键按下行程, 左键快速触发使能, 右键快速触发使能, 左键快速触发行程间隔, 右键快速触发行程间隔] =
      more
    return {
      ...super.paramsFrom(block),
      Angle_Tune: signedByte(block[39]),
      真8K_24G: block[41] === 1,
      左键马达震动强度,
      右键马达震动强度,
      档位变化自动上传,
      左键释放行程,
      右键释放行程,
      左键按下行程,
      右键按下行程,
      左键快速触发使能,
      右键快速触发使能,
      左键快速触发行程间隔,
      右键快速触发行程间隔,
    }
  }

  /** Each button has a mark that the value is for it, and then the value. */
  private setLevel(command: number, button: MouseButtonChoice, level: number): Promise<boolean> {
    // For 'left' and level 5 the mouse gets 1, 5, 0, 0 after the command; for 'alt' it gets 1, 5,
    // 1, 5. A mark of 0 goes with the button that is not meant.
    const valueFor = (side: MouseButtonChoice) => (button === side || button === 'alt' ? [1, level] : [0, 0])
    return this.tell([command, ...valueFor('left'), ...valueFor('right')])
  }

  /**
   * The reply has the left value in byte 1 and the right one in byte 2, without the marks that a
   * write carries.
   */
  private async levels(command: number, lowest = 0): Promise<ButtonLevels | undefined> {
    const reply = await this.readBlock([readOf(command)])
    return reply && { left: Math.max(reply[1], lowest), right: Math.max(reply[2], lowest) }
  }

  /**
   * The two sensor values take two bytes each, from bytes 1 and 3, and the flags follow in bytes 5
   * and 6.
   */
  private async calibration(command: number): Promise<ButtonCalibration | undefined> {
    const reply = await this.readBlock([readOf(command)])
    return (
      reply && {
        leftAdc: readU16(reply, 1),
        rightAdc: readU16(reply, 3),
        leftCalibrated: reply[5] === CALIBRATED,
        rightCalibrated: reply[6] === CALIBRATED,
      }
    )
  }
}
