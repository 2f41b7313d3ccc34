/*
 * Shows a value as a switch drawn from a template and reports the wish to change it. It keeps no
 * state of its own: a click only calls back, and the picture turns once the owner passes the new
 * `value`.
 */
import { useRef, type CSSProperties } from 'react'
import { switch_ } from '@/templates/choices'
import { sizeSvg } from '@/templates/svg-size'
import { loadFigmaTemplate } from '@/templates/template-clone'
import styles from './choices.module.css'
import { useFigmaWidget } from './use-figma-widget'
import { usedIf } from './used-if'
import { useWidthStep } from './use-width-step'

interface ToggleSwitchProps {
  value: boolean
  /** What it switches, where no label stands around it. */
  label?: string
  disabled?: boolean
  onChange?: (value: boolean) => void
  onClick?: () => void
  style?: CSSProperties
}

/**
 * Loaded once with the module and shared by all switches.
 */
const template = loadFigmaTemplate({ switch_ }).switch_

export function ToggleSwitch({ value, label, disabled, onChange, onClick, style }: ToggleSwitchProps) {
  const box = useRef<HTMLButtonElement>(null)
  const scale = useWidthStep([[1280, 0.65]], 1)
  useFigmaWidget({
    ref: box,
    onInit: template,
    onRefresh(instance) {
      sizeSvg(instance.root, switch_.width, switch_.height, scale)
      instance.show(states => (value ? states.on : states.off))
    },
  })
  // `onClick` runs before `onChange`, which gets the opposite of the value last drawn. If the
  // owner ignores it, the switch stays as it is.
  const toggle = () => {
    onClick?.()
    onChange?.(!value)
  }
  return (
    <button
      ref={box}
      role="switch"
      aria-checked={value}
      aria-label={label}
      className={styles.toggle}
      style={style}
      {...usedIf(!disabled, toggle)}
    />
  )
}
