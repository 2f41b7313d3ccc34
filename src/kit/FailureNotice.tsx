import { DialogConfirmButton } from './DialogButtons'
import styles from './fetched.module.css'

interface FailureNoticeProps {
  title?: string
  text: string
  action: { text: string; run: () => void }
}

/** Stands in the place of what can't be shown, with the way out. */
export const FailureNotice = ({ title, text, action }: FailureNoticeProps) => (
  <div className={styles.failure} role="alert">
    {title && <h1>{title}</h1>}
    <p>{text}</p>
    <DialogConfirmButton onClick={action.run}>{action.text}</DialogConfirmButton>
  </div>
)
