import { useMemo, useRef } from 'react'
import type { KeyConfig } from '@/device/core/key-config'
import { useStoreValue } from '@/kit/render-hooks'
import { useElementSize } from '@/kit/use-element-size'
import { ButtonSpot, coloursOf } from './ButtonSpot'
import { type HotSpot, mouseLayoutPicture } from './mouse-layouts'
import css from './picture.module.css'

interface MouseButtonPictureProps {
  /** The name that the catalog has for the mouse's looks. */
  layout?: string
  /** What the buttons do on the profile in view. */
  configs?: KeyConfig[]
  /** The selected button, of several with one code the one with this `index`. */
  value?: number | null
  index?: number
  /** Several selected buttons, in place of one. */
  values?: number[]
  /** Whether the buttons can be seen and clicked. */
  isLight?: boolean
  onClick?: (spot: HotSpot) => void
}

/** The mouse in view, as large as its surroundings allow. */
export function MouseButtonPicture({ layout, configs = [], isLight, onClick, ...selected }: MouseButtonPictureProps) {
  const place = useRef<HTMLDivElement>(null)
  const room = useElementSize(place)
  const matrix = useStoreValue(store => store.getCurrentDevice().defaultMatrix)
  const picture = useMemo(() => mouseLayoutPicture(layout, matrix), [layout, matrix])
  const { mouse_w: width, mouse_h: height, radius, size } = picture
  const scale = Math.min(room.width / width, room.height / height)
  const isSelected = ({ value, index }: HotSpot) =>
    selected.values?.includes(value) ?? (value === selected.value && index === (selected.index ?? 0))
  return (
    <div ref={place} className={css.place}>
      <div className={css.mouse} style={{ width, height, scale, fontSize: size, ...coloursOf(picture) }}>
        <img src={picture.mouse_url} alt="" draggable={false} />
        {isLight &&
          picture.mouselayout.map(spot => (
            <ButtonSpot
              key={spot.order}
              spot={spot}
              configs={configs}
              isSelected={isSelected(spot)}
              onClick={() => onClick?.(spot)}
              style={{ left: spot.x, top: spot.y, width: radius, height: radius }}
            />
          ))}
      </div>
    </div>
  )
}
