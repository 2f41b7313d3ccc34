/*
 * Puts the mouse page together: MouseTest takes buttons and wheel from hooks that listen on the
 * window, and hands them to the cards and the drawing. It owns the ref to the wheel's track, which
 * MouseTestVisual attaches and usePlaceInWindow measures, so that the mark's place can be told in
 * window coordinates.
 */
import { useContext, useLayoutEffect, useRef, useState, type RefObject } from 'react'
import IconWarning from '~icons/mingcute/warning-fill'
import { onResize } from '@/kit/use-width-step'
import { getString } from '@/languages/strings'
import { type ButtonKey, buttonKeys } from './mouse-test'
import { type ButtonNames, MouseButtonCard } from './MouseButtonCard'
import { MouseTestVisual } from './MouseTestVisual'
import css from './mouse-testing.module.css'
import { PollingRatePanel } from './PollingRatePanel'
import { StageScale, TestStage } from './TestStage'
import { useMouseTest, usePointerPosition, useWheelTurn } from './use-mouse-test'

const names: Record<ButtonKey, ButtonNames> = {
  left: { label: '鼠标左键', shortLabel: 'L' },
  right: { label: '鼠标右键', shortLabel: 'R' },
  middle: { label: '鼠标滚轮点击', shortLabel: 'M' },
  button4: { label: '鼠标后退', shortLabel: 'B' },
  button5: { label: '鼠标前进', shortLabel: 'F' },
}

/** Where a place on the wheel's track, from 0 to 1, is in the window. */
function usePlaceInWindow(track: RefObject<HTMLElement | null>, place: number) {
  // The zoom of the stage moves and resizes the track, so a new scale has to measure it again.
  const scale = useContext(StageScale)
  const [bounds, setBounds] = useState({ left: 0, top: 0, height: 0 })
  // A layout effect runs once the refs are set and before the browser paints: the track exists by
  // then, and the zeros that the state starts with are not seen.
  useLayoutEffect(() => {
    const measure = () => setBounds(track.current!.getBoundingClientRect())
    measure()
    return onResize(measure)
  }, [scale])
  // Only y follows the wheel. A track that begins at 300 and is 200 high puts the place 0.5 at 300
  // + 200 * 0.5 = 400.
  return { x: Math.round(bounds.left), y: Math.round(bounds.top + bounds.height * place) }
}

interface CoordinatesProps {
  title: string
  hint: string
  x: number
  y: number
  look: string
}

const Coordinates = ({ title, hint, x, y, look }: CoordinatesProps) => (
  <section className={look}>
    <h2>{title}</h2>
    <dl>
      <dt>X</dt>
      <dd>{x}</dd>
      <dt>Y</dt>
      <dd>{y}</dd>
    </dl>
    <p>{hint}</p>
  </section>
)

/**
 * A component of its own, so that the state in usePointerPosition redraws this panel alone while
 * the pointer moves, not the cards and the drawing.
 */
const PositionPanel = () => (
  <Coordinates
    look={css.position}
    title={getString('指针位置')}
    hint={getString('移动鼠标进行测试')}
    {...usePointerPosition()}
  />
)

function MouseTest() {
  const track = useRef<HTMLDivElement>(null)
  const { buttons, lastPressedButton } = useMouseTest()
  const wheel = useWheelTurn()
  const wheelPlace = usePlaceInWindow(track, wheel.place)
  const card = (key: ButtonKey) => <MouseButtonCard key={key} id={key} {...names[key]} {...buttons[key]} />
  return (
    <div className={css.test}>
      <div className={css.buttons}>
        <div>{(['left', 'button5', 'button4'] as const).map(card)}</div>
        <MouseTestVisual track={track} wheel={wheel} buttons={buttons} last={lastPressedButton} />
        <div>
          {(['right', 'middle'] as const).map(card)}
          <section className={css.anomaly} data-found={buttonKeys.some(key => buttons[key].abnormalDoubleClick > 0)}>
            <h2>
              <IconWarning />
              {getString('异常双击')}
            </h2>
            <p>{getString('两次按下的间隔小于80毫秒，快于手指的动作：该按键的微动开关可能已老化。')}</p>
          </section>
        </div>
      </div>
      <div className={css.panels}>
        <Coordinates look={css.wheel} title={getString('滚轮')} hint={getString('滚动滚轮进行测试')} {...wheelPlace} />
        <PositionPanel />
        <PollingRatePanel />
      </div>
    </div>
  )
}

/** Shows what each button, the wheel and the sensor of a mouse do. */
export function MouseTester() {
  // A new key makes React drop the old MouseTest and mount another, so the state of all hooks
  // below begins anew, and their listeners and timers are cleaned up.
  const [run, setRun] = useState(0)
  return (
    <TestStage page="mouse" onReset={() => setRun(run + 1)}>
      <MouseTest key={run} />
    </TestStage>
  )
}
