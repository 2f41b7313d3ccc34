import IconKeyboard from '~icons/mingcute/keyboard-line'
import { getString } from '@/languages/strings'
import { testAddress } from '@/pages/testing/routes'
import styles from './frame.module.css'

/** What the web edition offers beside its pages. */
export const WebFooter = () => (
  <footer className={styles.footer}>
    <a href={testAddress('keyboard')} target="_blank" rel="noopener">
      <IconKeyboard />
      {getString('测试工具')}
    </a>
  </footer>
)
