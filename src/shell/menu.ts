import { type ComponentType, lazy } from 'react'
import type { DJ } from '@/device/core/device-state-model'
import { HomePage } from '@/store/page-states'
import type { MenuIconName } from '@/templates/icons'

export interface MenuEntry {
  /** Also the source of its text. */
  icon: MenuIconName
  home: HomePage
  Page: ComponentType
}

/** The first page of most starts: fetched while the devices are still being looked for. */
export const loadKeyboardSettings = async () => ({
  default: (await import('@/pages/keyboard/KeyboardSettingsPage')).Page_键盘设置页,
})

const more: MenuEntry = {
  icon: '更多',
  home: HomePage.更多页,
  Page: lazy(async () => ({ default: (await import('@/pages/more/MorePage')).Page_更多页 })),
}

const keyboardMenu: MenuEntry[] = [
  { icon: '键盘设置', home: HomePage.键盘设置页, Page: lazy(loadKeyboardSettings) },
  more,
]

/** The pages for a device. One that is offline, or waits in its boot loader, has none. */
export function menuOf(device?: DJ): MenuEntry[] {
  if (!device?.isOnline || device.deviceType.isBoot) return []
  return device.deviceType.type === 'keyboard' ? keyboardMenu : [more]
}
