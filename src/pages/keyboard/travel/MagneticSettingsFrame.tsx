/*
 * Draws the side tabs of the magnetic settings, with a calibration button as the content of their
 * frame. The list of tabs follows from the store and the platform, and the store keeps the open
 * tab as an index into that list. An index therefore means nothing without the list it was chosen
 * from, which is why both the frame and the question whether the switch tab is open build it
 * through the same function.
 */
import { useEffect } from 'react'
import { platformInfo } from '@/common/platform-info'
import { fetchedDialog, fetchedPart } from '@/kit/fetched'
import { useStoreValue } from '@/kit/render-hooks'
import { getString, withTexts } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { beginCalibration, endCalibration, isCalibrating } from '@/store/keys/calibration'
import { shouldSwitchBeDisplayed } from '@/store/keys/switch-types'
import { menuIcons } from '@/templates/icons'
import { type SideTab, SideTabFrame } from '../SideTabFrame'
import css from './MagneticSettingsFrame.module.css'

const TravelSettingsPanel = fetchedPart(() => import('./TravelSettingsPanel'))
const SwitchTypePanel = fetchedPart(() => withTexts(import('./SwitchTypePanel'), 'switch-checks'))
const TravelTestPanel = fetchedPart(() => withTexts(import('../checks/TravelTestPanel'), 'switch-checks'))
const CalibrationOverlay = fetchedDialog(
  () => withTexts(import('../checks/CalibrationOverlay'), 'switch-checks'),
  () => endCalibration(appStore.getCurrentDevice()),
)

const travel: SideTab = { text: '行程设置', Panel: TravelSettingsPanel }
/**
 * showsSwitches compares by identity, so this object has to be made once here and not anew in
 * tabsOf.
 */
const switches: SideTab = { text: '轴体设置', Panel: SwitchTypePanel }
const test: SideTab = { text: '模拟测试', Panel: TravelTestPanel }

/**
 * The test tab has index 2 after the switch tab, but 1 without it.
 */
const tabsOf = (hasSwitches: boolean) => [
  travel,
  ...(hasSwitches ? [switches] : []),
  ...(platformInfo.platform === 'mac' ? [] : [test]),
]

/** Whether the tab is open that tells the keyboard its switches. */
export const showsSwitches = (store: AppStore) =>
  tabsOf(shouldSwitchBeDisplayed(store))[store.current磁轴设置SubpageIndex] === switches

function CalibrationButton() {
  const isOpen = useStoreValue(isCalibrating, true)
  useEffect(() => {
    if (!isOpen) return
    // The page may close before the dialog has come, and another keyboard may be in view by then.
    const device = appStore.getCurrentDevice()
    // This also runs when isOpen turns false, so endCalibration can be called for a device whose
    // calibration is already over.
    return () => endCalibration(device)
  }, [isOpen])
  return (
    <>
      <button type="button" className={css.calibrate} onClick={() => beginCalibration(appStore.getCurrentDevice())}>
        <menuIcons.行程校准 />
        {getString('行程校准')}
      </button>
      {isOpen && <CalibrationOverlay />}
    </>
  )
}

export function MagneticSettingsFrame() {
  const tabs = tabsOf(useStoreValue(shouldSwitchBeDisplayed))
  // The stored index can outlast its tab: if 2 is wanted and two tabs are left, tab 1 is shown
  // while the store keeps 2.
  const wanted = useStoreValue(store => store.current磁轴设置SubpageIndex)
  return (
    <SideTabFrame
      tabs={tabs}
      current={Math.min(wanted, tabs.length - 1)}
      onChange={index => (appStore.current磁轴设置SubpageIndex = index)}
    >
      <CalibrationButton />
    </SideTabFrame>
  )
}
