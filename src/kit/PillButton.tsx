import type { ButtonHTMLAttributes, CSSProperties, ReactNode } from 'react'
import IconRestore from '~icons/mingcute/back-2-line'
import styles from './buttons.module.css'

interface PillButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  /** Drawn in the colour of the text. */
  icon?: ReactNode
  text?: string
  color?: string
  hoverColor?: string
  w?: number
  h?: number
}

/** A round button with an icon, tinted in one colour. */
export function PillButton({ icon, text, color, hoverColor, w = 135, h = 35, children, ...props }: PillButtonProps) {
  const look = { width: w, height: h, '--tint': color, '--hover-tint': hoverColor, ...props.style } as CSSProperties
  return (
    <button type="button" {...props} className={styles.pill} style={look}>
      {icon}
      {text && <span>{text}</span>}
      {children}
    </button>
  )
}

/** Brings back the values that the device came with. */
export const ResetButton = (props: PillButtonProps) => <PillButton icon={<IconRestore />} {...props} />
