/*
 * Walks the user through three steps in the Windows settings, for as long as
 * win11DynamicLightingEnabled of the store is on. That flag mounts GuideOnce, which looks up the
 * stored choice and opens Guide unless reminders were declined. Closing changes local state and
 * leaves the flag on; turning the flag off unmounts everything, so the next turning on asks the
 * storage again.
 */
import { useState } from 'react'
import IconWindows from '~icons/mingcute/windows-line'
import { loadStored, saveStored } from '@/common/storage'
import { DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreValue } from '@/kit/render-hooks'
import { TextAround } from '@/kit/TextAround'
import { getString } from '@/languages/strings'
import styles from './guide.module.css'
import { lightSync } from './light-sync'

const REMINDS_NOT = 'dynamicLightingGuideDoNotRemind'

/**
 * Nothing stored counts as false, so the guide shows until somebody declines it.
 */
const isRemindedNot = () => loadStored(REMINDS_NOT, value => value === true) ?? false

/** The dialog's own colour for icons warns. */
const HIGHLIGHT = { color: 'var(--color-highlight-2)' }

/**
 * Shared by the text of the third step and the list drawn below it, which have to show the same
 * name.
 */
const PROGRAM = 'Kelvoran Dynamic Light'

/** The list of Windows in the order that it should have. */
const ProgramList = () => (
  <div className={styles.list} aria-hidden>
    <b>{PROGRAM}</b>
    <i />
    <i />
  </div>
)

function Guide({ onClose }: { onClose: () => void }) {
  const [remindsNot, setRemindsNot] = useState(isRemindedNot)
  const toggle = () => {
    setRemindsNot(!remindsNot)
    saveStored(REMINDS_NOT, !remindsNot)
    // Here remindsNot is still the value of this render: false means that the box was just ticked,
    // so true is stored and the guide closes at once.
    if (!remindsNot) onClose()
  }
  return (
    <ModalShell title={getString('Win11动态灯效配置指南')} icon={<IconWindows style={HIGHLIGHT} />} onClose={onClose}>
      <p>{getString('为了使该功能正常运作，请按照以下步骤在Windows系统设置中进行配置:')}</p>
      <ol className={styles.steps}>
        <li>
          <h2>{getString('打开设置')}</h2>
          <TextAround text={getString('进入系统设置中的{place}')}>
            <mark>{getString('个性化>动态光效')}</mark>
          </TextAround>
        </li>
        <li>
          <h2>{getString('开启开关')}</h2>
          {getString('启用"在我的设备上使用动态光效"')}
          <br />
          {getString('和"前台中的兼容应用始终控制照明"。')}
        </li>
        <li>
          <h2>{getString('调整优先级')}</h2>
          <TextAround text={getString('在背景光控件中，将{program}拖拽到列表顶部。')}>
            <mark>{PROGRAM}</mark>
          </TextAround>
          <ProgramList />
        </li>
      </ol>
      <footer className={styles.footer}>
        <label>
          <input type="checkbox" checked={remindsNot} onChange={toggle} />
          {getString('不再提醒')}
        </label>
        <DialogConfirmButton onClick={onClose}>{getString('我知道了')}</DialogConfirmButton>
      </footer>
    </ModalShell>
  )
}

function GuideOnce() {
  // Read once per mounting: a choice stored later doesn't close an open guide by itself, which is
  // why the checkbox also calls onClose.
  const [isOpen, setOpen] = useState(() => !isRemindedNot())
  return isOpen && <Guide onClose={() => setOpen(false)} />
}

/** Explains the settings of Windows each time that its user turns them on here. */
export const DynamicLightingGuideDialog = () =>
  useStoreValue(() => lightSync.win11DynamicLightingEnabled) && <GuideOnce />
