/*
 * Shows the steps of the calibration beside a picture of the mouse, and starts a run. The page and
 * the overlay meet in the mouse's own settings: begin sets 行程校准, which mounts CalibrationOverlay,
 * and the overlay clears it again at its end. The marks on the picture follow the calibrated flags
 * in the same settings.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { axisOf } from '../magnetic/LevelsBlock'
import { middleOf } from '../picture/main-buttons'
import { mouseLayoutPicture } from '../picture/mouse-layouts'
import settings from '../settings.module.css'
import css from './calibration.module.css'
import { CalibrationOverlay } from './CalibrationOverlay'
import { Step, stepsOfCalibration } from './Step'

/**
 * Applies to the width of the picture and to the places of the marks alike, or the marks would
 * slip off the buttons. A middle at x = 200 is drawn at 180.
 */
const PICTURE_SCALE = 0.9

/** The mouse with a mark on each main button, which turns blue once that was pressed to the end. */
function CalibratedButtons() {
  const layout = useStoreValue(store => store.getCurrentDevice().deviceType.mouseLayout)
  const { leftCalibrated, rightCalibrated } = useStoreValue(store => axisOf(store).按键行程, true)
  const picture = mouseLayoutPicture(layout)
  const markOn = (side: 'left' | 'right', isDone: boolean) => {
    // Counted in the picture's own pixels, before scaling.
    const { x, y } = middleOf(picture, side)
    return <i data-done={isDone} style={{ left: x * PICTURE_SCALE, top: y * PICTURE_SCALE }} />
  }
  return (
    <div className={css.picture}>
      <div>
        <img src={picture.mouse_url} alt="" draggable={false} width={picture.mouse_w * PICTURE_SCALE} />
        {markOn('left', leftCalibrated)}
        {markOn('right', rightCalibrated)}
      </div>
    </div>
  )
}

function begin(): void {
  const axis = axisOf(appStore)
  axis.行程校准 = true
  // Grows with each start, so two runs can be told apart although the flag is true in both.
  axis.calibrations++
}

/** Lets a mouse learn the whole way of its magnetic buttons. */
export default function Mouse_行程校准() {
  // As the overlay is mounted only while this is true, its local state, such as the finished
  // tiles, begins afresh with each run.
  const isRunning = useStoreValue(store => axisOf(store).行程校准, true)
  return (
    <div className={settings.page}>
      <section className={`${settings.panel} ${css.steps}`}>
        <SectionTitle text={getString('行程校准弹窗标题')} />
        <ol>
          {stepsOfCalibration().map((text, i) => (
            <li key={i}>
              <b>{i + 1}.</b>
              <Step text={text} />
            </li>
          ))}
        </ol>
        <StandardButton text={getString('开始校准')} onClick={begin} />
      </section>
      <CalibratedButtons />
      {isRunning && <CalibrationOverlay />}
    </div>
  )
}
