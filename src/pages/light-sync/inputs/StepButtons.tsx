import IconDown from '~icons/mingcute/down-line'
import IconUp from '~icons/mingcute/up-line'
import { getString } from '@/languages/strings'

/** The arrow keys of a slider, or typing, do the same: these are for the pointer. */
export const StepButtons = ({ disabled, onStep }: { disabled?: boolean; onStep: (direction: 1 | -1) => void }) => (
  <>
    <button type="button" tabIndex={-1} disabled={disabled} onClick={() => onStep(1)}>
      <IconUp aria-label={getString('lightSync_input_more')} />
    </button>
    <button type="button" tabIndex={-1} disabled={disabled} onClick={() => onStep(-1)}>
      <IconDown aria-label={getString('lightSync_input_less')} />
    </button>
  </>
)
