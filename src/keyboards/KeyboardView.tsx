import { useMemo, useRef } from 'react'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'
import { useStoreValue } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { appStore } from '@/store/app-store'
import { layoutOfDevice } from '@/store/keys/device-layout'
import { KeyboardKeys, type KeyboardUse } from './KeyboardKeys'
import css from './keyboard.module.css'

/** Larger than this, a compact keyboard looks like a toy. */
const MAX_SCALE = 1.5
const CASE_WIDTH = 14

/** The bare case, while the keys are not known. */
const emptyKeyboard = { width: 834, height: 279, layout: {} }

interface KeyboardViewProps extends KeyboardUse {
  /** Another keyboard than the one in view: it has no selection, and shows only what `look` tells. */
  info?: KeyMappingUiInfo
}

/**
 * A keyboard as large as its surroundings allow: the one in view, unless another is handed in. The page says what its
 * keys show and what can be done with them.
 */
export function KeyboardView({ info, ...use }: KeyboardViewProps) {
  const place = useRef<HTMLDivElement>(null)
  const room = useElementSize(place)
  const device = useStoreValue(store => store.getCurrentDeviceIdAddr())
  const matrix = useStoreValue(store => store.getCurrentDevice().defaultMatrix)
  const own = useMemo(() => layoutOfDevice(appStore.getCurrentDevice()) ?? emptyKeyboard, [device, matrix])
  const shown = info ?? own
  const [width, height] = [shown.width + 2 * CASE_WIDTH, shown.height + 2 * CASE_WIDTH]
  const scale = Math.min(room.width / width, room.height / height, MAX_SCALE)
  return (
    <div ref={place} className={css.place}>
      <div className={css.case} style={{ width, height, scale }}>
        <KeyboardKeys key={info ? 'foreign' : device} info={shown} isForeign={info !== undefined} use={use} />
      </div>
    </div>
  )
}
