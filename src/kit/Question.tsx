import type { ReactNode } from 'react'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from './DialogButtons'
import { ModalShell } from './ModalShell'
import { getString } from '@/languages/strings'

interface QuestionProps {
  title?: string
  text: string
  /** What the text speaks of, where words alone don't show it. */
  children?: ReactNode
  /** On the button that agrees. */
  answer: string
  onClose: () => void
  onConfirm: () => void
  /** A click beside it is as good as "Cancel". */
  closesOutside?: boolean
}

/** Asks before something that can't simply be taken back. */
export function Question({ children, answer, onConfirm, ...shell }: QuestionProps) {
  const { onClose } = shell
  const confirm = () => {
    onClose()
    onConfirm()
  }
  return (
    <ModalShell {...shell} onConfirm={confirm}>
      {children}
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton onClick={confirm}>{answer}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}
