/*
 * Shows three settings of the current light mode and writes each change back to the store with
 * `changeMode`, for the light that `type` names. Values, limits and option names come from
 * `currentMode`, so the mode decides what can be set; what it lacks is shown disabled. Power
 * saving disables all three.
 */
import { foreign } from '@/common/foreign-text'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { changeMode, currentMode, type LightName } from '@/store/lights/light-modes'
import { isPowerSaving } from '@/store/lights/light-support'
import styles from './light-params.module.css'
import { useStoreValue } from './render-hooks'
import { SelectBox } from './SelectBox'
import { SvgSlider } from './sliders'

interface StrengthProps {
  title: string
  /** What stands at the ends. */
  least: string
  most: string
  value?: number
  /**
   * Missing or 0 means that the mode lacks the setting: the slider is disabled and the ends show
   * their words without numbers.
   */
  max?: number
  disabled: boolean
  onChange: (value: number) => void
}

/**
 * With a `max` of 4 the ends read 0 and 4, and a `value` of 7 is shown as 4. The cap is for
 * display; nothing is written to the store until the slider calls `onChange`.
 */
const Strength = ({ title, least, most, value = 0, max = 0, disabled, onChange }: StrengthProps) => (
  <section>
    <h3>{title}</h3>
    <div className={styles.strength}>
      <small>{max > 0 ? `${least}\n0` : least}</small>
      <SvgSlider
        label={title}
        max={max}
        step={1}
        // Some devices tell a value of what their mode lacks.
        value={Math.min(value, max)}
        str={`${Math.min(value, max)}`}
        disabled={disabled || !max}
        onChange={onChange}
      />
      <small>{max > 0 ? `${most}\n${max}` : most}</small>
    </div>
  </section>
)

function PlayMode({ type, disabled }: { type: LightName; disabled: boolean }) {
  const mode = useStoreValue(store => currentMode(store, type))
  // For the names `['a', '', 'c']` the choices get the ids 0 and 2, positions in this array, which
  // is what `option_value` holds. Without names a single entry with the id 0 stands in, and the
  // box is disabled.
  const names = mode?.option_arr ?? []
  // A name may be empty; the others keep their numbers.
  const options = names.flatMap((name, id) => (name ? { id, text: getString(foreign(name)) } : []))
  return (
    <section>
      <h3>{getString('灯光播放模式')}</h3>
      <SelectBox
        label={getString('灯光播放模式')}
        value={mode?.option_value ?? 0}
        options={names.length ? options : [{ id: 0, text: getString('无') }]}
        disabled={disabled || !names.length}
        onChange={option => changeMode(appStore, type, { option_value: option })}
      />
    </section>
  )
}

/** Brightness, speed and play mode of a device's current light effect. */
export function LightParamPanel({ type }: { type: LightName }) {
  const mode = useStoreValue(store => currentMode(store, type))
  const disabled = useStoreValue(isPowerSaving)
  return (
    <div className={styles.lightParams}>
      <Strength
        title={getString('灯光亮度')}
        least={getString('暗')}
        most={getString('亮')}
        value={mode?.亮度_value}
        max={mode?.亮度_max}
        disabled={disabled}
        onChange={value => changeMode(appStore, type, { 亮度_value: value })}
      />
      <Strength
        title={getString('灯光速度')}
        least={getString('慢')}
        most={getString('快')}
        value={mode?.速度_value}
        max={mode?.速度_max}
        disabled={disabled}
        onChange={value => changeMode(appStore, type, { 速度_value: value })}
      />
      <PlayMode type={type} disabled={disabled} />
    </div>
  )
}
