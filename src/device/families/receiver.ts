import { readU16 } from '@/device/core/bytes'
import type { ReceiverProtocol, ScreenVersions } from '@/device/core/device-protocol'
import { type FirmwareSupport, LONG_HEAD, SHORT_HEAD } from '@/device/core/firmware'
import { ChecksumMode } from '@/device/link/command-frame'
import { ERASED, receiverCommands as commands } from './receiver-commands'
import { ScreenProtocol } from './screen-protocol'

const BOOT_FLAG = 8

/** Receivers with a small screen, which are devices of their own beside what is paired with them. */
export class CommonDongle extends ScreenProtocol implements ReceiverProtocol {
  readonly type = 'dongle'
  readonly firmware: FirmwareSupport = { usb: SHORT_HEAD, rf: LONG_HEAD, oled: LONG_HEAD }
  protected override readonly announcements = 10
  protected override readonly partPause = 2

  override async getDeviceIsBoot(): Promise<boolean> {
    const reply = await this.commonMsg([commands.GET_BOOT_STATE], ChecksumMode.Bit7)
    return reply?.[BOOT_FLAG] === 1
  }

  /** Either the low byte, whose decimal digits are the version's hexadecimal ones, or the high byte alone. */
  override async getUSBVersion(): Promise<number | undefined> {
    const reply = await this.ask(commands.GET_USB_VERSION)
    if (!reply) return undefined
    const [, low, high] = reply
    return (high ? high << 8 : parseInt(`${low}`, 16)) || undefined
  }

  override async getRFVersion(): Promise<number | undefined> {
    return (await this.ask(commands.GET_RF_VERSION))?.[3] || undefined
  }

  override async getOledVersion(): Promise<ScreenVersions | undefined> {
    const reply = await this.ask(commands.GET_SCREEN_VERSIONS)
    if (!reply) return undefined
    return { oledVersion: readU16(reply, 1) || undefined, flashVersion: readU16(reply, 3) || undefined }
  }

  getOLEDDataDirection(): 'col' | 'row' {
    return 'col'
  }

  /** Empties the memory for pictures. */
  async setFlashChipErase(): Promise<boolean> {
    const reply = await this.ask(commands.SET_FLASH_ERASE)
    return reply !== undefined && ERASED.every((byte, i) => reply[i + 1] === byte)
  }

  /** Whether the screen shows its pictures in turn, and for how long each. */
  async setScreenMenu({ menu, time }: { menu: boolean; time: number }): Promise<boolean> {
    return this.sendMsg([commands.SET_MENU, Number(menu), time], ChecksumMode.Bit7, 0)
  }
}

/** Receivers on the CH585 chip, which has no radio firmware of its own. */
export class CommonDgCh585 extends CommonDongle {
  override readonly firmware: FirmwareSupport = { usb: SHORT_HEAD, oled: LONG_HEAD }

  override async getUSBVersion(): Promise<number | undefined> {
    const reply = await this.ask(commands.GET_USB_VERSION)
    return (reply && readU16(reply, 1)) || undefined
  }

  override async getRFVersion(): Promise<number | undefined> {
    return 0
  }

  override getOLEDDataDirection(): 'col' | 'row' {
    return 'row'
  }
}
