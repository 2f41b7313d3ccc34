/*
 * Shows the community page: tabs that suit the device in view, with the shared works of the chosen
 * one below. The chosen tab lives in useOpenTab and is copied to the store, from which
 * firstCommunityTab works out where to start.
 */
import { PageLayout } from '@/kit/PageLayout'
import { useStoreValue } from '@/kit/render-hooks'
import { useOpenTab } from '@/kit/use-open-tab'
import { getString, type TextKey } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { communityTabsOf, firstCommunityTab } from '@/store/community-tabs'
import { progressOfLights } from '@/store/lights/light-writes'
import { 社区 } from '@/store/page-states'
import { SharedWorks } from './SharedWorks'

/** Pictures on their way to the device cover the tab whose works they are. On a screen they take minutes. */
function progressOn(tab: 社区, store: AppStore): number | undefined {
  if (tab === 社区.灯效分享) return progressOfLights(store)
  const { 写入事件, state } = store.getCurrentDevice().屏幕设置
  // Undefined means no mask at all, while 0 already covers the tab: a write that has begun but
  // isn't in its running state shows an empty bar.
  if (tab !== 社区.动画分享 || 写入事件 === 'none_调用结束') return undefined
  return 写入事件 === 'ing_调用中' ? state.progress : 0
}

const titles: Record<社区, TextKey> = {
  [社区.灯效分享]: '灯效分享',
  [社区.动画分享]: '动画分享',
  [社区.配置分享]: '配置分享',
  [社区.宏分享]: '社区宏分享',
}

/** Works of other users for the device in view. */
export default function Page_社区分享() {
  const tabs = useStoreValue(store => communityTabsOf(store.getCurrentDevice()))
  const first = useStoreValue(store => firstCommunityTab(store.getCurrentDevice(), store.current社区分享SubpageIndex))
  const [chosen, choose] = useOpenTab<社区>('community', first)
  const progress = useStoreValue(store => progressOn(chosen, store))
  // Tab keys are strings and the enum is numeric, so the key is turned back into a number before
  // it is kept.
  const pick = (key: string) => {
    choose(Number(key))
    appStore.current社区分享SubpageIndex = Number(key)
  }
  return (
    <PageLayout
      tabs={tabs.map(tab => ({ key: `${tab}`, title: getString(titles[tab]) }))}
      currentTab={`${chosen}`}
      onTabChange={pick}
      overflow="hidden"
      showMask={progress !== undefined}
      maskProgress={progress}
    >
      <SharedWorks key={chosen} tab={chosen} />
    </PageLayout>
  )
}
