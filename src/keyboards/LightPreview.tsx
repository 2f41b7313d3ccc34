import { useEffect, useRef, useState } from 'react'
import type { LightFrame } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { PreviewLayer } from '@/kit/PreviewLayer'
import { appStore } from '@/store/app-store'
import { layoutOfDevice } from '@/store/device-layout'
import { coloursOf } from '@/store/light-editor'
import { shownTimeOf, stopPreviewLightEffectAnimation } from '@/store/light-preview'
import type { KeyLook } from './key-look'
import { KeyboardView } from './KeyboardView'
import css from './keyboard.module.css'

const noKeys: KeyMappingUiInfo = { width: 834, height: 279, layout: {} }

/** Gives each key its colour in the frame that it is time for; keys that the frame lacks are dark. */
function usePlayedFrames(frames: readonly LightFrame[], isAnimated: boolean) {
  const colours = useRef(coloursOf(frames[0]))
  const [look] = useState(() => (_: unknown, code: string): KeyLook => ({ color: colours.current.get(code) ?? 0 }))
  useEffect(() => {
    stopPreviewLightEffectAnimation(appStore)
    if (!isAnimated) return
    let timer: ReturnType<typeof setTimeout>
    const show = (index: number) => {
      colours.current = coloursOf(frames[index])
      stateChanged('live')
      timer = setTimeout(show, shownTimeOf(frames[index]), (index + 1) % frames.length)
    }
    show(0)
    return () => clearTimeout(timer)
  }, [frames, isAnimated])
  return look
}

interface LightPreviewProps {
  frames: readonly LightFrame[]
  /** Kinds of the work. */
  screenType: string
  onClose: () => void
}

/** Shows a light effect over the whole window, on the keyboard in view. It leaves the editor's own drawing alone. */
export function LightPreview({ frames, screenType, onClose }: LightPreviewProps) {
  const isAnimated = screenType.includes('keyboard_light_gif') && frames.length > 1
  const look = usePlayedFrames(frames, isAnimated)
  const [info] = useState(() => layoutOfDevice(appStore.getCurrentDevice()!) ?? noKeys)
  return (
    <PreviewLayer onClose={onClose}>
      <div className={css.preview}>
        <KeyboardView info={info} face="lights" look={look} isLive={isAnimated} />
      </div>
    </PreviewLayer>
  )
}
