/*
 * Draws the hide, maximise and close buttons and passes their clicks to the desktop's main
 * process. Nothing is remembered here: toggleMaximize measures the window at each click to choose
 * the direction, and closeWindow reads the stored setting to decide between hiding and leaving.
 */
import IconClose from '~icons/mingcute/close-line'
import IconHide from '~icons/mingcute/minimize-line'
import IconMaximize from '~icons/mingcute/square-line'
import type { DesktopBridge } from '@/common/desktop-bridge'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { closeWindow, toggleMaximize } from './desktop-window'
import styles from './frame.module.css'

/** The desktop's window has no frame of its own. */
export function WindowButtons({ bridge }: { bridge: DesktopBridge }) {
  // The buttons contain icons alone, so aria-label is what gives them a name for screen readers.
  return (
    <div className={styles.windowButtons}>
      <button type="button" aria-label={getString('隐藏')} onClick={() => bridge.invoke('window-hide')}>
        <IconHide />
      </button>
      <button type="button" aria-label={getString('最大化')} onClick={() => toggleMaximize(bridge)}>
        <IconMaximize />
      </button>
      <button type="button" aria-label={getString('关闭')} onClick={() => closeWindow(bridge, appStore)}>
        <IconClose />
      </button>
    </div>
  )
}
