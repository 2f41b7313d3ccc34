/*
 * Asks whether to switch to the local services, which a firmware upgrade needs. The shell and the
 * buttons share the same two handlers, so confirming or leaving does the same by either way.
 */
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { getString } from '@/languages/strings'
import { ModalShell } from '@/kit/ModalShell'
import { switchToLocalServices } from '@/store/connection'

export const SwitchToIotPrompt = ({ onClose }: { onClose: () => void }) => (
  <ModalShell onClose={onClose} onConfirm={switchToLocalServices}>
    <p>{getString('固件升级功能需要切换到IOT模式是否切换')}</p>
    <DialogButtonRow>
      <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
      <DialogConfirmButton onClick={switchToLocalServices}>{getString('切换至IOT驱动')}</DialogConfirmButton>
    </DialogButtonRow>
  </ModalShell>
)
