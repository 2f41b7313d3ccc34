import type { FnSystem } from './catalog-types'
import type { DeviceDescriptor } from './device-descriptor'
import type { DeviceLightSetting, ScreenFrame } from './device-settings'
import type { FirmwareSupport, ProgressListener } from './firmware'
import { isUntoldMacro, type KeyAction, type KeyConfig, type KeyIdentity } from './key-config'
import type { KeyboardSettingsProtocol } from './keyboard-settings'
import type { MacroForm } from './macro'
import type { MagnetismMode } from './magnetic-types'
import type { DpiStage, DpiTable, MouseAllParams, MouseButtonChoice, MouseOptionRecord } from './mouse-records'

type DeviceObjectType = 'keyboard' | 'mouse' | 'mousePan1080' | 'audio' | 'dongle'

/** Travel resolution of magnetic switches: 0.01, 0.005 and 0.001 mm. */
export enum SwitchPrecision {
  Precision001 = 0,
  Precision0005 = 1,
  Precision0001 = 2,
}

/** Of the chip that drives a screen, and of the pictures and fonts in its memory. */
export interface ScreenVersions {
  oledVersion?: number
  flashVersion?: number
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
  getOledVersion(): Promise<ScreenVersions | undefined>
  getDongleUSBVersion(): Promise<number | undefined>
  getDongleRFVersion(): Promise<number | undefined>
  /** How many reports the device has not taken so far. */
  readonly refusals: number
  /** Asks a device that may sleep. Absent for those that never do. */
  isAwake?(): Promise<boolean>
  /** Ties the device's own events to this object. */
  readonly UNIQUE_KEY?: string
  /** Back to the factory settings. Absent for devices that have none. */
  reset?(): Promise<boolean>
  forceStopLoopCheckStatus(): void
  forceStartLoopCheckStatus(): void
  vendorSleep(milliseconds?: number): Promise<void>
  /** Keeps other programs from it, whose questions would mix with those of this one. */
  lock(): Promise<unknown>
  unlock(): Promise<unknown>
  destory(): void
}

export interface ScreenDevice {
  /** Announces a picture: colour mode "16" or "24", and its first frame. */
  getTFTLCDDataRGBImg(mode: string, frame: ScreenFrame, extra?: number): Promise<boolean>
  setTFTLCDDataRGBImg(mode: string, frame: ScreenFrame, onProgress?: ProgressListener): Promise<boolean>
  setOLEDClock(): Promise<boolean>
  /** Begins to erase the pictures. Keyboards report the end as an event; receivers answer when they are done. */
  setFlashChipErase(): Promise<boolean>
}

export interface KeyboardProtocol extends DeviceProtocol, KeyboardSettingsProtocol, ScreenDevice {
  readonly type: 'keyboard'
  readonly defaultMatrix: readonly number[]
  /** The Fn layer that the keyboard leaves the factory with. Without one, its keys do there what they always do. */
  fnMatrixOf(system: FnSystem): readonly number[]
  readonly macroForm: MacroForm

  getCurrentProfile(): Promise<number | undefined>
  setCurrentProfile(profile: number): Promise<boolean>
  /** Its user chose another profile on the keyboard. No travel is written until the profile is asked for or set. */
  leaveProfile(): void
  /** Another computer may have set travels: whole tables are read again before they are written. */
  forgetTravels(): void
  /** A read that ends without an answer once nobody wants it any more: by radio others would wait for it for seconds. */
  readWhile<T>(isWanted: () => boolean, read: () => Promise<T>): Promise<T>
  /** Reads that name some keys tell of those alone, which by radio saves much time. */
  getKeyConfig(profile: number, subLayer: number, keys?: KeyIdentity[]): Promise<KeyConfig[] | undefined>
  setKeyConfig(configs: KeyConfig[], profile: number, subLayer: number): Promise<boolean>
  setKeyConfigSimple(config: KeyConfig, profile: number, subLayer?: number, final?: boolean): Promise<boolean>
  getFnKeyConfig(fnLayer: number, system: FnSystem, keys?: KeyIdentity[]): Promise<KeyConfig[] | undefined>
  setFnKeyConfig(configs: KeyConfig[], fnLayer: number, system: FnSystem): Promise<boolean>
  setFnKeyConfigSimple(config: KeyConfig, fnLayer: number, system: FnSystem): Promise<boolean>

  /** How keys are pressed comes first, and is told at once: by then one knows which of them are advanced. */
  getMultiMagnetismInfo(
    keys?: KeyIdentity[],
    onOptions?: (modes: (KeyIdentity & Pick<MagnetismMode, 'option' | 'fire'>)[]) => void,
  ): Promise<MagnetismMode[] | undefined>
  asStored(mode: MagnetismMode): MagnetismMode
  setMultiMagnetismInfo(modes: MagnetismMode[]): Promise<boolean>
  setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean>
  setSomeMagnetism(modes: MagnetismMode[], previous?: MagnetismMode[], all?: MagnetismMode[]): Promise<boolean>
  setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean>
  getPrecisionEnum(): Promise<SwitchPrecision | undefined>
  /** Only some keyboards tell what a macro plays. */
  getMacro?(slot: number): Promise<unknown>
  /** 1 when the keyboard was reset to its factory settings since the last accepted write. */
  getWangBaReset?(): Promise<number | undefined>
}

