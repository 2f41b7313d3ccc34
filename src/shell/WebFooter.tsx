import IconBulb from '~icons/mingcute/bulb-line'
import IconKeyboard from '~icons/mingcute/keyboard-line'
import IconGlow from '~icons/mingcute/sparkles-2-line'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { testAddress } from '@/pages/testing/routes'
import { appStore, type EditionFooter } from '@/store/app-store'
import styles from './frame.module.css'

const newTab = { target: '_blank', rel: 'noopener' }

/** Which registration holds depends on where the page lies. */
function Registration({ registrations = {}, registrationUrl, copyright }: EditionFooter) {
  // With { 'a.example': 'X', '*': 'Y' } the host a.example shows X and other hosts show Y. An
  // empty string counts as an entry, since ?? passes over null and undefined alone, so a host can
  // be exempted from '*'.
  const registration = registrations[location.hostname] ?? registrations['*']
  // Missing parts are dropped before joining, so no separator is left dangling. With neither part
  // the text is '', and no link is drawn.
  const text = [registration, copyright].filter(Boolean).join('丨')
  return (
    text && (
      <a href={registrationUrl} translate="no" {...newTab}>
        {text}
      </a>
    )
  )
}

/** What the web edition offers beside its pages. Below the menu there is room for the test tool alone. */
export function WebFooter({ isNarrow = false }) {
  // Anything that is not a mouse leads to the keyboard test.
  const testPage = useStoreValue(store => (store.getCurrentDevice().deviceType.type === 'mouse' ? 'mouse' : 'keyboard'))
  const footer = isNarrow ? undefined : appStore.companyConfig.footer
  return (
    <footer className={styles.footer}>
      {footer && (
        <>
          <Registration {...footer} />
          {footer.lab && (
            <a href={footer.lab.url}>
              <IconBulb />
              {footer.lab.name}
            </a>
          )}
          {footer.lightProgram && (
            <a href={footer.lightProgram.url}>
              <IconGlow />
              {footer.lightProgram.name}
            </a>
          )}
        </>
      )}
      <a href={testAddress(testPage)} {...newTab}>
        <IconKeyboard />
        <span>{getString('测试工具')}</span>
      </a>
    </footer>
  )
}
