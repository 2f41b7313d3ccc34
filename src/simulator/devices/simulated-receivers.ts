/*
 * Makes simulated devices on demand: each entry of the exported table is a factory that takes a
 * flash to remember things in and returns a new device. Where several devices live behind one
 * receiver, each is given a named share of that flash, so all of them end up as properties of one
 * JSON object. The Bluetooth keyboard and the audio device take the flash whole.
 */
import keyboard from '@/device/models/kv5088/kv5088_qj017_qv049_3m_8k_1k'
import { SimulatedAudioDevice } from './audio-device'
import { SimulatedBluetoothDevice } from './bluetooth-device'
import { deviceOf, entryOf } from './device-of-model'
import { SimulatedMagneticKeyboard } from './magnetic-keyboard'
import { paired, SimulatedReceiver } from './receiver'
import { SimulatedScreenReceiver } from './screen-receiver'
import type { SimulatedFlash } from './simulated-device'
import { simulatedMice } from './simulated-mice'

/** The share that one of several devices has in a common memory. */
const shareOf = (flash: SimulatedFlash, name: string): SimulatedFlash => {
  // Parsed anew on each call, so that saving one share keeps what the others have saved meanwhile.
  // A flash without content counts as an object without shares.
  const read = (): Record<string, string> => JSON.parse(flash.load() ?? '{}')
  return {
    ...flash,
    // Undefined until this share has been saved once, even if others have.
    load: () => read()[name],
    save: content => flash.save(JSON.stringify({ ...read(), [name]: content })),
  }
}

/**
 * Still waits for its flash, so that the receiver and the Bluetooth entry can each make a keyboard
 * of their own.
 */
const wirelessKeyboard = deviceOf(SimulatedMagneticKeyboard, 'kv5088_qj017_qv049_3m_8k_1k', keyboard)

export const plainReceiver = { id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' }

/** Devices that are reached by radio, the receivers between, and the one that only plays sound. */
export const simulatedReceivers = {
  receiver: (flash: SimulatedFlash) =>
    new SimulatedReceiver(plainReceiver, {
      keyboard: paired(wirelessKeyboard(shareOf(flash, 'keyboard'))),
      mouse: paired(simulatedMice['mouse-ch585'](shareOf(flash, 'mouse'))),
    }),
  'receiver-screen': (flash: SimulatedFlash) =>
    new SimulatedScreenReceiver(
      entryOf('commonDongle'),
      { mouse: paired(simulatedMice['mouse-pan1080'](shareOf(flash, 'mouse'))) },
      'pan1080',
      shareOf(flash, 'receiver'),
    ),
  'receiver-ch585': (flash: SimulatedFlash) =>
    new SimulatedScreenReceiver(
      entryOf('commonDgCh585'),
      { mouse: paired(simulatedMice['mouse-ch585'](shareOf(flash, 'mouse'))) },
      'ch585',
      shareOf(flash, 'receiver'),
    ),
  'bluetooth-keyboard': (flash: SimulatedFlash) => new SimulatedBluetoothDevice(wirelessKeyboard(flash), 0x5027),
  audio: (flash: SimulatedFlash) => new SimulatedAudioDevice(entryOf('commonAudio'), { volume: 40 }, flash),
}
