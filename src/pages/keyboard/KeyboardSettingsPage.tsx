import { useLayoutEffect } from 'react'
import IconRestore from '~icons/mingcute/back-2-line'
import { hasPresetTravels } from '@/keyboards/key-selection'
import { remappedKeys, switchKeys, travelKeys } from '@/keyboards/keyboard-uses'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { MainTab } from '@/kit/Tabs'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { 键 } from '@/store/page-states'
import { isResetButtonEnabled, 恢复按键_键盘设置页 } from '@/store/remap'
import { reset_键盘状态_UI层, selectedKeys } from '@/store/selection'
import { showSelectedTravel } from '@/store/travel'
import css from './KeyboardSettingsPage.module.css'
import { OnboardProfileDropdown } from './OnboardProfileDropdown'
import { RemapHighlight } from './RemapHighlight'
import { RemapTabPanel } from './remap/RemapTabPanel'
import { openSubpage, subpagesOf } from './subpages'
import { MagneticSettingsFrame, showsSwitches } from './travel/MagneticSettingsFrame'

function restore(): void {
  恢复按键_键盘设置页(appStore)
  showSelectedTravel(appStore)
}

function RestoreButton() {
  const isEnabled = useStoreValue(isResetButtonEnabled)
  return (
    <button type="button" className={css.restore} disabled={!isEnabled} onClick={restore}>
      <IconRestore />
      {getString('恢复按键')}
    </button>
  )
}

/** The keyboard, and a request to choose keys when a setting was touched without any. */
function KeyboardArea({ isMagnetic }: { isMagnetic: boolean }) {
  const isSwitchTab = useStoreValue(showsSwitches)
  const asksForKeys = useStoreValue(
    store => store.isHighlightKeyboard && !selectedKeys(store).length && !hasPresetTravels(store),
  )
  return (
    <div className={css.keyboard} data-highlighted={asksForKeys}>
      <KeyboardView {...(!isMagnetic ? remappedKeys : isSwitchTab ? switchKeys : travelKeys)} />
      {asksForKeys && <output>{getString('请先选择按键')}</output>}
    </div>
  )
}

export function Page_键盘设置页() {
  const subpages = useStoreValue(subpagesOf)
  const wanted = useStoreValue(store => store.current键盘设置页SubpageIndex)
  const current = subpages.includes(wanted) ? wanted : subpages[0]
  useLayoutEffect(() => {
    openSubpage(appStore, current)
    requestRedraw()
    return () => reset_键盘状态_UI层(appStore)
  }, [])
  return (
    <div className={css.page}>
      <KeyboardArea isMagnetic={current === 键.磁轴设置} />
      <RemapHighlight>
        <div className={css.bar} data-first={current === subpages[0]}>
          <OnboardProfileDropdown />
          <div role="tablist">
            {subpages.map(subpage => (
              <MainTab
                key={subpage}
                text={getString(键[subpage])}
                isCurrent={subpage === current}
                hideShadow
                onClick={() => openSubpage(appStore, subpage)}
              />
            ))}
          </div>
          <RestoreButton />
        </div>
        {current === 键.磁轴设置 ? <MagneticSettingsFrame /> : <RemapTabPanel />}
      </RemapHighlight>
    </div>
  )
}
