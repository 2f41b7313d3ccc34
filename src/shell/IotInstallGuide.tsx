/*
 * Leads through seven fixed steps, one picture and one text at a time. The step index lives in the
 * component, while appStore holds the flags that show the guide and the download prompt. The
 * footer's main button and the shell's confirm share one handler: it moves a step on, and at the
 * last step closes the guide and opens the prompt.
 */
import { useState } from 'react'
import { DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { GuidePicture } from './GuidePicture'
import styles from './dialogs.module.css'

/**
 * The array's order is the order of the steps, and its length decides which is last: with seven
 * entries that is index 6, shown as 7/7. GuidePicture is given the same index, so moving an entry
 * here also changes which picture number it appears with.
 */
const instructions: TextKey[] = [
  '在下载驱动支持弹窗中点击下载对应操作系统的文件',
  '下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装',
  '点击Next进行下一步',
  '点击Install进行安装',
  '点击Finish完成安装',
  '完成以后刷新网页即可进入驱动',
  '安装时报错缺失VCRUNTIME140dll',
]

function close(): void {
  appStore.showInstallIotGuide = false
}

/** Opens above the guide, which goes on below. */
const openDownload = () => void (appStore.showDownloadIotPrompt = true)

/** The guide ends where the installation begins: at the download. */
function startInstallation(): void {
  close()
  openDownload()
}

/** Windows may lack what the local services are built on. */
function RuntimeLibraries() {
  const { vcredistx86DownloadUrl, vcredistx64DownloadUrl } = appStore.companyConfig
  // Both addresses are required: if the configuration has just one, neither button appears.
  if (!vcredistx86DownloadUrl || !vcredistx64DownloadUrl) return null
  return (
    <div className={styles.libraries}>
      {getString('下载运行库')}
      <DialogCancelButton onClick={() => open(vcredistx86DownloadUrl, '_blank', 'noopener')}>
        {getString('VC_redistx86exe32位')}
      </DialogCancelButton>
      <DialogCancelButton onClick={() => open(vcredistx64DownloadUrl, '_blank', 'noopener')}>
        {getString('VC_redistx64exe64位')}
      </DialogCancelButton>
    </div>
  )
}

/** Walks the user through installing the local services. */
export default function IotInstallGuide() {
  const [step, setStep] = useState(0)
  const isLast = step === instructions.length - 1
  const goOn = () => (isLast ? startInstallation() : setStep(step + 1))
  // The left arrow is bound on the first step too, where no back button is drawn. Math.max(0 - 1,
  // 0) keeps the index at 0; at -1 there would be no instruction to show.
  const goBack = () => setStep(Math.max(step - 1, 0))
  // The right arrow does nothing on the last step, so paging through with it cannot close the
  // guide and open the download by accident.
  const keys = { ArrowLeft: goBack, ArrowRight: isLast ? undefined : goOn }
  return (
    <ModalShell
      title={getString('未检测到IOT_欢迎页')}
      text={getString('IOT安装说明')}
      onClose={close}
      onConfirm={goOn}
      keys={keys}
    >
      <GuidePicture step={step} />
      <div className={styles.step}>
        {step === 0 && (
          <button type="button" className={styles.download} onClick={openDownload}>
            {getString('下载驱动支持')}
          </button>
        )}
        <strong>{`${getString('步骤')} ${step + 1}`}</strong>
        <span>{getString(instructions[step])}</span>
        {isLast && <RuntimeLibraries />}
      </div>
      <footer className={styles.footer}>
        <span className={styles.position}>{`${step + 1}/${instructions.length}`}</span>
        {step > 0 && <DialogCancelButton onClick={goBack}>{getString('上一页')}</DialogCancelButton>}
        <DialogConfirmButton onClick={goOn}>{getString(isLast ? '开始安装IOT' : '下一页')}</DialogConfirmButton>
      </footer>
    </ModalShell>
  )
}
