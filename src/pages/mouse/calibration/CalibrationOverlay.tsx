import { useLayoutEffect, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { clamp } from '@/common/clamp'
import { DialogConfirmButton } from '@/kit/DialogButtons'
import { useStoreValue } from '@/kit/render-hooks'
import { useModal } from '@/kit/use-modal'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { FULL_TRAVEL } from '../magnetic/button-levels'
import { axisOf } from '../magnetic/LevelsBlock'
import css from './calibration.module.css'
import { Step, stepWithMark } from './Step'

interface TileProps {
  name: string
  side: 'left' | 'right'
  /** What was pressed before doesn't count. */
  isLearning: boolean
}

/** Fills as its button is pressed. Once that was at the bottom, the tile stays full, unless the mouse begins anew. */
function Tile({ name, side, isLearning }: TileProps) {
  const travel = useStoreValue(store => (isLearning ? axisOf(store).按键行程[side] : 0), true)
  const isAtBottom = useStoreValue(store => isLearning && axisOf(store).按键行程[`${side}Calibrated`], true)
  const [isDone, setDone] = useState(false)
  if (isLearning ? isAtBottom && !isDone : isDone) setDone(!isDone)
  return (
    <div className={css.tile} role="img" aria-label={name} data-done={isDone}>
      <i style={{ height: `${clamp(travel / FULL_TRAVEL, 0, 1) * 100}%` }} />
      <span>{name}</span>
    </div>
  )
}

/** A mouse first learns where its buttons rest, which keeps the whole application waiting. */
function useProgress() {
  const isResting = useStoreValue(store => store.isLoading, true)
  const [hasBegun, setBegun] = useState(false)
  if (isResting && !hasBegun) setBegun(true)
  return { isResting, isLearning: hasBegun && !isResting }
}

/** For the mouse in view: another device may be there when the page closes. */
function endOfCalibration() {
  const axis = axisOf(appStore)
  return () => void (axis.行程校准 = false)
}

/** Covers the window while a mouse is calibrated, so that the presses do nothing else. */
export function CalibrationOverlay() {
  const dialog = useRef<HTMLDialogElement>(null)
  const [end] = useState(endOfCalibration)
  const { isResting, isLearning } = useProgress()
  useModal(dialog)
  useLayoutEffect(() => end, [])
  return createPortal(
    <dialog
      ref={dialog}
      className={css.overlay}
      closedby="none"
      tabIndex={-1}
      aria-label={getString('行程校准弹窗标题')}
      onContextMenu={event => event.preventDefault()}
    >
      <section>
        <p role="status">{isLearning ? <Step text={stepWithMark()} /> : getString('鼠标行程校准_松开按键')}</p>
        <div className={css.tiles}>
          <Tile name="L" side="left" isLearning={isLearning} />
          <Tile name="R" side="right" isLearning={isLearning} />
        </div>
        <DialogConfirmButton disabled={isResting} onClick={end}>
          {getString('完成校准')}
        </DialogConfirmButton>
      </section>
    </dialog>,
    document.body,
  )
}
