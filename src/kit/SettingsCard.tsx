/*
 * Frames a group of settings under a title, with an optional help mark and an optional button at
 * the right. What `useClosedUntil` returns is spread on the content alone, so the header is not
 * covered by it. The lines of `titletooltip` are joined into one help text, which shows only with
 * `showQ`.
 */
import type { CSSProperties, ReactNode } from 'react'
import { HelpButton } from './HelpButton'
import styles from './layout.module.css'
import { StandardButton } from './StateButton'
import { SectionTitle } from './Texts'
import { useClosedUntil } from './use-closed-until'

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

/** Settings of the device in view, which open once it has told them. */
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
  // `style` is spread after the height, so a height given there wins over `h`.
  return (
    <section className={styles.card} style={{ height: h, ...style }}>
      <header>
        <SectionTitle text={title} />
        {showQ && <HelpButton text={titletooltip.join('\n')} position="right" />}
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
      <div className={styles.cardContent} style={styleContent} {...useClosedUntil()}>
        {children}
      </div>
    </section>
  )
}
