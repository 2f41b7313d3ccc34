/*
 * Draws a button with a translated label above the fixed words "Light Sync", and leaves to its
 * caller what a click does.
 */
import IconBulb from '~icons/mingcute/bulb-fill'
import IconGo from '~icons/mingcute/right-line'
import { getString, type TextKey } from '@/languages/strings'
import styles from './WelcomePage.module.css'

interface LightSyncEntryButtonProps {
  /**
   * A key, not finished text: the button translates it itself, and falls back to '灯光协同' when it is
   * left out.
   */
  text?: TextKey
  onClick: () => void
}

/** The way to light sync, which goes on without a device. */
export const LightSyncEntryButton = ({ text = '灯光协同', onClick }: LightSyncEntryButtonProps) => (
  <button type="button" className={styles.lightSync} onClick={onClick}>
    <IconBulb />
    <span>
      {getString(text)}
      <small>Light Sync</small>
    </span>
    <IconGo />
  </button>
)
