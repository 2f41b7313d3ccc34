/*
 * Offers a switch for win11DynamicLightingEnabled, on Windows 11 alone; the guide dialog reads the
 * same flag and opens from it.
 */
import { useEffect, useState } from 'react'
import IconWindows from '~icons/mingcute/windows-line'
import { platformInfo } from '@/common/platform-info'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { lightSync } from './light-sync'
import styles from './light-sync.module.css'

/** Windows 11 drives such lights too, and has to be told that this program goes first. */
export function WindowsSwitch() {
  // False until the platform has answered, so the button appears late rather than vanishing
  // elsewhere.
  const [isWindows11, setWindows11] = useState(false)
  const isOn = useStoreValue(() => lightSync.win11DynamicLightingEnabled)
  // void keeps the promise from being returned: React takes what an effect returns for its cleanup
  // function.
  useEffect(() => void platformInfo.isWin11().then(setWindows11), [])
  if (!isWindows11) return null
  return (
    <button
      type="button"
      role="switch"
      aria-checked={isOn}
      className={styles.windows}
      onClick={() => void (lightSync.win11DynamicLightingEnabled = !isOn)}
    >
      <IconWindows />
      {getString('Windows动态光效')}
      <i />
    </button>
  )
}
