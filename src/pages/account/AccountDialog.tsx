/*
 * Shows one account page at a time in a modal frame and switches between them through local state.
 * The pages share one way of holding fields and sending them: the entries are checked, the request
 * goes through the account store, and only a successful one closes the dialog or leads to the
 * login page. The store's waiting flag is common to them, so it holds back a second submission and
 * changes the submit button's text. The store also decides which page comes first.
 */
import { type ComponentType, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import IconBack from '~icons/mingcute/left-line'
import { tell } from '@/device/core/subjects'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreValue } from '@/kit/render-hooks'
import { usedIf } from '@/kit/used-if'
import { getString } from '@/languages/strings'
import { register, requestCode, resetPassword, signIn } from '@/store/account'
import { appStore } from '@/store/app-store'
import { AccountField, PasswordField } from './AccountField'
import { isEmail, isPassword, isUserName, mistakeIn } from './account-rules'
import css from './account.module.css'

type Page = 'login' | 'register' | 'forgotPassword'

interface PageProps {
  show: (page: Page) => void
  onClose: () => void
}

/**
 * Reads the store directly, so it works both as a check at the moment of sending and as the
 * selector that redraws the submit button.
 */
const isWaiting = () => appStore.isWaitingServerResponse

/** What was entered, by the names of the fields, and what connects one of them with its input. */
function useForm<Form extends Record<'email' | 'password', string>>(empty: Form) {
  const [form, setForm] = useState(empty)
  const field = (name: keyof Form) => ({
    value: form[name],
    // Builds on the latest state, not on this render's, so that two fields changed before the next
    // render, as when a browser fills in both email and password, keep both values.
    onChange: (value: string) => setForm(latest => ({ ...latest, [name]: value })),
  })
  /** Sends what was entered, unless something is wrong with it or the server is being asked already. */
  const send = async (request: (form: Form) => Promise<boolean>, then: () => void) => {
    // The frame's onSubmit leads here as well, without passing the button that is unusable during
    // a request.
    if (isWaiting()) return
    const mistake = mistakeIn(form)
    // Only the first mistake is told, and nothing is sent. A request that yields false skips the
    // follow-up, so the page stays open with its entries.
    if (mistake) tell('error', mistake)
    else if (await request(form)) then()
  }
  return { form, field, send }
}

interface FrameProps {
  title: string
  onClose: () => void
  onBack?: () => void
  onSubmit?: () => void
  children: ReactNode
}

const Frame = ({ onBack, onSubmit, children, ...shell }: FrameProps) => (
  <ModalShell {...shell} onConfirm={onSubmit} style={{ width: 399, padding: 32, marginTop: '25vh', maxHeight: '74vh' }}>
    {onBack && (
      <button type="button" className={css.back} aria-label={getString('返回')} onClick={onBack}>
        <IconBack />
      </button>
    )}
    <div className={css.form}>{children}</div>
  </ModalShell>
)

interface SubmitProps {
  text: string
  disabled?: boolean
  onClick: () => void
}

function SubmitButton({ text, disabled, onClick }: SubmitProps) {
  // Follows the store, not the page's own request, so any account request under way makes the
  // button wait.
  const waits = useStoreValue(isWaiting)
  return (
    <button type="button" className={css.submit} {...usedIf(!disabled && !waits, onClick)}>
      {waits ? getString('请稍候') : text}
    </button>
  )
}

/**
 * Gives false for a valid text. An empty one does yield the message, but the field shows it only
 * once something was typed.
 */
const emailMistake = (email: string) => !isEmail(email) && getString('请输入正确的邮箱')
const passwordMistake = (password: string) => !isPassword(password) && getString('密码长度限制625个字符且不允许有空格')

/**
 * The password rule is just a hint here. The button asks for no more than a nonempty password, and
 * without a confirmation field mistakeIn accepts a short one such as "a", so that older accounts
 * can still sign in.
 */
function LoginPage({ show, onClose }: PageProps) {
  const { form, field, send } = useForm({ email: '', password: '' })
  const { email, password } = form
  const submit = () => send(() => signIn(appStore, email, password), onClose)
  return (
    <Frame title={getString('请登录')} onClose={onClose} onSubmit={submit}>
      <AccountField
        {...field('email')}
        isLabelled
        label={getString('邮箱')}
        type="email"
        autoComplete="username"
        mistake={emailMistake(email)}
      />
      <PasswordField
        {...field('password')}
        isLabelled
        label={getString('密码')}
        autoComplete="current-password"
        mistake={passwordMistake(password)}
      />
      <SubmitButton text={getString('登录')} disabled={!isEmail(email) || !password} onClick={submit} />
      <nav>
        <button type="button" onClick={() => show('register')}>
          {getString('尚未注册账号去注册')}
        </button>
        <button type="button" onClick={() => show('forgotPassword')}>
          {getString('忘记密码', '忘记密码?')}
        </button>
      </nav>
    </Frame>
  )
}

interface NewPasswordProps {
  /**
   * Asks for just the two names used here, so the field functions of both the registration and the
   * reset form fit, although their other fields differ.
   */
  field: (name: 'password' | 'confirmation') => { value: string; onChange: (value: string) => void }
  mistake: string
}

/** The password that an account is to have, twice. */
function NewPassword({ field, mistake }: NewPasswordProps) {
  const { value: password } = field('password')
  const { value: confirmation } = field('confirmation')
  return (
    <>
      <PasswordField
        {...field('password')}
        label={getString('密码')}
        autoComplete="new-password"
        mistake={!isPassword(password) && mistake}
      />
      <PasswordField
        {...field('confirmation')}
        label={getString('确认密码')}
        autoComplete="new-password"
        mistake={confirmation !== password && getString('两次密码输入不一致')}
      />
    </>
  )
}

