import { useLayoutEffect, useMemo, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { appStore } from '@/store/app-store'
import { prepareKeyMarks } from '@/store/selection'
import { layoutOfDevice } from './device-layout'
import { leaveKey } from './key-pointer'
import type { KeyboardViewType } from './key-view'
import { KeyboardKeys } from './KeyboardKeys'
import css from './keyboard.module.css'

/** Larger than this, a compact keyboard looks like a toy. */
const MAX_SCALE = 1.5
const CASE_WIDTH = 14

/** The bare case, while the keys are not known. */
const emptyKeyboard = { width: 834, height: 279, layout: {} }

/** The current device's keyboard, as large as its surroundings allow. */
export function KeyboardView({ type = 'keyMappings' }: { type?: KeyboardViewType }) {
  const place = useRef<HTMLDivElement>(null)
  const room = useElementSize(place)
  const device = useStoreValue(store => store.getCurrentDeviceIdAddr())
  const matrix = useStoreValue(store => store.getCurrentDevice()?.defaultMatrix)
  const info = useMemo(() => {
    prepareKeyMarks(appStore)
    return layoutOfDevice(appStore.getCurrentDevice()!) ?? emptyKeyboard
  }, [device, matrix])
  useLayoutEffect(() => leaveKey, [device, matrix])
  const [width, height] = [info.width + 2 * CASE_WIDTH, info.height + 2 * CASE_WIDTH]
  const scale = Math.min(room.width / width, room.height / height, MAX_SCALE)
  return (
    <div ref={place} className={css.place}>
      <div className={css.case} style={{ width, height, scale }}>
        <KeyboardKeys key={device} type={type} {...info} />
      </div>
    </div>
  )
}
