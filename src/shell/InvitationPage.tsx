/*
 * Shows a title, a text and at most one action beside a picture of a keyboard. The callers choose
 * the words and what the action runs.
 */
import { type ReactNode, useState } from 'react'
import { getString, type TextKey } from '@/languages/strings'
import { KeyboardPicture } from './KeyboardPicture'
import { usedIf } from '@/kit/used-if'
import styles from './WelcomePage.module.css'

export interface Invitation {
  title: TextKey
  text: TextKey
  /** What the user can do about it. */
  action?: { text: TextKey; run: () => Promise<void> }
}

interface InvitationPageProps extends Invitation {
  /**
   * Holds the button back from outside, as isBusy does from within while the action runs.
   */
  isWaiting: boolean
  children?: ReactNode
}

/** Stands in for the pages of a device while there is none to set up. */
export function InvitationPage({ title, text, action, isWaiting, children }: InvitationPageProps) {
  const [isBusy, setBusy] = useState(false)
  const act = async () => {
    setBusy(true)
    // The action is there, since only its own button calls act. Success and failure both free the
    // button again.
    await action!.run().finally(() => setBusy(false))
  }
  return (
    <section className={styles.welcome}>
      <div className={styles.words}>
        <h1 tabIndex={-1}>{getString(title)}</h1>
        <p>{getString(text)}</p>
        {action && (
          <button type="button" className={styles.action} {...usedIf(!isBusy && !isWaiting, act)}>
            {getString(action.text)}
          </button>
        )}
        {children}
      </div>
      <KeyboardPicture />
    </section>
  )
}
