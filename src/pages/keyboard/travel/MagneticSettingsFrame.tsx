import { useStoreValue } from '@/kit/render-hooks'
import { appStore } from '@/store/app-store'
import { shouldSwitchBeDisplayed } from '@/store/switch-types'
import { type SideTab, SideTabFrame } from '../SideTabFrame'
import { SwitchTypePanel } from './SwitchTypePanel'
import { TravelSettingsPanel } from './TravelSettingsPanel'

const travel: SideTab = { text: '行程设置', Panel: TravelSettingsPanel }
const switches: SideTab = { text: '轴体设置', Panel: SwitchTypePanel }

export function MagneticSettingsFrame() {
  const tabs = useStoreValue(shouldSwitchBeDisplayed) ? [travel, switches] : [travel]
  const wanted = useStoreValue(store => store.current磁轴设置SubpageIndex)
  return (
    <SideTabFrame
      tabs={tabs}
      current={Math.min(wanted, tabs.length - 1)}
      onChange={index => (appStore.current磁轴设置SubpageIndex = index)}
    />
  )
}
