import type { LightFrame } from '@/device/core/device-state-model'
import type { ShownText } from '@/languages/strings'

/** The light effect that the user describes, or brings along as a drawing program, and what has become of it. */
export interface AiEffectState {
  effectName: string
  description: string
  program: string
  /** The program is used instead of the description. */
  isPasting: boolean
  status: 'idle' | 'loading'
  /** The AI service is at work, which takes long enough for a game. */
  isStreaming: boolean
  /** Whoever plays is not torn away from the game when the effect is ready. */
  isPlaying: boolean
  /** Why there is no new effect, in the parts of its text. */
  failure?: ShownText[]
  /** The latest effect, and the id of the keyboard's model that it was made for. */
  result?: { frames: readonly LightFrame[]; model: number }
  /** The effect became ready while the panel was closed, and its user hasn't come back yet. */
  isAnnounced: boolean
  isSaving: boolean
}

export const createAiEffectState = (): AiEffectState => ({
  effectName: '',
  description: '',
  program: '',
  isPasting: false,
  status: 'idle',
  isStreaming: false,
  isPlaying: false,
  isAnnounced: false,
  isSaving: false,
})
