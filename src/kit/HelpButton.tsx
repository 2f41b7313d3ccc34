import { useRef, useState } from 'react'
import IconHelp from '~icons/mingcute/question-line'
import { getString } from '@/languages/strings'
import { Tooltip } from './Tooltip'
import type { TooltipPosition } from './tooltip-place'
import styles from './tooltip.module.css'

interface HelpButtonProps {
  /** One paragraph for each line break. */
  text: string
  position?: TooltipPosition
  width?: number
  maxWidth?: number
}

/** A question mark that explains what stands beside it. */
export function HelpButton({ text, ...tooltip }: HelpButtonProps) {
  const button = useRef<HTMLButtonElement>(null)
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <button
        ref={button}
        type="button"
        className={styles.help}
        aria-label={getString('说明')}
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        <IconHelp />
      </button>
      <Tooltip
        {...tooltip}
        text={text.split('\n')}
        visible={isOpen}
        triggerRef={button}
        onClickOutside={() => setOpen(false)}
      />
    </>
  )
}
