/*
 * Draws the application's text buttons. `StandardButton` only translates its own props, such as
 * readiness and hiding, into those of `SvgStateButton`, which does the drawing. There the colours
 * become CSS custom properties for the stylesheet to pick up, the text is fitted to the room it
 * has, and `usedIf` decides how a disabled button takes the click handler.
 */
import type { CSSProperties, MouseEvent } from 'react'
import styles from './buttons.module.css'
import { useFitTextFontSize } from './use-fit-text'
import { usedIf } from './used-if'

interface StateButtonProps {
  text: string
  /** What it is for: to do something, or to choose one of several. */
  type?: '普通' | '选项'
  isCurrent?: boolean
  disabled?: boolean
  style?: CSSProperties
  w?: number
  h?: number
  customizedBackgroundColor?: string
  customizedTextColor?: string
  customizedHoverBackgroundColor?: string
  customizedHoverTextColor?: string
  customizedCurrentBackgroundColor?: string
  customizedCurrentTextColor?: string
  onClick?: (event: MouseEvent) => void
}

/** A long text shrinks until it fits a button of fixed size. */
export function SvgStateButton({ text, type = '普通', isCurrent, disabled, w, h, ...props }: StateButtonProps) {
  // The size stays between 6 and 16 pixels. Both the ref and the style of the result must go to
  // the span that holds the text.
  const title = useFitTextFontSize<HTMLSpanElement>(text, { maxSizePx: 16, minSizePx: 6, mode: 'single-line' })
  // React leaves out custom properties that are undefined, so a colour that isn't given is left to
  // the stylesheet.
  const colors = {
    '--background': props.customizedBackgroundColor,
    '--text': props.customizedTextColor,
    '--hover-background': props.customizedHoverBackgroundColor,
    '--hover-text': props.customizedHoverTextColor,
    '--current-background': props.customizedCurrentBackgroundColor,
    '--current-text': props.customizedCurrentTextColor,
  }
  // Only a given width brings the side padding of 8 pixels. The caller's `style` comes last and
  // can override size, padding and colours. Without `isCurrent` there is no `aria-pressed`, and
  // the button doesn't count as a toggle for screen readers.
  return (
    <button
      type="button"
      className={type === '普通' ? styles.action : styles.option}
      aria-pressed={isCurrent}
      style={{ width: w, height: h, paddingInline: w && 8, ...colors, ...props.style }}
      {...usedIf(!disabled, props.onClick)}
    >
      <span ref={title.ref} style={title.inlineStyle}>
        {text}
      </span>
    </button>
  )
}

interface StandardButtonProps extends Pick<StateButtonProps, 'type'> {
  text: string
  disabled?: boolean
  /** Until it is, it doesn't stand out: pressed, it only says what is missing. */
  isReady?: boolean
  onClick?: (event: MouseEvent) => void
  style?: CSSProperties
  /** Keeps its place while it is not shown. */
  hidden?: boolean
  backgroundColor?: string
  w?: number
  h?: number
  defaultTextColor?: string
  hoverTextColor?: string
  currentTextColor?: string
  defaultBackgroundColor?: string
  currentBackgroundColor?: string
  hoverBackgroundColor?: string
}

/**
 * `isReady` changes nothing but the default background: the click handler is passed on as before,
 * and only `disabled` bears on whether the button can be used. `visibility` and `background` are
 * written after `style`, so what `style` says about these two doesn't count.
 */
export function StandardButton({ hidden, isReady = true, backgroundColor, style, ...props }: StandardButtonProps) {
  return (
    <SvgStateButton
      text={props.text}
      type={props.type}
      disabled={props.disabled}
      onClick={props.onClick}
      w={props.w}
      h={props.h}
      style={{ ...style, visibility: hidden ? 'hidden' : undefined, background: backgroundColor }}
      customizedTextColor={props.defaultTextColor}
      customizedHoverTextColor={props.hoverTextColor}
      customizedCurrentTextColor={props.currentTextColor}
      customizedBackgroundColor={isReady ? props.defaultBackgroundColor : 'var(--color-background-disabled)'}
      customizedCurrentBackgroundColor={props.currentBackgroundColor}
      customizedHoverBackgroundColor={props.hoverBackgroundColor}
    />
  )
}
