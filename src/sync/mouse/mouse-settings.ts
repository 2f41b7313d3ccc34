import { setFields } from '@/common/set-fields'
import type { DJ } from '@/device/core/device-state-model'
import type { DpiStage, DpiTable } from '@/device/core/mouse-records'
import type { VendorEventType } from '@/device/core/subjects'
import type { AnySetting } from '../settings/setting-group'
import { SyncedSetting } from '../settings/synced-setting'

const MOST_STAGES = 8

/** What the two lines of mice keep each in its own way. */
export interface MouseSettings {
  /** Holds the profile in use and its report rate, beside much else. */
  block: AnySetting
  dpi: ReturnType<typeof dpiSetting>
  /** Asks for the stages of a profile that need not be in view. */
  dpisOf(profile: number): Promise<DpiTable | undefined>
  /** All settings but the DPI stages, which depend on the profile. */
  options: AnySetting[]
  /** The settings that one answer tells; the block asks for it. */
  toldTogether: AnySetting[]
  /** The settings that the mouse's user may have changed when the mouse reports such an event. */
  changedBy: Partial<Record<VendorEventType, AnySetting[]>>
  /** The report rate of a profile, from mice that tell those of all. */
  rateOf(profile: number): number | undefined
  /** Takes note of a rate that its user may have chosen on the mouse. */
  keepRate?(profile: number, reportRate: number): void
  /** The rates that were kept so, by profile. */
  usedRates?: ReadonlyMap<number, number>
}

interface Place<Value> {
  get(): Value
  set(value: Value): void
}

/** Where the record has each field of a block that a mouse tells and takes as a whole. */
export type Places<Block> = { [Field in keyof Block]-?: Place<Block[Field]> }

export const placeIn = <Part, Name extends keyof Part>(part: () => Part, name: Name): Place<Part[Name]> => ({
  get: () => part()[name],
  set: value => void (part()[name] = value),
})

/** The parts of a record in which mice have their settings. */
export const partsOf = (dj: DJ) => ({
  general: () => dj.其他设置,
  sleepTime: () => dj.其他设置.sleepTime,
  mouse: () => dj.鼠标设置,
})

interface BlockAccess<Block> {
  read(): Promise<Block | undefined>
  write(block: Block): Promise<boolean>
}

export const blockSetting = <Block extends { profile: number; currentReportRate: number }>(
  places: Places<Block>,
  { read, write }: BlockAccess<Block>,
) => {
  const fields = Object.keys(places) as (keyof Block)[]
  return new SyncedSetting<Block>({
    isBlock: true,
    changedByHand: ['profile', 'currentReportRate'],
    wanted: () => Object.fromEntries(fields.map(field => [field, places[field].get()])) as unknown as Block,
    show: block => fields.forEach(field => places[field].set(block[field])),
    read,
    write,
  })
}

/** A mouse may use another profile than its record shows, until the record follows or the mouse does. */
export class MouseProfiles {
  /** By what the mouse told or accepted; -1 before it did. */
  used = -1
  shown = 0
  /** Another one was chosen on the mouse, which is still to tell it. */
  private isUntold = false

  constructor(private readonly dj: DJ) {}

  /** The record does not follow the mouse to another profile yet. */
  get isSwitchedByHand(): boolean {
    return this.isUntold || this.used !== this.shown
  }

  /** Another profile was chosen on the mouse: that counts unless the record asks for one after it. */
  switchByHand(): void {
    this.dj.chosenProfile = undefined
    this.isUntold = true
  }

  /** Which one it uses after a reset is for the mouse to tell. */
  forget(): void {
    this.used = -1
  }

  /** The mouse is to use what the record asks for. Before it has told its own, that must be somebody's choice. */
  follow(chosen: number): void {
    if (this.used < 0 && this.dj.chosenProfile === undefined) return
    this.used = chosen
    // The next choice may have come while this one was looked up.
    if (this.dj.chosenProfile === chosen) this.dj.chosenProfile = undefined
  }

  /** The record asks for what the mouse uses, unless the user has just chosen another. */
  readonly place: Place<number> = {
    get: () => this.used,
    set: told => {
      // After a reset, what was set by cable is shown before the mouse has told its profile.
      if (this.dj.chosenProfile === undefined && told >= 0) this.dj.KB改键设置.当前按键层 = told
      this.isUntold = false
      this.used = told
    },
  }
}

interface DpiAccess {
  read(): Promise<DpiTable | undefined>
  write(current: number, dpis: DpiStage[]): Promise<boolean>
}

type Dpi = Omit<DpiStage, 'rgb'>

/**
 * Each stage is a field by itself, and so is its colour: what was set at another computer is not to go back with the next
 * edit.
 */
type DpiFields = Pick<DpiTable, 'current'> & Record<number, Dpi> & Record<`colour ${number}`, number>

export function dpiFields({ current, dpis }: DpiTable): DpiFields {
  const fields: DpiFields = { current }
  for (const [index, { rgb, ...dpi }] of dpis.entries()) {
    fields[index] = dpi
    fields[`colour ${index}`] = rgb
  }
  return fields
}

function stagesOf(fields: DpiFields): DpiStage[] {
  const stages: DpiStage[] = []
  for (let index = 0; fields[index]; index++) stages.push({ ...fields[index], rgb: fields[`colour ${index}`] })
  return stages
}

export function dpiSetting({ deviceType, 鼠标设置: mouse }: DJ, { read, write }: DpiAccess) {
  const fitting = () => mouse.dpiList.slice(0, deviceType.dpi?.count ?? MOST_STAGES)
  return new SyncedSetting<DpiFields>({
    isBlock: true,
    changedByHand: ['current'],
    wanted: () => dpiFields({ current: mouse.currentDpiIndex, dpis: fitting() }),
    show: fields => void setFields(mouse, { currentDpiIndex: fields.current, dpiList: stagesOf(fields) }),
    async read() {
      const told = await read()
      return told && dpiFields(told)
    },
    write(fields) {
      mouse.dpiList = fitting()
      return write(fields.current, stagesOf(fields))
    },
  })
}
