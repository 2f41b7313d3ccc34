import { platformInfo } from '@/device/core/platform-info'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { switchToBrowser, switchToLocalServices } from '@/store/connection'
import css from './MorePage.module.css'
import { quietButton } from './quiet-button'

function SwitchButton({ isOn }: { isOn: boolean }) {
  return isOn ? (
    <StandardButton text={getString('关闭IOT驱动')} h={40} {...quietButton} onClick={() => switchToBrowser(appStore)} />
  ) : (
    <StandardButton text={getString('启用IOT驱动')} h={40} onClick={() => switchToLocalServices(appStore)} />
  )
}

/** Which way leads to the devices, and the other one where there is a choice. */
export function LocalServices() {
  const isOn = useStoreValue(store => store.isUseIotSDK)
  const mayUseBrowser = useStoreValue(store => store.mayUseBrowser)
  const canSwitch = isOn ? mayUseBrowser : platformInfo.platform !== 'other'
  return (
    <section className={css.card}>
      <SectionTitle text={getString('驱动支持')} />
      <div className={css.action}>
        <p>{isOn ? getString('正在使用驱动支持') : getString('未使用驱动支持')}</p>
        {canSwitch && <SwitchButton isOn={isOn} />}
      </div>
    </section>
  )
}
