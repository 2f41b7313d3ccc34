/*
 * Shows one option of the current mouse as a row with a switch. The value is read through the
 * store hook and written straight into the device's settings, so the row has no state of its own.
 */
import type { 鼠标设置 } from '@/device/core/mouse-settings'
import { useStoreValue } from '@/kit/render-hooks'
import { SettingRow } from '@/kit/SettingRow'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { getString, type TextKey } from '@/languages/strings'
import { appStore } from '@/store/app-store'

interface MouseSwitchProps {
  name: TextKey
  field: 'FPS' | '运动同步' | '直线修正' | '波纹修正' | '真8K'
  hint?: TextKey
}

/**
 * Looked up anew at each read and write, so that a change goes to the device that is current at
 * that moment.
 */
const mouse = (): 鼠标设置 => appStore.getCurrentDevice().鼠标设置

/** Turns one of the mouse's options on and off. */
export function MouseSwitch({ name, field, hint }: MouseSwitchProps) {
  const value = useStoreValue(() => mouse()[field])
  return (
    <SettingRow name={getString(name)} help={hint && getString(hint)}>
      <ToggleSwitch label={getString(name)} value={value} onChange={on => void (mouse()[field] = on)} />
    </SettingRow>
  )
}
