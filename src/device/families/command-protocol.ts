import { readU16, sameBytes } from '@/device/core/bytes'
import type { ScreenVersions } from '@/device/core/device-protocol'
import { ChecksumMode } from '@/device/link/command-frame'
import { DeviceTransport } from '@/device/link/device-transport'
import { CHUNK, lastUsed, REPORT, withData } from './reports'

/** Answers to one question of which no two that follow each other are the same. */
const MOST_ASKS = 6

/** The few forms that the commands of all families take, and what most devices answer about themselves. */
export abstract class CommandProtocol extends DeviceTransport {
  private isReadWanted = () => true

  async getDeviceIsBoot(): Promise<boolean> {
    return false
  }

  async supportsLightSync(): Promise<boolean> {
    return false
  }

  async getUSBVersion(): Promise<number | undefined> {
    const reply = await this.queryId()
    return reply && reply.length > 6 ? readU16(reply, 5) || undefined : undefined
  }

  async getRFVersion(): Promise<number | undefined> {
    return undefined
  }

  async getMledVersion(): Promise<number | undefined> {
    return undefined
  }

  async getOledVersion(): Promise<ScreenVersions | undefined> {
    return undefined
  }

  /** The versions of the receiver that a device is reached through; no family asks it for them. */
  async getDongleUSBVersion(): Promise<number | undefined> {
    return undefined
  }

  async getDongleRFVersion(): Promise<number | undefined> {
    return undefined
  }

  /**
   * Asks for a report of nothing but data, which does not say what question it answers. Where that may be another one, the
   * report has to come twice: by radio once nothing else is on its way, since several late answers may be the same.
   */
  protected async askForData(question: number[]): Promise<Uint8Array | undefined> {
    let last: Uint8Array | undefined
    for (let tries = 0; tries < MOST_ASKS; tries++) {
      if (!(await this.outlastLateAnswers(this.isReadWanted))) return undefined
      const reply = await this.commonMsg(question, ChecksumMode.Bit7)
      // Of a cable that refuses one report in twenty each table would have to be read many times.
      if (!reply && this.CONNECT === 'usb') continue
      if (reply?.length !== REPORT) return undefined
      if (last ? sameBytes(last, reply) : !this.mixesAnswers) return reply
      last = reply
    }
  }

  /** A write of one report, with its pause. */
  protected tell(command: ArrayLike<number>): Promise<boolean> {
    return this.withPause(this.sendMsg(command, ChecksumMode.Bit7))
  }

  /**
   * Switches something on or off that no device ever tells. By radio the report may get lost unnoticed: once an answer
   * shows that the device can hear, it is sent again.
   */
  protected async tellSurely(command: ArrayLike<number>): Promise<boolean> {
    if (!(await this.tell(command))) return false
    return this.deviceType.connect === 'usb' || ((await this.queryId()) !== undefined && this.tell(command))
  }

  /** Gives the device the time that it needs after a write. */
  protected async withPause(write: Promise<boolean>, milliseconds?: number): Promise<boolean> {
    const sent = await write
    if (sent) await this.vendorSleep(milliseconds)
    return sent
  }

  readWhile<T>(isWanted: () => boolean, read: () => Promise<T>): Promise<T> {
    this.isReadWanted = isWanted
    return read().finally(() => (this.isReadWanted = () => true))
  }

  /**
   * Reads a table page by page; the replies are nothing but data. A missing or short page fails the whole read, one that
   * nobody wants counts as zeros. What changes all the time, such as how deep keys are pressed, never comes twice.
   */
  protected async readPages(
    pages: number,
    request: (page: number) => number[],
    isWanted: (page: number) => boolean = () => true,
    isChanging = false,
  ): Promise<number[] | undefined> {
    const ask = (question: number[]) =>
      isChanging ? this.commonMsg(question, ChecksumMode.Bit7) : this.askForData(question)
    const bytes: number[] = []
    await this.stopHostColours()
    for (let page = 0; page < pages; page++) {
      if (!this.isReadWanted()) return undefined
      const reply = isWanted(page) ? await ask(request(page)) : new Uint8Array(REPORT)
      if (reply?.length !== REPORT) return undefined
      bytes.push(...reply)
    }
    return bytes
  }

  /** Sends long data in reports of 56 bytes; stops at the first that is refused, or when `afterChunk` answers false. */
  protected async sendChunks(
    data: ArrayLike<number>,
    header: (chunk: number, length: number, final: boolean) => number[],
    afterChunk?: (chunk: number) => unknown,
    sendDelay = this.SEND_TIME,
  ): Promise<boolean> {
    const chunks = Math.ceil(data.length / CHUNK)
    for (let chunk = 0; chunk < chunks; chunk++) {
      const bytes = Array.prototype.slice.call(data, chunk * CHUNK, (chunk + 1) * CHUNK)
      const head = header(chunk, bytes.length, chunk === chunks - 1)
      if (!(await this.sendMsg(withData(head, bytes), ChecksumMode.Bit7, sendDelay))) return false
      if ((await afterChunk?.(chunk)) === false) return false
    }
    return true
  }

  /**
   * Sends a macro up to its last used part; the device empties what is behind it. One that does nothing has to be sent as
   * well, or the key would play what was in that place before. By radio only its next answer shows that it was awake to
   * hear them: it never tells what is in a macro.
   */
  protected async sendMacro(command: number, buffer: ArrayLike<number>, slot: number): Promise<boolean> {
    const used = Array.prototype.slice.call(buffer, 0, Math.max(lastUsed(buffer), 0) + 1)
    const head = (chunk: number, _: number, isFinal: boolean) => [command, slot, chunk, CHUNK, Number(isFinal)]
    if (!(await this.withPause(this.sendChunks(used, head)))) return false
    return this.deviceType.connect === 'usb' || (await this.queryId()) !== undefined
  }
}
