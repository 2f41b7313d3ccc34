import { useEffect, useState } from 'react'
import IconAlert from '~icons/mingcute/alert-fill'
import { DialogButtonRow, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { useViewportScale } from '@/kit/use-viewport-scale'
import { getString, joined } from '@/languages/strings'
import { acceptWindowSize, checkWindowSize, firstWindowSize } from './window-size'
import styles from './dialogs.module.css'

const SETTLE_MILLISECONDS = 300

const currentSize = () => ({ width: window.innerWidth, height: window.innerHeight })

/** Follows the window's size and tells whether to warn of it. */
function useWindowSizeWarning() {
  const [state, setState] = useState(() => firstWindowSize(currentSize()))
  useEffect(() => {
    let timer = 0
    const check = () => {
      clearTimeout(timer)
      timer = window.setTimeout(() => setState(last => checkWindowSize(last, currentSize())), SETTLE_MILLISECONDS)
    }
    window.addEventListener('resize', check)
    return () => {
      clearTimeout(timer)
      window.removeEventListener('resize', check)
    }
  }, [])
  return { ...state, accept: () => setState(acceptWindowSize(currentSize())) }
}

/** Covers the page of a browser window that is too small for it. */
export function WindowTooSmallOverlay() {
  const { warning, size, accept } = useWindowSizeWarning()
  const zoom = useViewportScale()
  if (warning === 'none') return null
  return (
    <ModalShell
      role="alertdialog"
      title={getString('窗口尺寸过小')}
      icon={<IconAlert />}
      style={{ zoom }}
      onConfirm={accept}
    >
      <p>{getString(warning === 'first' ? '当前窗口尺寸过小提示' : '窗口尺寸继续缩小提示')}</p>
      <ul className={styles.hints}>
        <li>{getString('使用快捷键缩放提示')}</li>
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
