import { useId, useRef, useState } from 'react'
import IconHelp from '~icons/mingcute/question-line'
import { getString } from '@/languages/strings'
import { Tooltip } from './Tooltip'
import type { TooltipPosition } from './tooltip-place'
import styles from './tooltip.module.css'

interface HelpButtonProps {
  /** Of an element with the text, for the control that it explains. */
  id?: string
  /** One paragraph for each line break. */
  text: string
  position?: TooltipPosition
  width?: number
  maxWidth?: number
}

/** A question mark that explains what stands beside it: while the pointer is on it, or from one click to the next. */
export function HelpButton({ id, text, ...tooltip }: HelpButtonProps) {
  const button = useRef<HTMLButtonElement>(null)
  const ownId = useId()
  const [state, setState] = useState<'closed' | 'pointed at' | 'open'>('closed')
  const close = () => setState('closed')
  return (
    <>
      <button
        ref={button}
        type="button"
        className={styles.help}
        aria-label={getString('说明')}
        aria-describedby={id ?? ownId}
        aria-expanded={state !== 'closed'}
        onPointerEnter={() => state === 'closed' && setState('pointed at')}
        onPointerLeave={() => state === 'pointed at' && close()}
        onBlur={close}
        onClick={() => setState(state === 'open' ? 'closed' : 'open')}
      >
        <IconHelp />
      </button>
      <span id={id ?? ownId} hidden>
        {text}
      </span>
      <Tooltip
        {...tooltip}
        text={text.split('\n')}
        visible={state !== 'closed'}
        triggerRef={button}
        onClickOutside={close}
      />
    </>
  )
}
