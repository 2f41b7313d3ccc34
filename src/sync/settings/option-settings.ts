import { setFields } from '@/common/set-fields'
import type { FnSystem } from '@/device/core/catalog-types'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import type { KeyboardOption, LedOptions } from '@/device/core/keyboard-settings'
import { fieldOf, SyncedSetting } from './synced-setting'

/** Companies whose keyboards tell that they save power, which their pages then show. */
const tellingPower = ['LORVISH', 'Mornavel']

const optionBlock = (dev: KeyboardProtocol, dj: DJ) =>
  new SyncedSetting<KeyboardOption>({
    isBlock: true,
    changedByHand: ['system', 'fnIndex'],
    wanted: () => ({
      防误触开关: dj.磁轴.防误触模式,
      RTStab: dj.磁轴.RTStab_value,
      WASDSwap: dj.磁轴.WASDSwap,
      system: dj.KB改键设置.当前Fn系统,
      fnIndex: dj.KB改键设置.当前Fn按键层,
    }),
    show({ 防误触开关: 防误触模式, RTStab: RTStab_value, WASDSwap, system, fnIndex }) {
      setFields(dj.磁轴, { 防误触模式, RTStab_value, WASDSwap })
      // A keyboard that is set to Android has no Fn layer to show; the block must still go back as it came.
      setFields(dj.KB改键设置, { 当前Fn系统: system as FnSystem, 当前Fn按键层: fnIndex })
    },
    read: () => dev.getKBOption(),
    // Some keyboards put an Fn key into the layer of the system that they are set to: those that wait go first.
    write: async option => option.system === dj.KB改键设置.显示Fn系统 && dev.setKBOption(option),
  })

/** Of the LED block only the lights' switch is the application's to change; the rest goes with it. */
const lightSwitch = (dev: KeyboardProtocol, dj: DJ) =>
  new SyncedSetting<Pick<LedOptions, 'ledOff'>>({
    isBlock: true,
    wanted: () => ({ ledOff: dj.其他设置.LED.ledOff }),
    show: ({ ledOff }) => void (dj.其他设置.LED.ledOff = ledOff),
    async read() {
      const block = await dev.getOldKBOption(0)
      if (block) dj.其他设置.LED = { ...block, ledOff: dj.其他设置.LED.ledOff }
      return block && { ledOff: block.ledOff }
    },
    write: () => dev.setOldKBOption(0, { ...dj.其他设置.LED }),
  })

const lowPowerMode = (dev: KeyboardProtocol, dj: DJ) => {
  const savesPower = async () => dev.getKbPowerSaveMode?.()
  return new SyncedSetting<boolean>({
    wanted: () => dj.其他设置.低功耗模式是否开启,
    show: on => void setFields(dj.其他设置, { 低功耗模式是否开启: on, 省电模式是否开启: on }),
    async read() {
      const { company, other } = dev.deviceType
      if (other?.isSupportLowPowerMode) return savesPower()
      if (tellingPower.includes(company)) dj.其他设置.省电模式是否开启 = (await savesPower()) ?? false
      return undefined
    },
    async write(on) {
      const isAccepted = (await dev.setKbPowerSaveMode?.(on)) ?? false
      if (isAccepted) dj.其他设置.省电模式是否开启 = on
      return isAccepted
    },
  })
}

/** The times of a keyboard that does not tell them, in seconds. */
const usualSleepTime = { time_bt: 120, time_24: 120, deepTime_bt: 1680, deepTime_24: 1680 }

/** Set by what goes to the keyboard under other names: `lightSwitch` and `lowPower`. */
type SetOtherwise = 'LED' | '低功耗模式是否开启' | '省电模式是否开启'

/** The settings of a keyboard that are neither keys nor lights. */
export function optionSettingsOf(dev: KeyboardProtocol, dj: DJ) {
  const other = () => dj.其他设置
  other().sleepTime = { ...usualSleepTime }
  return {
    block: optionBlock(dev, dj),
    sleepTime: fieldOf(
      other,
      'sleepTime',
      () => dev.getSleepTime(),
      times => dev.setSleepTime(times),
      { isBlock: true, hasUsualValues: true },
    ),
    reportRate: fieldOf(
      other,
      'reportRate',
      () => dev.getReportRate(),
      rate => dev.setReportRate(rate),
    ),
    autoOsen: fieldOf(
      other,
      'autoOsen',
      () => dev.getAutoOsen(),
      on => dev.setAutoOsen(on),
    ),
    debounce: fieldOf(
      other,
      'debounce',
      () => dev.getDeBounce(),
      value => dev.setDeBounce(value),
    ),
    sku: fieldOf(
      () => dj.sku,
      'skuValue',
      () => dev.getSku(),
      sku => dev.setSku(sku),
    ),
    preset: fieldOf(
      () => dj.磁轴,
      '磁轴键盘模式',
      async () => (dev.deviceType.magnetism ? dev.getKeyMagnetismMode() : undefined),
      mode => dev.setKeyMagnetismMode(mode),
    ),
    lightSwitch: lightSwitch(dev, dj),
    lowPower: lowPowerMode(dev, dj),
    // A setting that is missing here would never reach the keyboard.
  } satisfies Record<Exclude<keyof DJ['其他设置'], SetOtherwise>, unknown> & Record<string, unknown>
}
