import { useLayoutEffect, useMemo } from 'react'
import { requestRedraw, useStoreValue } from '@/kit/render-hooks'
import { type AppStore, appStore } from '@/store/app-store'
import { configOfButton } from '@/store/mouse/mouse-picks'
import { beginPicks } from '@/store/keys/selection'
import { currentLayer, selectedButton } from '@/store/mouse/mouse-remap'
import { changeText, numberedName } from '../picture/ButtonSpot'
import { buttonsBeside, mouseLayoutPicture } from '../picture/mouse-layouts'

/** The buttons of the mouse in view: those on its picture, then those that have no place there. */
export function useMouseButtons() {
  const layout = useStoreValue(store => store.getCurrentDevice().deviceType.mouseLayout)
  const matrix = useStoreValue(store => store.getCurrentDevice().defaultMatrix)
  return useMemo(() => {
    const picture = mouseLayoutPicture(layout, matrix)
    return { onPicture: picture.mouselayout, beside: buttonsBeside(picture, matrix ?? []), picture }
  }, [layout, matrix])
}

/** The selected button's name, and what it does instead of its own function. */
export function useSelectedButton(): { name: string; change?: string } | undefined {
  const { onPicture, beside } = useMouseButtons()
  const selected = useStoreValue(selectedButton)
  const configs = useStoreValue(store => currentLayer(store)?.configs) ?? []
  const button = [...onPicture, ...beside].find(
    ({ value, index }) => value === selected?.original && index === selected.index,
  )
  return button && { name: numberedName(button), change: changeText(button, configs) }
}

/** Lets the picks of a tab begin with what the selected button does, also where that changes with the profile. */
export function usePicksOfButton(show: (store: AppStore) => void): void {
  const selected = useStoreValue(selectedButton)
  const config = useStoreValue(configOfButton)
  useLayoutEffect(() => {
    beginPicks(appStore, { selected, config }, show)
    requestRedraw()
  }, [selected, config])
  useLayoutEffect(() => () => void (appStore.shownPicks = undefined), [])
}
