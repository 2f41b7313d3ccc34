import type { ComponentType } from 'react'
import { platformInfo } from '@/common/platform-info'
import { hasCommunity } from '@/device/catalog/edition'
import type { CatalogDeviceType } from '@/device/core/catalog-types'
import type { DJ } from '@/device/core/device-state-model'
import { type Fetched, fetchedPart } from '@/kit/fetched'
import { type TextKey, withTexts } from '@/languages/strings'
import { Page_键盘设置页 } from '@/pages/keyboard/KeyboardSettingsPage'
import type { AppStore } from '@/store/app-store'
import { communityTabsOf } from '@/store/community-tabs'
import { hasLights } from '@/store/lights/light-support'
import { HomePage } from '@/store/page-states'
import type { MenuIconName } from '@/templates/icons'
import { WelcomePage } from './WelcomePage'

/** The name of its icon is also the source of its text, unless that is another. */
type MenuLook = { icon: MenuIconName & TextKey; text?: undefined } | { icon: MenuIconName; text: TextKey }

export type MenuEntry = MenuLook & {
  home: HomePage
  Page: ComponentType & Partial<Pick<Fetched, 'fetch'>>
  /** It stays as it is when another device comes into view. */
  outlivesDevice?: true
  /** What the device can't do is greyed. */
  isUsable?: (store: AppStore) => boolean
  /** So is what the browser can't do by itself. */
  needsServices?: true
}

/** Why an entry is greyed, if it is. */
export function obstacleTo({ isUsable, needsServices }: MenuEntry, store: AppStore): TextKey | undefined {
  if (needsServices && !store.isUseIotSDK)
    return platformInfo.hasLocalServices ? '需要驱动支持（IOT）' : '此功能需要 Windows 或 macOS'
  return isUsable?.(store) === false ? '此设备不支持' : undefined
}

const isUsable = (entry: MenuEntry, store: AppStore) => !obstacleTo(entry, store)

const lights: MenuEntry = {
  icon: '灯光设置',
  home: HomePage.灯光设置页,
  Page: fetchedPart(() =>
    withTexts(
      import('@/pages/lighting/LightSettingsPage'),
      'lights',
      'light-painting',
      'ai-effects',
      'settings',
      'works',
      'sharing',
      'firmware',
    ),
  ),
  isUsable: store => hasLights(store.getCurrentDevice()),
}

export const textOf = (entry: MenuEntry): TextKey => entry.text ?? entry.icon

const lightSync: MenuEntry = {
  icon: '灯光实验室',
  text: '灯光协同',
  home: HomePage.灯光协同页,
  Page: fetchedPart(() => withTexts(import('@/pages/light-sync/LightSyncPage'), 'light-sync')),
  outlivesDevice: true,
  needsServices: true,
  isUsable: store => store.shouldShowLightSyncPage(),
}

const screen: MenuEntry = {
  icon: '屏幕设置',
  home: HomePage.屏幕设置页,
  Page: fetchedPart(() =>
    withTexts(
      import('@/pages/screen/ScreenPage'),
      'screen',
      'lights',
      'light-painting',
      'works',
      'sharing',
      'firmware',
    ),
  ),
  isUsable: store => store.getCurrentDevice().deviceType.other?.screen !== undefined,
}

const more: MenuEntry = {
  icon: '更多',
  home: HomePage.更多页,
  Page: fetchedPart(() => withTexts(import('@/pages/more/MorePage'), 'firmware', 'settings', 'program')),
}

/** What users save lies with the local services. */
const localConfigs: MenuEntry = {
  icon: '本地配置',
  home: HomePage.本地配置页,
  needsServices: true,
  Page: fetchedPart(() =>
    withTexts(import('@/pages/configs/LocalConfigsPage'), 'works', 'macros', 'sharing', 'firmware'),
  ),
}

/** A receiver without a screen has nothing in common with the works of others. */
const community: MenuEntry = {
  icon: '社区共享',
  text: '社区分享',
  home: HomePage.社区分享页,
  isUsable: store => communityTabsOf(store.getCurrentDevice()).length > 0,
  Page: fetchedPart(() =>
    withTexts(
      import('@/pages/community/CommunityPage'),
      'community',
      'works',
      'macros',
      'sharing',
      'account',
      'lights',
      'light-painting',
      'settings',
      'firmware',
      'screen',
    ),
  ),
}

const userCenter: MenuEntry = {
  icon: '个人中心',
  outlivesDevice: true,
  home: HomePage.个人中心页,
  Page: fetchedPart(() => withTexts(import('@/pages/account/UserCenterPage'), 'account', 'sharing', 'firmware')),
}

/** The pages that every device has. */
const onEveryDevice: MenuEntry[] = [more]

/** Users of an edition with accounts find these on every device that keeps something to share. */
const shared = hasCommunity ? [community, userCenter] : []

const fnLayer: MenuEntry = {
  icon: 'Fn层设置',
  home: HomePage.Fn层设置页,
  Page: fetchedPart(() => withTexts(import('@/pages/keyboard/fn/FnSettingsPage'), 'fn-layer')),
  isUsable: store => !store.getCurrentDevice().deviceType.other?.noFnLayer,
}

