import type { ChangeEvent, MouseEvent } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import { appStore } from '@/store/app-store'
import { refusesLights } from '@/store/lights/light-modes'
import styles from './colours.module.css'

/** The colour that the browser's dialog has come to, as 0xRRGGBB. */
export const chosenColour = ({ target }: ChangeEvent<HTMLInputElement>) => parseInt(target.value.slice(1), 16)

interface ColorSwatchButtonProps {
  /** What the colour is for, for screen readers. */
  label: string
  /** 0xRRGGBB */
  color: number
  /** Before the dialog opens. */
  onClick?: () => void
  /** Each colour that the dialog comes to. */
  onChange: (color: number) => void
}

/** Shows a colour, and lets its user choose another in the browser's dialog. */
export function ColorSwatchButton({ label, color, onClick, onChange }: ColorSwatchButtonProps) {
  const open = (event: MouseEvent) => (refusesLights(appStore) ? event.preventDefault() : onClick?.())
  return (
    <input
      type="color"
      className={styles.swatch}
      aria-label={label}
      value={numToUiColor(color)}
      onClick={open}
      onChange={event => onChange(chosenColour(event))}
    />
  )
}
