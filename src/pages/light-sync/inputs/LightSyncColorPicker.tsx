/*
 * Lets a colour be chosen by dragging, typing or a swatch, and reports it as one number through
 * onChange. The owner holds the colour; the picker itself remembers just the last place on square
 * and strip, since one colour can stand for several places. Drags go through pick, which updates
 * both, while typed numbers and swatches go straight to onChange, and the place is worked out from
 * the value that comes back.
 */
import { useState } from 'react'
import { setFields } from '@/common/set-fields'
import { numToHex, numToRgb, numToUiColor, rgbToNum } from '@/device/codec/colours'
import { clamp } from '@/common/clamp'
import { useDrag } from '@/kit/use-drag'
import { useSlider } from '@/kit/use-slider'
import { useTypedText } from '@/kit/use-typed-text'
import { getString } from '@/languages/strings'
import styles from './inputs.module.css'
import { colourOf, colourOfDigits, onlyDigits, onlyHexDigits, type PickedColour, pickedFrom } from './picked-colour'

interface LightSyncColorPickerProps {
  /** 0xRRGGBB */
  value: number
  onChange: (colour: number) => void
  disabled?: boolean
}

const swatches = [0xff0000, 0xff7a00, 0xffe600, 0x2bff00, 0x00ffd5, 0x006aff, 0x8a00ff, 0xff00c8, 0xffffff]

interface TextFieldProps {
  label: string
  shown: string
  placeholder: string
  maxLength: number
  /**
   * Runs before the text is cut to maxLength, so characters that don't count take no room.
   */
  clean: (text: string) => string
  onCommit: (text: string) => void
}

function TextField({ label, shown, clean, maxLength, onCommit, ...props }: TextFieldProps) {
  // The browser would count what a copied colour has before its digits, and cut off the last of them.
  const text = useTypedText({ shown, accept: text => clean(text).slice(0, maxLength), onCommit })
  return (
    <label>
      {label}
      <input {...props} {...text} />
    </label>
  )
}

/** A colour by its place on a square and a strip, by numbers, or from a row of usual ones. */
export function LightSyncColorPicker({ value, onChange, disabled = false }: LightSyncColorPickerProps) {
  const [picked, setPicked] = useState(() => pickedFrom(value))
  // Somebody else may have set another colour; several places on the square stand for the same one.
  const place = colourOf(picked) === value ? picked : pickedFrom(value, picked)
  // Starts from place, not picked, so that a colour set from outside isn't undone by a change of
  // one part.
  const pick = (change: Partial<PickedColour>) => {
    const next = { ...place, ...change }
    setPicked(next)
    onChange(colourOf(next))
  }
  // The square is brightest at its top: x 0.25 and y 0.4 give saturation 0.25 and brightness 0.6.
  // Drags beyond the edge stay on it.
  const { handlers } = useDrag(
    ({ x, y }) => pick({ saturation: clamp(x, 0, 1), brightness: 1 - clamp(y, 0, 1) }),
    () => !disabled,
  )
  const hueRange = { min: 0, max: 360, step: 1 }
  // The slider answers with a share of its length, so 0.5 becomes 180 degrees.
  const hue = useSlider(
    { range: hueRange, value: Math.round(place.hue), label: getString('lightSync_color_hue'), disabled },
    share => pick({ hue: clamp(share, 0, 1) * 360 }),
  )
  const channels = numToRgb(value)
  const channel = (name: 'r' | 'g' | 'b', label: string) => (
    <TextField
      label={label}
      shown={`${channels[name]}`}
      placeholder="0"
      maxLength={3}
      clean={onlyDigits}
      onCommit={text => {
        // Three digits reach up to 999, so 300 becomes 255. An emptied field counts as 0, whereas
        // the hex field keeps the present colour.
        const { r, g, b } = setFields(channels, { [name]: Math.min(Number(text), 255) })
        onChange(rgbToNum(r, g, b))
      }}
    />
  )
  return (
    <div className={styles.picker} inert={disabled}>
      <div className={styles.square} aria-hidden {...handlers}>
        <div style={{ backgroundColor: `hsl(${place.hue} 100% 50%)` }}>
          <i style={{ left: `${place.saturation * 100}%`, top: `${(1 - place.brightness) * 100}%` }} />
        </div>
      </div>
      <div className={styles.hue} {...hue.props}>
        <div>
          <i style={{ left: `${(place.hue / 360) * 100}%` }} />
        </div>
      </div>
      <div className={styles.channels}>
        <TextField
          label={getString('lightSync_color_hexLabel')}
          shown={numToHex(value)}
          placeholder="FFFFFF"
          maxLength={6}
          clean={onlyHexDigits}
          onCommit={text => onChange(colourOfDigits(text) ?? value)}
        />
        {channel('r', getString('lightSync_color_rLabel'))}
        {channel('g', getString('lightSync_color_gLabel'))}
        {channel('b', getString('lightSync_color_bLabel'))}
      </div>
      <div className={styles.swatches}>
        {swatches.map(colour => (
          <button
            key={colour}
            type="button"
            aria-label={numToUiColor(colour)}
            style={{ background: numToUiColor(colour) }}
            onClick={() => onChange(colour)}
          />
        ))}
      </div>
    </div>
  )
}
