/*
 * Lays out the light settings of a mouse: its picture and the button for reading on one side, the
 * modes, switch, colour and parameters on the other. Each part reads what it needs from the store
 * and changes it through the store's light functions or through the shared light controls, so the
 * parts pass nothing to one another. Two conditions restrict the modes: power saving closes them
 * all, and the modes in hostLights need the services.
 */
import { foreign } from '@/common/foreign-text'
import { ModeField } from '@/pages/lighting/effects/ModeField'
import { LightColorPicker } from '@/kit/LightColorPicker'
import { LightParamPanel } from '@/kit/LightParamPanel'
import { useStoreValue } from '@/kit/render-hooks'
import { UnderlineTab } from '@/kit/Tabs'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { useClosedUntil } from '@/kit/use-closed-until'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { chooseMode, switchLight } from '@/store/lights/light-modes'
import { DARK, hostLights, isPowerSaving } from '@/store/lights/light-support'
import { MouseButtonPicture } from '../picture/MouseButtonPicture'
import { ReadButton } from '../ReadButton'
import settings from '../settings.module.css'
import css from './light.module.css'

function Modes() {
  // Decides on the modes in hostLights alone; the others can be chosen without the services.
  const hasServices = useStoreValue(store => store.isUseIotSDK)
  // Outweighs the services: while this is true, isUsable refuses every mode.
  const isSaving = useStoreValue(isPowerSaving)
  // True if the light data has an entry for at least one of these modes. A mouse without them is
  // spared the note that they need the services.
  const hasHostLights = useStoreValue(store => hostLights.some(mode => mode in store.getCurrentDevice().light.data))
  return (
    <section>
      <h3>{getString('灯效')}</h3>
      <ModeField
        light="light"
        titleOf={mode => getString(foreign(mode))}
        isUsable={mode => !isSaving && (hasServices || !hostLights.includes(mode))}
        onChoose={mode => chooseMode(appStore, 'light', mode)}
      />
      {isSaving && <p>{getString('省电模式下无法设置灯效')}</p>}
      {hasHostLights && !hasServices && <p>{getString('音乐律动和光影只能在IOT模式下运行')}</p>}
    </section>
  )
}

function Switch() {
  // A mouse that was set elsewhere may have its light on in the mode in which it is dark.
  const isOn = useStoreValue(store => {
    const { light } = store.getCurrentDevice()
    // Both conditions count: with openLight true and the type DARK, the switch shows off. As the
    // state hangs on two fields, changes go through switchLight and don't set openLight alone.
    return light.openLight && light.lightType !== DARK
  })
  return (
    <div className={css.switch}>
      <h3>{getString('灯光开关')}</h3>
      <ToggleSwitch label={getString('灯光开关')} value={isOn} onChange={on => switchLight(appStore, on)} />
    </div>
  )
}

/** The light of a mouse, whose picture tells which one it is. */
export default function MouseLight() {
  // Only selects the picture; the settings beside it don't depend on the layout.
  const layout = useStoreValue(store => store.getCurrentDevice().deviceType.mouseLayout)
  return (
    <div className={settings.page}>
      <div className={css.mouse}>
        <div>
          <MouseButtonPicture layout={layout} />
        </div>
        <ReadButton text={getString('读取设备配置')} />
      </div>
      <section className={settings.panel}>
        <div role="tablist" className={settings.tabs}>
          <UnderlineTab text={getString('灯光')} isCurrent />
        </div>
        <div className={css.settings} {...useClosedUntil()}>
          <Modes />
          <section>
            <Switch />
            <h3>{getString('颜色')}</h3>
            <LightColorPicker />
            <LightParamPanel type="light" />
          </section>
        </div>
      </section>
    </div>
  )
}
