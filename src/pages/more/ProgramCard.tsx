/*
 * Builds the card for the desktop program: version and updates, the check of the IOT driver, and
 * start at login. ProgramCard hands the bridge to the rows that ask the main process, while the
 * driver row works through store functions alone. Both checks run through useCheck, so their
 * buttons lock and change their text in the same way, and what they have to tell goes out on
 * messageSubject. A found update is kept in the state of Updates, where it opens a question until
 * that is closed.
 */
import { useEffect, useState } from 'react'
import IconComputer from '~icons/mingcute/computer-line'
import type { DesktopBridge } from '@/common/desktop-bridge'
import { programName } from '@/common/program-name'
import { messageSubject } from '@/device/core/subjects'
import { versions } from '@/common/versions'
import { quietButton } from '@/kit/quiet-button'
import { SettingRow } from '@/kit/SettingRow'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import {
  checkIotDriverVersion,
  findProgramUpdate,
  installedIotVersion,
  installUpdate,
  type ProgramUpdate,
} from '@/store/program-update'
import { CompatPromptSwitch } from './CompatPromptSwitch'
import { holdsUnsavedWork } from '@/store/unsaved'
import css from './MorePage.module.css'
import { versionButton } from './version-button'
import { Question } from '@/kit/Question'

interface CardProps {
  bridge: DesktopBridge
}

/** What the main process answers; nothing until it has. */
function useAnswer<T>(ask: () => Promise<T>): [T | undefined, (value: T) => void] {
  // Undefined means that there is no answer yet, and each caller decides what to show then:
  // Updates counts it as true, StartAtLogin locks its switch.
  const [answer, setAnswer] = useState<T>()
  // The empty list makes this ask once per mount, although callers pass a new function on each
  // render. A failed request is swallowed and leaves the answer undefined. The void matters too,
  // since React would take a returned promise for a cleanup function.
  useEffect(() => void ask().then(setAnswer, () => {}), [])
  return [answer, setAnswer]
}

/** Runs one look at the server at a time. */
function useCheck(name: TextKey, check: () => Promise<void>) {
  const [isChecking, setChecking] = useState(false)
  const run = async () => {
    setChecking(true)
    // Unlocks the button after a failure as well; without finally, one rejected check would leave
    // it disabled until the card is mounted again.
    await check().finally(() => setChecking(false))
  }
  // Spread straight onto a StandardButton, so the keys must keep the names of its props.
  return { text: getString(isChecking ? '获取中' : name), disabled: isChecking, onClick: run }
}

function Updates({ bridge }: CardProps) {
  const [offer, setOffer] = useState<ProgramUpdate>()
  // The default only stands in for undefined, so a false from the main process remains false and
  // hides the button.
  const [takesUpdates = true] = useAnswer(() => bridge.invoke('takes-updates'))
  const check = useCheck('检查更新', async () => {
    // The result is either an update, known by its application field, or a message to show. The
    // test with "in" also narrows the type for setOffer.
    const found = await findProgramUpdate(appStore, bridge)
    if ('application' in found) setOffer(found)
    else messageSubject.next(found)
  })
  return (
    <>
      {/* Behind the others it would come between two rows whose distance depends on each other. */}
      {offer && (
        <Question
          title={`${getString('发现新版本')} ${offer.application.version_str}`}
          text={[
            getString('更新程序提示文本'),
            ...(holdsUnsavedWork(appStore) ? [getString('有内容尚未保存，关闭程序后会丢失')] : []),
          ].join('\n')}
          answer={getString('立即更新')}
          onClose={() => setOffer(undefined)}
          onConfirm={() => installUpdate(appStore, bridge, offer)}
        />
      )}
      <div className={css.firmware}>
        <IconComputer />
        <div>
          <strong>{programName(appStore.companyConfig)}</strong>
          <output>V{versions.APPVersion}</output>
        </div>
        {takesUpdates && <StandardButton {...versionButton} {...check} />}
      </div>
      {takesUpdates ? (
        <p className={css.spare}>{getString('程序更新说明')}</p>
      ) : (
        <p>{getString('此版本不支持自动更新')}</p>
      )}
    </>
  )
}

function DriverSupport() {
  const check = useCheck('检查', async () => {
    // An empty answer is passed over in silence.
    const answer = await checkIotDriverVersion(appStore)
    if (answer) messageSubject.next(answer)
  })
  return (
    <SettingRow name={getString('驱动支持')} hint={`${getString('版本')} ${installedIotVersion()}`}>
      <StandardButton w={150} h={35} {...quietButton} {...check} />
    </SettingRow>
  )
}

function StartAtLogin({ bridge }: CardProps) {
  const [isOn, setOn] = useAnswer(() => bridge.invoke('getOpenAtLogin'))
  const change = async (on: boolean) => {
    // Has to finish before the state is read back, or the switch could show the old one. Until
    // then it keeps its former position, and so it does if a call fails.
    await bridge.invoke('setOpenAtLogin', on)
    // The system has the last word.
    setOn(await bridge.invoke('getOpenAtLogin'))
  }
  return (
    <SettingRow name={getString('开机自动启动')} hint={getString('开机自动启动说明')}>
      <ToggleSwitch
        label={getString('开机自动启动')}
        value={isOn ?? false}
        disabled={isOn === undefined}
        onChange={change}
      />
    </SettingRow>
  )
}

/** The desktop program itself: its version, and how it gets along with its computer. */
export const ProgramCard = ({ bridge }: CardProps) => (
  <section className={css.card}>
    <SectionTitle text={getString('程序')} />
    <Updates bridge={bridge} />
    <DriverSupport />
    <StartAtLogin bridge={bridge} />
    <CompatPromptSwitch />
  </section>
)
