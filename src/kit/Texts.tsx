/*
 * Draws texts in the application's styles. `SvgTextLabel` turns the window's width and the shown
 * language into a scale and hands it to the stylesheet together with the colours, as custom
 * properties; a font size of the caller's own is adjusted for the language here. `SectionTitle` is
 * a plain heading without any of that.
 */
import type { CSSProperties } from 'react'
import { shownLanguage } from '@/languages/strings'
import styles from './texts.module.css'
import { useWidthStep } from './use-width-step'

const kinds = {
  小标题: styles.subtitle,
  正文内容: styles.body,
  正文内容_黑底白字: styles.bodyOnDark,
  提示文本: styles.hint,
  辅助内容: styles.aside,
  一级标题栏_高亮: styles.heading,
}

interface SvgTextLabelProps {
  type?: keyof typeof kinds
  text: string
  wrap?: boolean
  width?: number
  textOverflow?: string
  style?: CSSProperties
  hoverStyle?: { color?: string }
  pressStyle?: { color?: string }
  onClick?: () => void
}

/**
 * `calc` needs a unit to give a length: 20 becomes '20px', while a string keeps its own.
 */
const inPixels = (size: string | number) => (typeof size === 'number' ? `${size}px` : size)

/** A text in one of the application's text styles; it shrinks with the window and in languages with longer words. */
export function SvgTextLabel({ type = '正文内容', text, wrap, width, style = {}, ...props }: SvgTextLabelProps) {
  const isCompact = ['cn', 'jp', 'kr'].includes(shownLanguage())
  // By window width the scale is 0.8, 0.9 or 1, and 0.1 less in languages other than the three
  // compact ones.
  const scale =
    useWidthStep(
      [
        [1280, 0.8],
        [1440, 0.9],
      ],
      1,
    ) - (isCompact ? 0 : 0.1)
  // These three are taken out of `style` so that `rest`, spread last, can't undo what is made of
  // them below. A `textOverflow` in `style` wins over the prop.
  const { color, fontSize, textOverflow, ...rest } = { textOverflow: props.textOverflow, ...style }
  // 'wrap' is this component's own word and never reaches the CSS. Any other `textOverflow`, such
  // as 'ellipsis', turns wrapping off even with `wrap` set.
  const wraps = textOverflow === 'wrap' || (wrap && !textOverflow)
  // Hover and press fall back on the normal colour. A font size of 20 in a language that isn't
  // compact becomes `calc(20px * 0.8)`, which is 16 pixels.
  const look = {
    '--scale': scale,
    '--color': color,
    '--hover-color': props.hoverStyle?.color ?? color,
    '--press-color': props.pressStyle?.color ?? color,
    fontSize: fontSize && `calc(${inPixels(fontSize)} * ${isCompact ? 1 : 0.8})`,
    width: width ?? (wrap ? '100%' : undefined),
    ...(wraps ? { whiteSpace: 'pre-line' } : { textOverflow }),
  }
  return (
    <div
      className={`${styles.label} ${kinds[type]}`}
      style={{ ...look, ...rest } as CSSProperties}
      onClick={props.onClick}
    >
      {text}
    </div>
  )
}

interface SectionTitleProps {
  text: string
  fontSize?: number
  color?: string
  style?: CSSProperties
  textStyle?: CSSProperties
}

export const SectionTitle = ({ text, fontSize = 18, color, style, textStyle }: SectionTitleProps) => (
  <h2 className={styles.section} style={{ fontSize, color, ...style }}>
    <span style={textStyle}>{text}</span>
  </h2>
)
