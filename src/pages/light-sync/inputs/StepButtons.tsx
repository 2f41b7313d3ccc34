/*
 * Draws a pair of buttons that report a direction and leave the arithmetic to the field.
 */
import IconDown from '~icons/mingcute/down-line'
import IconUp from '~icons/mingcute/up-line'
import { getString } from '@/languages/strings'

/** The arrow keys do the same: these are for the pointer. */
export function StepButtons({ onStep, ...props }: { disabled?: boolean; onStep: (direction: 1 | -1) => void }) {
  // tabIndex -1 spares keyboard users two extra stops per field; type 'button' keeps a press from
  // submitting a form.
  const button = { type: 'button', tabIndex: -1, ...props } as const
  return (
    <>
      <button {...button} aria-label={getString('lightSync_input_more')} onClick={() => onStep(1)}>
        <IconUp />
      </button>
      <button {...button} aria-label={getString('lightSync_input_less')} onClick={() => onStep(-1)}>
        <IconDown />
      </button>
    </>
  )
}
