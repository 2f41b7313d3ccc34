import { useState } from 'react'
import { foreign } from '@/common/foreign-text'
import { IntegerInput } from '@/kit/IntegerInput'
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { SettingRow } from '@/kit/SettingRow'
import { SectionTitle } from '@/kit/Texts'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString, type TextKey } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { reportRateOptionList } from '@/store/report-rates'
import { isTakingPictures } from '@/store/taking-pictures'
import { FactoryReset } from './FactoryReset'
import css from './MorePage.module.css'
import { Question } from '@/kit/Question'

const deviceOf = (store: AppStore) => store.getCurrentDevice()
const optionsOf = (store: AppStore) => deviceOf(store).deviceType.other ?? {}

function ReportRate() {
  const rates = useStoreValue(reportRateOptionList)
  const rate = useStoreValue(store => deviceOf(store).其他设置.reportRate)
  if (!rates.length) return null
  return (
    <SettingRow name={getString('回报率')}>
      <SelectBox
        label={getString('回报率')}
        value={rate}
        options={rates.map(id => ({ id, text: `${id} Hz` }))}
        onChange={chosen => void (deviceOf(appStore).其他设置.reportRate = chosen)}
      />
    </SettingRow>
  )
}

/** Only keyboards that also work without their cable sleep. */
function SleepTimes() {
  const times = useStoreValue(store => deviceOf(store).其他设置.sleepTime)
  const { sleep24, sleepBT } = useStoreValue(optionsOf)
  const settings = [
    { field: 'time_24', name: '2.4G休眠时间', range: sleep24?.sleep },
    { field: 'time_bt', name: '蓝牙休眠时间', range: sleepBT?.sleep },
    { field: 'deepTime_bt', name: '蓝牙深度休眠时间', range: sleepBT?.deep },
  ] as const
  return settings.map(
    ({ field, name, range }) =>
      range && (
        <SettingRow key={field} name={getString(name)}>
          <IntegerInput
            label={getString(name)}
            value={times[field]}
            unit={getString('秒')}
            width={150}
            {...range}
            onChange={seconds => void (deviceOf(appStore).其他设置.sleepTime[field] = seconds)}
          />
        </SettingRow>
      ),
  )
}

function Debounce() {
  const value = useStoreValue(store => deviceOf(store).其他设置.debounce)
  const { deBounce: max } = useStoreValue(optionsOf)
  if (!max) return null
  return (
    <SettingRow name={getString('按键去抖')} hint={getString('按键去抖说明')}>
      <IntegerInput
        label={getString('按键去抖')}
        value={value}
        min={1}
        max={max}
        width={150}
        onChange={chosen => void (deviceOf(appStore).其他设置.debounce = chosen)}
      />
    </SettingRow>
  )
}

function Colourway() {
  const value = useStoreValue(store => deviceOf(store).sku.skuValue)
  const names = useStoreValue(store => {
    const { skuCount, skuToText } = deviceOf(store).sku
    return Array.from({ length: skuCount }, (_, i) => skuToText(i + 1))
  })
  if (!names.length) return null
  return (
    <SettingRow name={getString('键盘配色')}>
      <SelectBox
        label={getString('键盘配色')}
        // A keyboard that was never told counts as the first.
        value={names[value - 1] ? value : 1}
        options={names.map((name, i) => ({ id: i + 1, text: getString(foreign(name)) }))}
        onChange={chosen => void (deviceOf(appStore).sku.skuValue = chosen)}
      />
    </SettingRow>
  )
}

interface SwitchProps {
  name: TextKey
  hint: TextKey
  read: (store: AppStore) => boolean
  write: (on: boolean) => void
}

function Switch({ name, hint, read, write }: SwitchProps) {
  const value = useStoreValue(read)
  return (
    <SettingRow name={getString(name)} hint={getString(hint)}>
      <ToggleSwitch label={getString(name)} value={value} onChange={write} />
    </SettingRow>
  )
}

/** It slows the keyboard down, so its user is asked first. */
function LowPowerMode() {
  const [isAsking, setAsking] = useState(false)
  const { isSupportLowPowerMode } = useStoreValue(optionsOf)
  if (!isSupportLowPowerMode) return null
  const write = (on: boolean) => void (deviceOf(appStore).其他设置.低功耗模式是否开启 = on)
  return (
    <>
      <Switch
        name="低功耗模式"
        hint="低功耗模式说明"
        read={store => deviceOf(store).其他设置.低功耗模式是否开启}
        write={on => (on ? setAsking(true) : write(false))}
      />
      {isAsking && (
        <Question
          title={getString('低功耗模式')}
          text={getString('低功耗模式提示文本')}
          answer={getString('确定')}
          onClose={() => setAsking(false)}
          onConfirm={() => write(true)}
        />
      )}
    </>
  )
}

function KeyboardReset() {
  const isWaiting = useStoreValue(
    store => deviceOf(store).恢复默认状态事件 === 'start_开始调用' && isTakingPictures(deviceOf(store)),
  )
  const hint = isWaiting ? '正在向设备写入图片，完成后开始' : '恢复出厂设置说明'
  return <FactoryReset hint={hint} question="恢复出厂设置提示文本" />
}

/** What a keyboard lets its user set besides keys, travels and lights. */
export function KeyboardSettings() {
  return (
    <section className={css.card}>
      <SectionTitle text={getString('键盘')} />
      <div {...useClosedUntil()}>
        <ReportRate />
        <SleepTimes />
        <Debounce />
        <Colourway />
        <Switch
          name="自动识别系统"
          hint="自动识别系统说明"
          read={store => deviceOf(store).其他设置.autoOsen}
          write={on => void (deviceOf(appStore).其他设置.autoOsen = on)}
        />
        <Switch
          name="防误触保护"
          hint="防误触模式说明"
          read={store => deviceOf(store).磁轴.防误触模式}
          write={on => void (deviceOf(appStore).磁轴.防误触模式 = on)}
        />
        <LowPowerMode />
      </div>
      <KeyboardReset />
    </section>
  )
}