/** The action of one slot of a key matrix. */
export const actionAt = (matrix: readonly number[], slot: number): KeyAction => matrix.slice(slot * 4, slot * 4 + 4)

/** What both families of mice do with their buttons. Macros have slots 0 to 49, recoil tables 0 to 15. */
export interface MouseButtons extends DeviceProtocol {
  readonly defaultMatrix: readonly number[]
  getKeyConfig(profile: number): Promise<KeyConfig[] | undefined>
  setKeyConfig(configs: KeyConfig[], profile: number): Promise<boolean>
  setKeyConfigSimple(config: KeyConfig, profile: number): Promise<boolean>
  setMacro(config: KeyConfig, slot: number): Promise<boolean>
  getGun(slot: number): Promise<number[] | undefined>
  setGun(values: number[], slot: number): Promise<boolean>
  getCountDown(): Promise<number | undefined>
  setCountDown(value: number): Promise<boolean>
}

export interface Pan1080MouseProtocol extends MouseButtons {
  readonly type: 'mousePan1080'
  getMouseOption0(): Promise<MouseOptionRecord | undefined>
  setMouseOption0(options: MouseOptionRecord): Promise<boolean>
  getMouseOption1(profile: number): Promise<DpiTable | undefined>
  setMouseOption1(profile: number, current: number, dpis: DpiStage[]): Promise<boolean>
  /** 1 when the mouse was reset to its factory settings. */
  getWangBaReset?(): Promise<number | undefined>
}

export interface MouseProtocol extends MouseButtons {
  readonly type: 'mouse'
  getAllParams0(): Promise<MouseAllParams | undefined>
  setAllParams0(
    profile: number,
    debounce: number,
    scrollUpTime: number,
    sleepTime_24: number,
    sleepTime_bt: number,
    reportRate: number,
    silentHeight: number,
    lineRepair: boolean,
    waveRepair: boolean,
    motionSync: boolean,
    listReportRate: number[],
    按键低延时?: number,
  ): Promise<boolean>
  getDPI(profile: number): Promise<DpiTable | undefined>
  setDPI(profile: number, current: number, dpis: DpiStage[]): Promise<boolean>
  getMouseLightParam(): Promise<(DeviceLightSetting & { open: boolean }) | undefined>
  setMouseLightParam(open: boolean, light: DeviceLightSetting): Promise<boolean>
  getSNESOR_ANGLE(): Promise<number | undefined>
  setSNESOR_ANGLE(angle: number): Promise<boolean>
  setSNEDORFPS20000(on: boolean): Promise<boolean>
  set24G真8K(on: boolean): Promise<boolean>
}

/** Mice whose main buttons are magnetic switches. Each setting goes to one button or to both. */
export interface MagneticMouseProtocol extends MouseProtocol {
  getMouseFeatureSupport(): Promise<{ supportMouseMagAxis: boolean; supportHapticMotor: boolean } | undefined>
  setENABLE(request: { ENABLE_BT?: number; ENABLE_24G?: number }): Promise<boolean>
  set磁轴顶部校准(on: number): Promise<boolean>
  set磁轴底部校准(on: number): Promise<boolean>
  /** Ends both for a page that closes, and can't wait. */
  endCalibrationAtOnce(): void
  /** Asks for one report of how far the buttons are pressed; it comes as an event. */
  set获取按键行程(): Promise<boolean>
  set档位变化自动上传(on: boolean): Promise<boolean>
  set释放行程档位(button: MouseButtonChoice, level: number): Promise<boolean>
  set按下行程档位(button: MouseButtonChoice, level: number): Promise<boolean>
  set快速触发行程间隔(button: MouseButtonChoice, level: number): Promise<boolean>
  set快速触发使能(button: MouseButtonChoice, on: number): Promise<boolean>
  set马达震动强度(button: MouseButtonChoice, strength: number): Promise<boolean>
}

export interface ReceiverProtocol extends DeviceProtocol, ScreenDevice {
  readonly type: 'dongle'
  /** Whether the screen takes its pixels column by column or row by row. */
  getOLEDDataDirection(): 'col' | 'row'
  setScreenMenu(menu: { menu: boolean; time: number }): Promise<boolean>
}

export interface AudioProtocol extends DeviceProtocol {
  readonly type: 'audio'
  /** 0 to 100. */
  getVolume(): Promise<number | undefined>
  setVolume(volume: number): Promise<boolean>
}

/** Macros go before the keys that play them. False when the device does not take one. */
export async function writeMacros(dev: Pick<MouseButtons, 'setMacro'>, configs: KeyConfig[]): Promise<boolean> {
  for (const config of configs) {
    if (config.type !== 'ConfigMacro' || config.macroIndex === undefined || isUntoldMacro(config)) continue
    if (!(await dev.setMacro(config, config.macroIndex))) return false
  }
  return true
}
