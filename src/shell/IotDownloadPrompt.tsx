/*
 * Leads the user to the download of the local services, or in the desktop edition only tells that
 * they are too old. The type of prompt in the store selects title and text, and whether the
 * browser is offered as another way. The ways out through the dialog's own buttons pass through
 * close().
 */
import { useState } from 'react'
import { isDesktopEdition } from '@/common/edition'
import { platformInfo } from '@/common/platform-info'
import { messageSubject } from '@/device/core/subjects'
import { DialogButtonRow, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { switchToBrowser } from '@/store/connection'
import { snoozeIotPrompt } from '@/store/iot-prompt'
import styles from './dialogs.module.css'

const tooOld = isDesktopEdition ? '当前IOT版本过低_桌面版' : '当前IOT版本过低'

/**
 * The type is cleared along with the flag. In the desktop program App shows the prompt only for
 * the type of an old version, so one left behind would let a later prompt through.
 */
function close(): void {
  appStore.showDownloadIotPrompt = false
  appStore.iotPromptType = undefined
}

function startDownload(address: string): void {
  window.open(address, '_blank', 'noopener')
  messageSubject.next({ type: 'info', message: '下载开始' })
}

/**
 * Both rows get the same address and differ in their text and in the system they are enabled for.
 */
function DownloadRow({ text, address, isEnabled }: { text: TextKey; address: string; isEnabled: boolean }) {
  return (
    <div className={styles.row}>
      <span>{getString(text)}</span>
      <DialogConfirmButton disabled={!isEnabled} onClick={() => startDownload(address)}>
        {getString('下载')}
      </DialogConfirmButton>
    </div>
  )
}

/** The page below has it too, but out of reach. */
function OtherWay() {
  // The prompt closes first, and the switch goes on without being awaited.
  const leave = () => {
    close()
    void switchToBrowser(appStore)
  }
  return (
    <button type="button" className={styles.otherWay} onClick={leave}>
      {getString('改用浏览器直接连接')}
    </button>
  )
}

function Downloads({ isMissing }: { isMissing: boolean }) {
  // An empty address replaces both rows with a note that the maker of the device provides the
  // download.
  const address = appStore.companyConfig.iotDownloadUrl
  const [isSnoozed, setSnoozed] = useState(false)
  // Takes effect as soon as the box is ticked, not when the dialog closes; clearing the box passes
  // false and so takes it back. The box starts empty each time the prompt is drawn anew.
  const snooze = (snoozed: boolean) => {
    snoozeIotPrompt(snoozed)
    setSnoozed(snoozed)
  }
  return (
    <>
      {address ? (
        <>
          <DownloadRow text="IOTPrompt_Windows" address={address} isEnabled={platformInfo.isWindows} />
          <DownloadRow text="IOTPrompt_Mac" address={address} isEnabled={platformInfo.platform === 'mac'} />
        </>
      ) : (
        <p>{getString('驱动支持由您的设备厂商提供下载。')}</p>
      )}
      {isMissing && appStore.mayUseBrowser && <OtherWay />}
      <label className={styles.snooze}>
        <input type="checkbox" checked={isSnoozed} onChange={event => snooze(event.target.checked)} />
        {getString('_30天内不再提示')}
      </label>
    </>
  )
}

/** Asks for the local services when they are missing or too old. Those of the desktop come with the program. */
export default function IotDownloadPrompt() {
  // Any other type, even undefined, counts as missing. Only then may the browser be offered, and
  // only if mayUseBrowser allows it.
  const isOld = appStore.iotPromptType === '版本低'
  const title = getString(isOld ? '驱动支持更新' : '下载驱动支持')
  return (
    <ModalShell
      title={title}
      text={getString(isOld ? tooOld : '下载驱动支持_提示文本')}
      onClose={close}
      onConfirm={isDesktopEdition ? close : undefined}
    >
      {isDesktopEdition ? (
        <DialogButtonRow>
          <DialogConfirmButton onClick={close}>{getString('确定')}</DialogConfirmButton>
        </DialogButtonRow>
      ) : (
        <Downloads isMissing={!isOld} />
      )}
    </ModalShell>
  )
}
