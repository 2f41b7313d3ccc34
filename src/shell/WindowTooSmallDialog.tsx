/*
 * Tells the user that the browser window is too small, how to zoom out, and the size measured. It
 * holds no state about the warning: WindowTooSmallOverlay passes it in and draws this dialog while
 * the warning is not 'none'. The button and the shell's confirm both call accept, which has the
 * overlay take the window's present size as accepted.
 */
import IconAlert from '~icons/mingcute/alert-fill'
import { platformInfo } from '@/common/platform-info'
import { DialogButtonRow, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { useViewportScale } from '@/kit/use-viewport-scale'
import { fillIn, getString, joined } from '@/languages/strings'
import styles from './dialogs.module.css'
import type { WindowSizeState } from './window-size'

/** Held with "-", it has the browser show the page smaller. */
const zoomKey = () => (platformInfo.platform === 'mac' ? '⌘' : getString('Ctrl'))

/** Covers the page of a browser window that is too small for it. */
export default function WindowTooSmallDialog({ warning, size, accept }: WindowSizeState & { accept: () => void }) {
  // Passed to the shell as its CSS zoom, so the scale applies to the dialog and not to the page
  // beneath.
  const zoom = useViewportScale()
  return (
    <ModalShell
      role="alertdialog"
      title={getString('窗口尺寸过小')}
      icon={<IconAlert />}
      text={getString(warning === 'first' ? '当前窗口尺寸过小提示' : '窗口尺寸继续缩小提示')}
      style={{ zoom }}
      onConfirm={accept}
    >
      <ul className={styles.hints}>
        <li>{fillIn(getString('使用快捷键缩放提示'), { key: zoomKey() })}</li>
        <li>{getString('切换到更大屏幕提示')}</li>
      </ul>
      <p>{joined(getString('当前尺寸'), getString('：'), `${size.width} × ${size.height} px`)}</p>
      {warning === 'second' && <p>{getString('窗口过小警告')}</p>}
      <DialogButtonRow>
        <DialogConfirmButton onClick={accept}>{getString('仍然继续')}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}
