/*
 * Lays out the performance settings: the sensor and sleep cards at the side, and a tabbed panel
 * beside them. Each tab carries its own test of whether the current device has the setting, so the
 * row of tabs follows the device, and the open panel is picked from those that pass.
 */
import type { ComponentType } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { useOpenTab } from '@/kit/use-open-tab'
import { getString } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import css from '../settings.module.css'
import { CountdownPanel } from './CountdownPanel'
import { DebouncePanel } from './DebouncePanel'
import { SensorCard } from './SensorCard'
import { SleepCard } from './SleepCard'

interface Tab {
  name: '防抖延迟' | '倒计时'
  Panel: ComponentType
  isThere: (store: AppStore) => boolean
}

const tabs: Tab[] = [
  {
    name: '防抖延迟',
    Panel: DebouncePanel,
    // A debounce of 0 still shows the tab; only a value that isn't a finite number, such as
    // undefined, hides it.
    isThere: store => Number.isFinite(store.getCurrentDevice().其他设置.debounce),
  },
  {
    name: '倒计时',
    Panel: CountdownPanel,
    isThere: store => store.getCurrentDevice().deviceType.other?.isCountDown === true,
  },
]

export default function Mouse_性能设置() {
  const [chosen, choose] = useOpenTab<Tab['name']>('performance', '防抖延迟')
  const names = useStoreValue(store => tabs.filter(tab => tab.isThere(store)).map(({ name }) => name))
  const present = tabs.filter(({ name }) => names.includes(name))
  // The chosen tab may be absent on this device. With debounce chosen on a mouse that has only the
  // countdown, the countdown opens; with neither, this is undefined and no panel is drawn.
  const current = present.find(({ name }) => name === chosen) ?? present[0]
  return (
    <div className={css.page}>
      <div className={css.side}>
        <SensorCard />
        <SleepCard />
      </div>
      <section className={css.panel}>
        <div role="tablist" className={css.tabs}>
          {present.map(tab => (
            <UnderlineTab
              key={tab.name}
              text={getString(tab.name)}
              isCurrent={tab === current}
              onClick={() => choose(tab.name)}
            />
          ))}
        </div>
        {current && <current.Panel />}
      </section>
    </div>
  )
}
