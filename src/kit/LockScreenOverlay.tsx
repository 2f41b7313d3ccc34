/*
 * Puts a spinner with a text into `document.body`, where no clipping or inert ancestor of the
 * caller affects it, and renders nothing while `shouldLockScreen` is false.
 */
import { createPortal } from 'react-dom'
import styles from './layout.module.css'
import { SvgTextLabel } from './Texts'

interface LockScreenOverlayProps {
  shouldLockScreen: boolean
  text: string
}

/** Keeps the user's hands off while the application waits for something. */
export const LockScreenOverlay = ({ shouldLockScreen, text }: LockScreenOverlayProps) =>
  shouldLockScreen &&
  createPortal(
    <div className={styles.lock} role="status">
      <div className={styles.progress}>
        <i className={styles.spinner} />
        <SvgTextLabel type="正文内容_黑底白字" text={text} />
      </div>
    </div>,
    document.body,
  )
