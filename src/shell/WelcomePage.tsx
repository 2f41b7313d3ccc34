/*
 * Decides what to show while there is no device to set up. The connection mode, the edition and
 * the browser's abilities select one of four fixed invitations; connecting or a silent device then
 * replaces its title and text. A failed upgrade gets a page of its own when nothing more pressing
 * is going on. Buttons act on the shared appStore, by switching the way of connecting or the
 * current home page.
 */
import { isDesktopEdition } from '@/common/edition'
import { platformInfo } from '@/common/platform-info'
import { getLocalStorage } from '@/common/storage'
import { BEGUN_UPGRADES } from '@/device/core/firmware'
import { stateChanged } from '@/device/core/subjects'
import { isDeviceSilent } from '@/device/link/ask-patiently'
import { fetchedPart } from '@/kit/fetched'
import { useStoreValue } from '@/kit/render-hooks'
import { getString, type TextKey, withTexts } from '@/languages/strings'
import { IotManagerController } from '@/services/iot-manager-controller'
import { type AppStore, appStore } from '@/store/app-store'
import { HomePage } from '@/store/page-states'
import { switchToBrowser, switchToLocalServices } from '@/store/connection'
import { leadsUnknownDevices } from '@/store/unknown-devices'
import { chooseDevice } from './choose-device'
import { connectDevices } from './connections'
import { type Invitation, InvitationPage } from './InvitationPage'
import { checkWebIotManagerVersion } from './iot-version'
import { LightSyncEntryButton } from './LightSyncEntryButton'
import { WebFooter } from './WebFooter'
import styles from './WelcomePage.module.css'

interface Welcome extends Invitation {
  /** What to check. */
  hints: TextKey[]
}

/**
 * For a page that talks to devices through the browser itself. The browser shows its chooser only
 * in answer to a click, hence the button.
 */
const chooseInBrowser: Welcome = {
  title: '连接您的设备',
  text: '点击按钮，在浏览器弹出的列表中选中您的设备',
  action: { text: '选择设备', run: chooseDevice },
  hints: [
    '用USB线连接设备，或打开设备并插入接收器',
    '关闭其他正在使用设备的配置软件',
    '以后会自动连接；如未连接，请重新选择',
  ],
}

const browserCannot: Welcome = {
  title: '此浏览器无法连接设备',
  text: '请使用最新版本的Chrome或Edge浏览器打开本页面',
  hints: [],
}

const servicesHints: TextKey[] = [
  '驱动支持（IOT，让本页面连接设备的小程序）已安装并正在运行',
  '如果浏览器询问，请允许本页面访问本机或本地网络',
]

/**
 * Built once when the module loads. The button and the two hints about installing the services are
 * for the web edition; checkServices can be named before its definition because function
 * declarations are hoisted.
 */
const waitForServices: Welcome = {
  title: '正在等待设备',
  text: '设备连接后会自动显示在这里',
  action: isDesktopEdition ? undefined : { text: '检查驱动支持', run: checkServices },
  hints: [
    '用USB线连接设备，或打开设备并插入接收器',
    '关闭其他正在使用设备的配置软件，再重新插拔设备',
    ...(isDesktopEdition ? [] : servicesHints),
  ],
}

/** The desktop program has brought them along, and could not start them. */
const servicesMissing: Welcome = {
  title: '驱动支持没有运行',
  text: '没有它，程序无法连接您的设备',
  hints: ['重新启动本程序', '如仍无法运行，请在安全软件中允许它，或重新安装本程序'],
}

/**
 * Has only a title and a text: spread over an invitation, it replaces those and leaves the action
 * in place.
 */
const connecting = { title: '正在连接设备', text: '请稍候' } as const

/** The message about it is soon gone, and the device is neither to be connected nor chosen. */
const silent = { title: '设备没有响应', text: '正在继续尝试。请检查连接和设备开关，或重新插拔设备' } as const

const FailedUpgradePage = fetchedPart(() => withTexts(import('./FailedUpgradePage'), 'firmware'))

const InterruptedUpgradeHint = fetchedPart(() => withTexts(import('./InterruptedUpgradeHint'), 'firmware'), null)

