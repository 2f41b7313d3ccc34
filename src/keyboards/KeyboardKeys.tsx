import { type ComponentType, memo, useRef } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import type { KeyMappingUiInfo, LayoutEntry } from '@/keys/layout/keyboard-layout'
import type { AppStore } from '@/store/app-store'
import { currentLayerEntry } from '@/store/key-layers'
import type { KeyStatus } from '@/store/key-status'
import { drawKey, drawPlainKey } from './key-drawing'
import { keyPointerHandlers } from './key-pointer'
import { type KeyboardViewType, keyViewOf } from './key-view'
import { calibratedKeyViewOf, lightKeyViewOf, paintedKeyViewOf, stillKeyViewOf } from './plain-key-view'
import css from './keyboard.module.css'

interface KeyProps {
  code: string
  entry: LayoutEntry
  /** Which part of a knob the key is. */
  segment: number
  type: KeyboardViewType
}

/** A kind of key: what it shows, and how that is drawn. One that `isLive` is drawn at full rate while a device works. */
function keyOf<View extends { isReachable: boolean; status: KeyStatus; mark?: KeyStatus }>(
  viewOf: (store: AppStore, code: string, entry: LayoutEntry, type: KeyboardViewType) => View,
  draw: (host: Element, entry: LayoutEntry, segment: number) => (view: View) => void,
  isLive = false,
) {
  return memo(function Key({ code, entry, segment, type }: KeyProps) {
    const ref = useRef<HTMLDivElement>(null)
    const view = useStoreValue(store => viewOf(store, code, entry, type), isLive)
    useFigmaWidget({ ref, onInit: host => draw(host, entry, segment), onRefresh: show => show(view) })
    const { x, y, width, height } = entry
    return (
      <div
        ref={ref}
        className={css.key}
        data-key={code}
        role="option"
        aria-selected={(view.mark ?? view.status).startsWith('selected')}
        aria-disabled={!view.isReachable}
        style={{ left: x, top: y, width, height }}
      />
    )
  })
}

interface Picture {
  Key: ComponentType<KeyProps>
  /** Knobs have neither a light nor a travel. */
  hasKnobs?: boolean
  /** Its keys can be selected, and tell what they do. */
  isInteractive?: boolean
}

const keyMappings: Picture = { Key: keyOf(keyViewOf, drawKey), hasKnobs: true, isInteractive: true }

const pictures: Record<KeyboardViewType, Picture> = {
  keyMappings,
  keyMappingsRt: keyMappings,
  lightSettings: { Key: keyOf(lightKeyViewOf, drawPlainKey) },
  lightCustomization: { Key: keyOf(paintedKeyViewOf, drawPlainKey) },
  firmwareUpgrade: { Key: keyOf(stillKeyViewOf, drawKey), hasKnobs: true },
  calibration: { Key: keyOf(calibratedKeyViewOf, drawPlainKey, true) },
}

/**
 * The keyboard as its layout table places the keys, each as the kind of picture draws it. A knob's segments take their
 * sides from the device, whose list has left, press and right for each knob.
 */
export function KeyboardKeys({ layout, width, height, type }: KeyMappingUiInfo & { type: KeyboardViewType }) {
  const knobKeys = useStoreValue(store => store.getCurrentDevice()?.deviceType.other?.knobKeyCodes ?? [])
  const isRead = useStoreValue(store => currentLayerEntry(store) !== undefined)
  const { Key, hasKnobs = false, isInteractive = false } = pictures[type]
  const isDrawn = (code: string) => layout[code].type === 'key' || (hasKnobs && knobKeys.includes(code))
  return (
    <div
      className={css.keyboard}
      data-picture={type}
      role="listbox"
      aria-busy={isInteractive && !isRead}
      inert={!isInteractive}
      style={{ width, height }}
      {...(isInteractive && keyPointerHandlers)}
    >
      {Object.keys(layout)
        .filter(isDrawn)
        .map(code => (
          <Key key={code} code={code} entry={layout[code]} segment={knobKeys.indexOf(code) % 3} type={type} />
        ))}
    </div>
  )
}
