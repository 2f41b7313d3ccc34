/*
 * Lets the user name the model of a device stuck in its boot loader, so that its firmware can be
 * fetched again. The card starts with the model whose upgrade was probably interrupted, if one is
 * known, and its hints change with what is typed. Submitting hands the id to the recovery and
 * locks the button until that ends.
 */
import { type FormEvent, useState } from 'react'
import IconChip from '~icons/mingcute/chip-line'
import { withPlainDigits } from '@/common/plain-digits'
import { DialogConfirmButton } from '@/kit/DialogButtons'
import { useStoreValue } from '@/kit/render-hooks'
import { fillIn, getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { modelNameOf } from '@/store/device-names'
import { isDeviceId, startRecovery } from '@/store/firmware/firmware-recovery'
import { interruptedModels } from '@/store/firmware/interrupted-upgrade'
import css from './RecoveryPage.module.css'

/**
 * Input is cut to this many digits after all else is stripped: "ID 1234_2.0" loses its letters,
 * the space and everything from the underscore on, which leaves "1234".
 */
const MAX_ID_LENGTH = 5

/** The line that is copied from the page "More" goes on with versions. */
const idIn = (text: string) =>
  withPlainDigits(text)
    .replace(/_.*|\D/g, '')
    .slice(0, MAX_ID_LENGTH)

function RecoveryIdCard() {
  // Looked up once per mount, so the suggestion does not change under the user's typing.
  const [{ likely, possible }] = useState(() => interruptedModels(appStore.getCurrentDevice().deviceType))
  const [id, setId] = useState(`${likely ?? ''}`)
  const [isBusy, setBusy] = useState(false)
  const names = possible.map(modelNameOf).join(', ')
  const isUsable = !isBusy && isDeviceId(id)
  // Without a likely model this compares with the text "undefined", which an id made of digits
  // never equals.
  const isLikely = id === `${likely}`
  // Conditions that fail leave false, undefined or an empty string here, which are filtered out
  // before the hints are joined.
  const hints = [
    isLikely && getString('这是升级中断的设备的ID'),
    names && !likely && fillIn(getString('升级曾中断的设备：{names}。'), { names }),
    possible.length > 0 && getString('如果升级中断后还没有插拔过设备，请先重新插拔'),
    !isLikely && getString('在哪里查看设备ID'),
  ]
  const submit = async (event: FormEvent) => {
    event.preventDefault()
    if (!isUsable) return
    setBusy(true)
    // The button opens again after a failure as well as a success, and the typed id stays for
    // another try.
    await startRecovery(appStore, id).finally(() => setBusy(false))
  }
  return (
    <form className={css.card} onSubmit={submit}>
      <h2>{getString('提示')}</h2>
      <label htmlFor="recovery-id">{getString('请输入您的设备id')}</label>
      <input
        id="recovery-id"
        inputMode="numeric"
        autoComplete="off"
        autoFocus
        aria-describedby="recovery-id-hint"
        value={id}
        onChange={event => setId(idIn(event.target.value))}
      />
      <p id="recovery-id-hint">{hints.filter(Boolean).join(' ')}</p>
      <DialogConfirmButton type="submit" disabled={!isUsable}>
        {getString(isBusy ? '正在获取固件' : '确定')}
      </DialogConfirmButton>
    </form>
  )
}

/** Shown for a device that waits in its boot loader, which does not tell what model it is. */
export default function Page_RecoveryMode() {
  // Used as the key of the card, so another device gets a new one, with its own suggestion and
  // without the id typed for the last.
  const device = useStoreValue(store => store.getCurrentDeviceIdAddr())
  return (
    <section className={css.page}>
      <div className={css.words}>
        <IconChip />
        <h1>{getString('救援模式提示文本1')}</h1>
        <p>{getString('救援模式提示文本2')}</p>
      </div>
      <RecoveryIdCard key={device} />
    </section>
  )
}