/**
 * One device with a non-empty error message is enough, whichever device is current.
 */
const hasFailedUpgrade = ({ deviceDic }: AppStore) =>
  Object.values(deviceDic).some(({ 设备升级 }) => 设备升级.state.errMsg !== '')

async function checkServices(): Promise<void> {
  // A browser starts the installed manager only on a click.
  if (appStore.isOpenedIot === 'failed') await connectDevices()
  // Runs whether or not the attempt to connect succeeded, and its result is announced afterwards
  // so that the page is drawn from the new state.
  await checkWebIotManagerVersion(appStore)
  stateChanged()
}

/**
 * In the web edition this is false whatever the connection does; there waitForServices offers a
 * button to check the services instead.
 */
const lacksServices = ({ hasMissedServices }: AppStore) =>
  isDesktopEdition && (hasMissedServices || IotManagerController.getInstance().connectionStatus === 'reconnect_failed')

/**
 * navigator.hid is absent in browsers without WebHID, and on pages that were not loaded securely.
 */
function welcome(usesServices: boolean): Welcome {
  if (usesServices) return waitForServices
  return 'hid' in navigator ? chooseInBrowser : browserCannot
}

/** No other page can be reached from here that would change it. */
function OtherWay({ usesServices }: { usesServices: boolean }) {
  // The other way is offered only where it can work: from the services to the browser if
  // mayUseBrowser is set, from the browser to the services if the platform has them.
  if (usesServices ? !appStore.mayUseBrowser : !platformInfo.hasLocalServices) return null
  const change = usesServices ? switchToBrowser : switchToLocalServices
  return (
    <button type="button" onClick={() => change(appStore)}>
      {getString(usesServices ? '改用浏览器直接连接' : '改用驱动支持连接')}
    </button>
  )
}

/**
 * Returns a click handler instead of changing the page at once, so it can be called while drawing.
 * Within this module the name hides window.open.
 */
const open = (page: HomePage) => () => void (appStore.currentHomePageIndex = page)

/** Without a device a browser's page has only the prompt for unknown ones to set. */
const hasSettings = () => isDesktopEdition || leadsUnknownDevices(appStore)

/** Shown while there is no device to set up. */
export function WelcomePage() {
  const isInitializing = useStoreValue(store => store.isInitializingDevice)
  const usesServices = useStoreValue(store => store.isUseIotSDK)
  const hasLightSync = useStoreValue(store => store.shouldShowLightSyncPage())
  const isSilent = useStoreValue(isDeviceSilent)
  const isHelpless = useStoreValue(lacksServices)
  const isAfterFailure = useStoreValue(hasFailedUpgrade)
  // hints is taken out because this page draws the list itself; the remaining words go to
  // InvitationPage as props.
  const { hints, ...words } = isHelpless ? servicesMissing : welcome(usesServices)
  const footer = !isDesktopEdition && <WebFooter />
  // The failure page gives way while devices are being connected, one is silent or the services
  // are missing, as those states have messages of their own.
  if (isAfterFailure && !isInitializing && !isSilent && !isHelpless) {
    return (
      <>
        <FailedUpgradePage />
        {footer}
      </>
    )
  }
  // Connecting wins over silent: with both true the title is '正在连接设备'. With neither, false is
  // spread, which adds nothing, and the words stay as chosen.
  const shown: Invitation = { ...words, ...(isInitializing ? connecting : isSilent && silent) }
  return (
    <>
      <InvitationPage {...shown} isWaiting={isInitializing}>
        {hints.length > 0 && (
          <ol>
            {hints.map(hint => (
              <li key={hint}>{getString(hint)}</li>
            ))}
            {!usesServices && getLocalStorage(BEGUN_UPGRADES) && <InterruptedUpgradeHint />}
          </ol>
        )}
        <div className={styles.otherWays}>
          <OtherWay usesServices={usesServices} />
          {hasSettings() && (
            <button type="button" onClick={open(HomePage.programSettings)}>
              {getString('程序设置')}
            </button>
          )}
        </div>
        {hasLightSync && <LightSyncEntryButton onClick={open(HomePage.灯光协同页)} />}
      </InvitationPage>
      {footer}
    </>
  )
}
