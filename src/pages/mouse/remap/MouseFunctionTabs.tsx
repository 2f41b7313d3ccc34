/*
 * Shows one panel at a time under a row of tabs. The current tab lies in the store, where open
 * writes it, and panels gives the component to draw for it. Since the panels are different
 * components, a change of tab unmounts the old one and runs the cleanups of its effects.
 */
import { type ComponentType, useEffect } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { getString } from '@/languages/strings'
import { MacroPanel } from '@/pages/macros/MacroPanel'
import { appStore } from '@/store/app-store'
import { mayHold } from '@/store/mouse/mouse-picks'
import type { 鼠标功能页 } from '@/store/mouse/mouse-remap-state'
import { RecoilPanel } from '../recoil/RecoilPanel'
import { ComboPanel } from './ComboPanel'
import { FunctionPanel } from './FunctionPanel'
import { MouseForm } from './MouseForm'
import { OtherPanel } from './OtherPanel'
import css from './remap.module.css'

/**
 * Made once here, since a component created during rendering would be mounted anew each time. Only
 * 按下播放 depends on mayHold; the other modes are allowed.
 */
const MouseMacroPanel = () => <MacroPanel Form={MouseForm} mayPlay={mode => mode !== '按下播放' || mayHold(appStore)} />

/**
 * The order of these entries is also the order of the tabs.
 */
const panels: Record<鼠标功能页, ComponentType> = {
  组合键: ComboPanel,
  宏设置: MouseMacroPanel,
  压枪: RecoilPanel,
  功能: FunctionPanel,
  其他: OtherPanel,
}

const open = (tab: 鼠标功能页) => void (appStore.state_鼠标改键.当前选择鼠标功能 = tab)

/** The kinds of functions that a button can take. */
export function MouseFunctionTabs() {
  const hasRecoil = useStoreValue(store => Boolean(store.getCurrentDevice().deviceType.other?.hasRecoilControl))
  const current = useStoreValue(store => store.state_鼠标改键.当前选择鼠标功能)
  // The tab lies in the store and would otherwise still be chosen at the next visit.
  useEffect(() => () => open('组合键'), [])
  const tabs = (Object.keys(panels) as 鼠标功能页[]).filter(tab => hasRecoil || tab !== '压枪')
  const Panel = panels[current]
  return (
    <div className={css.card}>
      <div role="tablist" className={css.tabs}>
        {tabs.map(tab => (
          <UnderlineTab
            key={tab}
            text={getString(tab)}
            isCurrent={tab === current}
            indicatorHeight={4}
            onClick={() => open(tab)}
          />
        ))}
      </div>
      <div className={css.panel}>
        <Panel />
      </div>
    </div>
  )
}
