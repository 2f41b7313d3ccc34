import { memo, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import type { KeyMappingUiInfo, LayoutEntry } from '@/keys/layout/keyboard-layout'
import { drawKey, drawKnobSegment } from './key-drawing'
import { keyPointerHandlers } from './key-pointer'
import { type KeyboardViewType, keyViewOf } from './key-view'
import css from './keyboard.module.css'

interface KeyProps {
  code: string
  entry: LayoutEntry
  /** Which part of a knob the key is. */
  segment: number
  type: KeyboardViewType
}

const Key = memo(({ code, entry, segment, type }: KeyProps) => {
  const ref = useRef<HTMLDivElement>(null)
  const view = useStoreValue(store => keyViewOf(store, code, entry, type))
  useFigmaWidget({
    ref,
    onInit: host => (entry.type === 'knob' ? drawKnobSegment(host, segment) : drawKey(host, entry)),
    onRefresh: draw => draw(view),
  })
  const { x, y, width, height } = entry
  return (
    <div
      ref={ref}
      className={css.key}
      data-key={code}
      aria-disabled={!view.isReachable}
      style={{ left: x, top: y, width, height }}
    />
  )
})

/**
 * The keyboard as its layout table places the keys, with what each one does, its switch and its travels. A knob's
 * segments take their sides from the device, whose list has left, press and right for each knob.
 */
export function KeyMappingsRtKeyboard({ layout, width, height, type }: KeyMappingUiInfo & { type: KeyboardViewType }) {
  const knobKeys = useStoreValue(store => store.getCurrentDevice()?.deviceType.other?.knobKeyCodes ?? [])
  const entries = Object.entries(layout).filter(([code, { type }]) => type === 'key' || knobKeys.includes(code))
  return (
    <div className={css.keyboard} style={{ width, height }} {...keyPointerHandlers}>
      {entries.map(([code, entry]) => (
        <Key key={code} code={code} entry={entry} segment={knobKeys.indexOf(code) % 3} type={type} />
      ))}
    </div>
  )
}
