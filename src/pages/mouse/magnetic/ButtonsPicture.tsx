/*
 * Draws the mouse with a box of levels on either side, a live mark on each main button and a line
 * joining the two. All places are worked out in the fixed pixels of SCENE, and one scale then fits
 * the whole scene into the measured room. The levels come from the store for each side, whereas
 * the choice belongs to the parent, which hears of clicks on a box or a mark through onClick.
 */
import { type CSSProperties, type ReactNode, useRef } from 'react'
import IconPress from '~icons/mingcute/arrow-to-down-line'
import IconRelease from '~icons/mingcute/arrow-to-up-line'
import IconMotor from '~icons/mingcute/cellphone-vibration-line'
import IconRapid from '~icons/mingcute/flash-line'
import type { MouseButtonSide } from '@/device/core/mouse-settings'
import { useStoreValue } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { getString } from '@/languages/strings'
import { middleOf } from '../picture/main-buttons'
import { mouseLayoutPicture } from '../picture/mouse-layouts'
import { type ButtonChoice, levelsOf, sidesOf } from './button-levels'
import { axisOf } from './LevelsBlock'
import css from './magnetic.module.css'
import { useLiveTravel } from './TravelGauge'

/** The drawing in pixels at its own size: a box, a gap, the mouse, and the same on its other side. */
const SCENE = { width: 440, height: 300, box: 126, mouse: 168 }
/**
 * Stops the scene at 704 by 480 pixels, however much room there is.
 */
const LARGEST_SCALE = 1.6

const nameOf = (side: MouseButtonSide) => getString(side === 'left' ? '鼠标左键' : '鼠标右键')

const Row = ({ icon, name, value }: { icon: ReactNode; name: string; value: number | string }) => (
  <span>
    {icon}
    <small>{name}</small>
    <b>{value}</b>
  </span>
)

interface ButtonProps {
  side: MouseButtonSide
  isChosen: boolean
  onClick: () => void
}

function LevelsBox({ side, isChosen, onClick }: ButtonProps) {
  // Read by side and not by choice, so each box shows its own button's levels even when both are
  // chosen.
  const levels = useStoreValue(store => levelsOf(axisOf(store), side))
  const hasMotor = useStoreValue(store => store.getCurrentDevice().deviceType.supportHapticMotor)
  // The dashes hide an interval that has no effect while rapid trigger is off for this button.
  const interval = levels.快速触发使能 ? levels.快速触发行程间隔档位 : '--'
  return (
    <button type="button" className={css.levels} data-side={side} aria-pressed={isChosen} onClick={onClick}>
      {nameOf(side)}
      <Row icon={<IconPress />} name={getString('鼠标磁轴_按下')} value={levels.按下行程档位} />
      <Row icon={<IconRelease />} name={getString('鼠标磁轴_抬起')} value={levels.释放行程档位} />
      <Row icon={<IconRapid />} name={getString('鼠标磁轴_间隔')} value={interval} />
      {hasMotor && <Row icon={<IconMotor />} name={getString('鼠标磁轴_震动')} value={levels.马达震动强度} />}
    </button>
  )
}

/** Stands on the button, and fills as far as that is pressed. The box beside the mouse does the same for the keyboard. */
function ButtonMark({ side, isChosen, onClick, x, y }: ButtonProps & { x: number; y: number }) {
  // A share of the whole way, turned into the height of the filling: 0.25 fills a quarter of the
  // mark.
  const travel = useLiveTravel(side)
  return (
    <button
      type="button"
      className={css.mark}
      data-chosen={isChosen}
      aria-hidden
      tabIndex={-1}
      style={{ left: x, top: y }}
      onClick={onClick}
    >
      <i style={{ height: `${travel * 100}%` }} />
      <b />
    </button>
  )
}

interface ButtonsPictureProps {
  choice: ButtonChoice
  onClick: (side: MouseButtonSide) => void
}

/** The mouse between the levels of its two main buttons. */
export function ButtonsPicture({ choice, onClick }: ButtonsPictureProps) {
  const place = useRef<HTMLDivElement>(null)
  // Measured on the outer element, which the scale doesn't touch; measuring the scene itself would
  // feed the result back into its own calculation.
  const room = useElementSize(place)
  const layout = useStoreValue(store => store.getCurrentDevice().deviceType.mouseLayout)
  const picture = mouseLayoutPicture(layout)
  // Brings the picture's own pixels to those of the scene. A picture 336 wide gets 0.5.
  const zoom = SCENE.mouse / picture.mouse_w
  // The tightest of the three wins, so the scene fits both ways: a room of 880 by 450 allows 2 and
  // 1.5, and the scale becomes 1.5.
  const scale = Math.min(room.width / SCENE.width, room.height / SCENE.height, LARGEST_SCALE)
  // Centres the mouse: (440 - 168) / 2 = 136, which leaves a gap of 10 beside a box of 126.
  const offset = (SCENE.width - SCENE.mouse) / 2
  const buttons = (['left', 'right'] as const).map(side => {
    // With a zoom of 0.5, a middle at x = 100 lands at 136 + 50 = 186 in the scene. The line and
    // the mark both use this point, so they meet.
    const { x, y } = middleOf(picture, side)
    return {
      side,
      isChosen: sidesOf(choice).includes(side),
      x: offset + x * zoom,
      y: y * zoom,
      onClick: () => onClick(side),
    }
  })
  // The inner edges of the boxes, 126 and 314. Each line starts there at a height of 20, runs
  // level to the button's x and then goes straight to its middle.
  const edgeOf = { left: SCENE.box, right: SCENE.width - SCENE.box }
  return (
    <div ref={place} className={css.place}>
      <div className={css.scene} style={{ ...SCENE, scale, '--box': `${SCENE.box}px` } as CSSProperties}>
        <img src={picture.mouse_url} alt="" draggable={false} style={{ left: offset, width: SCENE.mouse }} />
        <svg viewBox={`0 0 ${SCENE.width} ${SCENE.height}`}>
          {buttons.map(({ side, isChosen, x, y }) => (
            <path key={side} d={`M${edgeOf[side]} 20H${x}V${y}`} data-chosen={isChosen} />
          ))}
        </svg>
        {buttons.map(({ x, y, ...button }) => (
          <div key={button.side}>
            <LevelsBox {...button} />
            <ButtonMark {...button} x={x} y={y} />
          </div>
        ))}
      </div>
    </div>
  )
}
