import { AUDIO_ID_AT, audioCodes, audioParameters } from '@/device/core/audio-codes'
import { readU16 } from '@/device/core/bytes'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { HidDeviceFilter, PlatformDeviceRef } from '@/device/core/hid-types'
import { sleep } from '@/common/waiting'
import { askPatiently } from './ask-patiently'
import { createDeviceDescriptor, unidentified } from './descriptors'
import { exchangeQueueOf } from './exchange-queue'
import { HidDeviceHandle } from './hid-device-handle'
import { featureReportOf } from './hid-transports'

export interface AudioFrame {
  control: number
  paramCode: number
  data: number[]
}

const REPORT_LENGTH = 64
const { HEAD, END } = audioCodes

/** The audio device, which has feature reports like the others but frames of its own in them. */
export class AudioFrameDevice extends HidDeviceHandle {
  constructor(readonly deviceType: DeviceDescriptor) {
    super(deviceType.filter, deviceType.thid)
  }

  ___encodeData({ control, paramCode, data }: AudioFrame): Uint8Array {
    const bytes = new Uint8Array(this.report?.reportCount ?? REPORT_LENGTH)
    bytes.set([...HEAD, control, data.length + 1, paramCode, ...data, END])
    return bytes
  }

  /** Nothing for bytes that are no whole frame. */
  ___decodeData(bytes: Uint8Array | undefined): AudioFrame | undefined {
    if (!bytes || bytes[0] !== HEAD[0] || bytes[1] !== HEAD[1]) return undefined
    const [, , control, length] = bytes
    if (bytes.length < length + 5 || bytes[4 + length] !== END) return undefined
    const [paramCode = 0, ...data] = bytes.subarray(4, 4 + length)
    return { control, paramCode, data }
  }

  async send(frame: AudioFrame, delay = 10): Promise<boolean> {
    return exchangeQueueOf(this.deviceType.devAddr).run(() => this.sendNow(frame, delay))
  }

  /** Sends a frame and reads the answer, with nothing between the two. */
  async common(frame: AudioFrame, sendDelay = 20, readDelay = 20): Promise<AudioFrame | undefined> {
    return exchangeQueueOf(this.deviceType.devAddr).run(async () => {
      if (!(await this.sendNow(frame, sendDelay))) return undefined
      await sleep(readDelay)
      return this.___decodeData(this.report && (await this.getFeature(this.report.reportId)))
    })
  }

  async whoAmI(): Promise<number | undefined> {
    const reply = await this.common({ control: audioCodes.IDENTITY, paramCode: audioParameters.IDENTITY, data: [] })
    if (reply?.control !== audioCodes.IDENTITY || reply.data.length < AUDIO_ID_AT + 2) return undefined
    // The catalog counts the maker's plain devices below 0.
    return (readU16(reply.data, AUDIO_ID_AT) << 16) >> 16
  }

  private get report() {
    return featureReportOf(this.reports)
  }

  private async sendNow(frame: AudioFrame, delay: number): Promise<boolean> {
    await sleep(delay)
    return this.report ? this.sendFeature(this.report.reportId, this.___encodeData(frame)) : false
  }
}

/** Asks an audio device who it is; nothing for one that the catalog lacks, or that is gone before it answers. */
export async function describeAudioDevice(
  filter: HidDeviceFilter,
  thid: PlatformDeviceRef,
  isGone: () => boolean,
): Promise<DeviceDescriptor | undefined> {
  const device = new AudioFrameDevice(unidentified('audio', 'usb', filter, thid))
  const id = await askPatiently(() => device.whoAmI(), isGone)
  return id === undefined ? undefined : createDeviceDescriptor(id, 'usb', filter, thid)
}
