/*
 * Follows the stream of sound spectra from the rhythm program and passes each usable one to the
 * draw function. SyncController gets the start function and the failure message, and this class
 * supplies open and close for the stream. The first usable spectrum is what makes opening a
 * success.
 */
import type { MessageInitShape } from '@bufbuild/protobuf'
import { startHelper } from '@/services/helper-programs'
import { follow } from '@/services/local-service'
import type { ConfigurationSchema } from '@/services/messages/rhythm_analysis_pb'
import { RhythmServiceClient } from '@/services/rhythm-service-client'
import type { PlayMode } from '../painters/figures'
import { SyncController } from './sync-controller'

/**
 * The length is checked because every is true for an empty list.
 */
const isSpectrum = (values: number[]) => values.length > 0 && values.every(value => Number.isFinite(value))

/** Has the computer's sound drawn, one figure for each spectrum. */
export class RhythmSyncController extends SyncController {
  /**
   * Read again for each spectrum, so a change shows with the next one, without reopening the
   * stream.
   */
  playMode: PlayMode = 'spectrum'
  private closeStream?: () => void

  constructor(
    private readonly draw: (figure: PlayMode, spectrum: number[]) => void,
    private readonly client = RhythmServiceClient.getInstance(),
    startPlugin = () => startHelper('rhythm_service'),
  ) {
    super(startPlugin, 'Failed to start rhythm plugin')
  }

  getAudioDevices = () => this.client.getListAudioDevices()
  getConfiguration = async () => (await this.client.getConfiguration()) ?? null
  setConfiguration = (changes: MessageInitShape<typeof ConfigurationSchema>) => this.client.setConfiguration(changes)

  /** Answers with the first spectrum. */
  protected open(): Promise<boolean> {
    return new Promise(resolve => {
      let isHeard = false
      const closeStream = follow(
        options => this.client.getStream(options),
        ({ spectrumData }) => {
          if (!isSpectrum(spectrumData)) return
          // Decides what the stream's end means: before the first spectrum the start has failed,
          // after it a running sync has broken off.
          isHeard = true
          resolve(true)
          this.draw(this.playMode, spectrumData)
        },
        () => (isHeard ? this.breakOff() : resolve(false)),
      )
      // Closing while still waiting answers false, so open doesn't stay pending; after the first
      // spectrum this resolve has no effect.
      this.closeStream = () => {
        closeStream()
        resolve(false)
      }
    })
  }

  protected close(): void {
    const { closeStream } = this
    // Cleared before the call, so closing again does nothing.
    this.closeStream = undefined
    closeStream?.()
  }
}
