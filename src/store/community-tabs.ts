import type { DJ } from '@/device/core/device-state-model'
import { supportsPaintedLights } from './lights/light-support'
import { 社区 } from './page-states'

/** Kinds of works in the community that a device can use. */
export function communityTabsOf(device?: DJ): 社区[] {
  const { type, other } = device?.deviceType ?? {}
  const tabs = supportsPaintedLights(device) ? [社区.灯效分享] : []
  if (other?.screen) tabs.push(社区.动画分享)
  return type === 'dongle' ? tabs : [...tabs, 社区.配置分享, 社区.宏分享]
}

/** The tab that the page begins with. Whoever looked for macros last finds them again. */
export function firstCommunityTab(device: DJ | undefined, remembered: 社区): 社区 {
  const tabs = communityTabsOf(device)
  const [first] = tabs
  const startsWithMacros =
    remembered === 社区.宏分享 || (device?.deviceType.type === 'mouse' && first === 社区.配置分享)
  return startsWithMacros && tabs.includes(社区.宏分享) ? 社区.宏分享 : first
}
