import { desktopBridge, type SoftwareUpdate, type UpdateOutcome } from '@/common/desktop-bridge'
import { versionRequest } from './cloud-request'
import { packageAddress } from './servers'

/** The newest application of an edition. */
export interface ApplicationEntry {
  version_str: string
  /** Older installations can't be brought up to it. */
  lowest_version_str: string
  file_path: string
}

/** The newest driver support for an operating system. */
export interface IotEntry {
  iot_driver_version_str: string
  file_path: string
}

export const getAppVersion = (company: string) => versionRequest<ApplicationEntry>('/get_app_version', { company })

export const getIotVersion = (system: 'mac' | 'win') =>
  versionRequest<IotEntry>('/get_iot_version', { sys_type: system })

const addressOf = (path: string) => (/^https?:/.test(path) ? path : packageAddress(`/${path}`))

/** Replaces the desktop application by the entry's version, or tells why the old one stays. */
export async function upgradeSoftware(
  { file_path }: Pick<ApplicationEntry, 'file_path'>,
  iot: IotEntry | undefined,
  onProgress: (share: number) => void,
): Promise<UpdateOutcome> {
  const [address, iotAddress] = [file_path, iot?.file_path].map(path => path && addressOf(path))
  if (!desktopBridge || !address) return 'unreachable'
  const update: SoftwareUpdate = { address }
  if (iot && iotAddress) update.iot = { address: iotAddress, version: iot.iot_driver_version_str }
  desktopBridge.on('upgrade-progress', onProgress)
  return desktopBridge.invoke('upgrade-software', update)
}
