/*
 * Joins the drawn keyboard to the painting state. Pointer events on keys become strokes, which
 * change the store. Opening the editor clears the key selection and brings the current frame to
 * the key colours; leaving it stops the preview and clears the selection again. A layer that has
 * been read arrives through the store and is taken over by an effect.
 */
import { useLayoutEffect, useMemo, useState } from 'react'
import { paintedLights } from '@/keyboards/keyboard-uses'
import type { KeyboardUse } from '@/keyboards/KeyboardKeys'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { requestRedraw, useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { type AutomaticFrames, beginStroke, continueStroke, endStroke } from '@/store/lights/light-brush'
import { syncCurrentFrameToKeyboardColors } from '@/store/lights/light-editor'
import { stopPreviewLightEffectAnimation } from '@/store/lights/light-preview'
import { supportDynamicLightEffects } from '@/store/lights/light-support'
import { takeReadLayer } from '@/store/lights/light-writes'
import { 取消选择 } from '@/store/keys/selection'
import { AnimationBar, PaintingHint } from './AnimationBar'
import { KeyboardPanel } from './KeyboardPanel'
import css from './painting.module.css'
import { PaintingTools } from './PaintingTools'

/** The keys take colours where the pointer passes. */
function brush(automatic: AutomaticFrames): KeyboardUse {
  // Shared by the three handlers of one stroke. If beginStroke gives anything but 'painting', the
  // drag and the release that follow do nothing.
  let stroke: ReturnType<typeof beginStroke> | undefined
  return {
    ...paintedLights,
    // Only the presence of the code counts, not its value; other keys take no colour.
    takes: (store, code) => code in store.keyboardState.keys,
    onPress: code => (stroke = beginStroke(appStore, code, automatic)),
    onDrag: code => stroke === 'painting' && continueStroke(appStore, code, automatic),
    onRelease: () => stroke === 'painting' && endStroke(appStore),
  }
}

function openEditor(): () => void {
  取消选择(appStore)
  syncCurrentFrameToKeyboardColors(appStore)
  requestRedraw()
  // React calls this when the editor goes away, since the effect has no dependencies.
  return () => {
    stopPreviewLightEffectAnimation(appStore)
    取消选择(appStore)
  }
}

/** A layer that was read shows as soon as it is there. */
function useReadLayer(): void {
  const frame = useStoreReference(store => store.getCurrentDevice().灯效编辑.读取到的图层)
  useLayoutEffect(() => {
    // Nothing has been read yet. The effect compares by identity, so the same layer object is not
    // taken twice while the editor stays open.
    if (!frame) return
    takeReadLayer(appStore, frame)
    requestRedraw()
  }, [frame])
}

/** Paints pictures and animations on the keys. */
export function FrameEditor() {
  const [automatic, setAutomatic] = useState<AutomaticFrames>()
  const isPlaying = useStoreValue(store => store.state_lightCustomizationPage.isPlayingPreview)
  const isAnimated = useStoreValue(supportDynamicLightEffects)
  // The memo keeps the running stroke: a new brush at each render would start with `stroke`
  // undefined, and a render during a drag would end the painting. Without support for animations
  // the automatic mode is ignored.
  const use = useMemo(() => brush(isAnimated ? automatic : undefined), [isAnimated, automatic])
  useLayoutEffect(openEditor, [])
  useReadLayer()
  return (
    <div className={css.editor}>
      <div className={css.drawing}>
        <div className={css.keyboard}>
          <KeyboardView {...use} isLive={isPlaying} />
        </div>
        {isAnimated ? <AnimationBar automatic={automatic} onAutomatic={setAutomatic} /> : <PaintingHint />}
        <PaintingTools isAnimated={isAnimated} />
      </div>
      <KeyboardPanel isAnimated={isAnimated} />
    </div>
  )
}
