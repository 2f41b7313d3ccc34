import { platformInfo } from '@/common/platform-info'
import { tell } from '@/device/core/subjects'

/** Whether this system has local services to switch to. Without them its user hears why something can't be done. */
export function canSwitchToLocalServices(): boolean {
  const canSwitch = platformInfo.hasLocalServices
  if (!canSwitch) tell('error', '此功能需要 Windows 或 macOS')
  return canSwitch
}
