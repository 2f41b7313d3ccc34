import type { FnSystem } from './catalog-types'
import type { DeviceDescriptor } from './device-descriptor'
import type { FirmwareSupport } from './firmware'
import type { KeyAction, KeyConfig } from './key-config'
import type { MagnetismMode } from './magnetic-types'

export type DeviceObjectType = 'keyboard' | 'mouse' | 'mousePan1080' | 'audio' | 'dongle'

/** Travel resolution of magnetic switches: 0.01, 0.005 and 0.001 mm. */
export enum SwitchPrecision {
  Precision001 = 0,
  Precision0005 = 1,
  Precision0001 = 2,
}

/**
 * What the session manager and the sync tasks call on every device object. Writes answer true when the device
 * accepted them, reads answer the value or nothing.
 */
export interface DeviceProtocol {
  readonly type: DeviceObjectType
  readonly deviceType: DeviceDescriptor
  /** Absent for devices whose firmware can't be upgraded. */
  readonly firmware?: FirmwareSupport
  getDeviceIsBoot(): Promise<boolean>
  supportsLightSync(): Promise<boolean>
  getUSBVersion(): Promise<number | undefined>
  getRFVersion(): Promise<number | undefined>
  getMledVersion(): Promise<number | undefined>
  getOledVersion(): Promise<{ oledVersion: number; flashVersion: number } | undefined>
  getDongleUSBVersion(): Promise<number | undefined>
  getDongleRFVersion(): Promise<number | undefined>
  forceStopLoopCheckStatus(): void
  forceStartLoopCheckStatus(): void
  vendorSleep(milliseconds?: number): Promise<void>
  destory(): void
}

export interface KeyboardProtocol extends DeviceProtocol {
  readonly type: 'keyboard'
  readonly defaultMatrix: readonly number[]
  readonly defaultFnMatrix: readonly number[]
  readonly defaultFnMacMatrix?: readonly number[]
  readonly defaultFnIosMatrix?: readonly number[]

  getCurrentProfile(): Promise<number | undefined>
  setCurrentProfile(profile: number): Promise<boolean>
  getKeyConfig(profile: number, subLayer: number): Promise<KeyConfig[] | undefined>
  setKeyConfig(configs: KeyConfig[], profile: number, subLayer: number): Promise<boolean>
  setKeyConfigSimple(config: KeyConfig, profile: number, subLayer?: number, final?: boolean): Promise<boolean>
  getFnKeyConfig(fnLayer: number, system: FnSystem): Promise<KeyConfig[] | undefined>
  setFnKeyConfig(configs: KeyConfig[], fnLayer: number, system: FnSystem): Promise<boolean>
  /** The config now in force: the given one, or for a restore the default Fn action's. Nothing on failure. */
  setFnKeyConfigSimple(config: KeyConfig, fnLayer: number, system: FnSystem): Promise<KeyConfig | undefined>

  getMultiMagnetismInfo(): Promise<MagnetismMode[] | undefined>
  setMultiMagnetismInfo(modes: MagnetismMode[]): Promise<boolean>
  setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean>
  setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean>
  getPrecisionEnum(): Promise<SwitchPrecision | undefined>
  /** 1 when the keyboard was reset to its factory settings since the last accepted write. */
  getWangBaReset?(): Promise<number | undefined>
  setOLEDClock(): Promise<boolean>
}

/** The action of one slot of a key matrix. */
export const actionAt = (matrix: readonly number[], slot: number): KeyAction => matrix.slice(slot * 4, slot * 4 + 4)
