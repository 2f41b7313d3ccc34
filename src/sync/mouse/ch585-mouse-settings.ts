import type { MouseProtocol } from '@/device/core/device-protocol'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import type { DJ } from '@/device/core/device-state-model'
import type { MouseAllParams } from '@/device/core/mouse-records'
import { effectOf, showMouseLight } from '../settings/light-settings'
import { isMagnetic, magneticButtonSettings } from './magnetic-buttons'
import {
  blockSetting,
  dpiSetting,
  type MouseProfiles,
  type MouseSettings,
  partsOf,
  placeIn,
  type Places,
} from './mouse-settings'
import type { AnySetting } from '../settings/setting-group'
import { fieldOf, SyncedSetting } from '../settings/synced-setting'

/** Milliseconds after which a mouse is asked about its new countdown. */
const COUNTDOWN_CHECK = 4000

/** What goes out with the parameter block; the rest of it only comes in. */
type Params = Pick<
  MouseAllParams,
  | 'profile'
  | 'debounce'
  | 'scrollUpTime'
  | 'sleepTime_24'
  | 'sleepTime_bt'
  | 'currentReportRate'
  | 'silentHeight'
  | 'lineRepair'
  | 'waveRepair'
  | 'motionSync'
  | '按键低延时'
>

const lightOf = (dev: MouseProtocol, dj: DJ) =>
  new SyncedSetting<DeviceLightSetting & { open: boolean }>({
    wanted() {
      const effect = effectOf(dj.light)
      return effect && { ...effect, open: dj.light.openLight }
    },
    show({ open, ...effect }) {
      dj.light.openLight = open
      showMouseLight(dj, effect)
    },
    read: () => dev.getMouseLightParam(),
    write: ({ open, ...effect }) => dev.setMouseLightParam(open, effect),
  })

const countdownOf = (dev: MouseProtocol, { deviceType, 鼠标设置: mouse }: DJ) =>
  fieldOf(
    () => mouse,
    'CountDown',
    async () => (deviceType.other?.isCountDown ? dev.getCountDown() : undefined),
    async seconds => {
      const isAccepted = await dev.setCountDown(seconds)
      if (isAccepted) setTimeout(() => void dev.getCountDown(), COUNTDOWN_CHECK)
      return isAccepted
    },
  )

const placesOf = (dj: DJ, profiles: MouseProfiles): Places<Params> => {
  const { general, sleepTime, mouse } = partsOf(dj)
  return {
    profile: profiles.place,
    debounce: placeIn(general, 'debounce'),
    scrollUpTime: placeIn(mouse, 'scrollUpTime'),
    sleepTime_24: placeIn(sleepTime, 'time_24'),
    sleepTime_bt: placeIn(sleepTime, 'time_bt'),
    currentReportRate: placeIn(general, 'reportRate'),
    silentHeight: placeIn(mouse, '静默高度挡位'),
    lineRepair: placeIn(mouse, '直线修正'),
    waveRepair: placeIn(mouse, '波纹修正'),
    motionSync: placeIn(mouse, '运动同步'),
    按键低延时: placeIn(mouse, '按键响应'),
  }
}

/** The parameter block. It tells more than it takes: `onTold` gets the whole of it. */
function paramBlock(dev: MouseProtocol, places: Places<Params>, onTold: (params?: MouseAllParams) => void) {
  /** The report rate of each profile, as it was chosen last. */
  let rates: number[] = []
  /** The rates as the mouse told them: some don't list what their user chooses on them. */
  let listed: number[] = []
  /** The rates of the profiles that were in use since the mouse came. */
  const used = new Map<number, number>()
  const block = blockSetting<Params>(places, {
    async read() {
      const params = await dev.getAllParams0()
      // At first, and after a reset, only the mouse knows.
      const isNew = places.profile.get() < 0
      const isNews = (rate: number, profile: number) => isNew || rate !== listed[profile]
      if (isNew) used.clear()
      if (params) {
        rates = params.listReportRate.map((rate, profile) => (isNews(rate, profile) ? rate : rates[profile]))
        listed = params.listReportRate
      }
      onTold(params)
      return params
    },
    async write(params) {
      const newRates = rates.with(params.profile, params.currentReportRate)
      const isAccepted = await dev.setAllParams0(
        params.profile,
        params.debounce,
        params.scrollUpTime,
        params.sleepTime_24,
        params.sleepTime_bt,
        params.currentReportRate,
        params.silentHeight,
        params.lineRepair,
        params.waveRepair,
        params.motionSync,
        newRates,
        params.按键低延时,
      )
      if (isAccepted) rates = newRates
      return isAccepted
    },
  })
  return {
    block,
    rateOf: (profile: number) => rates.at(profile),
    usedRates: used,
    keepRate(profile: number, chosen: number) {
      used.set(profile, chosen)
      rates = rates.map((rate, other) => (other === profile ? chosen : rate))
    },
  }
}

/** What is told with the parameter block, but set by commands of its own. */
function besideBlock(dev: MouseProtocol, dj: DJ, told: () => MouseAllParams | undefined): AnySetting[] {
  const mouse = () => dj.鼠标设置
  const frameRate = fieldOf(
    mouse,
    'FPS',
    async () => told()?.FPS20000,
    on => dev.setSNEDORFPS20000(on),
  )
  const angle = fieldOf(
    mouse,
    'ANGLE',
    async () => told()?.Angle_Tune ?? dev.getSNESOR_ANGLE(),
    value => dev.setSNESOR_ANGLE(value),
  )
  const fastRadio = fieldOf(
    mouse,
    '真8K',
    async () => told()?.真8K_24G,
    on => dev.set24G真8K(on),
  )
  return [frameRate, angle, fastRadio, ...(isMagnetic(dev) ? magneticButtonSettings(dev, dj, told) : [])]
}

/** The settings of CH585 mice and of their relatives with magnetic buttons. */
export function ch585Settings(dev: MouseProtocol, dj: DJ, profiles: MouseProfiles): MouseSettings {
  let told: MouseAllParams | undefined
  dj.鼠标设置.lacks = ['真8K']
  const { block, ...rates } = paramBlock(dev, placesOf(dj, profiles), params => {
    told = params
    const canBeFast = params?.真8K_24G !== undefined && dj.deviceType.reportRate === 8000
    if (params) dj.鼠标设置.lacks = canBeFast ? [] : ['真8K']
  })
  const toldWithIt = besideBlock(dev, dj, () => told)
  const light = dj.deviceType.lightLayout ? [lightOf(dev, dj)] : []
  const dpisOf = (profile: number) => dev.getDPI(profile)
  const dpi = dpiSetting(dj, {
    read: () => dpisOf(profiles.shown),
    write: (current, dpis) => dev.setDPI(profiles.shown, current, dpis),
  })
  const toldTogether = [block, ...toldWithIt]
  return {
    block,
    dpi,
    dpisOf,
    options: [...light, ...toldTogether, countdownOf(dev, dj)],
    toldTogether,
    changedBy: { 切灯效: light, 切换DPI: [dpi], 切换回报率: [block], 切配置: [block] },
    ...rates,
  }
}
