import { configToMatrix, keysOfMatrix, matrixToConfigs, type MatrixKey } from '@/device/codec/key-action-codec'
import { lightCodesOf } from '@/device/codec/light-codec'
import { macroToBytes } from '@/device/codec/macro-codec'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { DeviceModel } from '@/device/core/device-model'
import { actionAt } from '@/device/core/device-protocol'
import { isSameKey, type KeyAction, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import { ChecksumMode } from '@/device/link/command-frame'
import { CommandProtocol } from './command-protocol'
import { CHUNK, lastUsed, readOf, REPORT, wholeParts } from './reports'

/** Milliseconds that a mouse needs for its factory settings. */
const RESET_TIME = 4000

/** A recoil table, and the three bytes that one shot takes in it. */
export const RECOIL_BYTES = 256
const SHOT = 3

/** Families number them in their own way. */
export interface ButtonCommands {
  matrix: number
  macro: number
  recoil: number
  countDown: number
  reset: number
}

const toWholeShots = (length: number) => Math.ceil(length / SHOT) * SHOT

/** What all mice do with their buttons: actions, macros and recoil tables. */
export abstract class MouseButtonsProtocol extends CommandProtocol {
  readonly defaultMatrix: readonly number[]
  protected abstract readonly buttonCommands: ButtonCommands
  private readonly keys: MatrixKey[]

  constructor(
    deviceType: DeviceDescriptor,
    protected readonly model: DeviceModel,
  ) {
    super(deviceType)
    this.defaultMatrix = model.defaultMatrix
    this.keys = keysOfMatrix(model.defaultMatrix)
  }

  protected abstract matrixHeader(profile: number, page: number): number[]

  protected get lightCodes() {
    return lightCodesOf(this.model)
  }

  /** Some models count debounce in finer steps than the user does. */
  protected debounceByte(debounce: number): number {
    return debounce * (this.model.debounceSteps ?? 1)
  }

  protected debounceOf(byte: number): number {
    return Math.round(byte / (this.model.debounceSteps ?? 1))
  }

  findIndexInDefaultMatrix(key: KeyIdentity): number | undefined {
    return this.keys.find(other => other.original !== 0 && isSameKey(other, key))?.slot
  }

  /** A copy of the matrix with each config's action in its button's slot. */
  configsToMatrix(configs: KeyConfig[], matrix: readonly number[]): number[] {
    const changed = [...matrix]
    for (const config of configs) {
      const slot = this.findIndexInDefaultMatrix(config)
      if (slot !== undefined) changed.splice(slot * 4, 4, ...this.actionOf(config, slot))
    }
    return changed
  }

  async getKeyConfig(profile: number): Promise<KeyConfig[] | undefined> {
    const matrix = await this.readMatrix(profile)
    return matrix && matrixToConfigs(this.defaultMatrix, matrix)
  }

  async setKeyConfig(configs: KeyConfig[], profile: number): Promise<boolean> {
    return this.writeMatrix(this.configsToMatrix(configs, this.defaultMatrix), profile)
  }

  /** Mice take only whole matrices: the other buttons go back as they were. */
  async setKeyConfigSimple(config: KeyConfig, profile: number): Promise<boolean> {
    if (this.findIndexInDefaultMatrix(config) === undefined) return false
    const matrix = await this.readMatrix(profile)
    return matrix ? this.writeMatrix(this.configsToMatrix([config], matrix), profile) : false
  }

  /** False for a macro that is too long for the mouse; half of one could leave a key pressed for ever. */
  async setMacro(config: KeyConfig, slot: number): Promise<boolean> {
    const buffer = config.type === 'ConfigMacro' ? macroToBytes(config.macro, config.repeatCount) : undefined
    return buffer ? this._setMacro(buffer, slot) : false
  }

  async _setMacro(buffer: ArrayLike<number>, slot: number): Promise<boolean> {
    return this.sendMacro(this.buttonCommands.macro, buffer, slot)
  }

  async getGun(slot: number): Promise<number[] | undefined> {
    const read = readOf(this.buttonCommands.recoil)
    const values = await this.readPages(RECOIL_BYTES / REPORT, page => [read, slot, page])
    return values?.slice(0, toWholeShots(lastUsed(values) + 1))
  }

  async setGun(values: number[], slot: number): Promise<boolean> {
    return values.length <= RECOIL_BYTES && this._setGun(values, slot)
  }

  /** The last report tells how much of it counts: whole shots, whose borders move on from report to report. */
  async _setGun(buffer: ArrayLike<number>, slot: number): Promise<boolean> {
    const last = lastUsed(buffer)
    const final = Math.max(Math.floor(last / CHUNK), 0)
    const rest = Math.min(toWholeShots(last + 1 - final * CHUNK) + (final ? 1 : 0), CHUNK)
    const head = [this.buttonCommands.recoil, slot]
    const parts = wholeParts(buffer, final + 1)
    return this.withPause(
      this.sendChunks(parts, (chunk, _, isFinal) => [...head, chunk, isFinal ? rest : CHUNK, Number(isFinal)]),
    )
  }

  async getCountDown(): Promise<number | undefined> {
    return (await this.ask(readOf(this.buttonCommands.countDown)))?.[1]
  }

  async setCountDown(value: number): Promise<boolean> {
    return this.tell([this.buttonCommands.countDown, value])
  }

  reset(): Promise<boolean> {
    return this.withPause(this.sendMsg([this.buttonCommands.reset], ChecksumMode.Bit7), RESET_TIME)
  }

  /** A whole report that need not begin with the command. */
  protected readBlock(request: number[]): Promise<Uint8Array | undefined> {
    return this.askForData(request)
  }

  /** For what no mouse has empty. One that has missed the question may show the bare reply to a write instead. */
  protected async readSettings(request: number[]): Promise<Uint8Array | undefined> {
    const block = await this.readBlock(request)
    return block?.subarray(8).some(byte => byte !== 0) ? block : undefined
  }

  private readMatrix(profile: number): Promise<number[] | undefined> {
    const read = readOf(this.buttonCommands.matrix)
    return this.readPages(this.defaultMatrix.length / REPORT, page => [read, profile, page])
  }

  private writeMatrix(matrix: number[], profile: number): Promise<boolean> {
    return this.withPause(this.sendChunks(matrix, page => this.matrixHeader(profile, page)))
  }

  /** A button that is to be itself again gets its default action, which need not be one of a mouse. */
  private actionOf(config: KeyConfig, slot: number): KeyAction {
    const isItself = config.type === 'ConfigMouse' && config.key === config.original
    return isItself ? actionAt(this.defaultMatrix, slot) : configToMatrix(config)
  }
}
