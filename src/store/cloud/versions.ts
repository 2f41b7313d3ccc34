import { versionRequest } from './cloud-request'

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
