/*
 * Simulates an audio device that reports its identity and keeps a volume. isIntact checks the
 * shape of a frame, handle reads its fields by position, and frame builds replies in the same
 * layout.
 */
import { AUDIO_ID_AT, audioCodes, audioParameters } from '@/device/core/audio-codes'
import { u16ToBytes } from '@/device/core/bytes'
import { SimulatedFirmware } from './firmware'
import type { SimulatedInterface } from './simulated-device'

const { HEAD, END, IDENTITY, VOLUME } = audioCodes

/**
 * The length byte counts the parameter as well as the data, so a volume reply has length 2.
 */
const frame = (control: number, parameter: number, data: number[]) => [
  ...HEAD,
  control,
  data.length + 1,
  parameter,
  ...data,
  END,
]

/** The audio device: it takes only whole frames, and answers in frames. */
export class SimulatedAudioDevice extends SimulatedFirmware<{ volume: number }> {
  override get interfaces(): readonly SimulatedInterface[] {
    const [commands] = super.interfaces
    return [{ ...commands, usage: 1, usagePage: 0xff00, interfaceNumber: 3 }]
  }

  protected override isIntact(data: Uint8Array): boolean {
    // The parameter stands at index 4, so END follows at 4 plus the length: index 6 for a length
    // of 2.
    return data[0] === HEAD[0] && data[1] === HEAD[1] && data[4 + data[3]] === END
  }

  protected handle(data: Uint8Array): number[] | void {
    const [, , control, , parameter, value] = data
    if (control === IDENTITY) {
      return frame(control, parameter, [...Array(AUDIO_ID_AT).fill(0), ...u16ToBytes(this.identity.id)])
    }
    if (control !== VOLUME) return
    if (parameter === audioParameters.GET_VOLUME) return frame(control, parameter, [this.state.volume])
    // A volume above 100 is ignored, and setting one gives no reply.
    if (value <= 100) this.apply([() => (this.state.volume = value)])
  }
}
