import {
  deadZoneOfByte,
  deadZoneToByte,
  dynamicTravelOfByte,
  dynamicTravelToByte,
  travelOfByte,
  travelToByte,
} from '@/device/codec/yc500-travels'
import { readU16 } from '@/device/core/bytes'
import type { FnSystem } from '@/device/core/catalog-types'
import { writeMacros } from '@/device/core/device-protocol'
import type { FirmwareSupport, ProgressListener } from '@/device/core/firmware'
import type { KeyAction, KeyConfig } from '@/device/core/key-config'
import type { CalibrationReading, LightAnimationFrame } from '@/device/core/keyboard-settings'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { ChecksumMode } from '@/device/link/command-frame'
import type { KeyModeEntry, MagnetismDraft } from './magnetic-keyboard'
import { MagnetismOp, SLOTS } from './magnetic-keyboard-commands'
import { CHUNK, REPORT, withData } from './reports'
import { CommonKbYcBase } from './yc-keyboard-base'
import { yc500KeyboardCommands as commands } from './yc500-keyboard-commands'

/** Red, green and blue of every slot. */
const FRAME_BYTES = SLOTS * 3
const CALIBRATION_PAGES = 4
/** How much the sensor's reading changes over the whole way of a key. */
const WHOLE_CHANGE = 400
/** A frame's time has one byte. */
const LONGEST_FRAME = 255

/** Keyboards of the line with magnetic switches. Every travel takes one byte, in tenths of a millimetre. */
export class CommonKbYc500 extends CommonKbYcBase {
  protected override readonly travelWidth = 1

  override get 支持更换轴体(): boolean {
    return false
  }

  override get支持顶部死区(): boolean {
    return false
  }

  override get磁轴行程步进倍数(): number {
    return 10
  }

  override async setKeyConfigSimple(config: KeyConfig, profile: number, subLayer = 0): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config)
    if (slot === undefined || slot >= SLOTS || !(await writeMacros(this, [config]))) return false
    const header = [commands.SET_KEYMATRIX_SIMPLE, this.layerByte(profile, subLayer), slot]
    return this.tell(withData(header, this.actionOf(config, slot)))
  }

  /**
   * A single key goes to the system that the keyboard is set to, which may be another one by now: its user can switch it
   * by hand. Only a whole layer says whose it is.
   */
  protected override async _setFnAction(action: KeyAction, fnLayer: number, system: FnSystem, slot: number) {
    const hasOneSystem = Object.values(this.deviceType.fnSysLayer ?? {}).filter(Boolean).length < 2
    const used = hasOneSystem ? system : (await this.getKBOption())?.system
    if (used === system) return this.tell(withData([commands.SET_FN_SIMPLE, fnLayer, slot], action))
    const matrix = used && (await this._getFnMatrix(fnLayer, system))
    if (!matrix) return false
    matrix.splice(slot * 4, 4, ...action)
    return this._setFnKeyConfig(matrix, fnLayer, system)
  }

  override async setUserGif(frame: LightAnimationFrame, onProgress?: ProgressListener): Promise<boolean> {
    const { picArr, currentFrame, frameNum, frameDelay } = frame
    const place = [currentFrame, frameNum, Math.min(frameDelay, LONGEST_FRAME)]
    const header = (part: number) => {
      onProgress?.(Math.min(((part + 1) * CHUNK) / FRAME_BYTES, 1))
      return [commands.SET_USERGIF, part, ...place]
    }
    return this.sendChunks(this.coloursBySlot(picArr), header, undefined, 1)
  }

  override _decodeMagnetismKeyModes(modeBytes: ArrayLike<number>): KeyModeEntry[] {
    return super._decodeMagnetismKeyModes(modeBytes).filter(({ original }) => original !== 0)
  }

  /** How far each key is pressed, from 0 to 1. */
  async _getMagnetismCalibrationValue(): Promise<number[]> {
    const highest = await this.calibrationTable(commands.GET_MAGNETISM_CALMAX)
    const current = await this.calibrationTable(commands.GET_MAGNETISM_CAL)
    return highest.map((value, slot) => Math.min(Math.abs(value - current[slot]) / WHOLE_CHANGE, 1))
  }

  override async _getJiaoZhunXinXi(): Promise<CalibrationReading[] | undefined> {
    const values = await this._getMagnetismCalibrationValue()
    return this.keys
      .filter(({ original }) => original !== 0)
      .map(({ original, index, slot }) => ({ 磁通量: 0, 行程值: values[slot], original, index }))
  }

  protected override lightPauseAfter(): number {
    return this.model.lightPause ?? 1000
  }

  /** Partners of bound keys need no writes of their own beside their table. */
  protected override bulkWrites(slots: (MagnetismMode | undefined)[]): MagnetismDraft[] {
    return super.bulkWrites(slots).filter(({ op, slot }) => op !== MagnetismOp.Snap对号 || slot === undefined)
  }

  protected override travelToDevice(op: MagnetismOp, millimetres = 0): number[] {
    const steps = this.get磁轴行程步进倍数()
    if (op === MagnetismOp.死区) return [deadZoneToByte(millimetres, steps)]
    if (op === MagnetismOp.动态键程的起始行程) return [dynamicTravelToByte(millimetres, steps)]
    return [travelToByte(millimetres, steps)]
  }

  protected override travelFromDevice(op: MagnetismOp, byte: number): number {
    const steps = this.get磁轴行程步进倍数()
    if (op === MagnetismOp.死区) return deadZoneOfByte(byte, steps)
    return op === MagnetismOp.动态键程的起始行程 ? dynamicTravelOfByte(byte, steps) : travelOfByte(byte, steps)
  }

  /** A page that does not come counts as zeros: the next reading follows at once. */
  private async calibrationTable(command: number): Promise<number[]> {
    const values: number[] = []
    for (let page = 0; page < CALIBRATION_PAGES; page++) {
      const reply = (await this.commonMsg([command, page], ChecksumMode.Bit7, 0, 0)) ?? new Uint8Array(REPORT)
      for (let at = 0; at < REPORT; at += 2) values.push(readU16(reply, at))
    }
    return values
  }
}

/** A model that reports 8000 times a second. Its firmware can't be upgraded. */
export class Yc3121Hall8kKeyboardProtocol extends CommonKbYc500 {
  override readonly firmware: FirmwareSupport = {}

  override async getUSBVersion(): Promise<number | undefined> {
    const reply = await this.ask(commands.GET_REV)
    return (reply && readU16(reply, 1)) || undefined
  }

  /** Of all rates it lacks this one. */
  override async setReportRate(rate: number): Promise<boolean> {
    return rate !== 250 && super.setReportRate(rate)
  }
}
