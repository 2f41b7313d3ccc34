/*
 * Puts together the page on which the selected keys get their travels, dead zones and rapid
 * trigger distances. One page record is read from the store and handed down to the groups; each
 * control writes through a store action, and the record brings the new values back. What can be
 * used depends on two facts, whether a preset is on and whether keys are selected. Where the page
 * does not save by itself, a button at the bottom applies it.
 */
import { type PointerEvent, useRef, useState } from 'react'
import IconSettings from '~icons/mingcute/settings-3-line'
import { fetchedDialog } from '@/kit/fetched'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { Tooltip } from '@/kit/Tooltip'
import { useReached } from '@/kit/use-reached'
import { getString, withTexts } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { hasPresetTravels } from '@/store/keys/preset-travels'
import { selectedKeys } from '@/store/keys/selection'
import { getIsTravelAndDeadZoneDisabled, showsTravels, travelRanges } from '@/store/keys/travel'
import {
  changePress,
  changeRelease,
  changeRtPress,
  changeRtRelease,
  saveTravelPage,
  setIs全程连续快速触发RT,
  setIs单独设置RT按键再次按下触发和松开重置行程,
  setSeparateRelease,
  travelsAboveDeadZone,
} from '@/store/keys/travel-page'
import type { 行程设置State } from '@/store/keys/travel-state'
import { useOnProfile } from '../use-on-profile'
import { SelectionBar } from './SelectionBar'
import css from './travel.module.css'
import { TravelFigure } from './TravelFigure'
import { Choice, TravelPair } from './TravelPair'
import { useTravelPage } from './use-travel-page'

const DeadZoneDialog = fetchedDialog(() => withTexts(import('./DeadZoneDialog'), 'switch-checks'))
const StabilityDialog = fetchedDialog(() => withTexts(import('./StabilityDialog'), 'switch-checks'))

interface GroupProps {
  /**
   * A shared record that the groups only read; changes go through the actions of the store.
   */
  page: 行程设置State
  /**
   * While false, the figure and the fields show a dash in place of numbers.
   */
  hasTravels: boolean
}

/** An action on the store, for a control. */
const onStore =
  <Value,>(action: (store: typeof appStore, value: Value) => void) =>
  (value: Value) =>
    action(appStore, value)

/** Where keys actuate and release. */
function TravelGroup({ page, hasTravels }: GroupProps) {
  // This lock comes from the store and is separate from the inert wrapper that the panel puts
  // around this group. The separate release has one more condition: its switch is also disabled
  // while rapid trigger is on.
  const disabled = useStoreValue(getIsTravelAndDeadZoneDisabled)
  return (
    <section className={css.group}>
      <h3>{getString('触发行程')}</h3>
      <TravelPair
        range={useStoreValue(travelsAboveDeadZone)}
        press={{ text: '按下行程', value: page.按下行程, onChange: onStore(changePress) }}
        release={{ text: '抬起行程', value: page.抬起键程, onChange: onStore(changeRelease) }}
        separate={{
          text: '单独设置抬起行程',
          value: page.is单独设置按下抬起行程_非RT,
          disabled: page.RT开启,
          onChange: onStore(setSeparateRelease),
        }}
        disabled={disabled}
        isKnown={hasTravels}
      />
    </section>
  )
}

/** Opens what holds for all keys, whether any is selected or not. */
function StabilityButton() {
  // Plain state is enough here, unlike for the dead zones: the setting is for all keys, so a
  // change of profile need not close the dialog.
  const [isOpen, setOpen] = useState(false)
  // The button shows only an icon, so this text serves both as its accessible name and as its
  // tooltip.
  const title = getString('RTStab_RT增稳算法')
  const button = useRef<HTMLButtonElement>(null)
  const { isReached, handlers } = useReached()
  return (
    <>
      <button
        ref={button}
        type="button"
        className={css.stability}
        aria-label={title}
        {...handlers}
        onClick={() => setOpen(true)}
      >
        <IconSettings />
      </button>
      <Tooltip text={title} visible={isReached} triggerRef={button} />
      {isOpen && <StabilityDialog onClose={() => setOpen(false)} />}
    </>
  )
}

