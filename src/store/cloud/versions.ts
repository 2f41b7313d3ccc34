import { desktopBridge, type SoftwareUpdate } from '@/device/core/desktop-bridge'
import { versionRequest } from './cloud-request'
import { packageFolder } from './servers'

/** The newest application of an edition. */
interface ApplicationEntry {
  version_str: string
  /** Older installations can't be brought up to it. */
  lowest_version_str: string
  file_path: string
}

/** The newest driver support for an operating system. */
interface IotEntry {
  iot_driver_version_str: string
  file_path: string
}

export const getAppVersion = (company: string) => versionRequest<ApplicationEntry>('/get_app_version', { company })

export const getIotVersion = (system: 'mac' | 'win') =>
  versionRequest<IotEntry>('/get_iot_version', { sys_type: system })

const addressOf = (path: string) => (/^https?:/.test(path) ? path : `${packageFolder}/${path}`)

/** Replaces the desktop application by the entry's version. False when the old one stays, as it does in a browser. */
export async function upgradeSoftware(
  { file_path }: Pick<ApplicationEntry, 'file_path'>,
  iot: IotEntry | undefined,
  onProgress: (share: number) => void,
): Promise<boolean> {
  if (!desktopBridge) return false
  const update: SoftwareUpdate = { address: addressOf(file_path) }
  if (iot) update.iot = { address: addressOf(iot.file_path), version: iot.iot_driver_version_str }
  desktopBridge.on('upgrade-progress', onProgress)
  return desktopBridge.invoke('upgrade-software', update)
}
