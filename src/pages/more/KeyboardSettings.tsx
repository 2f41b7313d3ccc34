import { type ReactNode, useState } from 'react'
import { IntegerInput } from '@/kit/IntegerInput'
import { useStoreValue } from '@/kit/render-hooks'
import { SelectBox } from '@/kit/SelectBox'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString, type TextKey } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { reportRateOptionList } from '@/store/report-rates'
import css from './MorePage.module.css'
import { Question } from './Question'
import { quietButton } from './quiet-button'

const Setting = ({ name, hint, children }: { name: string; hint?: string; children: ReactNode }) => (
  <div className={css.setting}>
    <span>
      {name}
      {hint && <small>{hint}</small>}
    </span>
    {children}
  </div>
)

const deviceOf = (store: AppStore) => store.getCurrentDevice()!
const optionsOf = (store: AppStore) => deviceOf(store).deviceType.other ?? {}

function ReportRate() {
  const rates = useStoreValue(reportRateOptionList)
  const rate = useStoreValue(store => deviceOf(store).其他设置.reportRate)
  if (!rates.length) return null
  return (
    <Setting name={getString('回报率')}>
      <SelectBox
        label={getString('回报率')}
        value={rate}
        options={rates.map(id => ({ id, text: `${id} Hz` }))}
        onChange={chosen => void (deviceOf(appStore).其他设置.reportRate = chosen)}
      />
    </Setting>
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
        <Setting key={field} name={getString(name)}>
          <IntegerInput
            label={getString(name)}
            value={times[field]}
            unit={getString('秒')}
            width={150}
            {...range}
            onChange={seconds => void (deviceOf(appStore).其他设置.sleepTime[field] = seconds)}
          />
        </Setting>
      ),
  )
}

function Debounce() {
  const value = useStoreValue(store => deviceOf(store).其他设置.debounce)
  const { deBounce: max } = useStoreValue(optionsOf)
  if (!max) return null
  return (
    <Setting name={getString('按键去抖')} hint={getString('按键去抖说明')}>
      <IntegerInput
        label={getString('按键去抖')}
        value={value}
        min={1}
        max={max}
        width={150}
        onChange={chosen => void (deviceOf(appStore).其他设置.debounce = chosen)}
      />
    </Setting>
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
    <Setting name={getString('键盘配色')}>
      <SelectBox
        label={getString('键盘配色')}
        // A keyboard that was never told counts as the first.
        value={names[value - 1] ? value : 1}
        options={names.map((name, i) => ({ id: i + 1, text: getString(name) }))}
        onChange={chosen => void (deviceOf(appStore).sku.skuValue = chosen)}
      />
    </Setting>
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
    <Setting name={getString(name)} hint={getString(hint)}>
      <ToggleSwitch label={getString(name)} value={value} onChange={write} />
    </Setting>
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
          answer={getString('确认')}
          onClose={() => setAsking(false)}
          onConfirm={() => write(true)}
        />
      )}
    </>
  )
}

function FactoryReset() {
  const [isAsking, setAsking] = useState(false)
  const isRunning = useStoreValue(store => deviceOf(store).恢复默认状态事件 !== 'none_调用结束')
  return (
    <Setting name={getString('恢复出厂设置')} hint={getString('恢复出厂设置说明')}>
      <StandardButton
        text={isRunning ? getString('正在恢复') : getString('立即恢复')}
        disabled={isRunning}
        w={150}
        h={35}
        {...quietButton}
        onClick={() => setAsking(true)}
      />
      {isAsking && (
        <Question
          title={getString('恢复出厂设置')}
          text={getString('恢复出厂设置提示文本')}
          answer={getString('立即恢复')}
          onClose={() => setAsking(false)}
          onConfirm={() => 恢复出厂设置(appStore)}
        />
      )}
    </Setting>
  )
}

/** What a keyboard lets its user set besides keys, travels and lights. */
export function KeyboardSettings() {
  const isReading = useStoreValue(store => store.isReadingCurrentDevice)
  return (
    <section className={css.card} inert={isReading}>
      <SectionTitle text={getString('键盘')} />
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
      <FactoryReset />
    </section>
  )
}
