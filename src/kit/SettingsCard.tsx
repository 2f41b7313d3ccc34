import { useRef, type CSSProperties, type ReactNode } from 'react'
import IconQuestion from '~icons/mingcute/question-line'
import styles from './layout.module.css'
import { useHover } from './pointer-hooks'
import { StandardButton } from './StateButton'
import { SectionTitle } from './Texts'
import { Tooltip } from './Tooltip'
import type { TooltipPosition } from './tooltip-place'

/** A question mark that explains something while the pointer is on it. */
export function HelpIcon({ text, position = 'right' }: { text: string | string[]; position?: TooltipPosition }) {
  const icon = useRef<HTMLSpanElement>(null)
  const isHovered = useHover(icon)
  return (
    <span ref={icon} className={styles.help}>
      <IconQuestion />
      <Tooltip text={text} position={position} visible={isHovered} triggerRef={icon} />
    </span>
  )
}

interface SettingsCardProps {
  title: string
  showQ?: boolean
  titletooltip?: string[]
  titleRightBtn?: boolean
  titleRightBtnText?: string
  titleRightBtnClick?: () => void
  h?: number | string
  style?: CSSProperties
  styleContent?: CSSProperties
  children?: ReactNode
}

export function SettingsCard({
  title,
  showQ,
  titletooltip = [],
  h,
  style,
  styleContent,
  children,
  ...props
}: SettingsCardProps) {
  return (
    <section className={styles.card} style={{ height: h, ...style }}>
      <header>
        <SectionTitle text={title} />
        {showQ && <HelpIcon text={titletooltip} />}
        {props.titleRightBtn && (
          <StandardButton
            text={props.titleRightBtnText ?? ''}
            w={120}
            h={35}
            style={{ marginLeft: 'auto' }}
            onClick={props.titleRightBtnClick}
          />
        )}
      </header>
      <div className={styles.cardContent} style={styleContent}>
        {children}
      </div>
    </section>
  )
}
