import { useEffect, useState } from 'react'
import type { LightFrame } from '@/device/core/device-state-model'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { PreviewLayer } from '@/kit/PreviewLayer'
import { appStore } from '@/store/app-store'
import { layoutOfDevice } from '@/store/keys/device-layout'
import { stopPreviewLightEffectAnimation } from '@/store/lights/light-preview'
import { KeyboardView } from './KeyboardView'
import { usePlayedFrames } from './played-frames'

const noKeys: KeyMappingUiInfo = { width: 834, height: 279, layout: {} }

const size = { position: 'relative', width: 'min(90vw, 1360px)', height: 'min(80vh, 520px)' } as const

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
  useEffect(() => stopPreviewLightEffectAnimation(appStore), [])
  const [info] = useState(() => layoutOfDevice(appStore.getCurrentDevice()) ?? noKeys)
  return (
    <PreviewLayer style={size} onClose={onClose}>
      <KeyboardView info={info} face="lights" look={look} isLive={isAnimated} />
    </PreviewLayer>
  )
}
