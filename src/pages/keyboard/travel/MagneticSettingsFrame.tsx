import { useStoreValue } from '@/kit/render-hooks'
import { type AppStore, appStore } from '@/store/app-store'
import { shouldSwitchBeDisplayed } from '@/store/switch-types'
import { type SideTab, SideTabFrame } from '../SideTabFrame'
import { SwitchTypePanel } from './SwitchTypePanel'
import { TravelSettingsPanel } from './TravelSettingsPanel'

const travel: SideTab = { text: '行程设置', Panel: TravelSettingsPanel }
const switches: SideTab = { text: '轴体设置', Panel: SwitchTypePanel }

const tabsOf = (hasSwitches: boolean) => (hasSwitches ? [travel, switches] : [travel])

/** Whether the tab is open that tells the keyboard its switches. */
export const showsSwitches = (store: AppStore) =>
  tabsOf(shouldSwitchBeDisplayed(store))[store.current磁轴设置SubpageIndex] === switches

export function MagneticSettingsFrame() {
  const tabs = tabsOf(useStoreValue(shouldSwitchBeDisplayed))
  const wanted = useStoreValue(store => store.current磁轴设置SubpageIndex)
  return (
    <SideTabFrame
      tabs={tabs}
      current={Math.min(wanted, tabs.length - 1)}
      onChange={index => (appStore.current磁轴设置SubpageIndex = index)}
    />
  )
}
