import { u16ToBytes, u32ToBytes } from '@/device/core/bytes'
import type { DeviceCatalogEntry } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { ID_QUERY } from '@/device/core/link-codes'
import { CHUNK, readOf, REPORT } from '@/device/families/reports'
import { upgradeCommands } from '@/device/upgrade/upgrade-commands'
import { put, SimulatedFirmware } from './firmware'
import type { LoaderSetup } from './loaders'
import { newStages } from './new-mouse'
import type { SimulatedFlash } from './simulated-device'

interface MouseState {
  /** Button matrices by profile. */
  buttons: number[][]
  macros: Record<number, number[]>
  /** Recoil tables. */
  guns: Record<number, number[]>
  /** Reports of DPI stages by profile, as they were written. */
  stages: Record<number, number[]>
  /** Other reports by the number of their write. */
  settings: Record<number, number[]>
}

/** The numbers of a family's commands for buttons, stages, and the block of most other settings. */
export interface MouseCommands {
  options: number
  matrix: number
  macro: number
  recoil: number
  stages: number
  reset: number
}

/** Where the block has the profile in use. */
const PROFILE = 8
const RECOIL_BYTES = 256
const MACRO_BYTES = 280

/** What the firmware of all mice has in common: buttons, macros, recoil tables and DPI stages. */
export abstract class SimulatedMouse extends SimulatedFirmware<MouseState> {
  protected abstract readonly commands: MouseCommands
  private readonly factoryState: () => MouseState
  private pages: Uint8Array[] = []

  constructor(
    protected readonly entry: DeviceCatalogEntry,
    model: DeviceModel,
    loaders: LoaderSetup,
    flash?: SimulatedFlash,
    settings: MouseState['settings'] = {},
  ) {
    const factoryState = () => {
      const buttons = Array.from({ length: entry.layer ?? 1 }, () => [...model.defaultMatrix])
      return {
        buttons,
        macros: {},
        guns: {},
        stages: newStages(entry),
        settings: structuredClone(settings),
      }
    }
    super(entry, factoryState(), flash, loaders)
    this.factoryState = factoryState
  }

  /** Which page of a matrix a report carries. */
  protected abstract pageOf(data: Uint8Array): number

  /** Someone switches to another profile on the mouse. */
  switchProfile(profile: number): void {
    this.apply([() => (this.state.settings[this.commands.options][PROFILE] = profile)])
    this.report(0x01, profile, 0)
  }

  /** Someone holds the buttons for a factory reset. */
  factoryReset(): void {
    this.dropParts()
    this.state = this.factoryState()
    this.save()
    this.report(0x0d, 0, 0)
  }

  protected handle(data: Uint8Array): number[] | void {
    const [command, first, second] = data
    const { matrix, macro, recoil, stages, reset } = this.commands
    const page = (table: number[] = []) => Array.from({ length: REPORT }, (_, i) => table[second * REPORT + i] ?? 0)
    switch (command) {
      case ID_QUERY:
        if (this.hidesModel) return [command, 0xff, 0xff, 0xff, 0xff]
        return [command, ...u32ToBytes(this.entry.id), ...u16ToBytes(this.versions.usb ?? 0), ...this.abilities]
      case upgradeCommands.RADIO_STATUS:
        return this.radioStatus
      case matrix:
        return this.acceptMatrix(data)
      case readOf(matrix):
        return page(this.state.buttons[first])
      case macro:
        return this.acceptTable(this.state.macros, MACRO_BYTES, data)
      case recoil:
        return this.acceptTable(this.state.guns, RECOIL_BYTES, data)
      case readOf(recoil):
        return page(this.state.guns[first])
      case stages:
        return this.apply([() => (this.state.stages[first] = [...data])])
      case readOf(stages):
        return this.state.stages[first] ?? [command, first]
      case reset:
        return this.factoryReset()
      default:
        return command < 128 ? this.acceptSetting(data) : this.answerSetting(command)
    }
  }

  /** Some can't tell what they are while their radio waits for its firmware. */
  protected get hidesModel(): boolean {
    return false
  }

  /** What follows the version in the reply to the id query, from byte 7 on. */
  protected get abilities(): number[] {
    return []
  }

  protected acceptSetting(data: Uint8Array): void {
    this.apply([() => (this.state.settings[data[0]] = [...data])])
  }

  protected answerSetting(command: number): number[] {
    const [, ...rest] = this.state.settings[command - 128] ?? []
    return [command, ...rest]
  }

  /** A matrix carries no mark for its last page: it counts when all pages are there. */
  private acceptMatrix(data: Uint8Array): void {
    const matrix = this.state.buttons[data[1]]
    if (!matrix) return
    const page = this.pageOf(data)
    if (page !== this.pages.length) this.pages = []
    // A page whose forerunner got lost starts nothing.
    if (page === this.pages.length) this.pages.push(data.slice(8))
    if (this.pages.length < Math.ceil(matrix.length / CHUNK)) return
    const pages = this.pages.splice(0)
    this.apply([() => pages.forEach((bytes, page) => put(matrix, page * CHUNK, bytes))])
  }
}
