/*
 * Lets the user choose between colours that go round and one of their own. Mode and speed live in
 * the rhythm painter and are written straight to it; the component itself keeps the own colour and
 * whether the picker is open. The picker closes on Escape, on a press outside, when focus leaves,
 * or when the cycle is chosen.
 */
import { useRef, useState } from 'react'
import { numToUiColor } from '@/device/codec/colours'
import { usePressOutside } from '@/kit/pointer-hooks'
import { useStoreValue } from '@/kit/render-hooks'
import { isFocusLeaving } from '@/kit/step-focus'
import { useKeyListener } from '@/kit/use-key-listener'
import { getString } from '@/languages/strings'
import { LightSyncColorPicker } from '../inputs/LightSyncColorPicker'
import { LightSyncSliderField } from '../inputs/LightSyncSliderField'
import { lightSync } from '../light-sync'
import styles from '../light-sync.module.css'
import { PanelPart } from './PanelPart'

const FIRST_COLOUR = 0x00ffd5

/** Colours that go round, or one of the user's own. */
export function FigureColour() {
  const painter = lightSync.surfaces.rhythm
  const mode = useStoreValue(() => painter.colorMode)
  const speed = useStoreValue(() => painter.colorSpeed)
  // The mode counts just for the first render. After that the own colour outlasts a change to the
  // cycle, until the component is mounted anew.
  const [own, setOwn] = useState(mode.type === 'custom' ? mode.color : FIRST_COLOUR)
  const [isPicking, setPicking] = useState(false)
  // Holds the opener as well as the picker, so a press on the opener does not count as one
  // outside, and its click can close the picker.
  const box = useRef<HTMLDivElement>(null)
  const opener = useRef<HTMLButtonElement>(null)
  const close = () => setPicking(false)
  usePressOutside(box, isPicking, close)
  useKeyListener({
    enabled: isPicking,
    isLayer: true,
    preventDefault: false,
    onKeyDown({ key }) {
      if (key !== 'Escape') return
      // Focus moves back to the button first, else it would be lost with the picker when that is
      // removed.
      opener.current!.focus()
      close()
    },
  })
  const isOwn = mode.type === 'custom'
  const use = (color: number) => {
    setOwn(color)
    // The painter reads this at the next figure it draws.
    painter.colorMode = { type: 'custom', color }
  }
  const cycle = () => {
    painter.colorMode = { type: 'default' }
    // The cycle starts from red again, not from where it was left.
    painter.resetColorCycle()
    close()
  }
  return (
    <PanelPart title={getString('lightSync_color_title')}>
      <div className={styles.colours} ref={box} onBlur={event => isFocusLeaving(event) && close()}>
        <button type="button" aria-pressed={!isOwn} onClick={cycle}>
          <i className={styles.rainbow} />
          {getString('lightSync_color_cycle')}
        </button>
        <button
          ref={opener}
          type="button"
          aria-pressed={isOwn}
          aria-expanded={isPicking}
          onClick={() => {
            // The own colour is applied on each press, also on the one that closes the picker.
            use(own)
            setPicking(!isPicking)
          }}
        >
          <i style={{ background: numToUiColor(own) }} />
          {getString('lightSync_color_own')}
        </button>
        {isPicking && (
          <div className={styles.popover}>
            <LightSyncColorPicker value={own} onChange={use} />
          </div>
        )}
      </div>
      {!isOwn && (
        <LightSyncSliderField
          label={getString('lightSync_color_speed')}
          value={speed}
          min={1}
          max={10}
          onChange={changed => painter.setColorSpeed(changed)}
        />
      )}
    </PanelPart>
  )
}