interface RapidTriggerGroupProps {
  page: 行程设置State
  /** False while there is no key whose distances these are. */
  isKnown: boolean
  /**
   * Wider than not known: a preset without selected keys is locked, yet its distances are known
   * and shown.
   */
  isLocked: boolean
}

/** Keys that release as soon as they rise and actuate as soon as they sink again, advanced ones among them. */
function RapidTriggerGroup({ page, isKnown, isLocked }: RapidTriggerGroupProps) {
  // The stability button stands outside the inert part, so it still works while the rest is
  // locked. The range is read by a hook inside this JSX, so the pair must not be drawn under a
  // condition unless that call is moved out first.
  return (
    <section className={css.group}>
      <div className={css.lock} inert={isLocked}>
        <h3>
          <Choice
            text="全程连续快速触发"
            value={page.RT开启}
            disabled={!isKnown}
            onChange={onStore(setIs全程连续快速触发RT)}
          />
        </h3>
        <TravelPair
          range={useStoreValue(travelRanges).sensitivity}
          press={{ text: '按下灵敏度', value: page.RT按下_当前值, onChange: onStore(changeRtPress) }}
          release={{ text: '抬起灵敏度', value: page.RT抬起_当前值, onChange: onStore(changeRtRelease) }}
          separate={{
            text: '单独设置抬起灵敏度',
            value: page.is单独设置按下抬起行程_RT,
            onChange: onStore(setIs单独设置RT按键再次按下触发和松开重置行程),
          }}
          disabled={isLocked || !page.RT开启}
          isKnown={isKnown}
        />
      </div>
      <StabilityButton />
    </section>
  )
}

/** A locked control lets the pointer through to the ground around it; the others, and their dialogs, need no keys. */
const askForKeys = ({ target }: PointerEvent) => {
  // Lights up the keyboard to ask for a selection; useTravelPage turns this off once a selected
  // key has a setting to show.
  if (!(target as Element).closest('button, dialog')) appStore.isHighlightKeyboard = true
}

/** When the selected keys act, and when they let go. */
export default function TravelSettingsPanel() {
  const page = useTravelPage()
  // Bound to the profile in view: when the profile changes, the value falls back to false and the
  // dialog closes.
  const [isDialogOpen, setDialogOpen] = useOnProfile(false)
  const hasKeys = useStoreValue(store => selectedKeys(store).length > 0)
  const isPreset = useStoreValue(hasPresetTravels)
  // A preset locks the controls even when keys are selected, since its travels are not set key by
  // key.
  const isLocked = isPreset || !hasKeys
  const hasTravels = useStoreValue(showsTravels)
  // Narrower than locked: with a preset on, selecting keys would not unlock anything, so a press
  // on the ground must not ask for them.
  const isEmpty = !isPreset && !hasKeys
  return (
    <div className={css.panel}>
      <SelectionBar />
      <div className={css.settings} onPointerDown={isEmpty ? askForKeys : undefined}>
        <div className={css.groups}>
          <div className={css.lock} inert={isLocked}>
            <TravelFigure page={page} hasTravels={hasTravels} onDeadZones={() => setDialogOpen(true)} />
            <TravelGroup page={page} hasTravels={hasTravels} />
          </div>
          <RapidTriggerGroup page={page} isKnown={!isEmpty} isLocked={isLocked} />
        </div>
      </div>
      {!page.autoSaveMode && (
        <footer>
          <StandardButton text={getString('应用')} disabled={isLocked} onClick={() => saveTravelPage(appStore)} />
        </footer>
      )}
      {isDialogOpen && <DeadZoneDialog onClose={() => setDialogOpen(false)} />}
    </div>
  )
}
