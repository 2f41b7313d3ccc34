/*
 * Buttons of a dialog and the row that holds them. Props are spread last, so a caller may replace
 * even the class or the `type`, which otherwise keeps a click from submitting a form.
 */
import type { ComponentProps, ReactNode } from 'react'
import IconClose from '~icons/mingcute/close-line'
import { getString } from '@/languages/strings'
import styles from './buttons.module.css'
import { usedIf } from './used-if'

type ButtonProps = ComponentProps<'button'>

export const DialogButtonRow = ({ children }: { children: ReactNode }) => (
  <div className={styles.dialogRow}>{children}</div>
)

export const DialogCancelButton = (props: ButtonProps) => <button type="button" className={styles.cancel} {...props} />

/**
 * `disabled` and `onClick` are taken out of the rest, else the last spread would put them over
 * what `usedIf` returns.
 */
export const DialogConfirmButton = ({ disabled, onClick, ...props }: ButtonProps) => (
  <button type="button" className={styles.confirm} {...usedIf(!disabled, onClick)} {...props} />
)

/** Stands in the upper right corner of its dialog. */
export const DialogCloseButton = (props: ButtonProps) => (
  <button type="button" className={styles.close} aria-label={getString('关闭')} {...props}>
    <IconClose />
  </button>
)
