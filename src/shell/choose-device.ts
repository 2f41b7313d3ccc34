import { messageSubject } from '@/device/core/subjects'
import { HidDeviceManager } from '@/device/link/device-manager'
import { appStore } from '@/store/app-store'
import { turnToPicked } from '@/store/connection'

/** Lets the user pick a device in the browser's own chooser, and has it come into view. */
export async function chooseDevice(): Promise<void> {
  const isOpen = await HidDeviceManager.getInstance().requireDevices(devices => turnToPicked(appStore, devices))
  if (isOpen) return
  const message = '浏览器无法打开设备，可能正被其他软件占用或系统不允许访问。请关闭其他软件，重新插拔设备后再次选择'
  messageSubject.next({ type: 'error', message, options: { autoClose: 10_000, untilDevice: true } })
}
