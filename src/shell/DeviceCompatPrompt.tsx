/*
 * Offers the web edition for an unsupported device, or turns such prompts off after a second
 * question. The flag showDeviceCompatPrompt in the store keeps the prompt on screen. Opening the
 * web edition and confirming the second question both end in close(), which clears it.
 */
import { useState } from 'react'
import IconAlert from '~icons/mingcute/warning-fill'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { turnCompatPrompt } from '@/store/unknown-devices'
import styles from './dialogs.module.css'

interface DeviceCompatPromptDialogProps {
  visible: boolean
  onClose: () => void
  onConfirm: () => void
  onCancel: () => void
}

/**
 * Both keys are named but have no handler. Being a constant, it is the same object on each render.
 */
const unheard = { Escape: undefined, Enter: undefined }

/** Asks whether to turn the prompt off. It is answered by its buttons alone, lest a key in passing does. */
export const DeviceCompatPromptDialog = ({ visible, onClose, onConfirm, onCancel }: DeviceCompatPromptDialogProps) =>
  visible && (
    <ModalShell
      title={getString('关闭设备兼容性提示')}
      icon={<IconAlert />}
      text={getString('关闭后识别到未加入此版本驱动的设备将不作跳转至IOT网页版驱动提醒,确定关闭设备兼容性提示?')}
      className={styles.compat}
      keys={unheard}
      onClose={onClose}
    >
      <footer>
        <button type="button" className={styles.plain} onClick={onCancel}>
          {getString('取消')}
        </button>
        <DialogConfirmButton onClick={onConfirm}>{getString('确认关闭')}</DialogConfirmButton>
      </footer>
    </ModalShell>
  )

const close = () => void (appStore.showDeviceCompatPrompt = false)

/**
 * With noopener the new page gets no handle on this one, and window.open returns null, so there is
 * no result to look at before closing.
 */
function openWebEdition(): void {
  window.open(appStore.companyConfig.newWebEditionUrl, '_blank', 'noopener')
  close()
}

/** A way on for a device that this version doesn't know. */
export default function DeviceCompatPrompt() {
  // The second question lies over the first dialog, which stays drawn; cancelling leads back to
  // it.
  const [isAsking, setAsking] = useState(false)
  const stopAsking = () => setAsking(false)
  // Clearing the flag removes this whole component, and isAsking with it, so the second question
  // needs no closing of its own.
  const turnOff = () => {
    turnCompatPrompt(false)
    close()
  }
  return (
    <>
      <ModalShell
        title={getString('此版本不支持该设备')}
        text={getString('此版本不支持该设备_提示文本')}
        onClose={close}
        onConfirm={openWebEdition}
      >
        <DialogButtonRow>
          <DialogCancelButton onClick={() => setAsking(true)}>{getString('不再提示')}</DialogCancelButton>
          <DialogConfirmButton onClick={openWebEdition}>{getString('打开网页版')}</DialogConfirmButton>
        </DialogButtonRow>
      </ModalShell>
      <DeviceCompatPromptDialog visible={isAsking} onClose={stopAsking} onCancel={stopAsking} onConfirm={turnOff} />
    </>
  )
}
