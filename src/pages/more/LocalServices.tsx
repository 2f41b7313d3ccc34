import { useState } from 'react'
import { platformInfo } from '@/common/platform-info'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { switchToBrowser, switchToLocalServices } from '@/store/connection'
import { CompatPromptSwitch } from './CompatPromptSwitch'
import css from './MorePage.module.css'
import { Question } from '@/kit/Question'
import { quietButton } from '@/kit/quiet-button'

/** The browser shows a page only the devices that were chosen for it, so that the one in use may be gone at first. */
function LeaveButton() {
  const [isAsking, setAsking] = useState(false)
  return (
    <>
      <StandardButton text={getString('关闭IOT驱动')} h={40} {...quietButton} onClick={() => setAsking(true)} />
      {isAsking && (
        <Question
          title={getString('驱动支持')}
          text={getString('关闭IOT驱动提示文本')}
          answer={getString('关闭IOT驱动')}
          onClose={() => setAsking(false)}
          onConfirm={() => switchToBrowser(appStore)}
        />
      )}
    </>
  )
}

const EnterButton = () => (
  <StandardButton text={getString('启用IOT驱动')} h={40} onClick={() => switchToLocalServices(appStore)} />
)

/** Which way leads to the devices, and the other one where there is a choice. */
export function LocalServices() {
  const isOn = useStoreValue(store => store.isUseIotSDK)
  const mayUseBrowser = useStoreValue(store => store.mayUseBrowser)
  const { hasLocalServices } = platformInfo
  const canSwitch = isOn ? mayUseBrowser : hasLocalServices
  return (
    <section className={css.card}>
      <SectionTitle text={getString('驱动支持')} />
      <div className={css.action}>
        <p>{isOn ? getString('正在使用驱动支持') : getString('未使用驱动支持')}</p>
        {!hasLocalServices && <p>{getString('此功能需要 Windows 或 macOS')}</p>}
        {canSwitch && (isOn ? <LeaveButton /> : <EnterButton />)}
      </div>
      <CompatPromptSwitch />
    </section>
  )
}
