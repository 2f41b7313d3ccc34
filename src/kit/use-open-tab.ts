import { useLayoutEffect } from 'react'
import { appStore } from '@/store/app-store'
import { useStoreValue } from './render-hooks'

/** The tab that is open in a place of the page, first the given one. A device that comes back finds it open. */
export function useOpenTab<Tab extends number | string>(place: string, first: Tab): [Tab, (tab: Tab) => void] {
  const open = (tab: Tab) => void (appStore.openTabs[place] = tab)
  useLayoutEffect(() => () => void delete appStore.openTabs[place], [])
  return [useStoreValue(store => (store.openTabs[place] as Tab | undefined) ?? first), open]
}