function RegisterPage({ show, onClose }: PageProps) {
  const { form, field, send } = useForm({ email: '', userName: '', password: '', confirmation: '' })
  // Becomes true only by way of the agreement: ticking the box opens the text, and agreeing there
  // sets this. Going back leaves it false, and unticking works at once.
  const [isAccepted, setAccepted] = useState(false)
  const [isReading, setReading] = useState(false)
  const checkbox = useRef<HTMLInputElement>(null)
  // Holds the isReading of the previous effect run. On mounting it is false, so nothing takes the
  // focus; opening the agreement stores true; on return that true moves the focus to the checkbox,
  // which is mounted again by then.
  const hasRead = useRef(false)
  // Whoever comes back from the agreement goes on where it was opened.
  useLayoutEffect(() => {
    if (hasRead.current) checkbox.current?.focus()
    hasRead.current = isReading
  }, [isReading])
  const accept = () => {
    setAccepted(true)
    setReading(false)
  }
  // Must stay below the hooks, which have to run in the same order on each render. As the
  // component itself stays mounted, the entries survive reading the agreement.
  if (isReading) {
    return (
      <Frame title={getString('用户协议')} onClose={onClose} onBack={() => setReading(false)}>
        <p className={css.agreement}>{getString('用户协议内容')}</p>
        <SubmitButton text={getString('同意')} onClick={accept} />
      </Frame>
    )
  }
  // The button keeps its handler while the terms are not accepted, so that pressing it tells what
  // is lacking.
  const submit = () =>
    isAccepted
      ? send(
          filled => register(appStore, filled),
          () => show('login'),
        )
      : tell('error', '请同意用户协议')
  return (
    <Frame title={getString('请注册')} onClose={onClose} onBack={() => show('login')} onSubmit={submit}>
      <AccountField
        {...field('email')}
        label={getString('邮箱')}
        type="email"
        autoComplete="off"
        mistake={!isEmail(form.email) && getString('邮箱只允许字母数字下划线及连字符')}
      />
      <AccountField
        {...field('userName')}
        label={getString('用户名称')}
        autoComplete="off"
        mistake={!isUserName(form.userName) && getString('用户名长度限制420个字符且不允许有空格')}
      />
      <NewPassword field={field} mistake={getString('密码长度限制625个字符且不允许有空格')} />
      <div data-greyed={!isAccepted}>
        <SubmitButton text={getString('注册')} onClick={submit} />
      </div>
      <label className={css.accept}>
        <input
          ref={checkbox}
          type="checkbox"
          checked={isAccepted}
          onChange={() => (isAccepted ? setAccepted(false) : setReading(true))}
        />
        {getString('同意用户协议')}
      </label>
    </Frame>
  )
}

const SECONDS_BETWEEN_CODES = 60

/** Counts down until another code can be asked for, unless none was sent. */
function CodeButton({ email }: { email: string }) {
  const [seconds, setSeconds] = useState(0)
  // Each change of the seconds starts one timer for the next step: 60 becomes 59 a second later,
  // and 0 starts none. The cleanup stops a pending step when the count is reset or the page goes
  // away.
  useEffect(() => {
    if (!seconds) return
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000)
    return () => clearTimeout(timer)
  }, [seconds])
  const ask = async () => {
    // Starts before the answer arrives, which rules out a second request meanwhile. An answer
    // after five seconds finds about 55 left; a failure sets 0 and frees the button at once.
    setSeconds(SECONDS_BETWEEN_CODES)
    if (!(await requestCode(email))) setSeconds(0)
  }
  return (
    <button type="button" className={css.code} {...usedIf(!seconds && isEmail(email), ask)}>
      {seconds ? `${seconds}s` : getString('获取验证码')}
    </button>
  )
}

function ForgotPasswordPage({ show, onClose }: PageProps) {
  const { form, field, send } = useForm({ email: '', code: '', password: '', confirmation: '' })
  const submit = () =>
    send(
      filled => resetPassword(appStore, filled),
      () => show('login'),
    )
  return (
    <Frame title={getString('忘记密码')} onClose={onClose} onBack={() => show('login')} onSubmit={submit}>
      <AccountField
        {...field('email')}
        label={getString('邮箱')}
        type="email"
        autoComplete="off"
        mistake={emailMistake(form.email)}
      />
      <AccountField {...field('code')} label={getString('验证码')} autoComplete="one-time-code">
        <CodeButton email={form.email} />
      </AccountField>
      <NewPassword field={field} mistake={getString('_6至25个字符之间包括字母和数字')} />
      <SubmitButton text={getString('提交')} onClick={submit} />
    </Frame>
  )
}

/**
 * A name added to Page without a component here fails to compile.
 */
const pages: Record<Page, ComponentType<PageProps>> = {
  login: LoginPage,
  register: RegisterPage,
  forgotPassword: ForgotPasswordPage,
}

/** Lets users sign in, register, or get a new password. Each of its pages begins with empty fields. */
export default function AccountDialog() {
  // The store's value counts only on mounting; later changes of page go through show. Another page
  // is another component, so React discards the old one along with its fields.
  const [page, show] = useState<Page>(appStore.logInOrRegisterPopUpInitialPage)
  const CurrentPage = pages[page]
  const close = () => {
    // Resetting the page as well lets an opener that sets only the flag start at the login page.
    appStore.isShowLogInOrRegisterPopUp = false
    appStore.logInOrRegisterPopUpInitialPage = 'login'
  }
  return <CurrentPage show={show} onClose={close} />
}
