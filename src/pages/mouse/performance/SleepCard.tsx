/*
 * Offers one input in minutes for each wireless link's sleep time, while the device's record keeps
 * seconds. Values are converted on the way in and out, and an edit writes only the field of its
 * own link.
 */
import { IntegerInput } from '@/kit/IntegerInput'
import { useStoreValue } from '@/kit/render-hooks'
import { SettingRow } from '@/kit/SettingRow'
import { SettingsCard } from '@/kit/SettingsCard'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import css from '../settings.module.css'

const MINUTE = 60

const links = [
  { field: 'time_24', name: '2.4G休眠时间' },
  { field: 'time_bt', name: '蓝牙休眠时间' },
] as const

/** After how long without use the mouse sleeps; the record has seconds. */
export function SleepCard() {
  // A stored 100 s is shown as 1.7 minutes; the rounding touches only the display. Entering 30
  // stores 1800.
  const times = useStoreValue(store => store.getCurrentDevice().其他设置.sleepTime)
  return (
    <SettingsCard title={getString('休眠')}>
      <div className={css.settings}>
        {links.map(({ field, name }) => (
          <SettingRow key={field} name={getString(name)}>
            <IntegerInput
              label={getString(name)}
              value={Number((times[field] / MINUTE).toFixed(1))}
              unit={getString('分钟')}
              min={1}
              max={30}
              width={130}
              onChange={minutes => void (appStore.getCurrentDevice().其他设置.sleepTime[field] = minutes * MINUTE)}
            />
          </SettingRow>
        ))}
      </div>
    </SettingsCard>
  )
}
