import { useLayoutEffect, useRef, useState } from 'react'
import IconPreview from '~icons/mingcute/keyboard-line'
import IconSave from '~icons/mingcute/save-2-line'
import type { LightFrame } from '@/device/core/device-state-model'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { usePlayedFrames } from '@/keyboards/played-frames'
import { onFirstClick } from '@/kit/first-click'
import { LoadingPicture } from '@/kit/LoadingPicture'
import { useStoreValue } from '@/kit/render-hooks'
import { SpokenProgress } from '@/kit/SpokenStatus'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { layoutOfDevice } from '@/store/keys/device-layout'
import { supportDynamicLightEffects } from '@/store/lights/light-support'
import css from './ai-effects.module.css'
import { useMiniGameKeys } from './mini-game-keys'

/** The effect moves on a drawing of the keyboard in view. */
function AiKeyboardPreview({ frames }: { frames: readonly LightFrame[] }) {
  const isAnimated = frames.length > 1
  const look = usePlayedFrames(frames, isAnimated)
  const [info] = useState(() => layoutOfDevice(appStore.getCurrentDevice()))
  return (
    <div className={css.keyboard}>
      <KeyboardView info={info} face="lights" look={look} isLive />
    </div>
  )
}

function MiniGame({ isOver }: { isOver: boolean }) {
  const frame = useRef<HTMLIFrameElement>(null)
  useMiniGameKeys(frame, isOver)
  return <iframe ref={frame} title={getString('离线小恐龙游戏')} src="./t-rex-runner/index.html" />
}

interface AiResultViewProps {
  /** The effect, once there is one. */
  frames?: readonly LightFrame[]
  /** The AI service is at work. */
  isStreaming: boolean
  /** The effect is an older one, as no new one came about. */
  hasFailed: boolean
  /** The game is shown. */
  isPlaying: boolean
  onViewGeneratedEffect: () => void
  onPreview: () => void
  onSave: () => void
  isPreviewDisabled: boolean
  isSaveDisabled: boolean
  /** Of the effect on its way to the keyboard, from 0 to 1. */
  writeProgress?: number
}

const Waiting = () => (
  <>
    <LoadingPicture />
    <strong>{getString('等待灵感降临')}</strong>
    <p>{getString('在左侧输入你的想法，AI将为你渲染灯效')}</p>
  </>
)

function Effect({
  frames,
  ...props
}: Omit<AiResultViewProps, 'isStreaming' | 'hasFailed' | 'isPlaying'> & { frames: readonly LightFrame[] }) {
  const isAnimated = useStoreValue(supportDynamicLightEffects)
  return (
    <>
      <AiKeyboardPreview frames={frames} />
      {!isAnimated && <p className={css.still}>{getString('此键盘只能保存一张图片，因此灯效不会动')}</p>}
      <div className={css.actions}>
        <button
          type="button"
          title={getString('在键盘上预览')}
          {...usedIf(!props.isPreviewDisabled, onFirstClick(props.onPreview))}
        >
          <IconPreview />
          {getString('预览')}
        </button>
        <button type="button" {...usedIf(!props.isSaveDisabled, onFirstClick(props.onSave))}>
          <IconSave />
          {getString('保存')}
        </button>
        {props.writeProgress !== undefined && (
          <span>{`${getString('正在写入')} ${Math.floor(props.writeProgress * 100)}%`}</span>
        )}
        <SpokenProgress text={getString('正在写入')} progress={props.writeProgress} />
      </div>
    </>
  )
}

/** Shows the effect, or what there is to do until it is ready. */
export function AiResultView({ isStreaming, hasFailed, isPlaying, ...props }: AiResultViewProps) {
  const box = useRef<HTMLDivElement>(null)
  const isAwaited = isPlaying && isStreaming
  // On the button that makes the effect, the game's space bar would make another one as soon as this one is ready. The
  // button that shows it goes with the game.
  useLayoutEffect(() => {
    if (isAwaited || document.activeElement === document.body) box.current?.focus()
  }, [isAwaited, isPlaying])
  const { frames } = props
  const isReady = frames !== undefined && !hasFailed
  return (
    <div ref={box} tabIndex={-1} className={isPlaying ? css.game : frames ? css.result : css.waiting}>
      {isPlaying ? <MiniGame isOver={!isStreaming} /> : frames ? <Effect {...props} frames={frames} /> : <Waiting />}
      {/* Stays from one face to the next, as only changes are read out. */}
      <p role="status" className={isPlaying ? undefined : css.spoken}>
        {isAwaited && <span>{getString('生成中，先玩一局小恐龙吧（空格键开始）')}</span>}
        {isReady && <span>{getString('AI 灯效已生成完成，点击查看预览。')}</span>}
      </p>
      {isPlaying && !isStreaming && (
        <button type="button" className={css.view} onClick={props.onViewGeneratedEffect}>
          {getString('查看生成灯效')}
        </button>
      )}
    </div>
  )
}
