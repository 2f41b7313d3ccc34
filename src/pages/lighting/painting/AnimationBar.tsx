/*
 * Shows the frames of a painting and the switches for what a stroke does with them. Frames,
 * current index, playing state and hidden delays live in state_lightCustomizationPage, so changes
 * made elsewhere appear here too. The automatic mode is not in the store: the parent holds it and
 * is told of changes through onAutomatic.
 */
import IconPlay from '~icons/mingcute/play-fill'
import IconStop from '~icons/mingcute/stop-fill'
import { FrameTiles } from '@/kit/PictureStrip'
import { useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { SvgStateButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import type { AutomaticFrames } from '@/store/lights/light-brush'
import { selectFrame, setFrameTime } from '@/store/lights/light-editor'
import { previewLightEffectAnimation, stopPreviewLightEffectAnimation } from '@/store/lights/light-preview'
import css from './painting.module.css'

function PlayButton() {
  const isPlaying = useStoreValue(store => store.state_lightCustomizationPage.isPlayingPreview)
  // Starting is not awaited. The icon follows isPlayingPreview in the store, not the click.
  const toggle = () =>
    isPlaying ? stopPreviewLightEffectAnimation(appStore) : void previewLightEffectAnimation(appStore)
  return (
    <button type="button" className={css.play} aria-label={getString(isPlaying ? '停止播放' : '播放')} onClick={toggle}>
      {isPlaying ? <IconStop /> : <IconPlay />}
    </button>
  )
}

function choose(index: number): void {
  // Stops the preview before selecting, as one that runs on could move away from the chosen frame.
  stopPreviewLightEffectAnimation(appStore)
  selectFrame(appStore, index)
}

/**
 * The index is that of totalFrames, because the tiles are made from that array in its order.
 */
const setTime = (index: number, delay: number) => setFrameTime(appStore, index, delay)

export const PaintingHint = () => <p className={css.hint}>{getString('按住并拖动，为按键上色')}</p>

function Frames() {
  const frames = useStoreReference(store => store.state_lightCustomizationPage.totalFrames)
  const current = useStoreValue(store => store.state_lightCustomizationPage.currentIndex)
  const hidesDelays = useStoreValue(store => store.state_lightCustomizationPage.hideFrameDelay)
  // This return stands after the hooks, which React needs to run in the same order at each render,
  // with or without frames.
  if (!frames.length) return <PaintingHint />
  return (
    <>
      <FrameTiles
        delays={frames.map(({ delay }) => delay)}
        current={current}
        hidesDelays={hidesDelays}
        maxWidth={840}
        onSelect={choose}
        onDelay={setTime}
      />
      {frames.length > 1 && <PlayButton />}
    </>
  )
}

/**
 * Maps the text of each switch to the mode that it stands for. At most one is on: with 'movingDot'
 * set, a click on the second switch gives 'growingTrail', and another click on it gives undefined,
 * which turns both off.
 */
const modes = { 自动生成帧动画: 'movingDot', 自动补帧: 'growingTrail' } as const

interface AnimationBarProps {
  automatic: AutomaticFrames
  onAutomatic: (automatic: AutomaticFrames) => void
}

/** The frames, and what a stroke makes of them. */
export function AnimationBar({ automatic, onAutomatic }: AnimationBarProps) {
  const hidesDelays = useStoreValue(store => store.state_lightCustomizationPage.hideFrameDelay)
  // Without frames there are no delays to hide, so the switch for them is disabled.
  const hasFrames = useStoreValue(store => store.state_lightCustomizationPage.totalFrames.length > 0)
  return (
    <>
      <div className={css.frames}>
        <Frames />
      </div>
      <div className={css.modes}>
        {(['自动生成帧动画', '自动补帧'] as const).map(text => (
          <SvgStateButton
            key={text}
            type="选项"
            text={getString(text)}
            isCurrent={automatic === modes[text]}
            onClick={() => onAutomatic(automatic === modes[text] ? undefined : modes[text])}
          />
        ))}
        <SvgStateButton
          type="选项"
          text={getString('隐藏帧率')}
          isCurrent={hidesDelays}
          disabled={!hasFrames}
          onClick={() => void (appStore.state_lightCustomizationPage.hideFrameDelay = !hidesDelays)}
        />
      </div>
    </>
  )
}
