import { programName } from '@/common/program-name'
import { appStore } from '@/store/app-store'
import styles from './frame.module.css'

/** All that another website gets when it shows the program in a frame: its visitors' clicks could be meant for that site. */
export const LinkToPage = () => (
  <a className={styles.linkToPage} href={location.href} target="_blank" rel="noopener">
    {programName(appStore.companyConfig)}
  </a>
)
