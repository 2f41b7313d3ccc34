import { useState } from 'react'
import { SettingRow } from '@/kit/SettingRow'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString } from '@/languages/strings'
import { appStore } from '@/store/app-store'
import { isCompatPromptOn, leadsUnknownDevices, turnCompatPrompt } from '@/store/unknown-devices'

/** Turns the prompt for unknown devices on again, which asks before it is turned off. */
export function CompatPromptSwitch() {
  const [isOn, setOn] = useState(isCompatPromptOn)
  if (!leadsUnknownDevices(appStore)) return null
  const change = (on: boolean) => {
    turnCompatPrompt(on)
    setOn(on)
  }
  return (
    <SettingRow name={getString('设备兼容性提示')} hint={getString('设备兼容性提示说明')}>
      <ToggleSwitch label={getString('设备兼容性提示')} value={isOn} onChange={change} />
    </SettingRow>
  )
}
