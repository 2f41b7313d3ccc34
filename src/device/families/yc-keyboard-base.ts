import { setFields } from '@/common/set-fields'
import { matrixToConfigs } from '@/device/codec/key-action-codec'
import { macroFromBytes, yc500Macros } from '@/device/codec/macro-codec'
import { u16ToBytes } from '@/device/core/bytes'
import type { FnSystem } from '@/device/core/catalog-types'
import { writeMacros } from '@/device/core/device-protocol'
import type { KeyConfig, KeyIdentity } from '@/device/core/key-config'
import { isAmong } from './keyboard-keys'
import { firstLightModes } from './keyboard-lighting'
import { MagneticKeyboardProtocol } from './magnetic-keyboard'
import { SLOTS } from './magnetic-keyboard-commands'
import { CHUNK, readOf, REPORT, wholeParts } from './reports'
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
/** Milliseconds in which nobody else changes a layer that was just written. */
const FRESH = 1000

/** Keyboards of the Yc500 line. They take a layer, a picture or a macro only as a whole, in a fixed number of parts. */
export class CommonKbYcBase extends MagneticKeyboardProtocol {
  protected override readonly LightList = lightModes
  override readonly macroForm = yc500Macros
  private lastWrite?: { layer: number; matrix: readonly number[]; time: number }

  /** A layer read from the keyboard, with what it plays for macros. A lost answer must not make one of them empty. */
  async matrixToConfigValues(matrix: readonly number[]): Promise<KeyConfig[] | undefined> {
    if (matrix.length !== this.defaultMatrix.length) return []
    return this.withMacros(matrixToConfigs(this.defaultMatrix, matrix))
  }

  private async withMacros(configs: KeyConfig[]): Promise<KeyConfig[] | undefined> {
    for (const config of configs) {
      if (config.type !== 'ConfigMacro' || config.macroIndex === undefined) continue
      const told = await this.getMacro(config.macroIndex)
      if (!told) return undefined
      setFields(config, { macro: told.steps, repeatCount: told.repeatCount })
    }
    return configs
  }

  override async getKeyConfig(profile: number, subLayer = 0, keys?: KeyIdentity[]): Promise<KeyConfig[] | undefined> {
    const matrix = await this._getKeyMatrix(profile, subLayer, keys)
    return matrix && (await this.matrixToConfigValues(matrix))?.filter(isAmong(keys))
  }

  override async getFnKeyConfig(fnLayer: number, system: FnSystem, keys?: KeyIdentity[]) {
    const configs = await super.getFnKeyConfig(fnLayer, system, keys)
    return configs && this.withMacros(configs)
  }

  /**
   * The other keys of the layer go back as they were. By Bluetooth it takes seconds to read them, so that is done once for
   * edits that follow each other at once.
   */
  override async setKeyConfigSimple(config: KeyConfig, profile: number, subLayer = 0): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config)
    if (slot === undefined || !(await writeMacros(this, [config]))) return false
    const { layer, matrix: written, time } = this.lastWrite ?? {}
    const isFresh = layer === this.layerByte(profile, subLayer) && performance.now() - time! < FRESH
    const matrix = isFresh ? written : await this._getKeyMatrix(profile, subLayer)
    if (!matrix) return false
    const changed = matrix.toSpliced(slot * 4, 4, ...this.actionOf(config, slot))
    return this.withPause(this._setKeyConfig(changed, profile, subLayer))
  }

  async _getKeyMatrix(profile: number, subLayer = 0, keys?: KeyIdentity[]): Promise<number[] | undefined> {
    const read = readOf(commands.SET_KEYMATRIX)
    const request = (page: number) => [read, this.layerByte(profile, subLayer), page]
    return this.readPages(MATRIX_PAGES, request, this.pagesWith(keys, 4))
  }

  override async _setKeyConfig(matrix: readonly number[], profile = 0, subLayer = 0): Promise<boolean> {
    const layer = this.layerByte(profile, subLayer)
    const head = [commands.SET_KEYMATRIX, layer, ...u16ToBytes(LAYER_PARTS * CHUNK)]
    const isSent = await this.sendChunks(wholeParts(matrix, LAYER_PARTS), part => [...head, part])
    this.lastWrite = isSent ? { layer, matrix, time: performance.now() } : undefined
    return isSent
  }

  async getMacro(slot: number) {
    const bytes = await this.readPages(MACRO_PAGES, page => [readOf(commands.SET_MACRO), slot, page])
    return bytes && macroFromBytes(bytes, yc500Macros)
  }

  override async _setMacro(buffer: ArrayLike<number>, slot: number): Promise<boolean> {
    const head = [commands.SET_MACRO, slot, ...u16ToBytes(yc500Macros.size)]
    const sent = this.sendChunks(wholeParts(buffer, MACRO_PARTS), part => [...head, part])
    return this.withPause(sent, this.model.macroPause)
  }

  /** There is one picture, so its layer goes unsaid. */
  override _setLightPic(colours: ArrayLike<number>): Promise<boolean> {
    const head = [commands.SET_USERPIC, 0, ...u16ToBytes(PICTURE_BYTES)]
    return this.withPause(this.sendChunks(wholeParts(colours, PICTURE_PARTS), part => [...head, part]))
  }

  protected override lightPauseAfter(type: string): number | undefined {
    return type === 'LightUserPicture' ? 1000 : super.lightPauseAfter(type)
  }

  /** Layers of keyboards with magnetic switches have sub-layers, and are counted with them. */
  protected layerByte(profile: number, subLayer: number): number {
    return this.deviceType.magnetism ? profile * SUB_LAYERS + subLayer : profile
  }
}
