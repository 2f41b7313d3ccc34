import { foreign } from '@/common/foreign-text'
import { setFields } from '@/common/set-fields'
import { stateChanged, tell } from '@/device/core/subjects'
import { getString, type ShownText, type TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { deviceChosen } from '@/store/connection'
import { supportDynamicLightEffects } from '@/store/lights/light-support'
import { keepInBrowser } from '@/store/works/ai-works'
import { handleSaveLightEffect } from '@/store/works/light-saving'
import { applyLightFrames } from '@/store/works/light-works'
import type { DJ, LightFrame } from '@/device/core/device-state-model'
import type { AiEffectState } from '@/store/lights/ai-effect-state'
import { EffectFailure, generateAiLightEffect, runPastedEffectCode } from './generate'

/**
 * The latest effect, if it was made for a keyboard like the one in view. Plugged in again, the same keyboard may have
 * another address.
 */
export function currentEffect(store: AppStore): readonly LightFrame[] | undefined {
  const { result } = store.state_aiLightEffect
  return result?.model === store.getCurrentDevice().deviceType.id ? result.frames : undefined
}

/** Aborted as soon as the user turns to another keyboard, which the effect isn't for. One that has only left comes back. */
function untilOtherKeyboard(model: number) {
  const ending = new AbortController()
  const follow = ({ deviceType }: DJ) => deviceType.id !== model && ending.abort()
  deviceChosen.subscribe(follow)
  return { signal: ending.signal, stop: () => deviceChosen.unsubscribe(follow) }
}

/** Tells it where the user is: in the panel, or elsewhere. */
function tellFailure(store: AppStore, parts: ShownText[]): void {
  store.state_aiLightEffect.failure = parts
  if (!store.isAiEffectPanelOpen) tell('error', parts)
}

const NOT_DESCRIBED: TextKey = '请先描述想要的灯效'

const isDescribed = ({ isPasting, description }: Pick<AiEffectState, 'isPasting' | 'description'>) =>
  isPasting || description.trim() !== ''

/** Why there is no new effect. That nothing was described goes once something is. */
export const failureOf = (effect: Pick<AiEffectState, 'isPasting' | 'description' | 'failure'>) =>
  effect.failure?.[0] === NOT_DESCRIBED && isDescribed(effect) ? undefined : effect.failure

/** Makes the effect that the user has described or brought along. It goes on whatever is opened or closed meanwhile. */
export async function makeEffect(store: AppStore): Promise<void> {
  const effect = store.state_aiLightEffect
  if (effect.status === 'loading') return
  if (!isDescribed(effect)) return tellFailure(store, [NOT_DESCRIBED])
  const model = store.getCurrentDevice().deviceType.id
  const { result: last, isPasting, program, description } = effect
  const { signal, stop } = untilOtherKeyboard(model)
  const isStreaming = !isPasting
  setFields(effect, {
    status: 'loading',
    isStreaming,
    isPlaying: isStreaming,
    result: undefined,
    failure: undefined,
  })
  try {
    const { frames } = await (isPasting
      ? runPastedEffectCode(store, program)
      : generateAiLightEffect(store, description, signal))
    signal.throwIfAborted()
    effect.result = { frames, model }
    if (!store.isAiEffectPanelOpen) setFields(effect, { isAnnounced: true, isPlaying: false })
  } catch (error) {
    setFields(effect, { result: last, isPlaying: false })
    const { message } = error as Error
    if (!signal.aborted) tellFailure(store, error instanceof EffectFailure ? error.told : [foreign(message)])
  }
  stop()
  setFields(effect, { status: 'idle', isStreaming: false })
  stateChanged('at once')
}

/** Puts an effect on the keyboard. */
export const applyAiFramesToLightPage = (store: AppStore, frames: readonly LightFrame[]): void =>
  applyLightFrames(store, supportDynamicLightEffects(store) ? 'dynamic' : 'static', frames)

/** Keeps the latest effect among the works, or in the browser while there are no local services. */
export async function saveAiLightEffect(store: AppStore): Promise<void> {
  const effect = store.state_aiLightEffect
  const frames = currentEffect(store)
  if (effect.isSaving || !frames) return
  effect.isSaving = true
  await handleSaveLightEffect(
    store,
    effect.effectName.trim() || getString('未命名灯效'),
    frames.length > 1 ? 'dynamic' : 'static',
    { frames, aiGenerated: true, keep: store.isUseIotSDK ? undefined : keepInBrowser },
  )
  effect.isSaving = false
  stateChanged('at once')
}
