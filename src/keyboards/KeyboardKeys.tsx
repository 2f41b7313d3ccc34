import { memo, useLayoutEffect, useRef, useState } from 'react'
import { useStoreValue } from '@/kit/render-hooks'
import { useFigmaWidget } from '@/kit/use-figma-widget'
import type { KeyMappingUiInfo, LayoutEntry } from '@/keys/layout/keyboard-layout'
import { getString, useLanguage } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { isLayerRead } from '@/store/keys/key-layers'
import { markOf } from '@/store/keys/key-status'
import { keepDrawing, placeKey } from './key-drawing'
import { type KeyActions, KeyInput } from './key-input'
import { drawnKeyOf, type KeyLook, spokenKey } from './key-look'
import { tipOf } from './key-tip'
import css from './keyboard.module.css'

/** What a page makes of the keyboard. Constants serve best: another function looks at every key anew. */
export interface KeyboardUse extends KeyActions {
  /** Keys with their functions and travels, or keys in colours, which may glow. Only the former have knobs. */
  face?: 'functions' | 'colours' | 'lights'
  look?: (store: AppStore, code: string) => KeyLook
  /** Drawn at full rate, also while the device works and nobody moves the pointer. `stateChanged` asks for each frame. */
  isLive?: boolean
}

interface KeyProps extends Pick<KeyboardUse, 'face' | 'look' | 'takes' | 'isLive' | 'hasTips'> {
  code: string
  entry: LayoutEntry
  /** Which part of a knob the key is. */
  segment: number
  /** The keyboard isn't the one in view, which has the selection. */
  isForeign: boolean
}

const plain: KeyLook = {}

const Key = memo(function Key({ code, entry, segment, isForeign, face, look, takes, isLive, hasTips }: KeyProps) {
  useLanguage()
  const ref = useRef<HTMLDivElement>(null)
  const key = useStoreValue(store => {
    const mark = isForeign ? 'default' : markOf(store, code)
    return {
      ...drawnKeyOf(store, code, entry, look?.(store, code) ?? plain, mark),
      isDisabled: !takes?.(store, code),
      tip: hasTips ? tipOf(store, code) : undefined,
    }
  }, isLive)
  useFigmaWidget({
    ref,
    onInit: host => placeKey(host, face !== 'functions', entry, segment),
    onRefresh: drawing => drawing.show(key),
    onCleanup: keepDrawing,
  })
  const { x, y, width, height } = entry
  // Nobody wants to hear colours that come and go.
  const color = isLive ? undefined : key.color
  return (
    <div
      ref={ref}
      className={css.key}
      data-key={code}
      role="option"
      aria-label={spokenKey({ ...key, color }, key.tip)}
      aria-selected={key.mark.startsWith('selected')}
      aria-disabled={key.isDisabled}
      style={{ left: x, top: y, width, height }}
    />
  )
})

/**
 * The keyboard as its layout table places the keys. A knob's segments take their sides from the device, whose list has
 * left, press and right for each knob.
 */
export function KeyboardKeys({
  info: { layout, width, height },
  isForeign,
  use: { face = 'functions', look, takes, isLive, ...actions },
}: {
  info: KeyMappingUiInfo
  isForeign: boolean
  use: KeyboardUse
}) {
  const host = useRef<HTMLDivElement>(null)
  const [input] = useState(() => new KeyInput(isForeign))
  const knobKeys = useStoreValue(store => (!isForeign && store.getCurrentDevice().deviceType.other?.knobKeyCodes) || [])
  const takesSeveral = useStoreValue(store => store.按键选择方式 !== '单选')
  const isRead = useStoreValue(isLayerRead)
  useLayoutEffect(() => input.follow(host.current!, layout, { takes, ...actions }))
  useLayoutEffect(() => input.end, [])
  const isDrawn = (code: string) => layout[code].type === 'key' || (face === 'functions' && knobKeys.includes(code))
  return (
    <div
      ref={host}
      className={css.keyboard}
      data-face={face}
      role="listbox"
      aria-label={getString('键盘')}
      aria-multiselectable={face === 'functions' && takesSeveral}
      tabIndex={takes && 0}
      aria-busy={takes && face === 'functions' && !isRead}
      inert={!takes}
      style={{ width, height }}
      {...(takes && input.handlers)}
    >
      {Object.keys(layout)
        .filter(isDrawn)
        .map(code => (
          <Key
            key={code}
            code={code}
            entry={layout[code]}
            segment={knobKeys.indexOf(code) % 3}
            {...{ isForeign, face, look, takes, isLive, hasTips: actions.hasTips }}
          />
        ))}
    </div>
  )
}
