/*
 * Collects a reason and a description for reporting a shared work and sends them through
 * `onReport`. The dialog holds its input in its own state, while its host ties it to the store: it
 * is open as long as `reportItemId` is set, and closing sets that back to undefined. Sending does
 * not close the dialog by itself; that is up to the owner.
 */
import { useId, useState } from 'react'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { reportSharedWork } from '@/store/works/sharing'
import { ChoiceButton } from './ChoiceButton'
import { ChoiceGroup } from './ChoiceGroup'
import styles from './choices.module.css'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from './DialogButtons'
import { ModalShell } from './ModalShell'
import { useStoreValue } from './render-hooks'

/**
 * These texts are both the keys for the translated labels and, untranslated, the reason that is
 * sent. Changing one changes what `onReport` receives.
 */
const reasons = ['色情低俗', '政治敏感', '涉及违法', '其他'] as const

interface ReportDialogProps {
  isOpen: boolean
  onClose: () => void
  /** Answers whether the report was taken. */
  onReport: (reason: string, description: string) => Promise<boolean>
}

/** Asks what is wrong with a shared work. It stays in place while closed, and keeps what was not sent. */
export function ReportDialog({ isOpen, onClose, onReport }: ReportDialogProps) {
  const [reason, setReason] = useState<(typeof reasons)[number]>('其他')
  const [description, setDescription] = useState('')
  const [isSending, setSending] = useState(false)
  const questionId = useId()
  // Only the button comes here and drops the description. Closing through the shell calls
  // `onClose` alone, which keeps it. The chosen reason stays in both cases.
  const cancel = () => {
    setDescription('')
    onClose()
  }
  const send = async () => {
    setSending(true)
    // `description` remains the text that was sent, even if the field changes during the wait.
    // That is what the comparison below relies on.
    const isTaken = await onReport(reason, description)
    setSending(false)
    // What was typed since belongs to another report.
    if (isTaken) setDescription(text => (text === description ? '' : text))
  }
  // Stands after the hooks, so that their state outlives the closed dialog and their order stays
  // the same.
  if (!isOpen) return null
  return (
    <ModalShell title={getString('report')} onClose={onClose} onConfirm={isSending ? undefined : send} closesOutside>
      <p id={questionId}>{getString('你对内容不喜欢的原因是?')}</p>
      <ChoiceGroup aria-labelledby={questionId} className={styles.choices}>
        {reasons.map(text => (
          <ChoiceButton key={text} isCurrent={text === reason} onClick={() => setReason(text)}>
            {getString(text)}
          </ChoiceButton>
        ))}
      </ChoiceGroup>
      <label>
        {getString('请输入你的举报原因')}
        <textarea
          rows={4}
          placeholder={getString('请输入具体原因...')}
          value={description}
          onChange={({ target }) => setDescription(target.value)}
        />
      </label>
      <DialogButtonRow>
        <DialogCancelButton onClick={cancel}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton disabled={isSending} onClick={send}>
          {getString(isSending ? '请稍候' : '确定')}
        </DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}

/** For lists whose works can be reported. */
export function ReportDialogHost() {
  const isOpen = useStoreValue(store => store.state_communitySharingPage.reportItemId !== undefined)
  return (
    <ReportDialog
      isOpen={isOpen}
      onClose={() => void (appStore.state_communitySharingPage.reportItemId = undefined)}
      onReport={(reason, description) => reportSharedWork(appStore, reason, description)}
    />
  )
}
