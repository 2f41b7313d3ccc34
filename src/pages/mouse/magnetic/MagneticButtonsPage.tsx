import { useState } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { ReadButton } from '../ReadButton'
import settings from '../settings.module.css'
import { afterClick, type ButtonChoice, choose } from './button-levels'
import { ButtonsPicture } from './ButtonsPicture'
import { axisOf } from './LevelsBlock'
import css from './magnetic.module.css'
import { HapticBlock, RapidTriggerBlock } from './MoreBlocks'
import { TravelBlock } from './TravelBlock'

const tabs = [
  ['both', '鼠标磁轴_Tab全部左右'],
  ['left', '鼠标磁轴_Tab左键'],
  ['right', '鼠标磁轴_Tab右键'],
] as const

/** When the magnetic main buttons of a mouse act, and how their motors answer. */
export default function Mouse_磁轴设置() {
  const reset = useStoreValue(store => store.getCurrentDevice().恢复默认状态事件)
  const [chosen, setChosen] = useState({ choice: 'both' as ButtonChoice, reset })
  // A factory reset is for both buttons.
  if (chosen.reset !== reset) setChosen({ choice: 'both', reset })
  const { choice } = chosen
  const hasMotor = useStoreValue(store => store.getCurrentDevice().deviceType.supportHapticMotor)
  const change = (wanted: ButtonChoice) => setChosen({ choice: choose(axisOf(appStore), wanted), reset })
  return (
    <div className={settings.page}>
      <section className={css.mouse}>
        <ButtonsPicture choice={choice} onClick={side => change(afterClick(choice, side))} />
        <ReadButton text={getString('鼠标磁轴_读取当前配置')} />
      </section>
      <section className={settings.panel}>
        <div role="tablist" className={settings.tabs}>
          {tabs.map(([tab, text]) => (
            <UnderlineTab key={tab} text={getString(text)} isCurrent={tab === choice} onClick={() => change(tab)} />
          ))}
        </div>
        <div className={css.blocks} {...useClosedUntil()}>
          <TravelBlock choice={choice} />
          <RapidTriggerBlock choice={choice} />
          {hasMotor && <HapticBlock choice={choice} />}
        </div>
      </section>
    </div>
  )
}
