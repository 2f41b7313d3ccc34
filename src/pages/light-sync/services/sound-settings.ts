import { logged } from '@/common/logged'
import { stateChanged, tell } from '@/device/core/subjects'
import type { AudioDevice, Configuration } from '@/services/messages/rhythm_analysis_pb'
import type { RhythmSyncController } from './rhythm-sync-controller'

type SoundValues = Pick<Configuration, 'audioDeviceId' | 'gain' | 'tiltFactor' | 'contrastFactor' | 'releaseFactor'>

/** How the sound is listened to, as far as users can set it. Known once the program has run. */
export class SoundSettings {
  sources: AudioDevice[] = []
  /** What was chosen, also while it is still on its way. */
  values?: SoundValues
  private waiting: SoundValues = {}
  private isSending = false

  constructor(private readonly controller: RhythmSyncController) {}

  async read(): Promise<void> {
    const [sources, values] = await Promise.all([this.controller.getAudioDevices(), this.controller.getConfiguration()])
    this.sources = sources
    this.values = values ?? undefined
    stateChanged('at once')
  }

  /** A slider changes faster than the program answers. */
  async change(changes: SoundValues): Promise<void> {
    this.values = { ...this.values, ...changes }
    this.waiting = { ...this.waiting, ...changes }
    if (this.isSending) return
    this.isSending = true
    while (Object.keys(this.waiting).length) {
      const next = this.waiting
      this.waiting = {}
      if (!(await this.controller.setConfiguration(next))) await this.tellRefusal()
    }
    this.isSending = false
  }

  private async tellRefusal(): Promise<void> {
    this.waiting = {}
    tell('error', 'lightSync_sound_refused')
    await this.read().catch(logged())
  }
}
