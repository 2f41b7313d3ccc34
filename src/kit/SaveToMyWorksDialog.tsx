/*
 * Asks for a name and hands it to `onSave`, with titles and a proposed name that depend on the
 * kind of work. What is typed is stored together with the proposal it started from, so a new
 * proposal replaces it while reopening with the same one does not.
 */
import { useState } from 'react'
import { tell } from '@/device/core/subjects'
import { getString } from '@/languages/strings'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from './DialogButtons'
import { LimitedField } from './LimitedField'
import { ModalShell } from './ModalShell'
import { cutName } from './work-names'

const kinds = {
  staticLightEffect: { title: '保存静态灯效', label: '灯效名称', text: '新的灯效' },
  dynamicLightEffect: { title: '保存动态灯效', label: '灯效名称', text: '新的灯效' },
  config: { title: '保存配置', label: '配置名称', text: '新的配置' },
  fnConfig: { title: '保存Fn配置', label: '保存Fn配置', text: '新的Fn配置' },
  image: { title: '保存图片', label: '图片名称', text: '新的图片' },
  gif: { title: '保存动画', label: '动画名称', text: '新的动画' },
} as const

interface SaveToMyWorksDialogProps {
  type: keyof typeof kinds
  visible: boolean
  /** What it is called already. */
  name?: string
  /** What to know before it is kept. */
  hint?: string
  onClose: () => void
  /** The dialog stays until its owner closes it. */
  onSave: (name: string) => void
}

/** Asks for the name under which something is kept. It remembers what was typed when it opens again. */
export function SaveToMyWorksDialog({ type, visible, name: known, hint, onClose, onSave }: SaveToMyWorksDialogProps) {
  const { title, label, text } = kinds[type]
  // An empty known name counts as none and gives way to the translated default.
  const proposal = known || getString(text)
  const [typed, setTyped] = useState({ proposal, name: proposal })
  // Setting state during rendering makes React render again at once, before the old name is shown.
  // The comparison ends this after one round.
  if (typed.proposal !== proposal) setTyped({ proposal, name: proposal })
  const { name } = typed
  // Trimming serves only the test: a name of mere spaces is refused, but spaces around a real one
  // are passed on.
  const save = () => (name.trim() ? onSave(name) : tell('error', '名称不能为空'))
  // The state above lives on while nothing is shown, as the component itself stays mounted.
  if (!visible) return null
  return (
    <ModalShell title={getString(title)} text={hint} onClose={onClose} onConfirm={save}>
      <LimitedField
        label={getString(label)}
        value={name}
        fit={cutName}
        onChange={name => setTyped({ proposal, name })}
      />
      <DialogButtonRow>
        <DialogCancelButton onClick={onClose}>{getString('取消')}</DialogCancelButton>
        <DialogConfirmButton onClick={save}>{getString('确定')}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}
