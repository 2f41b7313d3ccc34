/*
 * Draws the frame of the program and decides what fills it. App reads the store and deviceTurn
 * through hooks: while the device is this tab's own and a page is open, the side menu and that
 * page are shown, otherwise PageWithoutDevice chooses a substitute. Clicks in the menu only write
 * currentHomePageIndex to the store, and the page follows from there. The dialogs for signing in,
 * upgrading, updating and leaving stand outside the frame, so they remain usable while the frame
 * is inert.
 */
import { useEffect } from 'react'
import logo from '@edition/topnav_logo.svg'
import { hasCommunity } from '@/device/catalog/edition'
import { desktopBridge } from '@/common/desktop-bridge'
import { programName } from '@/common/program-name'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { fetchedDialog, fetchedPart, LoadingPlace } from '@/kit/fetched'
import { LockScreenOverlay } from '@/kit/LockScreenOverlay'
import { requestRedraw, useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { Menu_左侧导航按钮 } from '@/kit/SideNavigationButton'
import { useFocusBack, watchFocus } from '@/kit/use-focus-back'
import { useWidthStep } from '@/kit/use-width-step'
import { getString, useLanguage, withTexts } from '@/languages/strings'
import { IotManagerController } from '@/services/iot-manager-controller'
import { appStore } from '@/store/app-store'
import { resumePages, resumeWork } from '@/store/device-page-state'
import { isLayerRead } from '@/store/keys/key-layers'
import { leave } from '@/store/leaving'
import { AccountCorner } from './AccountCorner'
import { AiFloat } from './AiFloat'
import { DeviceChooser } from './DeviceChooser'
import { deviceTurn } from './device-turn'
import { useMouseIdleCounter } from './use-mouse-idle-counter'
import styles from './frame.module.css'
import { LanguageDropDown } from './LanguageDropDown'
import { type MenuEntry, menuBeside, obstacleTo, openPage, textOf } from './menu'
import { PageErrorBoundary } from './PageErrorBoundary'
import { serviceNotice } from './service-watch'
import { WebFooter } from './WebFooter'
import { WelcomePage } from './WelcomePage'
import { WindowButtons } from './WindowButtons'
import { WindowTooSmallOverlay } from './WindowTooSmallOverlay'

/**
 * These parts sit behind dynamic imports, so their code isn't loaded along with the frame. The
 * names after each import are the groups of texts that go with it.
 */
const OtherTabPage = fetchedPart(() => withTexts(import('./OtherTabPage'), 'tabs'))
const RecoveryPage = fetchedPart(() => withTexts(import('@/pages/firmware/RecoveryPage'), 'firmware'))
const FirmwareUpgradeDialog = fetchedDialog(() =>
  withTexts(import('@/pages/firmware/FirmwareUpgradeDialog'), 'firmware', 'mouse'),
)
/**
 * The second function clears the flag that App reads as isSigningIn, which takes the dialog off
 * the screen. The three prompts further down are tied to their own flags in the same way.
 */
const AccountDialog = fetchedDialog(
  () => withTexts(import('@/pages/account/AccountDialog'), 'account', 'sharing', 'firmware'),
  () => (appStore.isShowLogInOrRegisterPopUp = false),
)
const ProgramUpdateDialog = fetchedPart(() => withTexts(import('@/pages/more/ProgramUpdateDialog'), 'program'), null)
const LeaveQuestion = fetchedDialog(
  () => withTexts(import('./LeaveQuestion'), 'program'),
  // A program that can't ask must not stay open for ever.
  () => leave(desktopBridge!, appStore),
)
const IotDownloadPrompt = fetchedDialog(
  () => withTexts(import('./IotDownloadPrompt'), 'driver-support'),
  () => (appStore.showDownloadIotPrompt = false),
)
const DeviceCompatPrompt = fetchedDialog(
  () => withTexts(import('./DeviceCompatPrompt'), 'driver-support'),
  () => (appStore.showDeviceCompatPrompt = false),
)
const IotInstallGuide = fetchedDialog(
  () => withTexts(import('./IotInstallGuide'), 'driver-support'),
  () => (appStore.showInstallIotGuide = false),
)

/**
 * useIsOurTurn is called within the markup, but on each render and before any condition, so the
 * order of hooks stays the same.
 */
function TopBar() {
  return (
    <header className={styles.topBar}>
      <div className={styles.brand}>
        <img src={logo} alt="" />
        {programName(appStore.companyConfig)}
      </div>
      {useIsOurTurn() && <DeviceChooser />}
      {hasCommunity && <AccountCorner />}
      <LanguageDropDown />
      {desktopBridge && <WindowButtons bridge={desktopBridge} />}
    </header>
  )
}

function SideMenu({ entries, current }: { entries: MenuEntry[]; current: MenuEntry }) {
  const width = useWidthStep([[1440, 176]], 216)
  // Built in the order of entries, so the same index finds the obstacle of a button. An entry
  // without one passes its empty value on instead of a text.
  const obstacles = useStoreValue(store => entries.map(entry => obstacleTo(entry, store)))
  return (
    <div className={styles.menu}>
      <nav>
        <ChoiceGroup className={styles.entries}>
          {entries.map((entry, place) => (
            <Menu_左侧导航按钮
              key={entry.icon}
              text={getString(textOf(entry))}
              icon={entry.icon}
              isCurrent={entry === current}
              obstacle={obstacles[place] && getString(obstacles[place])}
              w={width}
              onApproach={entry.Page.fetch}
              onClick={() => void (appStore.currentHomePageIndex = entry.home)}
            />
          ))}
        </ChoiceGroup>
      </nav>
      {!desktopBridge && <WebFooter isNarrow />}
    </div>
  )
}

/** What is said of the local services beside the program, and of devices that it can't reach. */
function ServicePrompts() {
  const showCompatPrompt = useStoreValue(store => store.showDeviceCompatPrompt)
  const showGuide = useStoreValue(store => store.showInstallIotGuide)
  // The desktop program brings the local services along: there only a check that its user asked for leads here.
  const showDownload = useStoreValue(
    store => store.showDownloadIotPrompt && (!desktopBridge || store.iotPromptType === '版本低'),
  )
  return (
    <>
      {showDownload && <IotDownloadPrompt />}
      {showGuide && <IotInstallGuide />}
      {showCompatPrompt && <DeviceCompatPrompt />}
    </>
  )
}

/**
 * Draws nothing while serviceNotice has no text to give. An output element counts as a live
 * status, so screen readers can announce a notice that appears later.
 */
function ServiceNotice() {
  const notice = useStoreValue(() => serviceNotice(IotManagerController.getInstance()))
  return notice && <output className={styles.notice}>{getString(notice)}</output>
}

/**
 * An unknown turn counts as not ours, so the chooser, the menu and the prompts stay away until it
 * is settled.
 */
const useIsOurTurn = () => useStoreValue(() => deviceTurn.state === 'ours')

/** A device without pages waits in its boot loader, is not there, or belongs to another tab. */
function PageWithoutDevice() {
  const isBoot = useStoreValue(store => store.getCurrentDevice().isOnline && store.getCurrentDevice().deviceType.isBoot)
  const turn = useStoreValue(() => deviceTurn.state)
  // The turn is judged before the boot loader: a device that belongs to another tab must not be
  // offered for recovery here, even if it is waiting in its boot loader.
  if (turn === 'unknown') return <LoadingPlace />
  if (turn !== 'ours') return <OtherTabPage />
  return isBoot ? <RecoveryPage /> : <WelcomePage />
}

export function App() {
  useLanguage()
  useMouseIdleCounter()
  const deviceKey = useStoreValue(store => store.getCurrentDeviceIdAddr())
  const isOurTurn = useIsOurTurn()
  const page = useStoreReference(openPage)
  const isLoading = useStoreValue(store => store.isLoading)
  const isUpdating = useStoreValue(store => store.programUpdate !== undefined)
  const isSigningIn = useStoreValue(store => store.isShowLogInOrRegisterPopUp)
  const isLeaving = useStoreValue(store => store.isAskedToLeave)
  // Undefined unless it is our turn, so a tab without the device neither shows the upgrade dialog
  // nor locks its frame for it.
  const deviceToUpgrade = useStoreReference(store => (isOurTurn ? store.deviceToUpgrade : undefined))
  const isInert = deviceToUpgrade !== undefined || isLoading
  const resumed = useStoreReference(store => store.resumed)
  const isRead = useStoreValue(isLayerRead)
  useEffect(watchFocus, [])
  // Pages begin with their first tab and with nothing selected whenever they are drawn.
  useEffect(() => resumePages(appStore), [deviceKey])
  // Effects run in the order they are written, so after a change of device the pages are reset
  // before work resumes. This one also runs when resumed or isRead changes, and then leaves the
  // tabs and selections of the pages alone.
  useEffect(() => {
    resumeWork(appStore)
    requestRedraw()
  }, [deviceKey, resumed, isRead])
  // Undefined removes the side menu and brings up PageWithoutDevice, even if the store still has
  // an open page.
  const current = isOurTurn ? page : undefined
  // Changes with the page as well as with the device, and tells both the focus handling and the
  // error boundary that something else is in view. Without a page it begins with the word
  // "undefined", but still differs from device to device.
  const place = `${current?.icon} ${deviceKey}`
  // Signing in is added here because it doesn't make the frame inert.
  useFocusBack(isInert || isSigningIn, place)
  const entries = menuBeside(appStore)
  const prompts = isOurTurn && <ServicePrompts />
  // The page has the device as its key, so changing over builds it anew and drops its local state.
  // A page with outlivesDevice gets no key and keeps its state across devices.
  return (
    <>
      <div className={styles.frame} inert={isInert}>
        <TopBar />
        {current && <SideMenu entries={entries} current={current} />}
        <main className={styles.page}>
          <PageErrorBoundary subject={place}>
            {current ? <current.Page key={current.outlivesDevice ? undefined : deviceKey} /> : <PageWithoutDevice />}
          </PageErrorBoundary>
        </main>
        <ServiceNotice />
        <AiFloat />
        {desktopBridge ? prompts : <WindowTooSmallOverlay>{prompts}</WindowTooSmallOverlay>}
      </div>
      {isSigningIn && <AccountDialog />}
      {deviceToUpgrade && (
        <FirmwareUpgradeDialog device={deviceToUpgrade} onClose={() => deviceToUpgrade.设备升级.decline()} />
      )}
      {isUpdating && <ProgramUpdateDialog />}
      {isLeaving && <LeaveQuestion />}
      <LockScreenOverlay shouldLockScreen={isLoading} text={getString('请稍候')} />
    </>
  )
}
