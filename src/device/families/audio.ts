/*
 * Reads and sets the volume of an audio device with frames sent through the base class, and gives
 * fixed answers to the other questions of the audio protocol. Both volume methods use the same
 * control code and differ in the parameter code.
 */
import { audioCodes, audioParameters } from '@/device/core/audio-codes'
import { clamp } from '@/common/clamp'
import type { AudioProtocol } from '@/device/core/device-protocol'
import { AudioFrameDevice } from '@/device/link/audio-frame-device'

const LOUDEST = 100

/** The audio device, of which only the volume can be set. */
export class commonAudio extends AudioFrameDevice implements AudioProtocol {
  readonly type = 'audio'

  async getVolume(): Promise<number | undefined> {
    const question = { control: audioCodes.VOLUME, paramCode: audioParameters.GET_VOLUME, data: [] }
    const reply = await this.common(question)
    // Only a reply that repeats both codes of the question counts, so a missing or unrelated one
    // gives undefined rather than a wrong level.
    return reply?.control === question.control && reply.paramCode === question.paramCode ? reply.data[0] : undefined
  }

  async setVolume(volume: number): Promise<boolean> {
    // Fractions and values out of range are accepted: 99.6 goes out as 100, -3 as 0.
    const level = clamp(Math.round(volume), 0, LOUDEST)
    return this.send({ control: audioCodes.VOLUME, paramCode: audioParameters.SET_VOLUME, data: [level] })
  }

  getDeviceIsBoot = async () => false
  supportsLightSync = async () => false
  getUSBVersion = async () => 0
  getRFVersion = async () => undefined
  getMledVersion = async () => undefined
  getOledVersion = async () => undefined
  getDongleUSBVersion = async () => undefined
  getDongleRFVersion = async () => undefined

  // It needs no pauses, and nobody polls it or listens to it.
  vendorSleep = async () => {}
  forceStopLoopCheckStatus = () => {}
  forceStartLoopCheckStatus = () => {}
  destory = () => {}
}
