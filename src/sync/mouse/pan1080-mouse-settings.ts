/*
 * Connects the record of a PAN1080 mouse with the commands that read and write it. Most options
 * and the light travel in one block, so each write sends the last block known with only its own
 * part replaced. The light is not asked for by itself but taken from the last answer to the block,
 * which therefore has to be read first. DPI stages and the countdown have commands of their own.
 */
import type { Pan1080MouseProtocol } from '@/device/core/device-protocol'
import type { DeviceLightSetting, SleepTimeSetting } from '@/device/core/device-settings'
import type { DJ } from '@/device/core/device-state-model'
import type { MouseOptionRecord } from '@/device/core/mouse-records'
import { effectOf, showMouseLight } from '../settings/light-settings'
import {
  blockSetting,
  dpiSetting,
  type MouseProfiles,
  type MouseSettings,
  partsOf,
  placeIn,
  type Places,
} from './mouse-settings'
import { fieldOf, SyncedSetting } from '../settings/synced-setting'

/** What the record has of the option block, besides the light. */
interface Options extends SleepTimeSetting {
  profile: number
  currentReportRate: number
  debounce: number
  /**
   * The opposite of what the record keeps: openLight true is lightOff false, and placesOf turns it
   * round in both directions.
   */
  lightOff: boolean
  wheelToButton: number
  liftCutOff: number
  angelSnap: boolean
  smooth: boolean
  xSensitivity: number
  ySensitivity: number
  FPS: boolean
}

const placesOf = (dj: DJ, profiles: MouseProfiles): Places<Options> => {
  const { general, sleepTime, mouse } = partsOf(dj)
  return {
    profile: profiles.place,
    currentReportRate: placeIn(general, 'reportRate'),
    debounce: placeIn(general, 'debounce'),
    time_24: placeIn(sleepTime, 'time_24'),
    time_bt: placeIn(sleepTime, 'time_bt'),
    deepTime_24: placeIn(sleepTime, 'deepTime_24'),
    deepTime_bt: placeIn(sleepTime, 'deepTime_bt'),
    wheelToButton: placeIn(mouse, 'scrollUpTime'),
    liftCutOff: placeIn(mouse, '静默高度挡位'),
    angelSnap: placeIn(mouse, '直线修正'),
    smooth: placeIn(mouse, '波纹修正'),
    xSensitivity: placeIn(mouse, 'XSensitivity'),
    ySensitivity: placeIn(mouse, 'YSensitivity'),
    FPS: placeIn(mouse, 'FPS'),
    lightOff: { get: () => !dj.light.openLight, set: isOff => void (dj.light.openLight = !isOff) },
  }
}

/**
 * Options that the answer does not have get a plain value, so that each field can be compared and
 * shown: false, 0, or 1 for the two sensitivities.
 */
const optionsOf = ({ profile, currentReportRate, debounce, sleep, mp }: MouseOptionRecord): Options => ({
  profile,
  currentReportRate,
  debounce,
  ...sleep,
  lightOff: mp.lightOff ?? false,
  wheelToButton: mp.wheelToButton ?? 0,
  liftCutOff: mp.liftCutOff ?? 0,
  angelSnap: mp.angelSnap ?? false,
  smooth: mp.smooth ?? false,
  xSensitivity: mp.xSensitivity ?? 1,
  ySensitivity: mp.ySensitivity ?? 1,
  FPS: mp.FPS ?? false,
})

const withOptions = (block: MouseOptionRecord, options: Options): MouseOptionRecord => {
  // Whatever is not named here ends up in mp. A new option that belongs elsewhere in the block
  // must be taken out on this line.
  const { profile, currentReportRate, debounce, time_24, time_bt, deepTime_24, deepTime_bt, ...behaviour } = options
  const sleep = { time_24, time_bt, deepTime_24, deepTime_bt }
  // The old values are spread first and the options over them, so fields that Options does not
  // know stay as they came.
  return { ...block, profile, currentReportRate, debounce, sleep, mp: { ...block.mp, ...behaviour } }
}

/** The settings of PAN1080 mice. Nearly all are in one block, in which goes back as it came what no page sets. */
export function pan1080Settings(dev: Pan1080MouseProtocol, dj: DJ, profiles: MouseProfiles): MouseSettings {
  // None of the three has a place in placesOf.
  dj.鼠标设置.lacks = ['运动同步', 'ANGLE', '真8K']
  // The block that writes start from: the last one told or accepted.
  let held: MouseOptionRecord | undefined
  /** The last answer, or nothing when there was none. */
  let told: MouseOptionRecord | undefined
  // Without a block there is nothing to start from: nothing is sent, and the result is false. A
  // refused block is not kept, or the next write would build on values that the mouse never took.
  const write = async (block: MouseOptionRecord | undefined) => {
    const isAccepted = block !== undefined && (await dev.setMouseOption0(block))
    if (isAccepted) held = block
    return isAccepted
  }
  const block = blockSetting<Options>(placesOf(dj, profiles), {
    async read() {
      told = await dev.getMouseOption0()
      // A failed read clears the last answer but not the block to start from.
      held = told ?? held
      return told && optionsOf(told)
    },
    write: async options => write(held && withOptions(held, options)),
  })
  const light = new SyncedSetting<DeviceLightSetting>({
    wanted: () => effectOf(dj.light),
    show: effect => showMouseLight(dj, effect),
    read: async () => told?.light,
    async write(effect) {
      // What else is in the block would go back with it.
      if (block.mayHaveChanged && !(await block.read())) return false
      // Built after the read above, which may have replaced the held block.
      return write(held && { ...held, light: effect })
    },
  })
  const dpisOf = (profile: number) => dev.getMouseOption1(profile)
  const dpi = dpiSetting(dj, {
    // The profile is looked up at each call, so it is the one in view at that moment.
    read: () => dpisOf(profiles.shown),
    write: (current, dpis) => dev.setMouseOption1(profiles.shown, current, dpis),
  })
  // Without the flag in the catalog the mouse is not asked, and the value counts as not told.
  const countdown = fieldOf(
    () => dj.鼠标设置,
    'CountDown',
    async () => (dj.deviceType.other?.isCountDown ? dev.getCountDown() : undefined),
    seconds => dev.setCountDown(seconds),
  )
  const toldTogether = [block, light]
  return {
    block,
    dpi,
    dpisOf,
    options: [...toldTogether, countdown],
    toldTogether,
    changedBy: { 切灯效: [light], 切换DPI: [dpi], 切换回报率: [block], 切配置: [block] },
    // No report rate can be given for a profile by itself.
    rateOf: () => undefined,
  }
}
