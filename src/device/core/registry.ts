import type { DeviceDescriptor } from './device-descriptor'

/** Every identified interface: by id and path joined with "-", or by path alone in boot mode. */
export const identifiedDevices = new Map<string, DeviceDescriptor>()

/** Interfaces whose connect and unlock events are skipped until they report a disconnect. */
export const ignoredDevicePaths = new Set<string>()

/** While true, receivers are not polled: a firmware upgrade is looking for its device. */
export let dongleStatusPollSuspended = false

export function setDongleStatusPollSuspended(suspended: boolean): void {
  dongleStatusPollSuspended = suspended
}
