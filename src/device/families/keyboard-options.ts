/*
 * Asks a magnetic keyboard for its versions, sleep times and option block, and writes the last two
 * back. Getters send a command through ask and pick values from fixed byte positions of the reply;
 * setters lay the values out in the same order and send them through tell. A getter without a
 * reply gives undefined, while supportsLightSync turns an unknown answer into false.
 */
import { sleepTimesFromBytes, sleepTimesToBytes } from '@/device/codec/sleep-times'
import { readU16 } from '@/device/core/bytes'
import type { ScreenVersions } from '@/device/core/device-protocol'
import type { SleepTimeSetting } from '@/device/core/device-settings'
import type { FirmwareSupport } from '@/device/core/firmware'
import type { KeyboardOption } from '@/device/core/keyboard-settings'
import { keyboardFirmware } from './keyboard-firmware'
import { KeyboardKeysProtocol } from './keyboard-keys'
import { magneticKeyboardCommands as commands, systemCodes, systemOfCode } from './magnetic-keyboard-commands'
import { readOf, withData } from './reports'

/**
 * RTStab goes over the wire as a count of steps of 25, from 0 to 5, so it ranges from 0 to 125.
 */
const RT_STEP = 25
const MOST_RT_STEPS = 5

/** What the magnetic family says of itself, and its options. */
export abstract class KeyboardOptionsProtocol extends KeyboardKeysProtocol {
  readonly firmware: FirmwareSupport = keyboardFirmware

  override async supportsLightSync(): Promise<boolean> {
    return (await this.checkLightSyncSupport()) ?? false
  }

  override async getRFVersion(): Promise<number | undefined> {
    const reply = await this.ask(commands.GET_RF_VERSION)
    return reply && readU16(reply, 1)
  }

  override async getMledVersion(): Promise<number | undefined> {
    const reply = await this.ask(commands.GET_SCREEN_VERSIONS)
    // One reply serves this method and getOledVersion: two bytes each at 1, 3 and 5.
    return reply && readU16(reply, 5)
  }

  override async getOledVersion(): Promise<ScreenVersions | undefined> {
    const reply = await this.ask(commands.GET_SCREEN_VERSIONS)
    return reply && { oledVersion: readU16(reply, 1), flashVersion: readU16(reply, 3) }
  }

  async getSleepTime(): Promise<SleepTimeSetting | undefined> {
    const reply = await this.ask(readOf(commands.SET_SLEEPTIME))
    // The times start at byte 8, where withData puts them in a write; the bytes before are header.
    return reply && sleepTimesFromBytes(reply.subarray(8))
  }

  async setSleepTime(times: SleepTimeSetting): Promise<boolean> {
    return this.tell(withData([commands.SET_SLEEPTIME], sleepTimesToBytes(times)))
  }

  async getKBOption(): Promise<KeyboardOption | undefined> {
    const reply = await this.ask(readOf(commands.SET_KBOPTION))
    if (!reply) return undefined
    // A step count above 5 reads as 0 and not as the highest value, and a system code without an
    // entry reads as win.
    return {
      system: systemOfCode(reply[1]),
      fnIndex: reply[2],
      防误触开关: reply[3] !== 0,
      RTStab: reply[4] > MOST_RT_STEPS ? 0 : reply[4] * RT_STEP,
      WASDSwap: reply[5] === 1,
    }
  }

  async setKBOption(option: KeyboardOption): Promise<boolean> {
    const { system, fnIndex, 防误触开关, RTStab, WASDSwap } = option
    // Values between steps are rounded and high ones capped: 60 becomes 2 steps and reads back as
    // 50, and 200 becomes 5 steps, or 125.
    const steps = Math.min(Math.round(RTStab / RT_STEP), MOST_RT_STEPS)
    return this.tell([commands.SET_KBOPTION, systemCodes[system], fnIndex, Number(防误触开关), steps, Number(WASDSwap)])
  }
}
