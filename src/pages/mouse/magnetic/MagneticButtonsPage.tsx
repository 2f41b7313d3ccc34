/*
 * Puts together the page for the magnetic main buttons: the picture with the levels on one side,
 * the tabs and the blocks that edit them on the other. The page owns the choice of left, right or
 * both and hands it to the picture and every block, so they all speak of the same buttons. The
 * levels themselves stay in the store, where the blocks read and write them.
 */
import { useLayoutEffect } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { useClosedUntil } from '@/kit/use-closed-until'
import { useOpenTab } from '@/kit/use-open-tab'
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

/**
 * Pairs a choice with the key of its text. Without "as const" both would widen to plain strings
 * and no longer fit ButtonChoice and getString.
 */
const tabs = [
  ['both', '鼠标磁轴_Tab全部左右'],
  ['left', '鼠标磁轴_Tab左键'],
  ['right', '鼠标磁轴_Tab右键'],
] as const

/** When the magnetic main buttons of a mouse act, and how their motors answer. */
export default function Mouse_磁轴设置() {
  const isBeingReset = useStoreValue(store => store.getCurrentDevice().isBeingReset)
  const [choice, setChoice] = useOpenTab<ButtonChoice>('magnetic buttons', 'both')
  // A factory reset is for both buttons.
  useLayoutEffect(() => {
    // Sets the tab directly, past choose, because this isn't a user's click. As a layout effect it
    // runs before the browser paints.
    if (isBeingReset) setChoice('both')
  }, [isBeingReset])
  const hasMotor = useStoreValue(store => store.getCurrentDevice().deviceType.supportHapticMotor)
  // Clicks on the tabs and in the picture both end here. What choose returns becomes the choice,
  // not the wish itself, so don't call setChoice with a clicked tab directly.
  const change = (wanted: ButtonChoice) => setChoice(choose(axisOf(appStore), wanted))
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
