/*
 * Builds the page for setting up a keyboard: the drawn keyboard above, a bar with the profile
 * menu, tabs and restoring below it, and the settings of the chosen tab at the bottom. The tab
 * lives in the store, and the page derives from it both the panel and the way the keyboard
 * behaves. Until the profile is ready, shields cover the keyboard and the settings, and a note
 * says what is being waited for.
 */
import { useLayoutEffect } from 'react'
import { advancedKeys, pairedKeys, remappedKeys, switchKeys, travelKeys } from '@/keyboards/keyboard-uses'
import type { KeyboardUse } from '@/keyboards/KeyboardKeys'
import { KeyboardView } from '@/keyboards/KeyboardView'
import { fetchedPart } from '@/kit/fetched'
import { requestRedraw, useStoreReference, useStoreValue } from '@/kit/render-hooks'
import { Shield } from '@/kit/Shield'
import { MainTab } from '@/kit/Tabs'
import { getString, withTexts } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { isProfileReady } from '@/store/keys/key-layers'
import { 键 } from '@/store/page-states'
import { hasPresetTravels } from '@/store/keys/preset-travels'
import { reset_键盘状态_UI层, selectedKeys } from '@/store/keys/selection'
import { AwaitedKeys } from './AwaitedKeys'
import { onceRead } from './key-request'
import css from './KeyboardSettingsPage.module.css'
import { OnboardProfileDropdown } from './OnboardProfileDropdown'
import { RemapHighlight } from './RemapHighlight'
import { RemapTabPanel } from './remap/RemapTabPanel'
import { RestoreKeys } from './RestoreKeys'
import { isAdvancedKeys, openSubpage, subpagesOf, titleOf } from './subpages'
import { MagneticSettingsFrame, showsSwitches } from './travel/MagneticSettingsFrame'

/**
 * Fetched when first needed, together with the texts of its own that it shows.
 */
const AdvancedKeysFrame = fetchedPart(() => withTexts(import('./advanced/AdvancedKeysFrame'), 'advanced-keys'))

/**
 * Made once, outside the component: a Panel created while rendering would be a new component type
 * each time and lose its state.
 */
const disabledKeys = { text: '禁用按键' as const, Panel: fetchedPart(() => import('./remap/DisableKeyPanel')) }

/**
 * Chooses how the keyboard acts for a tab. With advanced keys it depends on the kind being edited:
 * "MDS" and "SnapKey" join two keys and get pairedKeys, the others advancedKeys.
 */
function keyboardUseFor(store: AppStore, subpage: 键): KeyboardUse {
  if (subpage === 键.磁轴设置) return showsSwitches(store) ? switchKeys : travelKeys
  if (!isAdvancedKeys(subpage)) return remappedKeys
  return ['SnapKey', 'MDS'].includes(store.高级键_当前页面) ? pairedKeys : advancedKeys
}

/** The keyboard, and a request to choose keys when a setting was touched without any. */
function KeyboardArea({ subpage }: { subpage: 键 }) {
  const use = useStoreReference(store => keyboardUseFor(store, subpage))
  const isAdvanced = isAdvancedKeys(subpage)
  // A highlight alone is not enough outside advanced keys: if keys are selected or preset travels
  // exist, the setting already has something to act on, and no request is shown.
  const asksForKeys = useStoreValue(
    store => store.isHighlightKeyboard && (isAdvanced || (!selectedKeys(store).length && !hasPresetTravels(store))),
  )
  const request = useStoreValue(store => onceRead(store, isAdvanced ? '请在键盘上选择一个按键' : '请先选择按键'))
  // While this is false the waiting note takes the place of the request, so the two never show
  // together.
  const isReady = useStoreValue(isProfileReady)
  return (
    <Shield className={css.keyboard} data-highlighted={asksForKeys} isUp={!isReady}>
      <KeyboardView {...use} />
      {isReady ? asksForKeys && <output>{getString(request)}</output> : <AwaitedKeys />}
    </Shield>
  )
}

export function Page_键盘设置页() {
  const subpages = useStoreValue(subpagesOf)
  const wanted = useStoreValue(store => store.current键盘设置页SubpageIndex)
  // The stored tab may be one that this device does not offer, such as after a change of device;
  // the first offered one is shown then.
  const current = subpages.includes(wanted) ? wanted : subpages[0]
  const isReady = useStoreValue(isProfileReady)
  // Keys of another profile are another question.
  const profile = useStoreValue(store => store.getCurrentDevice().KB改键设置.显示按键层)
  // Runs once per visit. Opening the current tab puts a fallback chosen above into the store as
  // well, so that store and page agree from the start. Leaving the page resets the keyboard's
  // selection state, so that it does not carry over to the next visit.
  useLayoutEffect(() => {
    openSubpage(appStore, current)
    requestRedraw()
    return () => reset_键盘状态_UI层(appStore)
  }, [])
  return (
    <div className={css.page}>
      <KeyboardArea subpage={current} />
      <RemapHighlight>
        <div className={css.bar} data-first={current === subpages[0]}>
          <OnboardProfileDropdown />
          <div role="tablist">
            {subpages.map(subpage => (
              <MainTab
                key={subpage}
                text={getString(titleOf(subpage))}
                isCurrent={subpage === current}
                hideShadow
                onClick={() => openSubpage(appStore, subpage)}
              />
            ))}
          </div>
          <RestoreKeys key={profile} />
        </div>
        <Shield className={css.settings} isUp={!isReady}>
          {current === 键.磁轴设置 && <MagneticSettingsFrame />}
          {current === 键.自定义按键 && <RemapTabPanel last={disabledKeys} />}
          {isAdvancedKeys(current) && <AdvancedKeysFrame />}
        </Shield>
      </RemapHighlight>
    </div>
  )
}
