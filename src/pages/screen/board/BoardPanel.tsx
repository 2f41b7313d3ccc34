/*
 * Sets the frame time and the slot, sends the drawing to the device, previews it and saves it as a
 * work. The drawing board in the store is the common source: handlers fetch it at the click
 * instead of holding it from a render. Writing goes through writePictures with a callback that
 * keeps the frames on the board, and saving goes through a dialog that asks for a name. ScreenPage
 * learns of a running save through onSaving and covers the page.
 */
import { useState } from 'react'
import { foreign } from '@/common/foreign-text'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { SaveToMyWorksDialog } from '@/kit/SaveToMyWorksDialog'
import { ImagePreviewOverlay } from '@/kit/ImagePreviewOverlay'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { stateChanged, tell } from '@/device/core/subjects'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { getGif } from '@/store/screen/board-files'
import { drawingBoardOf } from '@/store/screen/drawing-board'
import { isScreenBusy, refusesPictures, writePictures } from '@/store/screen/screen-writes'
import { dataUrlOf } from '@/store/packing'
import { saveScreenWork } from '@/store/works/screen-works'
import css from '../panel.module.css'

/**
 * The frame time in milliseconds; 0 is allowed.
 */
const times = { min: 0, max: 255 }

/** How long each frame stays, and a button to see it. */
function Timing() {
  const delay = useStoreValue(store => drawingBoardOf(store).frameDelay)
  return (
    <div className={css.row}>
      <label>
        {getString('帧时间')}
        <NumberStepperInput
          label={getString('帧时间')}
          value={delay}
          range={times}
          onChange={milliseconds => void (drawingBoardOf(appStore).frameDelay = milliseconds)}
        />{' '}
        ms
      </label>
      <PreviewButton />
    </div>
  )
}

/** Where the screen keeps a picture that stands still. */
function Slots() {
  const names = useStoreValue(store => store.getCurrentDevice().deviceType.other?.screen?.layer ?? [])
  // The slot is stored as its place in names, not as a name.
  const chosen = useStoreValue(store => store.getCurrentDevice().屏幕设置.layer)
  // With a single slot or none there is nothing to choose. The hooks stand above this line because
  // they must run at each render.
  if (names.length < 2) return null
  return (
    <div className={css.row}>
      {getString('图片位置')}
      <ChoiceGroup role="radiogroup" label={getString('图片位置')} className={css.slots}>
        {names.map((name, slot) => (
          <RadioButtonWithLabel
            key={slot}
            text={foreign(name)}
            isSelected={slot === chosen}
            onClick={() => void (appStore.getCurrentDevice().屏幕设置.layer = slot)}
          />
        ))}
      </ChoiceGroup>
    </div>
  )
}

function writePicture(): void {
  const board = drawingBoardOf(appStore)
  const { currentFrame, frameDelay } = board
  // Closes over the frame and the delay read at this click, so a later switch to another frame
  // does not change which one is kept.
  const keep = () => board.keep([currentFrame], frameDelay)
  writePictures(appStore.getCurrentDevice(), [currentFrame.picture], frameDelay, keep)
}

function writeAnimation(): void {
  const board = drawingBoardOf(appStore)
  const { frames, totalFrames, frameDelay } = board
  const device = appStore.getCurrentDevice()
  // Comes first, so that a refusal is not followed by the hint about frames.
  if (refusesPictures(device)) return
  // One frame ends here with a message; from two on, totalFrames is sent while frames is what the
  // board keeps.
  if (totalFrames.length < 2) tell('info', '生成动画至少需要两帧')
  else writePictures(device, totalFrames, frameDelay, () => board.keep(frames, frameDelay))
}

function PreviewButton() {
  const [preview, show] = useState<{ w: number; h: number; src: string }>()
  const play = async () => {
    const board = drawingBoardOf(appStore)
    const { kbW, kbH } = board.drawBoardSize
    // Low boards are enlarged more: one of 60 by 9 is shown at 480 by 72, while one of 60 by 10
    // gives 120 by 20.
    const scale = kbH < 10 ? 8 : 2
    // The loading state spans the making of the GIF. The finally block ends it on failure too, and
    // stateChanged then reports a change that was made after the wait.
    appStore.isLoading = true
    try {
      show({ w: kbW * scale, h: kbH * scale, src: dataUrlOf(await getGif(board), 'image/gif') })
    } finally {
      appStore.isLoading = false
      stateChanged()
    }
  }
  return (
    <>
      <StandardButton text={getString('预览动画')} onClick={play} />
      <ImagePreviewOverlay preview={preview} onClick={() => show(undefined)} />
    </>
  )
}

type Kind = 'image' | 'gif'

/** Works lie with the local services. */
function SaveButtons({ onSaving }: { onSaving: (isSaving: boolean) => void }) {
  // Names the dialog that is open; with undefined both are hidden. One state for the two kinds
  // keeps them from being open together.
  const [asked, setAsked] = useState<Kind>()
  const title = useStoreValue(store => drawingBoardOf(store).work.title)
  const save = async (kind: Kind, name: string) => {
    // The dialog closes before the save begins, and onSaving covers the page until saveScreenWork
    // has finished.
    setAsked(undefined)
    onSaving(true)
    await saveScreenWork(drawingBoardOf(appStore), name, kind)
    onSaving(false)
  }
  return (
    <>
      <StandardButton text={getString('保存图片')} onClick={() => setAsked('image')} />
      <StandardButton text={getString('保存动画')} onClick={() => setAsked('gif')} />
      {(['image', 'gif'] as const).map(kind => (
        <SaveToMyWorksDialog
          key={kind}
          type={kind}
          visible={asked === kind}
          name={title}
          onClose={() => setAsked(undefined)}
          onSave={name => save(kind, name)}
        />
      ))}
    </>
  )
}

/** Brings the picture and the animation to the screen and among the works. */
export function BoardPanel({ onSaving }: { onSaving: (isSaving: boolean) => void }) {
  // Locks both ways of writing together, so that neither can be started from here while the screen
  // is busy.
  const isBusy = useStoreValue(store => isScreenBusy(store.getCurrentDevice()))
  const keepsWorks = useStoreValue(store => store.isUseIotSDK)
  return (
    <section className={css.part}>
      <Timing />
      <Slots />
      <div className={css.buttons}>
        <StandardButton text={getString('写入图片')} disabled={isBusy} onClick={writePicture} />
        <StandardButton text={getString('写入动画')} disabled={isBusy} onClick={writeAnimation} />
        {keepsWorks && <SaveButtons onSaving={onSaving} />}
      </div>
    </section>
  )
}
