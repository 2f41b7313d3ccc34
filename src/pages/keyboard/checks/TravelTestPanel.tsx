import { useEffect, useState } from 'react'
import { setFields } from '@/common/set-fields'
import { typedKeyOf } from '@/keyboards/typed-key'
import { useStoreValue } from '@/kit/render-hooks'
import { useKeyListener } from '@/kit/use-key-listener'
import { appStore } from '@/store/app-store'
import { 键 } from '@/store/page-states'
import { selectOnly, 取消选择 } from '@/store/keys/selection'
import { Choice } from '../travel/TravelPair'
import css from './checks.module.css'
import { KeyTest } from './KeyTest'
import { TravelGauge } from './TravelGauge'

/** How deep the pressed key is, as the keyboard measures it. */
function TravelTest() {
  // The keyboard that is tested: another one may be in view when the page closes.
  const [{ 磁轴 }] = useState(() => appStore.getCurrentDevice())
  const isOn = useStoreValue(() => 磁轴.模拟测试_是否开始)
  const change = (isOn: boolean) => void setFields(磁轴, { 模拟测试_是否开始: isOn, 模拟测试数值: 0 })
  useEffect(() => () => change(false), [])
  useKeyListener({
    enabled: isOn,
    onKeyDown: ({ code }) => selectOnly(appStore, typedKeyOf(appStore, code) ?? ''),
    additionalCleanup: () => 取消选择(appStore),
  })
  return (
    <section className={css.test}>
      <h3>
        <Choice text="行程测试" value={isOn} onChange={change} />
      </h3>
      <TravelGauge />
    </section>
  )
}

export default function TravelTestPanel() {
  useEffect(() => {
    取消选择(appStore)
    appStore.按键选择方式 = '单选'
    return () => {
      // Another page has settled by now how its keys are selected.
      if (appStore.current键盘设置页SubpageIndex === 键.磁轴设置) appStore.按键选择方式 = '拖选'
    }
  }, [])
  return (
    <div className={css.panel}>
      <TravelTest />
      <KeyTest />
    </div>
  )
}
