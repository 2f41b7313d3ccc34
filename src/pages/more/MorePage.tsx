import { Fragment, useState } from 'react'
import IconChip from '~icons/mingcute/chip-line'
import { desktopBridge } from '@/common/desktop-bridge'
import { useStoreValue } from '@/kit/render-hooks'
import { StandardButton } from '@/kit/StateButton'
import { SectionTitle } from '@/kit/Texts'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { switchToLocalServices } from '@/store/connection'
import { deviceNameOf } from '@/store/device-names'
import { checkFirmwareUpdate, firmwareVersionText } from '@/store/firmware/firmware-check'
import { interruption, lacksFirmware } from '@/store/firmware/interrupted-upgrade'
import { canSwitchToLocalServices } from '@/store/services-offer'
import { KeyboardSettings } from './KeyboardSettings'
import { LocalServices } from './LocalServices'
import css from './MorePage.module.css'
import { MouseSettings } from './MouseSettings'
import { Question } from '@/kit/Question'
import { ProgramCard } from './ProgramCard'
import { versionButton } from './version-button'

/** A device with many parts has many versions, which go on the next line between two of them. */
const Versions = ({ text }: { text: string }) => (
  <output>
    {text.split(/(?<=_)/).map(part => (
      <Fragment key={part}>
        <span>{part}</span>
        <wbr />
      </Fragment>
    ))}
  </output>
)

/** What the current device runs, and whether there is something newer. */
function FirmwareCard() {
  const [isChecking, setChecking] = useState(false)
  const [asksForServices, setAsksForServices] = useState(false)
  const { name, versions, hint } = useStoreValue(store => {
    const { deviceType } = store.getCurrentDevice()
    // It speaks of a cable, which a receiver doesn't have.
    const usualHint = deviceType.type === 'dongle' ? undefined : '固件升级说明'
    const hint = lacksFirmware(deviceType) ? interruption : usualHint
    return { name: deviceNameOf(store, deviceType), versions: firmwareVersionText(deviceType), hint }
  })
  const check = async () => {
    // A browser shows no boot loader to a page: only the local services reach it.
    if (!appStore.isUseIotSDK) return setAsksForServices(canSwitchToLocalServices())
    setChecking(true)
    await checkFirmwareUpdate(appStore).finally(() => setChecking(false))
  }
  return (
    <section className={css.card}>
      <SectionTitle text={getString('固件')} />
      <div className={css.firmware}>
        <IconChip />
        <div>
          <strong>{name}</strong>
          <Versions text={versions} />
        </div>
        <StandardButton
          text={getString(isChecking ? '获取中' : '检查固件更新')}
          disabled={isChecking}
          {...versionButton}
          onClick={check}
        />
      </div>
      {hint && <p>{getString(hint)}</p>}
      {asksForServices && (
        <Question
          text={[
            getString('固件升级功能需要切换到IOT模式是否切换'),
            getString('页面会重新加载，之后请回到“更多”页面再次检查'),
          ].join('\n')}
          answer={getString('切换至IOT驱动')}
          onClose={() => setAsksForServices(false)}
          onConfirm={() => switchToLocalServices(appStore)}
          closesOutside
        />
      )}
    </section>
  )
}

/** Without a device it has the settings of the program alone. */
export default function Page_更多页() {
  const type = useStoreValue(store => {
    const device = store.getCurrentDevice()
    return device.isOnline ? device.deviceType.type : undefined
  })
  return (
    <div className={css.page}>
      <div>
        {/* An audio device neither tells its version nor takes another one. */}
        {type && type !== 'audio' && <FirmwareCard />}
        {desktopBridge ? <ProgramCard bridge={desktopBridge} /> : <LocalServices />}
      </div>
      {type === 'keyboard' && <KeyboardSettings />}
      {type === 'mouse' && <MouseSettings />}
    </div>
  )
}
