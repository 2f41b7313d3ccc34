/*
 * Offers what the current device's screen can do, with a control shown only where the device type
 * and its screen description allow it; clearing is always offered. Most controls send a request
 * through askScreen and are disabled while the store reports the screen as busy. The switch for
 * system information changes the store instead, and the carousel settings stay in local state
 * until they are sent.
 */
import { useState } from 'react'
import type { WeatherEntry } from '@/device/core/keyboard-settings'
import { tell } from '@/device/core/subjects'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import { Question } from '@/kit/Question'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton, SvgStateButton } from '@/kit/StateButton'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { askScreen, isScreenBusy } from '@/store/screen/screen-writes'
import { enableSystemInfoSync } from '@/store/screen/system-info'
import css from '../panel.module.css'
import { WeatherDialog } from './WeatherDialog'

/** What the screen in view can do besides showing pictures. */
function functionsOf(store: AppStore) {
  const { type, other } = store.getCurrentDevice().deviceType
  // A device without a screen description gets an empty object, so its flags come out falsy and
  // their controls are left out.
  const { date, canSwitchLanguage, canSyncSystemInfo, canSwitchMenu } = other?.screen ?? {}
  // The clock alone ignores the device type. Weather, language and figures need a keyboard, the
  // carousel menu anything but one.
  const isKeyboard = type === 'keyboard'
  return {
    clock: date,
    weather: isKeyboard && date,
    language: isKeyboard && canSwitchLanguage,
    figures: isKeyboard && canSyncSystemInfo && store.isUseIotSDK,
    menu: !isKeyboard && canSwitchMenu,
  }
}

function WeatherButton({ isBusy }: { isBusy: boolean }) {
  const [isOpen, setOpen] = useState(false)
  const send = (weatherInfo: WeatherEntry[], isFahrenheit: boolean) => {
    const unit = isFahrenheit ? 'fahrenheit' : 'celsius'
    const isAsked = askScreen(appStore.getCurrentDevice(), '同步天气事件', {
      weatherSyncParams: { weatherInfo, unit },
    })
    // The dialog closes only when the request was accepted. Otherwise it stays open with what was
    // typed, and the user can confirm again.
    if (isAsked) setOpen(false)
    else tell('info', '请稍候')
  }
  return (
    <>
      <SvgStateButton type="选项" text={getString('同步天气')} disabled={isBusy} onClick={() => setOpen(true)} />
      {isOpen && <WeatherDialog showUnitSelector onClose={() => setOpen(false)} onConfirm={send} />}
    </>
  )
}

function SystemFigures() {
  const isOn = useStoreValue(store => store.getCurrentDevice().屏幕设置.是否开启系统信息同步)
  // Switching on goes through a store function, while switching off just clears the field. The
  // switch shows the stored value, not the one that was just clicked.
  const change = (on: boolean) => {
    if (on) enableSystemInfoSync(appStore)
    else appStore.getCurrentDevice().屏幕设置.是否开启系统信息同步 = false
  }
  return (
    <label className={css.row}>
      {getString('同步系统信息')}
      <ToggleSwitch value={isOn} onChange={change} />
    </label>
  )
}

/**
 * Limits of the carousel interval, in seconds.
 */
const times = { min: 1, max: 255 }

/**
 * Nobody can read it back: what is chosen here goes to the receiver with a button. Without that it is forgotten with the
 * page, which would else show it as if the receiver had it.
 */
function TakingTurns({ isBusy }: { isBusy: boolean }) {
  // The initialiser runs only on mounting, so later changes in the store don't reach this copy.
  // For another device the component has to be mounted anew, which the key given by
  // ScreenFunctions does.
  const [screenMenu, setMenu] = useState(() => appStore.getCurrentDevice().屏幕设置.screenMenu)
  const { menu, time } = screenMenu
  // Merges one field into the latest state: a choice of { time: 20 } leaves the switch as it was.
  // The inner menu is the whole settings object, not the switch.
  const change = (choice: Partial<typeof screenMenu>) => setMenu(menu => ({ ...menu, ...choice }))
  return (
    <>
      <label className={css.row}>
        {getString('屏幕内容轮播')}
        <ToggleSwitch value={menu} onChange={menu => change({ menu })} />
      </label>
      <label className={css.row}>
        {getString('轮播间隔')}
        <span>
          <NumberStepperInput
            label={getString('轮播间隔')}
            value={time}
            range={times}
            disabled={!menu}
            onChange={time => change({ time })}
          />{' '}
          {getString('秒')}
        </span>
      </label>
      <StandardButton
        text={getString('应用轮播设置')}
        disabled={isBusy}
        onClick={() => askScreen(appStore.getCurrentDevice(), '写入屏幕播放事件', { screenMenu })}
      />
    </>
  )
}

/** Not to be mistaken for the button that clears the board. */
function ClearButton({ isBusy }: { isBusy: boolean }) {
  const [isAsking, setAsking] = useState(false)
  const name = getString('清除屏幕')
  // Runs only after the question is confirmed. The message appears when askScreen returns
  // something falsy, meaning that the request wasn't taken.
  const clear = () => askScreen(appStore.getCurrentDevice(), '清除屏幕事件') || tell('info', '请稍候')
  return (
    <>
      <SvgStateButton type="选项" text={name} disabled={isBusy} onClick={() => setAsking(true)} />
      {isAsking && (
        <Question
          title={name}
          text={getString('设备上的所有图片都将被删除，无法恢复。最长需要一分钟')}
          answer={name}
          onClose={() => setAsking(false)}
          onConfirm={clear}
        />
      )}
    </>
  )
}

/** What a button asks of the screen, by its text. */
const jobs = { 同步时间: '同步时间事件', 切换语言: '中英切换开关事件' } as const

export function ScreenFunctions() {
  const can = useStoreValue(functionsOf)
  const isBusy = useStoreValue(store => isScreenBusy(store.getCurrentDevice()))
  // Serves as the key of TakingTurns, so that unsent choices for one device don't carry over to
  // the next.
  const device = useStoreValue(store => store.getCurrentDeviceIdAddr())
  // The text is both the label and the key into jobs, and its type admits only texts that have an
  // event there.
  const job = (text: keyof typeof jobs) => (
    <SvgStateButton
      type="选项"
      text={getString(text)}
      disabled={isBusy}
      onClick={() => askScreen(appStore.getCurrentDevice(), jobs[text])}
    />
  )
  return (
    <section className={css.part} aria-label={getString('屏幕功能')}>
      <div className={css.buttons}>
        {can.clock && job('同步时间')}
        {can.weather && <WeatherButton isBusy={isBusy} />}
        {can.language && job('切换语言')}
        <ClearButton isBusy={isBusy} />
      </div>
      {can.figures && <SystemFigures />}
      {can.menu && <TakingTurns key={device} isBusy={isBusy} />}
    </section>
  )
}
