/*
 * Lets the user pick a mode for the main light. A mode in hostLights picked while isUseIotSDK is
 * off is not applied; it brings up a prompt to switch to the local services instead. Other picks
 * go straight to chooseMode. Separately, a hook takes a keyboard out of such a mode if it is found
 * in one without the services.
 */
import { useLayoutEffect, useState } from 'react'
import { foreign } from '@/common/foreign-text'
import { stateChanged } from '@/device/core/subjects'
import { DialogButtonRow, DialogConfirmButton } from '@/kit/DialogButtons'
import { ModalShell } from '@/kit/ModalShell'
import { useStoreValue } from '@/kit/render-hooks'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { leaveHostLight, switchToLocalServices } from '@/store/connection'
import { chooseMode } from '@/store/lights/light-modes'
import { hostLights, isPowerSaving } from '@/store/lights/light-support'
import { canSwitchToLocalServices } from '@/store/services-offer'
import { LightPanel } from './LightPanel'

/** Only the local services can listen to the music and watch the screen. */
function ServicesPrompt({ onClose }: { onClose: () => void }) {
  const enable = () => {
    // The prompt closes first, since the switch is not awaited and may go on after it.
    onClose()
    void switchToLocalServices(appStore)
  }
  return (
    <ModalShell
      title={getString('需要启用iot驱动')}
      text={getString('此功能需要启用iot驱动后使用请点击下方按钮启用')}
      onClose={onClose}
      onConfirm={enable}
      closesOutside
    >
      <DialogButtonRow>
        <DialogConfirmButton onClick={enable}>{getString('启用IOT驱动')}</DialogConfirmButton>
      </DialogButtonRow>
    </ModalShell>
  )
}

/** A keyboard whose light waits for the local services gets another one. */
function useOwnLight(): void {
  // While power saving is on, or before session.isTold() holds, the light is left as it is,
  // whatever its mode.
  const isStuck = useStoreValue(
    store =>
      !store.isUseIotSDK &&
      !isPowerSaving(store) &&
      hostLights.includes(store.getCurrentDevice().light.lightType) &&
      store.getCurrentDevice().session.isTold(),
  )
  useLayoutEffect(() => {
    // The change comes before stateChanged(), so those who listen find the new light.
    if (!isStuck) return
    leaveHostLight(appStore.getCurrentDevice())
    stateChanged()
  }, [isStuck])
}

/** The modes of the main light. */
export function LightEffects() {
  const [asksForServices, setAsksForServices] = useState(false)
  useOwnLight()
  const choose = (mode: string) => {
    // If the switch can't be made either, the state becomes false: no prompt opens and the mode
    // stays.
    if (!appStore.isUseIotSDK && hostLights.includes(mode)) setAsksForServices(canSwitchToLocalServices())
    else chooseMode(appStore, 'light', mode)
  }
  return (
    <>
      <LightPanel light="light" titleOf={mode => getString(foreign(mode))} onChoose={choose} />
      {asksForServices && <ServicesPrompt onClose={() => setAsksForServices(false)} />}
    </>
  )
}
