/*
 * Holds the blocks for rapid trigger and for the motors, both built on LevelsBlock. Each shows the
 * levels that shownLevels gives for the choice, and writes through edit, which changes the current
 * mouse's settings in the store. A reset goes the same way, with values taken from the defaults of
 * the device type.
 */
import { setFields } from '@/common/set-fields'
import type { MouseMagAxisLevels } from '@/device/core/mouse-settings'
import { QuantizedSlider } from '@/kit/QuantizedSlider'
import { useStoreValue } from '@/kit/render-hooks'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { type ButtonChoice, change, isRapid, mouseMagAxisDefaults, ranges, shownLevels } from './button-levels'
import { axisOf, LevelsBlock } from './LevelsBlock'
import css from './magnetic.module.css'

interface BlockProps {
  choice: ButtonChoice
}

/**
 * Takes a partial set, so the levels that aren't named stay as they are. The void keeps the result
 * of setFields from being returned to change.
 */
const edit = (choice: ButtonChoice, levels: Partial<MouseMagAxisLevels>) =>
  change(axisOf(appStore), choice, button => void setFields(button, levels))

/**
 * A function and not a constant, since the defaults depend on the type of the device that is
 * current when a reset is clicked.
 */
const defaults = () => mouseMagAxisDefaults(appStore.getCurrentDevice().deviceType)

/** Lets a button act and stop wherever it turns. */
export function RapidTriggerBlock({ choice }: BlockProps) {
  const title = getString('鼠标磁轴_快速触发简短')
  // The setting is kept as a number, so the switch writes 1 for on and 0 for off. Switching off
  // locks the slider but doesn't touch the interval.
  const isOn = useStoreValue(store => isRapid(axisOf(store), choice))
  // A single value even if the two buttons differ; LevelsBlock then adds its help button to say
  // so.
  const interval = useStoreValue(store => shownLevels(axisOf(store), choice).快速触发行程间隔档位)
  const reset = () => {
    // Picks just the two levels of this block, so a reset here leaves travel and motor alone.
    const { 快速触发使能, 快速触发行程间隔档位 } = defaults()
    edit(choice, { 快速触发使能, 快速触发行程间隔档位 })
  }
  return (
    <LevelsBlock
      title={title}
      choice={choice}
      levels={['快速触发使能', '快速触发行程间隔档位']}
      difference={getString('鼠标磁轴_左右键快速触发不同提示')}
      onReset={reset}
      control={<ToggleSwitch label={title} value={isOn} onChange={on => edit(choice, { 快速触发使能: Number(on) })} />}
    >
      <div className={css.slider} data-disabled={!isOn}>
        <span>{getString('鼠标磁轴_快速触发说明')}</span>
        <QuantizedSlider
          {...ranges.interval}
          step={1}
          value={interval}
          label={`${title}: ${getString('鼠标磁轴_间隔')}`}
          disabled={!isOn}
          rangeMinLabel={getString('鼠标磁轴_快')}
          rangeMaxLabel={getString('鼠标磁轴_慢')}
          onChange={level => edit(choice, { 快速触发行程间隔档位: level })}
        />
      </div>
    </LevelsBlock>
  )
}

/** How strongly the motor under a button answers a press. */
export function HapticBlock({ choice }: BlockProps) {
  const title = getString('鼠标磁轴_触觉反馈')
  // There is no separate switch for the motor: the low end of the slider is labelled as off.
  const strength = useStoreValue(store => shownLevels(axisOf(store), choice).马达震动强度)
  return (
    <LevelsBlock
      title={title}
      choice={choice}
      levels={['马达震动强度']}
      difference={getString('鼠标磁轴_左右键触觉反馈不同提示')}
      onReset={() => edit(choice, { 马达震动强度: defaults().马达震动强度 })}
    >
      <div className={css.slider}>
        <QuantizedSlider
          {...ranges.motor}
          step={1}
          value={strength}
          label={title}
          rangeMinLabel={getString('鼠标磁轴_触觉强度关')}
          rangeMaxLabel={getString('鼠标磁轴_触觉强度强')}
          onChange={level => edit(choice, { 马达震动强度: level })}
        />
      </div>
    </LevelsBlock>
  )
}
