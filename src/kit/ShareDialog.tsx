/*
 * Asks for the texts under which a work is shared and passes them to `onConfirm`. Each change is
 * merged into one draft, kept here and told to the owner through `onType`. The inner dialog exists
 * only while `show` is true, so its state is lost on closing; the owner has to give the draft back
 * for it to reappear.
 */
import { useState } from 'react'
import { getString, joined } from '@/languages/strings'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from './DialogButtons'
import { LimitedField } from './LimitedField'
import { ModalShell } from './ModalShell'
import { cutToBytes } from './text-limits'
import { keepName } from './work-names'

/**
 * `isNamed` decides whether the name can be edited. For the other kinds it is only shown and not
 * sent along.
 */
const kinds = {
  config: { title: '分享配置', label: '配置名称', text: '配置描述', isNamed: false },
  macro: { title: '宏分享', label: '宏名称', text: '宏描述', isNamed: false },
  light: { title: '分享灯光', label: '灯光名称', text: '灯光描述', isNamed: true },
  screen: { title: '分享屏幕', label: '屏幕名称', text: '屏幕描述', isNamed: true },
} as const

const MAX_DESCRIPTION_BYTES = 100

/** What others read of a work. Without a name it keeps its own. */
export interface SharedTexts {
  name?: string
  description?: string
}

interface ShareDialogProps {
  show: boolean
  type: keyof typeof kinds
  name: string
  /** What was typed before, and not yet shared. */
  draft?: SharedTexts
  onType?: (draft: SharedTexts) => void
  onCancel: () => void
  onConfirm: (texts: SharedTexts) => void
  /** The server is being asked. What it does by then can't be stopped, but nobody has to wait for it here. */
  isWaiting?: boolean
}

function OpenDialog({ type, isWaiting, onCancel, onConfirm, ...props }: Omit<ShareDialogProps, 'show'>) {
  const { title, label, text, isNamed } = kinds[type]
  const [typed, setTyped] = useState<SharedTexts>(props.draft ?? {})
  // Defaults stand in only for undefined: a name that was emptied stays empty in the field instead
  // of springing back to the old one.
  const { name = props.name, description = '' } = typed
  const [isCut, setCut] = useState(false)
  const change = (texts: SharedTexts) => {
    // Merged, because each field hands over only its own text and would otherwise wipe out the
    // other.
    const changed = { ...typed, ...texts }
    setTyped(changed)
    props.onType?.(changed)
  }
  const fitDescription = (text: string) => {
    const fitting = cutToBytes(text, MAX_DESCRIPTION_BYTES)
    // Set anew at each run, so the notice goes away with the next text that fits whole.
    setCut(fitting !== text)
    return fitting
  }
  // Blank names and empty descriptions become undefined: "  " leaves the work its own name, while
  // " A " is sent with its spaces.
  const confirm = () =>
    onConfirm({ name: isNamed && name.trim() ? name : undefined, description: description || undefined })
  return (
    <ModalShell title={getString(title)} onClose={onCancel} onConfirm={isWaiting ? undefined : confirm}>
      {isNamed ? (
        <LimitedField label={getString(label)} value={name} fit={keepName} onChange={name => change({ name })} />
      ) : (
        <p>{joined(getString(label), getString('：'), name)}</p>
      )}
      <LimitedField
        label={getString(text)}
        value={description}
        fit={fitDescription}
        onChange={description => change({ description })}
        isMultiline
      />
      {isCut && <p role="alert">{getString('描述长度已达上限')}</p>}
      <DialogButtonRow>
        <DialogCancelButton onClick={onCancel}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton disabled={isWaiting} onClick={confirm}>
          {getString(isWaiting ? '请稍候' : '确定')}
        </DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}

/** Asks how a work is called and described when others see it. */
export const ShareDialog = ({ show, ...dialog }: ShareDialogProps) => show && <OpenDialog {...dialog} />
