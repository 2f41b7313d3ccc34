/*
 * Draws a radio button whose mark comes from an SVG template while its text is ordinary React
 * content. The choice is not kept here: `isSelected` picks the state of the mark and sets
 * `aria-checked`, and a click only calls `onClick`. The owner has to deselect the others of the
 * group.
 */
import { useRef, type CSSProperties } from 'react'
import { getString, type ShownText } from '@/languages/strings'
import { radioButton } from '@/templates/choices'
import { sizeSvg } from '@/templates/svg-size'
import { loadFigmaTemplate } from '@/templates/template-clone'
import styles from './choices.module.css'
import { useFigmaWidget } from './use-figma-widget'

interface RadioButtonProps {
  text: ShownText
  isSelected: boolean
  disabled?: boolean
  Scale?: number
  style?: CSSProperties
  textColor?: string
  onClick?: () => void
}

const template = loadFigmaTemplate({ radioButton }).radioButton

export function RadioButtonWithLabel({ text, isSelected, disabled, Scale = 1, ...props }: RadioButtonProps) {
  // This span gets no React children, because the widget fills it with its own drawing.
  const mark = useRef<HTMLSpanElement>(null)
  useFigmaWidget({
    ref: mark,
    onInit: template,
    onRefresh(instance) {
      sizeSvg(instance.root, radioButton.width, radioButton.height, Scale)
      instance.show(states => (isSelected ? states.selected : states.default))
    },
  })
  return (
    <button
      role="radio"
      aria-checked={isSelected}
      className={styles.radio}
      disabled={disabled}
      style={{ color: props.textColor, ...props.style }}
      onClick={props.onClick}
    >
      <span ref={mark} />
      {getString(text)}
    </button>
  )
}
