import { configToMatrix, isRestore, matrixToConfigs } from '@/device/codec/key-action-codec'
import { macroFromBytes, yc500Macros } from '@/device/codec/macro-codec'
import { u16ToBytes } from '@/device/core/bytes'
import { actionAt } from '@/device/core/device-protocol'
import type { KeyConfig } from '@/device/core/key-config'
import { firstLightModes } from './keyboard-lighting'
import { MagneticKeyboardProtocol } from './magnetic-keyboard'
import { SLOTS } from './magnetic-keyboard-commands'
import { CHUNK, readOf, REPORT } from './reports'
import {
  LAYER_PARTS,
  MACRO_PARTS,
  PICTURE_PARTS,
  SUB_LAYERS,
  yc500KeyboardCommands as commands,
} from './yc500-keyboard-commands'

const lightModes = [...firstLightModes, 'LightMusicFollow', 'LightScreenColor', 'LightMusicFollow2']

const MATRIX_PAGES = (SLOTS * 4) / REPORT
const MACRO_PAGES = yc500Macros.size / REPORT
const PICTURE_BYTES = SLOTS * 3

/** Keyboards of the Yc500 line. They take a layer, a picture or a macro only as a whole, in a fixed number of parts. */
export class CommonKbYcBase extends MagneticKeyboardProtocol {
  protected override readonly LightList = lightModes
  protected override readonly macroForm = yc500Macros

  /** A layer read from the keyboard, with what it plays for macros. */
  async matrixToConfigValues(matrix: readonly number[]): Promise<KeyConfig[]> {
    if (matrix.length !== this.defaultMatrix.length) return []
    const configs = matrixToConfigs(this.defaultMatrix, matrix)
    for (const config of configs) {
      if (config.type !== 'ConfigMacro' || config.macroIndex === undefined) continue
      const { steps, repeatCount } = (await this.getMacro(config.macroIndex)) ?? { steps: [], repeatCount: 0 }
      Object.assign(config, { macro: steps, repeatCount })
    }
    return configs
  }

  override async getKeyConfig(profile: number, subLayer = 0): Promise<KeyConfig[] | undefined> {
    const matrix = await this._getKeyMatrix(profile, subLayer)
    return matrix && this.matrixToConfigValues(matrix)
  }

  /** The other keys of the layer go back as they were. */
  override async setKeyConfigSimple(config: KeyConfig, profile: number, subLayer = 0): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config)
    const matrix = slot === undefined ? undefined : await this._getKeyMatrix(profile, subLayer)
    if (slot === undefined || !matrix || !(await this.writeMacros([config]))) return false
    const action = isRestore(config) ? actionAt(this.defaultMatrix, slot) : configToMatrix(config)
    matrix.splice(slot * 4, 4, ...action)
    const sent = await this._setKeyConfig(matrix, profile, subLayer)
    if (sent) await this.vendorSleep()
    return sent
  }

  async _getKeyMatrix(profile: number, subLayer = 0): Promise<number[] | undefined> {
    const read = readOf(commands.SET_KEYMATRIX)
    return this.readPages(MATRIX_PAGES, page => [read, this.layerByte(profile, subLayer), page])
  }

  override async _setKeyConfig(matrix: readonly number[], profile = 0, subLayer = 0): Promise<boolean> {
    const length = u16ToBytes(LAYER_PARTS * CHUNK)
    const layer = this.layerByte(profile, subLayer)
    return this.sendParts(matrix, LAYER_PARTS, part => [commands.SET_KEYMATRIX, layer, ...length, part])
  }

  async getMacro(slot: number) {
    const bytes = await this.readPages(MACRO_PAGES, page => [readOf(commands.SET_MACRO), slot, page])
    return bytes && macroFromBytes(bytes, yc500Macros)
  }

  override async _setMacro(buffer: ArrayLike<number>, slot: number): Promise<boolean> {
    const macroSize = u16ToBytes(yc500Macros.size)
    const sent = await this.sendParts(buffer, MACRO_PARTS, part => [commands.SET_MACRO, slot, ...macroSize, part])
    if (sent) await this.vendorSleep()
    return sent
  }

  /** There is one picture, so its layer goes unsaid. */
  override async _setLightPic(colours: ArrayLike<number>): Promise<boolean> {
    const length = u16ToBytes(PICTURE_BYTES)
    const sent = await this.sendParts(colours, PICTURE_PARTS, part => [commands.SET_USERPIC, 0, ...length, part])
    if (sent) await this.vendorSleep()
    return sent
  }

  protected override lightPauseAfter(type: string): number | undefined {
    return type === 'LightUserPicture' ? 1000 : super.lightPauseAfter(type)
  }

  /** Layers of keyboards with magnetic switches have sub-layers, and are counted with them. */
  protected layerByte(profile: number, subLayer: number): number {
    return this.deviceType.magnetism ? profile * SUB_LAYERS + subLayer : profile
  }

  private async sendParts(
    data: ArrayLike<number>,
    parts: number,
    header: (part: number) => number[],
  ): Promise<boolean> {
    const whole = new Uint8Array(parts * CHUNK)
    whole.set(Array.prototype.slice.call(data, 0, whole.length))
    return this.sendChunks(whole, header)
  }
}
