/*
 * Draws the two buttons that lead to the account dialog, both from one component told apart by its
 * page. A click only writes to the shared store; whatever shows the dialog reacts to that.
 */
import { useFitTextFontSize } from '@/kit/use-fit-text'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import css from './AccountButtons.module.css'

type FirstPage = typeof appStore.logInOrRegisterPopUpInitialPage

const texts: Record<FirstPage, TextKey> = { login: '登录', register: '注册' }

/** Opens the dialog in which users sign in or register. */
function AccountButton({ page }: { page: FirstPage }) {
  const text = getString(texts[page])
  const label = useFitTextFontSize<HTMLSpanElement>(text, { maxSizePx: 16, minSizePx: 10, mode: 'single-line' })
  const open = () => {
    // Set before the flag, because the dialog reads its first page just once, when it mounts.
    appStore.logInOrRegisterPopUpInitialPage = page
    appStore.isShowLogInOrRegisterPopUp = true
  }
  return (
    <button type="button" className={css.button} data-page={page} onClick={open}>
      <span ref={label.ref} style={label.inlineStyle}>
        {text}
      </span>
    </button>
  )
}

export const LoginButton = () => <AccountButton page="login" />
export const RegisterButton = () => <AccountButton page="register" />
