import { type ReactNode, useId, useState } from 'react'
import IconHidden from '~icons/mingcute/eye-close-line'
import IconShown from '~icons/mingcute/eye-2-line'
import { getString } from '@/languages/strings'
import css from './account.module.css'

interface AccountFieldProps {
  /** Says what the field is for: above it, or in it while it is empty, then on its border. */
  label: string
  isLabelled?: boolean
  value: string
  onChange: (value: string) => void
  /** What a text that isn't right gets to hear. */
  mistake?: string | false
  /** What the browser may fill in. */
  autoComplete: 'username' | 'current-password' | 'new-password' | 'one-time-code' | 'off'
  type?: 'email' | 'password' | 'text'
  maxLength?: number
  /** Stands at the end of the field. */
  children?: ReactNode
}

export function AccountField({ label, isLabelled, value, onChange, mistake, children, ...input }: AccountFieldProps) {
  const id = useId()
  const isWrong = Boolean(value && mistake)
  return (
    <div className={css.field} data-labelled={isLabelled}>
      <label htmlFor={id}>{label}</label>
      <div>
        <input
          id={id}
          placeholder={label}
          aria-invalid={isWrong}
          aria-describedby={isWrong ? `${id}-mistake` : undefined}
          spellCheck={false}
          value={value}
          onChange={({ target }) => onChange(target.value)}
          {...input}
        />
        {children}
      </div>
      {isWrong && <small id={`${id}-mistake`}>{mistake}</small>}
    </div>
  )
}

/** Shows what is typed only while its eye is open. */
export function PasswordField(props: AccountFieldProps) {
  const [isShown, setShown] = useState(false)
  return (
    <AccountField {...props} type={isShown ? 'text' : 'password'} maxLength={25}>
      <button
        type="button"
        className={css.eye}
        aria-label={getString('显示密码')}
        aria-pressed={isShown}
        onClick={() => setShown(!isShown)}
      >
        {isShown ? <IconShown /> : <IconHidden />}
      </button>
    </AccountField>
  )
}
