/*
 * Sets the levels at which the chosen buttons act and release, beside a gauge of their travel. The
 * sliders show what shownLevels gives for the choice and write through setPress and setRelease,
 * not into the fields, because the two levels are tied: the press determines how high the release
 * may go. While rapid trigger is on, sliders and reset are locked. The travel test is a switch of
 * its own and remains usable.
 */
import { QuantizedSlider } from '@/kit/QuantizedSlider'
import { useStoreValue } from '@/kit/render-hooks'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  type ButtonChoice,
  highestRelease,
  isRapid,
  mouseMagAxisDefaults,
  ranges,
  setPress,
  setRelease,
  shownLevels,
} from './button-levels'
import { axisOf, LevelsBlock } from './LevelsBlock'
import css from './magnetic.module.css'
import { TravelGauge } from './TravelGauge'

interface LevelSliderProps {
  /**
   * Serves as the key of the text and so also names the slider.
   */
  text: '按下行程' | '抬起行程'
  value: number
  /**
   * The whole scale, with its ends as labels. The limit lies within it and moves with the press,
   * while the scale stays put.
   */
  range: { min: number; max: number }
  color: string
  /** The highest level that can be set now. */
  limit?: number
  disabled: boolean
  onChange: (value: number) => void
}

/**
 * What remains in slider, that is value, disabled and onChange, is passed on as it is. The wrapper
 * repeats disabled as a data attribute, so that the styles can reach the text too.
 */
const LevelSlider = ({ text, range, color, limit, ...slider }: LevelSliderProps) => (
  <div className={css.slider} data-disabled={slider.disabled}>
    <span>
      {getString(text)}
      <span>{slider.value}</span>
    </span>
    <QuantizedSlider
      {...slider}
      {...range}
      step={1}
      label={getString(text)}
      fillColor={color}
      inactiveColorAbove="#EEEEEE"
      inactiveSplitAt={limit}
      rangeMinLabel={`${range.min}`}
      rangeMaxLabel={`${range.max}`}
    />
  </div>
)

function TravelTestSwitch() {
  // Belongs to the mouse's whole axis settings and not to one button, so the switch needs no
  // choice.
  const isOn = useStoreValue(store => axisOf(store).档位变化自动上传)
  return (
    <div className={css.test}>
      <label>
        {getString('行程测试')}
        <ToggleSwitch value={isOn} onChange={on => void (axisOf(appStore).档位变化自动上传 = on)} />
      </label>
      <p>{getString('鼠标磁轴_行程测试说明')}</p>
    </div>
  )
}

/** Where the chosen buttons act on their way down, and where on their way up. */
export function TravelBlock({ choice }: { choice: ButtonChoice }) {
  // One pair of levels stands for the choice, also when left and right differ.
  const { 按下行程档位: press, 释放行程档位: release } = useStoreValue(store => shownLevels(axisOf(store), choice))
  // Then a button acts where it turns, and not at fixed points.
  const isLocked = useStoreValue(store => isRapid(axisOf(store), choice))
  const reset = () => {
    // Fetched at the click, for the type of the device that is current then.
    const defaults = mouseMagAxisDefaults(appStore.getCurrentDevice().deviceType)
    // The press goes first, because the highest release is worked out from it; the release is then
    // set with the new press already in place.
    setPress(axisOf(appStore), choice, defaults.按下行程档位)
    setRelease(axisOf(appStore), choice, defaults.释放行程档位)
  }
  return (
    <LevelsBlock
      title={getString('鼠标磁轴_行程与测试区块')}
      choice={choice}
      levels={['按下行程档位', '释放行程档位']}
      difference={getString('鼠标磁轴_左右键行程不同提示')}
      cannotReset={isLocked}
      onReset={reset}
    >
      <div className={css.travel}>
        <TravelGauge choice={choice} />
        <div>
          <LevelSlider
            text="按下行程"
            value={press}
            range={ranges.press}
            color="#74EBD5"
            disabled={isLocked}
            onChange={level => setPress(axisOf(appStore), choice, level)}
          />
          <LevelSlider
            text="抬起行程"
            value={release}
            range={ranges.release}
            color="#5B9BD5"
            limit={highestRelease(press)}
            disabled={isLocked}
            onChange={level => setRelease(axisOf(appStore), choice, level)}
          />
          <TravelTestSwitch />
        </div>
      </div>
    </LevelsBlock>
  )
}
