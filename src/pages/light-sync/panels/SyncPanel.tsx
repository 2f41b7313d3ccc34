/*
 * Lays out the right side of the light sync page: the start and stop button with a hint, the
 * settings of the selected mode, and the region panel below them. Mode, status and hint are
 * derived from lightSync on render, and the button hands its press to lightSync.control.
 */
import IconPlay from '~icons/mingcute/play-fill'
import IconStop from '~icons/mingcute/stop-fill'
import { useStoreValue } from '@/kit/render-hooks'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import { lightSync } from '../light-sync'
import styles from '../light-sync.module.css'
import type { PlayStatus } from '../services/sync-controller'
import { RegionPanel } from './RegionPanel'
import { RhythmPanel } from './RhythmPanel'
import { ScreenPanel } from './ScreenPanel'

/**
 * The satisfies clause makes a new PlayStatus without a text here a type error.
 */
const controlTexts = {
  stopped: 'lightSync_control_start',
  starting: 'lightSync_control_starting',
  started: 'lightSync_control_stop',
} as const satisfies Record<PlayStatus, string>

/** What the selected keyboard follows, and how. */
export function SyncPanel() {
  const mode = useStoreValue(() => lightSync.selectedMode)
  const status = useStoreValue(() => lightSync.statusOf(mode))
  // Without any keyboard its list says what to do.
  const hasFollower = useStoreValue(
    () =>
      !lightSync.devices.length ||
      lightSync.startsSelected ||
      lightSync.devicesIn(mode).some(entry => entry.mode === mode),
  )
  // The hint that nobody follows needs three things at once: there are devices, startsSelected is
  // false, and no device listed for this mode has it as its own mode.
  return (
    <section className={styles.right}>
      <div className={styles.control}>
        <button type="button" data-status={status} {...usedIf(status !== 'starting', () => lightSync.control())}>
          {status === 'started' ? <IconStop /> : <IconPlay />}
          <span>{getString(controlTexts[status])}</span>
        </button>
        <p>{getString(hasFollower ? 'lightSync_control_whileOpen' : 'lightSync_control_nobody')}</p>
      </div>
      {mode === 'rhythm' ? <RhythmPanel /> : <ScreenPanel />}
      <RegionPanel />
    </section>
  )
}
