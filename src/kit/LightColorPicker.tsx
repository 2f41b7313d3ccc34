/*
 * Switches the current light mode between colourful and one own colour, with two buttons and a
 * colour input that is kept from the Tab key and screen readers. The mode is read from the store
 * and changed through `changeMode`; the component holds no copy. Choosing the own colour first
 * sets the colour type, then opens the browser's picker, whose changes arrive at `chooseColour`.
 */
import { type CSSProperties, useRef } from 'react'
import { brightnessOf, numToUiColor } from '@/device/codec/colours'
import type { LightModeSettings } from '@/device/core/device-state-model'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { changeMode, currentMode, type LightName, refusesLights } from '@/store/lights/light-modes'
import { chosenColour } from './ColorSwatchButton'
import styles from './colours.module.css'
import { useStoreValue } from './render-hooks'
import { SvgStateButton } from './StateButton'

/** Keys that are selected take the colour as well. */
function chooseColour(type: LightName, color_value: number): void {
  // Writes straight to the key objects in the store, before the mode itself changes.
  for (const key of Object.values(appStore.keyboardState.keys)) if (key.isSelected) key.keyColor = color_value
  changeMode(appStore, type, { color_value })
}

/** The custom colour fills its button; the ring says that it is the current choice, whatever the colour. */
const lookOf = ({ color_value: color }: LightModeSettings): CSSProperties => ({
  color: brightnessOf(color) > 128 / 255 ? 'black' : 'white',
  background: numToUiColor(color),
  boxShadow: '0 0 0 2px var(--color-white), 0 0 0 4px var(--color-highlight-2)',
})

/** Chooses whether the current light mode is colourful or has one colour of its own. */
export function LightColorPicker({ type = 'light', disabled = false }: { type?: LightName; disabled?: boolean }) {
  const dialog = useRef<HTMLInputElement>(null)
  const mode = useStoreValue(store => currentMode(store, type))
  // Matters for the type `light` alone; for another type the picture doesn't disable the choice.
  const isPainted = useStoreValue(
    store => type === 'light' && store.getCurrentDevice().light.lightType === 'LightUserPicture',
  )
  // A missing mode counts as one without colour, so both buttons are disabled until there is one.
  const isFixed = disabled || !mode?.has_color || isPainted
  const isOwn = mode?.color_type === '单色'
  const useOwn = () => {
    // Has to come before the picker opens, as a colour chosen there goes on to the store without
    // another check.
    if (refusesLights(appStore)) return
    changeMode(appStore, type, { color_type: '单色' })
    // Browsers throw here unless the user has just acted, so it must run directly in the click,
    // not after a wait.
    dialog.current!.showPicker()
  }
  return (
    <div className={styles.chooser} inert={disabled}>
      <SvgStateButton
        type="选项"
        text={getString('炫彩')}
        w={130}
        h={44}
        isCurrent={!isOwn}
        disabled={isFixed}
        onClick={() => refusesLights(appStore) || changeMode(appStore, type, { color_type: '炫彩' })}
      />
      <SvgStateButton
        type="选项"
        text={getString('自定义色彩')}
        w={130}
        h={44}
        isCurrent={isOwn}
        disabled={isFixed}
        style={isOwn && !isFixed ? lookOf(mode) : undefined}
        onClick={useOwn}
      />
      <input
        ref={dialog}
        type="color"
        tabIndex={-1}
        aria-hidden
        value={numToUiColor(mode?.color_value ?? 0)}
        onChange={event => chooseColour(type, chosenColour(event))}
      />
    </div>
  )
}
