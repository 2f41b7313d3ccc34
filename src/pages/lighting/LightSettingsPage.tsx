/*
 * Shows the light subpages that the store offers as tabs, with the panel of the current one below.
 * The chosen tab lives in the store, so a click writes it there and the page draws again from it.
 * Progress of a light write covers the page with a mask.
 */
import { type ComponentType, useLayoutEffect } from 'react'
import { PageLayout } from '@/kit/PageLayout'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { supportsPaintedLights } from '@/store/lights/light-support'
import { progressOfLights } from '@/store/lights/light-writes'
import { 灯 } from '@/store/page-states'
import { AiLightEffectEntryButton } from './ai/AiLightEffectEntryButton'
import { LightEffects } from './effects/LightEffects'
import { SideLight } from './effects/SideLight'
import { FrameEditor } from './painting/FrameEditor'
import { subpagesOf } from './subpages'
import { MyLightWorks } from './works/MyLightWorks'

const panels: Record<灯, ComponentType> = {
  [灯.灯光]: LightEffects,
  [灯.灯光编辑]: FrameEditor,
  [灯.灯带]: SideLight,
  [灯.我的作品]: MyLightWorks,
}

/**
 * A numeric enum also maps each number back to its name, and that name serves as the text key of
 * the tab.
 */
const titleOf = (subpage: 灯) => 灯[subpage] as keyof typeof 灯

export default function Page_灯光设置页() {
  const subpages = useStoreValue(subpagesOf)
  const wanted = useStoreValue(store => store.current灯光设置页SubpageIndex)
  const progress = useStoreValue(progressOfLights)
  const isPainted = useStoreValue(store => supportsPaintedLights(store.getCurrentDevice()))
  // The stored subpage may not be among those offered now; the first one then stands in, and the
  // store keeps its value.
  const current = subpages.includes(wanted) ? wanted : subpages[0]
  const Panel = panels[current]
  // Runs on leaving the page, so the next visit begins with `灯.灯光`.
  useLayoutEffect(() => () => void (appStore.current灯光设置页SubpageIndex = 灯.灯光), [])
  return (
    <PageLayout
      tabs={subpages.map(subpage => ({ key: `${subpage}`, title: getString(titleOf(subpage)) }))}
      currentTab={`${current}`}
      onTabChange={key => void (appStore.current灯光设置页SubpageIndex = Number(key))}
      showMask={progress !== undefined}
      maskProgress={progress}
      aside={isPainted && <AiLightEffectEntryButton />}
    >
      <Panel />
    </PageLayout>
  )
}
