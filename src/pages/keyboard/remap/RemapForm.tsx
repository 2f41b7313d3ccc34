/*
 * Gives the remap panels a common form: a header with the assignment, tools and a confirm button,
 * above the choices. The panel passes in what is picked; which key is selected is read from the
 * store by the parts that show it, so a new selection needn't redraw the whole form. One rule,
 * isRemapLocked, closes both the choices and the button.
 */
import type { ReactNode } from 'react'
import { keyNameOf } from '@/keyboards/binding-text'
import { currentFunctionOf } from '@/keyboards/key-tip'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { getString } from '@/languages/strings'
import { checkIsSystemKey } from '@/store/keys/key-status'
import { keyRequest } from '../key-request'
import css from './remap.module.css'
import { isRemapLocked } from './picks'
import { AssignmentText, RemapFrame } from './RemapFrame'

interface RemapFormProps {
  /** What is picked so far, in words. */
  picked?: string
  hint?: string
  /** Buttons that serve without a selected key too. */
  tools?: ReactNode
  onConfirm: () => void
  children: ReactNode
}

/**
 * Says what the selected key is about to become, or why nothing can be assigned. The lookups are
 * skipped without a code, as hooks must run before the first return.
 */
function Assignment({ picked, hint }: { picked?: string; hint?: string }) {
  const code = useStoreValue(store => store.当前选中按键_单键)
  const current = useStoreValue(store => code && currentFunctionOf(store, code))
  const name = useStoreValue(store => code && keyNameOf(store, code))
  const isFnLayer = useStoreValue(store => store.isFnLayer)
  const request = useStoreValue(keyRequest)
  const isSystemKey = useStoreValue(store => code !== null && checkIsSystemKey(store, code))
  // Goes first, since a key's kind and name mean nothing without a key. The request itself turns
  // into a reason to wait while the layer is unread.
  if (!code) return <p className={css.hint}>{getString(request)}</p>
  if (isSystemKey) return <p className={css.hint}>{getString('系统按键无法修改')}</p>
  // A key named A reads "Fn + A" on the Fn layer and "A" otherwise.
  return <AssignmentText name={`${isFnLayer ? 'Fn + ' : ''}${name}`} current={current} picked={picked} hint={hint} />
}

/**
 * Needs both a key that can be remapped and a pick; an empty text counts as no pick.
 */
function ConfirmButton({ isReady, onClick }: { isReady: boolean; onClick: () => void }) {
  const isLocked = useStoreValue(isRemapLocked)
  return <StandardButton text={getString('确认应用')} disabled={isLocked || !isReady} onClick={onClick} />
}

export function RemapForm({ picked, hint, tools, onConfirm, children }: RemapFormProps) {
  const header = (
    <>
      <Assignment picked={picked} hint={hint} />
      {tools}
      <ConfirmButton isReady={Boolean(picked)} onClick={onConfirm} />
    </>
  )
  return (
    <RemapFrame header={header} isLocked={isRemapLocked}>
      {children}
    </RemapFrame>
  )
}
