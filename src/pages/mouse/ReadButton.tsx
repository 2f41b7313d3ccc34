/*
 * Offers a button that reads the current device's settings again, locked while the device is
 * offline or a reading is under way.
 */
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isReadingSettings, 读取设备配置 } from '@/store/read-settings'

/** Reads the mouse anew, which takes seconds by radio. */
export function ReadButton({ text }: { text: string }) {
  const isOnline = useStoreValue(store => store.getCurrentDevice().isOnline)
  const isReading = useStoreValue(isReadingSettings, true)
  // Only changes the text: during a reading, a sleeping mouse leaves the button with its usual
  // words, but still disabled.
  const isAsleep = useStoreValue(store => store.getCurrentDevice().isSleep)
  return (
    <StandardButton
      text={isReading && !isAsleep ? getString('正在读取设备') : text}
      w={160}
      h={35}
      disabled={!isOnline || isReading}
      onClick={() => 读取设备配置(appStore)}
    />
  )
}
