/*
 * Shows either the signed-in user with a form for a new password, or an invitation to sign in or
 * register, depending on the store's current user. Both cards hand their work to the account store
 * and are held back by its one waiting flag, so signing out and changing a password can't be
 * started side by side from here. When the user disappears, the page also looks after the keyboard
 * focus.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import IconUser from '~icons/mingcute/user-3-fill'
import { tell } from '@/device/core/subjects'
import { quietButton } from '@/kit/quiet-button'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { changePassword, signOut } from '@/store/account'
import { appStore } from '@/store/app-store'
import { LoginButton, RegisterButton } from './AccountButtons'
import { isPassword } from './account-rules'
import { PasswordField } from './AccountField'
import css from './UserCenterPage.module.css'

const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={css.card}>
    <SectionTitle text={title} />
    {children}
  </section>
)

const useWaits = () => useStoreValue(store => store.isWaitingServerResponse)

function UserCard({ name, email }: { name: string; email: string }) {
  const waits = useWaits()
  // The waiting flag covers password changes too; without this, the button would say 请稍候 for a
  // change even if nobody had pressed it.
  const [isLeaving, setLeaving] = useState(false)
  const leave = () => {
    setLeaving(true)
    void signOut(appStore)
  }
  return (
    <Card title={getString('个人中心')}>
      <div className={css.user}>
        <IconUser />
        <div>
          <strong title={name}>{name}</strong>
          <span title={email}>{email}</span>
        </div>
        <StandardButton
          {...quietButton}
          text={getString(waits && isLeaving ? '请稍候' : '退出登录')}
          disabled={waits}
          h={40}
          onClick={leave}
        />
      </div>
    </Card>
  )
}

const emptyForm = { old: '', wanted: '', repeated: '' }

function PasswordCard() {
  const [form, setForm] = useState(emptyForm)
  // The old password that was turned down. The message shows while the field holds exactly this
  // text, so editing hides it and typing the same again brings it back.
  const [refused, setRefused] = useState<string>()
  const waits = useWaits()
  const { old, wanted, repeated } = form
  const isFilled = Boolean(old && wanted && repeated)
  const change = async () => {
    // Enter submits the form through the hidden button, past the disabled state of the visible
    // one, so both conditions are checked again.
    if (!isFilled || waits) return
    if (!isPassword(wanted)) tell('error', '密码长度限制625个字符且不允许有空格')
    else if (wanted !== repeated) tell('error', '密码不一致')
    else {
      const outcome = await changePassword(appStore, old, wanted)
      // Only success empties the fields; after any other outcome the entries stay for another try.
      if (outcome === 'done') setForm(emptyForm)
      if (outcome === 'wrong old password') setRefused(old)
    }
  }
  const field = (name: keyof typeof emptyForm) => ({
    isLabelled: true,
    value: form[name],
    onChange: (value: string) => setForm({ ...form, [name]: value }),
  })
  return (
    <Card title={getString('修改密码')}>
      <form
        className={css.form}
        onSubmit={event => {
          event.preventDefault()
          void change()
        }}
      >
        <PasswordField
          {...field('old')}
          label={getString('旧密码')}
          autoComplete="current-password"
          mistake={old === refused && getString('the old password is incorrect')}
        />
        <PasswordField
          {...field('wanted')}
          label={getString('新密码')}
          autoComplete="new-password"
          mistake={!isPassword(wanted) && getString('密码长度限制625个字符且不允许有空格')}
        />
        <PasswordField
          {...field('repeated')}
          label={getString('确认新密码')}
          autoComplete="new-password"
          mistake={repeated !== wanted && getString('密码不一致')}
        />
        {/* Enter presses it. */}
        <button hidden />
        <p>{getString('修改密码后需要重新登录')}</p>
        <StandardButton
          text={getString(waits && isFilled ? '请稍候' : '确定')}
          disabled={!isFilled || waits}
          h={40}
          onClick={change}
        />
      </form>
    </Card>
  )
}

/** The account of whoever is signed in. */
export default function Page_UserCenter_个人中心() {
  const user = useStoreValue(store => store.currentUser)
  const page = useRef<HTMLDivElement>(null)
  // Remembers the previous state, to tell signing out from opening the page signed out: the latter
  // starts with false and moves no focus.
  const wasSignedIn = useRef(false)
  const isSignedIn = user !== undefined
  // The button that was pressed is gone then.
  useLayoutEffect(() => {
    const hasLeft = wasSignedIn.current && !isSignedIn
    wasSignedIn.current = isSignedIn
    // Focus falls to the body when the focused element is removed. If it is elsewhere, it is left
    // alone. The signed-out card has the login button first, so the query finds one.
    if (hasLeft && document.activeElement === document.body) page.current!.querySelector('button')!.focus()
  }, [isSignedIn])
  return (
    <div ref={page} className={css.page}>
      {user ? (
        <>
          <UserCard {...user} />
          <PasswordCard />
        </>
      ) : (
        <Card title={getString('个人中心')}>
          <p>{getString('登录后可以分享和下载作品')}</p>
          <div className={css.buttons}>
            <LoginButton />
            <RegisterButton />
          </div>
        </Card>
      )}
    </div>
  )
}
