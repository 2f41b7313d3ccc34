import { useState } from 'react'
import { isDesktopEdition } from '@/device/core/edition'
import { platformInfo } from '@/device/core/platform-info'
import { messageSubject } from '@/device/core/subjects'
import { DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { snoozeIotPrompt } from '@/store/iot-prompt'
import styles from './dialogs.module.css'

const tooOld = isDesktopEdition ? '当前IOT版本过低_桌面版' : '当前IOT版本过低'

function close(): void {
  appStore.showDownloadIotPrompt = false
  appStore.iotPromptType = undefined
}

function startDownload(address: string): void {
  window.open(address, '_blank', 'noopener')
  messageSubject.next({ type: 'info', message: '下载开始' })
}

function DownloadRow({ text, address, isEnabled }: { text: string; address: string; isEnabled: boolean }) {
  return (
    <div className={styles.row}>
      <span>{getString(text)}</span>
      <DialogConfirmButton disabled={!isEnabled} onClick={() => startDownload(address)}>
        {getString('下载')}
      </DialogConfirmButton>
    </div>
  )
}

/** Asks for the local services when they are missing or too old. */
export default function IotDownloadPrompt() {
  const [isSnoozed, setSnoozed] = useState(false)
  const isOld = appStore.iotPromptType === '版本低'
  // The desktop program brings its own, of which only a newer program has a newer one.
  const address = isDesktopEdition ? undefined : appStore.companyConfig.iotDownloadUrl
  const snooze = (snoozed: boolean) => {
    snoozeIotPrompt(snoozed)
    setSnoozed(snoozed)
  }
  return (
    <ModalShell title={getString(isOld ? '驱动支持更新' : '下载驱动支持')} onClose={close}>
      <p>{getString(isOld ? tooOld : '下载驱动支持_提示文本')}</p>
      {address && (
        <>
          <DownloadRow text="IOTPrompt_Windows" address={address} isEnabled={platformInfo.isWindows} />
          <DownloadRow text="IOTPrompt_Mac" address={address} isEnabled={platformInfo.platform === 'mac'} />
        </>
      )}
      {!isDesktopEdition && (
        <label className={styles.snooze}>
          <input type="checkbox" checked={isSnoozed} onChange={event => snooze(event.target.checked)} />
          {getString('_30天内不再提示')}
        </label>
      )}
    </ModalShell>
  )
}
