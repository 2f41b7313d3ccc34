import {
  configToMatrix,
  isRestore,
  keysOfMatrix,
  matrixToConfigs,
  type MatrixKey,
} from '@/device/codec/key-action-codec'
import { macroToBytes, usualMacros } from '@/device/codec/macro-codec'
import type { FnSystem } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { type DeviceModel, fnMatrixOf } from '@/device/core/device-model'
import { actionAt, writeMacros } from '@/device/core/device-protocol'
import type { MacroForm } from '@/device/core/macro'
import { isSameKey, type KeyAction, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import { magneticKeyboardCommands as commands, SLOTS, systemCodes, WHOLE_MATRIX } from './magnetic-keyboard-commands'
import { CHUNK, readOf, REPORT, withData } from './reports'
import { ScreenProtocol } from './screen-protocol'

const MATRIX_PAGES = (SLOTS * 4) / REPORT

export const isAmong = (keys: KeyIdentity[] | undefined) => (key: KeyIdentity) =>
  !keys || keys.some(other => isSameKey(other, key))

/** The key side of the magnetic family: layers, Fn layers and profiles. */
export abstract class KeyboardKeysProtocol extends ScreenProtocol {
  readonly type = 'keyboard'
  readonly defaultMatrix: readonly number[]
  /** Every slot with the identity of its key. */
  protected readonly keys: MatrixKey[]

  constructor(
    deviceType: DeviceDescriptor,
    protected readonly model: DeviceModel,
  ) {
    super(deviceType)
    this.defaultMatrix = model.defaultMatrix
    this.keys = keysOfMatrix(model.defaultMatrix)
  }

  /** One model's keys are unknown: a whole layer that is made of them would blank the keyboard. */
  private get knowsKeys(): boolean {
    return this.keys.some(({ original }) => original !== 0)
  }

  /** The slot of a key, or nothing for a key that the model lacks. */
  findIndexInDefaultMatrix(key: KeyIdentity): number | undefined {
    return this.keys.find(other => other.original !== 0 && isSameKey(other, key))?.slot
  }

  async getCurrentProfile(): Promise<number | undefined> {
    return (await this.ask(readOf(commands.SET_PROFILE)))?.[1]
  }

  async setCurrentProfile(profile: number): Promise<boolean> {
    return this.tell([commands.SET_PROFILE, profile])
  }

  async getKeyConfig(profile: number, subLayer: number, keys?: KeyIdentity[]): Promise<KeyConfig[] | undefined> {
    const read = readOf(commands.SET_KEYMATRIX)
    const request = (page: number) => [read, profile, WHOLE_MATRIX, page, 0, 0, subLayer]
    return this.configsIn(await this.readPages(MATRIX_PAGES, request, this.pagesWith(keys, 4)), keys)
  }

  async setKeyConfig(configs: KeyConfig[], profile: number, subLayer = 0): Promise<boolean> {
    if (!this.knowsKeys || !(await writeMacros(this, configs))) return false
    return this._setKeyConfig(this.matrixWith(configs), profile, subLayer)
  }

  async setKeyConfigSimple(config: KeyConfig, layer: number, subLayer = 0, final = true): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config)
    if (slot === undefined || slot >= SLOTS) return false
    if (!(await writeMacros(this, [config]))) return false
    const action = this.actionOf(config, slot)
    return this.tell(withData([commands.SET_KEYMATRIX, layer, slot, 0, 0, Number(final), subLayer], action))
  }

  async _setKeyConfig(matrix: readonly number[], layer = 0, subLayer = 0): Promise<boolean> {
    const head = [commands.SET_KEYMATRIX, layer, WHOLE_MATRIX]
    return this.sendChunks(matrix, (chunk, length, final) => [...head, chunk, length, Number(final), subLayer])
  }

  async getFnKeyConfig(fnLayer: number, system: FnSystem, keys?: KeyIdentity[]): Promise<KeyConfig[] | undefined> {
    return this.configsIn(await this._getFnMatrix(fnLayer, system, keys), keys)
  }

  protected _getFnMatrix(fnLayer: number, system: FnSystem, keys?: KeyIdentity[]): Promise<number[] | undefined> {
    const read = readOf(commands.SET_FN)
    const request = (page: number) => [read, systemCodes[system], fnLayer, WHOLE_MATRIX, page]
    return this.readPages(MATRIX_PAGES, request, this.pagesWith(keys, 4))
  }

  async setFnKeyConfig(configs: KeyConfig[], fnLayer: number, system: FnSystem): Promise<boolean> {
    if (!this.knowsKeys || !(await writeMacros(this, configs))) return false
    return this._setFnKeyConfig(this.matrixWith(configs, this.untoldIn(this.fnMatrixOf(system))), fnLayer, system)
  }

  async setFnKeyConfigSimple(config: KeyConfig, fnLayer: number, system: FnSystem): Promise<boolean> {
    const slot = this.findIndexInDefaultMatrix(config)
    if (slot === undefined || !(await writeMacros(this, [config]))) return false
    const action = isRestore(config) ? actionAt(this.fnMatrixOf(system), slot) : configToMatrix(config)
    return this._setFnAction(action, fnLayer, system, slot)
  }

  protected _setFnAction(action: KeyAction, fnLayer: number, system: FnSystem, slot: number): Promise<boolean> {
    return this.tell(withData([commands.SET_FN, systemCodes[system], fnLayer, slot], action))
  }

  /** The last chunk says length 0, but still carries the last slots. */
  _setFnKeyConfig(matrix: readonly number[], fnLayer: number, system: FnSystem): Promise<boolean> {
    const head = [commands.SET_FN, systemCodes[system], fnLayer, WHOLE_MATRIX]
    return this.withPause(
      this.sendChunks(matrix, (chunk, _, final) => [...head, chunk, final ? 0 : CHUNK, Number(final)]),
    )
  }

  /** Writes a macro into one of the keyboard's places for them; false for one that is too long. */
  async setMacro(config: KeyConfig, slot: number): Promise<boolean> {
    if (config.type !== 'ConfigMacro') return false
    const buffer = macroToBytes(config.macro, config.repeatCount, this.macroForm)
    return buffer ? this._setMacro(buffer, slot) : false
  }

  /** The keyboard never tells what is in a macro. By radio, where a part may get lost unnoticed, it goes twice. */
  async _setMacro(buffer: ArrayLike<number>, slot: number): Promise<boolean> {
    const send = () => this.sendMacro(commands.SET_MACRO, buffer, slot)
    return (await send()) && (this.deviceType.connect === 'usb' || send())
  }

  readonly macroForm: MacroForm = usualMacros

  /** The pages that tell of some keys, of a table with so many bytes for each slot. Several tables may follow each other. */
  protected pagesWith(keys: KeyIdentity[] | undefined, width: number): ((page: number) => boolean) | undefined {
    if (!keys) return undefined
    const pages = keys.map(key => Math.floor(((this.findIndexInDefaultMatrix(key) ?? 0) * width) / REPORT))
    return page => pages.includes(page % ((SLOTS * width) / REPORT))
  }

  private configsIn(matrix: number[] | undefined, keys: KeyIdentity[] | undefined): KeyConfig[] | undefined {
    return matrix && matrixToConfigs(this.defaultMatrix, matrix).filter(isAmong(keys))
  }

  fnMatrixOf(system: FnSystem): readonly number[] {
    return fnMatrixOf(this.model, system)
  }

  protected actionOf(config: KeyConfig, slot: number): KeyAction {
    return isRestore(config) ? actionAt(this.defaultMatrix, slot) : configToMatrix(config)
  }

  /** The default layer, with what a factory layer has in places of which no config tells, such as those without a key. */
  private untoldIn(factory: readonly number[]): number[] {
    return this.keys.flatMap(({ slot, action }) => {
      const own = actionAt(factory, slot)
      return matrixToConfigs(action, own).length ? action : own
    })
  }

  /** Layers are told by their differences from the default layer, Fn layers too. */
  private matrixWith(configs: KeyConfig[], under = this.defaultMatrix): number[] {
    const matrix = [...under]
    for (const config of configs) {
      const slot = this.findIndexInDefaultMatrix(config)
      if (slot !== undefined) matrix.splice(slot * 4, 4, ...this.actionOf(config, slot))
    }
    return matrix
  }
}
