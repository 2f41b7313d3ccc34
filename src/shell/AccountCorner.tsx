import IconUser from '~icons/mingcute/user-3-fill'
import { useStoreValue } from '@/kit/render-hooks'
import { LoginButton, RegisterButton } from '@/pages/account/AccountButtons'
import { appStore } from '@/store/app-store'
import { HomePage } from '@/store/page-states'
import styles from './frame.module.css'
import { menuOf } from './menu'

/** Names who is signed in, and leads to the account; its page stands in the menu of a device. */
export function AccountCorner() {
  const name = useStoreValue(store => store.currentUser?.name)
  const hasPages = useStoreValue(store => menuOf(store.getCurrentDevice()).length > 0)
  if (name === undefined) {
    return (
      <>
        <LoginButton />
        <RegisterButton />
      </>
    )
  }
  return (
    <button
      type="button"
      className={styles.user}
      disabled={!hasPages}
      onClick={() => void (appStore.currentHomePageIndex = HomePage.个人中心页)}
    >
      <IconUser />
      <span title={name}>{name}</span>
    </button>
  )
}
