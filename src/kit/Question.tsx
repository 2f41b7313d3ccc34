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
}

/** Asks before something that can't simply be taken back. */
export function Question({ title, text, children, answer, onClose, onConfirm }: QuestionProps) {
  const confirm = () => {
    onClose()
    onConfirm()
  }
  return (
    <ModalShell title={title} onClose={onClose} onConfirm={confirm}>
      <p>{text}</p>
      {children}
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton onClick={confirm}>{answer}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}