const macros: MenuEntry = {
  icon: '宏编辑',
  home: HomePage.宏编辑页,
  Page: fetchedPart(() => withTexts(import('@/pages/macros/MacroPage'), 'macros', 'works', 'sharing', 'firmware')),
}

/** Its first page is that of most starts; fetched later, it would keep them waiting. */
const keyboardMenu: MenuEntry[] = [
  { icon: '键盘设置', home: HomePage.键盘设置页, Page: Page_键盘设置页 },
  fnLayer,
  macros,
  screen,
  lights,
  lightSync,
  localConfigs,
  ...shared,
  ...onEveryDevice,
]

const mouseButtons: MenuEntry = {
  icon: '改键设置',
  home: HomePage.鼠标改键设置页,
  Page: fetchedPart(() => withTexts(import('@/pages/mouse/remap/MouseRemapPage'), 'mouse', 'macros', 'works')),
}

const pointer: MenuEntry = {
  icon: '指针设置',
  home: HomePage.鼠标指针设置页,
  Page: fetchedPart(() =>
    withTexts(import('@/pages/mouse/pointer/PointerPage'), 'mouse-settings', 'settings', 'lights'),
  ),
}

const performance: MenuEntry = {
  icon: '性能设置',
  home: HomePage.鼠标性能设置页,
  Page: fetchedPart(() => withTexts(import('@/pages/mouse/performance/PerformancePage'), 'mouse-settings', 'settings')),
}

const mouseLight: MenuEntry = {
  icon: '灯光设置',
  home: HomePage.灯光设置页,
  Page: fetchedPart(() => withTexts(import('@/pages/mouse/light/MouseLight'), 'lights', 'mouse-settings', 'mouse')),
  isUsable: store => hasLights(store.getCurrentDevice()),
}

/** A mouse tells this when it is read. */
const hasMagneticButtons = (store: AppStore) => store.getCurrentDevice().deviceType.supportMouseMagAxis === true

const magneticButtons: MenuEntry = {
  icon: '磁轴设置',
  home: HomePage.鼠标磁轴设置页,
  Page: fetchedPart(() =>
    withTexts(
      import('@/pages/mouse/magnetic/MagneticButtonsPage'),
      'magnetic-mouse',
      'mouse-settings',
      'switch-checks',
      'mouse',
    ),
  ),
  isUsable: hasMagneticButtons,
}

const buttonCalibration: MenuEntry = {
  icon: '行程校准',
  home: HomePage.鼠标行程校准页,
  Page: fetchedPart(() =>
    withTexts(import('@/pages/mouse/calibration/CalibrationPage'), 'magnetic-mouse', 'switch-checks', 'mouse'),
  ),
  isUsable: store => hasMagneticButtons(store) && !store.getCurrentDevice().deviceType.other?.noMouseTravelCalibration,
}

const mouseMenu: MenuEntry[] = [
  mouseButtons,
  pointer,
  magneticButtons,
  buttonCalibration,
  performance,
  macros,
  mouseLight,
  lightSync,
  localConfigs,
  ...shared,
  ...onEveryDevice,
]

/** The page of its screen is a receiver's first, if it has one. */
const receiverMenu = [{ ...screen, home: 0 }, ...shared, ...onEveryDevice]

const menus: Record<CatalogDeviceType, MenuEntry[]> = {
  keyboard: keyboardMenu,
  mouse: mouseMenu,
  dongle: receiverMenu,
  audio: onEveryDevice,
}

/** The pages for a device. One that is offline, or waits in its boot loader, has none. */
export function menuOf(device?: DJ): MenuEntry[] {
  return device?.isOnline && !device.deviceType.isBoot ? menus[device.deviceType.type] : []
}

/** Light sync can wait for its devices, and the program has settings of its own. */
const pagesWithoutDevice: MenuEntry[] = [lightSync, { ...more, text: '程序设置', home: HomePage.programSettings }]

/** The first entry leads back to the page that helps to connect a device. */
const menuWithoutDevice: MenuEntry[] = [
  { icon: '键盘设置', text: '连接设备', home: HomePage.键盘设置页, Page: WelcomePage },
  ...pagesWithoutDevice,
]

/** What stands beside the open page. */
export const menuBeside = (store: AppStore): MenuEntry[] =>
  store.getCurrentDevice().isOnline ? menuOf(store.getCurrentDevice()) : menuWithoutDevice

/**
 * The chosen page; where the device has none such, the first that it can use. One for all devices also stays beside the
 * menu of a device that lacks it: that came into view by itself.
 */
export function openPage(store: AppStore): MenuEntry | undefined {
  const device = store.getCurrentDevice()
  const isChosen = (entry: MenuEntry) => entry.home === store.currentHomePageIndex
  if (!device.isOnline) return pagesWithoutDevice.find(entry => isChosen(entry) && isUsable(entry, store))
  const usable = menuOf(device).filter(entry => isUsable(entry, store))
  if (usable.length && isUsable(lightSync, store)) usable.push(lightSync)
  return usable.find(isChosen) ?? usable[0]
}
