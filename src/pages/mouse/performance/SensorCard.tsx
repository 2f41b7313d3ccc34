/*
 * Gathers the sensor's settings in one card: the lift-off level, two correction switches and,
 * where the device supports it, a switch for the faster rate. The lift-off row takes its choices
 * from the store and hides itself if there are none.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { SettingRow } from '@/kit/SettingRow'
import { SettingsCard } from '@/kit/SettingsCard'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { getLiftOffDistance } from '@/store/report-rates'
import { MouseSwitch } from '../MouseSwitch'
import css from '../settings.module.css'

/** How high the mouse still follows the desk when it is lifted. */
function LiftOff() {
  const distances = useStoreValue(getLiftOffDistance)
  const level = useStoreValue(store => store.getCurrentDevice().鼠标设置.静默高度挡位)
  if (!distances.length) return null
  // The position in the list is the level that gets stored. With two distances the ids are 0 and
  // 1, so a stored level 2 matches neither and gets the extra "-" entry, which keeps the select
  // box from having a value without an option.
  const options = distances.map((distance, id) => ({ id, text: `${distance} mm` }))
  // A mouse may hold a level that its sensor should not have.
  if (!distances[level]) options.push({ id: level, text: '-' })
  return (
    <SettingRow name={getString('静默高度')}>
      <SelectBox
        label={getString('静默高度')}
        value={level}
        options={options}
        onChange={chosen => void (appStore.getCurrentDevice().鼠标设置.静默高度挡位 = chosen)}
      />
    </SettingRow>
  )
}

export function SensorCard() {
  // The device lists what it lacks, so the switch shows unless it is named there.
  const canBeFast = useStoreValue(store => !store.getCurrentDevice().鼠标设置.lacks.includes('真8K'))
  return (
    <SettingsCard title={getString('传感器')} styleContent={{ overflow: 'visible' }}>
      <div className={css.settings}>
        <LiftOff />
        <MouseSwitch name="直线修正" field="直线修正" hint="直线修正说明" />
        <MouseSwitch name="波纹修正" field="波纹修正" hint="波纹修正说明" />
        {canBeFast && <MouseSwitch name="真8K" field="真8K" hint="真8K说明" />}
      </div>
    </SettingsCard>
  )
}
