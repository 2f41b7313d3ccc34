/*
 * Answers the rhythm analysis calls with two invented sound sources and a stream of computed
 * spectra. The settings are shared by all clients of a service: configure replaces them, and
 * running streams use the new ones from their next message. A fault can hold back all messages,
 * break off after 60 or send numbers that aren't finite.
 */
import { Code, ConnectError, type ServiceImpl } from '@connectrpc/connect'
import type { RhythmAnalysisService } from '@/services/messages/rhythm_analysis_pb'
import type { HelperFault } from './helper-faults'
import { pause } from './pause'

const BANDS = 64
const PERIOD = 1000 / 30

/** Messages from one beat to the next, and whether the low or the high tones are loud. */
const sources = {
  drums: { name: 'Speakers (drums)', beat: 15, isHigh: false },
  bells: { name: 'Headphones (bells)', beat: 24, isHigh: true },
}

type Source = keyof typeof sources

/**
 * Looks at own keys only, so that an inherited name such as toString isn't taken for a source.
 */
const isSource = (id: string): id is Source => Object.hasOwn(sources, id)

const usual = { audioDeviceId: 'drums' as Source, gain: 1, tiltFactor: 1, contrastFactor: 1, releaseFactor: 1 }

/** A number always gives the same spectrum. */
function spectrumOf(count: number, settings: typeof usual): number[] {
  const { beat, isHigh } = sources[settings.audioDeviceId]
  // Jumps to 1 on the beat and then falls: drums with a release factor of 1 give 0.8 ** 2 = 0.64
  // three messages later. A larger factor slows the fall, and the floor of 0.1 prevents a division
  // by zero.
  const loudness = (1 - (count % beat) / beat) ** (2 / Math.max(settings.releaseFactor, 0.1))
  return Array.from({ length: BANDS }, (_, band) => {
    // For the drums band 0 is the highest and band 63 gives 0; for the bells it is the other way
    // round.
    const height = (isHigh ? band : BANDS - 1 - band) / BANDS
    const level = loudness * (0.5 + 0.5 * height) * (0.8 + 0.2 * Math.sin(band * 1.7 + count / 9))
    // A tilt of 1 changes nothing. With 2, band 0 is halved and band 32 stays as it is.
    return settings.gain * level ** settings.contrastFactor * (0.5 + band / BANDS) ** (settings.tiltFactor - 1)
  })
}

/** Stands in for the native program that listens to the computer's sound. */
export function soundService(fault?: HelperFault): ServiceImpl<typeof RhythmAnalysisService> {
  let settings = usual
  return {
    listAudioDevices: () => ({ devices: Object.entries(sources).map(([id, { name }]) => ({ id, name })) }),
    getConfiguration: () => settings,
    configure({ $typeName: _name, ...changes }) {
      // Unset fields are dropped, or they would overwrite the present settings with undefined.
      const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined))
      const numbers = Object.values(given).filter(value => typeof value === 'number')
      const isKnown = changes.audioDeviceId === undefined || isSource(changes.audioDeviceId)
      // Written this way round to refuse NaN as well as negative numbers. One bad value rejects
      // the whole change.
      if (!isKnown || numbers.some(value => !(value >= 0))) return { success: false, message: 'No such setting' }
      settings = { ...settings, ...given }
      return { success: true }
    },
    async *streamData(_request, { signal }) {
      for (let count = 0; !signal.aborted; count++) {
        if (fault === 'broken' && count === 60) throw new ConnectError('The sound device is gone', Code.Aborted)
        const spectrumData = fault === 'nonsense' ? [NaN, Infinity] : spectrumOf(count, settings)
        // The loop goes on when silent, so the stream stays open without a message.
        if (fault !== 'silent') yield { spectrumData }
        await pause(PERIOD)
      }
    },
  }
}
