import type { MatrixKey } from '@/device/codec/key-action-codec'
import { readU16, sameBytes } from '@/device/core/bytes'
import { deepEqual } from '@/common/deep-equal'
import { supportsTopDeadZone } from '@/device/core/device-descriptor'
import type { KeyboardProtocol, SwitchPrecision } from '@/device/core/device-protocol'
import { isSameKey, type KeyAction, type KeyIdentity } from '@/device/core/key-config'
import type { CalibrationReading } from '@/device/core/keyboard-settings'
import type { MagnetismMode, MagnetismOption } from '@/device/core/magnetic-types'
import { sleep } from '@/common/waiting'
import { ChecksumMode } from '@/device/link/command-frame'
import { isAmong } from './keyboard-keys'
import { KeyboardLightingProtocol } from './keyboard-lighting'
import { magneticKeyboardCommands as commands, MagnetismOp, SLOTS } from './magnetic-keyboard-commands'
import {
  holdTimeByte,
  holdTimeOf,
  modeByteOf,
  modeOfByte,
  switchCodeOf,
  switchOfCode,
  travelBytes,
  type TravelField,
  travelTables,
} from './magnetism-tables'
import { readOf, REPORT, withData } from './reports'

/** One step of a bulk write: a table for all slots, or one slot's value where there is no such table. */
export type MagnetismWrite = { op: MagnetismOp; bytes: number[]; slot?: number }

type SlotWrite = MagnetismWrite & { slot: number }

/** A step as far as records tell it. What they don't say is unknown, and no zero: the keyboard keeps what it has there. */
export type MagnetismDraft = Omit<MagnetismWrite, 'bytes'> & { bytes: (number | undefined)[] }

function withSlot<Table extends MagnetismDraft>(table: Table, { slot, bytes }: SlotWrite): Table {
  const width = table.bytes.length / SLOTS
  return { ...table, bytes: table.bytes.toSpliced(slot * width, width, ...bytes) }
}

/** What a keyboard holds after one more value. It stands in the table of all keys, beside it, or in both. */
function joined(known: MagnetismDraft[], write: MagnetismWrite): MagnetismDraft[] {
  const { op, slot } = write
  const others = known.filter(other => other.op !== op || other.slot !== slot)
  if (slot === undefined) return [...others, write]
  const isAround = (other: MagnetismDraft) => other.op === op && other.slot === undefined
  return [...others.map(other => (isAround(other) ? withSlot(other, { ...write, slot }) : other)), write]
}

export interface KeyModeEntry extends KeyIdentity {
  pos: number
  option: MagnetismOption
  fire: boolean
}

/** Slots of the default layer that hold profile functions and no switch. */
const switchless: KeyAction[] = [
  [19, 3, 1, 0],
  [19, 3, 2, 0],
  [19, 3, 3, 0],
]

const hasSwitch = ({ action }: MatrixKey) => !switchless.some(other => sameBytes(other, action))

const noTriggers = [0, 0, 0, 0]

/** The table that says how deep each key is pressed just now. */
const DEPTHS = MagnetismOp.按键按压行程数值

const travelWrites: number[] = [commands.SET_MULTI_MAGNETISM, commands.SET_KEY_MAGNETISM]

/** So many keys for each byte of a value take as long by radio as a table of all, or as one that has to be read before. */
const MOST_SINGLE = { known: 2, unknown: 7 }
/** Milliseconds that a keyboard needs after whole tables. */
const TABLES_TIME = 500

/** Milliseconds that a keyboard needs to return to its factory settings. */
const RESET_TIME = 4000
/** Milliseconds between two looks at the keys that are calibrated. */
const READING_PAUSE = 50

/**
 * Keyboards with magnetic switches. Every key has its own trigger and release travel, dead zones, rapid trigger,
 * advanced mode and switch type; the keyboard keeps each as a table over its 128 slots.
 */
export class MagneticKeyboardProtocol extends KeyboardLightingProtocol implements KeyboardProtocol {
  /** What the keyboard was sent since the last bulk write, with that. Empty: the next one sends everything. */
  private 上一笔的磁轴数据: MagnetismDraft[] = []
  /** What it is known to hold, since it has told or taken it. */
  private held: MagnetismDraft[] = []
  /** The profile that this was written to. */
  private profile?: number
  private hasLeftProfile = false
  private calibration?: object

  get 支持更换轴体(): boolean {
    return this.deviceType.other?.isSwitchReplaceable ?? false
  }

  /** Device units to the millimetre. */
  get磁轴行程步进倍数(): number {
    return 100
  }

  get支持顶部死区(): boolean {
    return supportsTopDeadZone(this.deviceType)
  }

  /** Bytes that a key's top dead zone takes. */
  protected readonly topDeadZoneWidth: 1 | 2 = 1
  /** Bytes that every other travel takes. */
  protected readonly travelWidth: 1 | 2 = 2

  /** A travel as it stands in one of the keyboard's tables. */
  protected travelToDevice(op: MagnetismOp, millimetres?: number): number[] {
    const width = op === MagnetismOp.顶部死区 ? this.topDeadZoneWidth : this.travelWidth
    return travelBytes(millimetres, this.get磁轴行程步进倍数(), width)
  }

  protected travelFromDevice(_op: MagnetismOp, units: number): number {
    return units / this.get磁轴行程步进倍数()
  }

  async getPrecisionEnum(): Promise<SwitchPrecision | undefined> {
    return undefined
  }

  leaveProfile(): void {
    this.forgetTravels()
    this.hasLeftProfile = true
  }

  /** Travels go to the profile in use. */
  override async sendMsg(command: ArrayLike<number>, mode: ChecksumMode, sendDelay?: number): Promise<boolean> {
    if (this.hasLeftProfile && travelWrites.includes(command[0])) return false
    return super.sendMsg(command, mode, sendDelay)
  }

  override async getCurrentProfile(): Promise<number | undefined> {
    this.hasLeftProfile = false
    const profile = await super.getCurrentProfile()
    this.noteProfile(profile)
    return profile
  }

  override async setCurrentProfile(profile: number): Promise<boolean> {
    this.hasLeftProfile = false
    const isSent = await super.setCurrentProfile(profile)
    this.noteProfile(isSent ? profile : undefined)
    return isSent
  }

  async getMultiMagnetismInfo(
    keys?: KeyIdentity[],
    onOptions?: (entries: KeyModeEntry[]) => void,
  ): Promise<MagnetismMode[] | undefined> {
    const modeBytes = await this.readTable(MagnetismOp.按键模式, 1, keys)
    if (!modeBytes) return undefined
    const entries = this._decodeMagnetismKeyModes(modeBytes).filter(isAmong(keys))
    onOptions?.(entries)
    const has = (option: MagnetismOption) => entries.some(entry => entry.option === option)
    const hasRapidTrigger = entries.some(entry => entry.fire)
    const wanted: [MagnetismOp, 1 | 2, boolean][] = [
      [MagnetismOp.触发行程, this.travelWidth, true],
      [MagnetismOp.抬起行程, this.travelWidth, true],
      [MagnetismOp.死区, this.travelWidth, true],
      [MagnetismOp.RT触发行程, this.travelWidth, hasRapidTrigger],
      [MagnetismOp.RT抬起行程, this.travelWidth, hasRapidTrigger],
      [MagnetismOp.动态键程的起始行程, this.travelWidth, has('dks')],
      [MagnetismOp.MT的长按时间, 1, has('mt')],
      [MagnetismOp.Snap对号, 1, has('snap')],
      [MagnetismOp.轴体类型, 1, this.支持更换轴体],
      [MagnetismOp.顶部死区, this.topDeadZoneWidth, this.get支持顶部死区()],
    ]
    const tables = new Map<MagnetismOp, number[]>()
    for (const [op, width] of wanted.filter(([, , needed]) => needed)) {
      const table = await this.readTable(op, width, keys)
      if (!table) return undefined
      tables.set(op, table)
    }
    const isTold = this.pagesWith(keys, 1)
    const triggers = has('dks') ? await this.readPagesOf(MagnetismOp.所有按键动态键程可选标志, 8, isTold) : []
    return triggers && entries.map(entry => this.modeFrom(entry, tables, triggers))
  }

  /** The settings as the keyboard tells them once it holds them: in whole steps, and only those that it has. */
  asStored(mode: MagnetismMode): MagnetismMode {
    const stored = { ...mode }
    if (!this.支持更换轴体) delete stored.轴体
    if (!this.get支持顶部死区()) delete stored.topDeadZoneTravel
    for (const [op, field] of [...travelTables, [MagnetismOp.顶部死区, 'topDeadZoneTravel'] as const]) {
      if (stored[field] === undefined) continue
      const [low, high = 0] = this.travelToDevice(op, stored[field])
      stored[field] = this.travelFromDevice(op, low + 256 * high)
    }
    if (mode.mt_time !== undefined) stored.mt_time = holdTimeOf(holdTimeByte(mode.mt_time))
    return stored
  }

  /** Writes the settings of all keys, as far as they differ from the last bulk write. */
  async setMultiMagnetismInfo(modes: MagnetismMode[]): Promise<boolean> {
    const slots = this.bySlot(modes)
    const known = this.上一笔的磁轴数据
    const switchCodes = slots.map(mode => (mode?.轴体 ? switchCodeOf(mode.轴体) : undefined))
    const switches = this.支持更换轴体 ? [{ op: MagnetismOp.轴体类型, bytes: switchCodes }] : []
    const writes = await this.completed([...this.bulkWrites(slots), ...switches])
    if (!writes) return false
    const due = writes.filter(write => !known.some(last => deepEqual(last, write)))
    const areSwitches = ({ op }: MagnetismWrite) => op === MagnetismOp.轴体类型
    if (!(await this.sendPass(due.filter(write => !areSwitches(write))))) return false
    await this.vendorSleep(TABLES_TIME)
    if (!(await this.sendPass(due.filter(areSwitches)))) return false
    this.上一笔的磁轴数据 = writes
    await this.vendorSleep()
    return true
  }

  /** Writes one key's settings, as far as they differ from its previous ones. */
  setMagnetismInfoSimple(mode: MagnetismMode, previous?: MagnetismMode): Promise<boolean> {
    return this.setSomeMagnetism([mode], previous && [previous])
  }

  /** Writes the settings of some keys at once. The others keep what they have, whoever has set it, or get what `all` says. */
  async setSomeMagnetism(modes: MagnetismMode[], previous?: MagnetismMode[], all?: MagnetismMode[]): Promise<boolean> {
    const keys = modes.map(mode => {
      const before = previous?.find(other => isSameKey(other, mode))
      return { mode, before, slot: this.findIndexInDefaultMatrix(mode) ?? SLOTS }
    })
    if (keys.some(({ slot }) => slot >= SLOTS)) return false
    const values = keys.flatMap(({ mode, before, slot }) =>
      this.changedValues(mode, before).map(value => ({ ...value, slot })),
    )
    if (!(await this.sendValues(values, all && this.bulkWrites(this.bySlot(all))))) return false
    if (!this.支持更换轴体) return true
    const switches = keys.flatMap(({ mode: { 轴体 }, before, slot }) =>
      轴体 && 轴体 !== before?.轴体 ? { op: MagnetismOp.轴体类型, slot, bytes: [switchCodeOf(轴体)] } : [],
    )
    return this.sendValues(switches)
  }

  private async sendValues(values: SlotWrite[], known?: MagnetismDraft[]): Promise<boolean> {
    const writes = await this.withTables(values, known)
    if (!writes || !(await this.sendPass(writes))) return false
    if (writes.length) await this.vendorSleep(writes[0].slot === undefined ? TABLES_TIME : undefined)
    return true
  }

  /** Binds two keys to each other. */
  async setSnapKeySimple(mode: MagnetismMode, partner?: MagnetismMode): Promise<boolean> {
    const a = this.findIndexInDefaultMatrix(mode)
    const b = this.findIndexInDefaultMatrix({ original: mode.bindKeyOriginal ?? 0, index: mode.bindKeyIndex ?? 0 })
    if (a === undefined || b === undefined) return false
    const snap = (fire = false) => [modeByteOf({ option: 'snap', fire })]
    return this.sendPass([
      { op: MagnetismOp.按键模式, slot: a, bytes: snap(mode.fire) },
      { op: MagnetismOp.按键模式, slot: b, bytes: snap(partner?.fire) },
      { op: MagnetismOp.Snap对号, slot: a, bytes: [b] },
      { op: MagnetismOp.Snap对号, slot: b, bytes: [a] },
    ])
  }

  reset(): Promise<boolean> {
    this.forgetTravels()
    return this.withPause(this.sendMsg([commands.SET_RESET], ChecksumMode.Bit7), RESET_TIME)
  }

  setKeyMagnetismReport(on: boolean): Promise<boolean> {
    return this.tellSurely([commands.SET_MAGNETISM_REPORT, Number(on)])
  }

  async setJiaoZhunKaiGuan(on: boolean, onReadings?: (readings: CalibrationReading[]) => void): Promise<boolean> {
    this.calibration = undefined
    const sent = await this.tellSurely([commands.SET_CALIBRATION, Number(on)])
    if (sent && on && onReadings) void this.followCalibration(onReadings)
    return sent
  }

  endAtOnce(check: '模拟测试' | '行程校准'): void {
    const command = check === '模拟测试' ? commands.SET_MAGNETISM_REPORT : commands.SET_CALIBRATION
    this.sendAtOnce([command, 0], ChecksumMode.Bit7)
  }

  override destory(): void {
    this.calibration = undefined
    super.destory()
  }

  _decodeMagnetismKeyModes(modeBytes: ArrayLike<number>): KeyModeEntry[] {
    return this.keys.filter(hasSwitch).flatMap(({ slot, original, index }) => {
      const mode = modeOfByte(modeBytes[slot])
      return mode ? { original, index, pos: slot, ...mode } : []
    })
  }

  async _getJiaoZhunXinXi(): Promise<CalibrationReading[] | undefined> {
    const table = await this.readTable(DEPTHS, 2)
    return (
      table &&
      this.keys.map(({ slot, original, index }) => ({
        磁通量: 0,
        行程值: table[slot],
        original,
        index,
      }))
    )
  }

  private async followCalibration(onReadings: (readings: CalibrationReading[]) => void): Promise<void> {
    const own = (this.calibration = {})
    while (this.calibration === own) {
      const readings = await this._getJiaoZhunXinXi()
      if (readings && this.calibration === own) onReadings(readings)
      await sleep(READING_PAUSE)
    }
  }

  /** Each profile has its own travels. */
  private noteProfile(profile?: number): void {
    if (profile === undefined || profile !== this.profile) this.forgetTravels()
    this.profile = profile
  }

  /** Nobody knows what the keyboard holds: a write was refused or got lost, or somebody else may have set something. */
  forgetTravels(): void {
    this.上一笔的磁轴数据 = []
    this.held = []
  }

  /** Values that many keys get go into their table. Nothing when the keyboard does not tell what the others have there. */
  private async withTables(values: SlotWrite[], known: MagnetismDraft[] = []): Promise<MagnetismWrite[] | undefined> {
    const valuesOf = (op: MagnetismOp) => values.filter(value => value.op === op)
    const tableOf = ({ op, bytes }: SlotWrite): MagnetismDraft =>
      this.withHeld(known.find(table => table.op === op) ?? { op, bytes: Array(SLOTS * bytes.length).fill(undefined) })
    const isMany = (value: SlotWrite) => {
      const most = this.isWhole(tableOf(value)) ? MOST_SINGLE.known : MOST_SINGLE.unknown
      return value.op !== MagnetismOp.动态键程可选标志 && valuesOf(value.op).length > most * value.bytes.length
    }
    const many = new Map(values.filter(isMany).map(value => [value.op, tableOf(value)]))
    const tables = await this.completed([...many].map(([op, table]) => valuesOf(op).reduce(withSlot, table)))
    return tables && [...tables, ...values.filter(({ op }) => !many.has(op))]
  }

  /** Whether a table says something of every switch. */
  private isWhole = ({ slot, bytes }: MagnetismDraft): boolean =>
    slot !== undefined ||
    this.keys.every(key => !key.original || !hasSwitch(key) || bytes[(key.slot * bytes.length) / SLOTS] !== undefined)

  /** With what the keyboard has where they say nothing: as far as it is known, or as it tells. Nothing when it does not tell. */
  private async completed(drafts: MagnetismDraft[]): Promise<MagnetismWrite[] | undefined> {
    const writes: MagnetismWrite[] = []
    for (const draft of drafts.filter(({ bytes }) => bytes.some(byte => byte !== undefined)).map(this.withHeld)) {
      const { op, bytes } = draft
      const held = this.isWhole(draft) ? [] : await this.readWhole(op, bytes.length / SLOTS)
      if (!held) return undefined
      writes.push({ ...draft, bytes: bytes.map((byte, at) => byte ?? held[at] ?? 0) })
    }
    return writes
  }

  private bySlot(modes: MagnetismMode[]): (MagnetismMode | undefined)[] {
    const slots: (MagnetismMode | undefined)[] = Array(SLOTS).fill(undefined)
    for (const mode of modes) {
      const slot = this.findIndexInDefaultMatrix(mode)
      if (slot !== undefined) slots[slot] = mode
    }
    return slots
  }

  /** Sends what the keyboard applies together, and is then known to hold. */
  private async sendPass(writes: MagnetismWrite[]): Promise<boolean> {
    const { 上一笔的磁轴数据: sent, held } = this
    this.forgetTravels()
    for (const write of writes) if (!(await this.sendMagnetism(write, write === writes.at(-1)))) return false
    this.held = writes.reduce(joined, held)
    if (sent.length) this.上一笔的磁轴数据 = writes.reduce(joined, sent)
    return true
  }

  /** Every table that a bulk write may have to send, in the order in which the keyboard expects them. */
  protected bulkWrites(slots: (MagnetismMode | undefined)[]): MagnetismDraft[] {
    const table = (op: MagnetismOp, value: (mode: MagnetismMode) => number | undefined): MagnetismDraft => ({
      op,
      bytes: slots.map(mode => mode && value(mode)),
    })
    const travels = (op: MagnetismOp, field: TravelField): MagnetismDraft => {
      const unknown = this.travelToDevice(op).map(() => undefined)
      return {
        op,
        bytes: slots.flatMap(mode => (mode?.[field] === undefined ? unknown : this.travelToDevice(op, mode[field]))),
      }
    }
    const topDeadZone = this.get支持顶部死区() ? [travels(MagnetismOp.顶部死区, 'topDeadZoneTravel')] : []
    const holdTimes = table(MagnetismOp.MT的长按时间, ({ mt_time }) => mt_time && holdTimeByte(mt_time))
    const partners = table(MagnetismOp.Snap对号, mode => this.partnerSlotOf(mode))
    const triggers = slots.flatMap((mode, slot) =>
      mode?.option === 'dks'
        ? [{ op: MagnetismOp.动态键程可选标志, slot, bytes: mode.triggerModes ?? noTriggers }]
        : [],
    )
    const pairs = slots.flatMap((mode, slot) => {
      const partner = mode?.option === 'snap' ? this.partnerSlotOf(mode) : undefined
      return partner === undefined ? [] : [{ op: MagnetismOp.Snap对号, slot, bytes: [partner] }]
    })
    return [
      table(MagnetismOp.按键模式, modeByteOf),
      ...travelTables.map(([op, field]) => travels(op, field)),
      ...(this.topDeadZoneWidth === 2 ? topDeadZone : []),
      holdTimes,
      partners,
      ...(this.topDeadZoneWidth === 1 ? topDeadZone : []),
      ...triggers,
      ...pairs,
    ]
  }

  private partnerSlotOf(mode?: MagnetismMode): number | undefined {
    if (!mode?.bindKeyOriginal) return undefined
    return this.findIndexInDefaultMatrix({ original: mode.bindKeyOriginal, index: mode.bindKeyIndex ?? 0 })
  }

  private changedValues(mode: MagnetismMode, previous?: MagnetismMode): MagnetismWrite[] {
    const rapid = ['firePressTravel', 'fireLiftTravel']
    const isDue = (field: keyof MagnetismMode) => {
      if (mode[field] === undefined || deepEqual(mode[field], previous?.[field])) return false
      return !rapid.includes(field) || mode.fire || previous?.[field] !== undefined
    }
    const isNewMode = !previous || previous.option !== mode.option || previous.fire !== mode.fire
    const values: MagnetismWrite[] = isNewMode ? [{ op: MagnetismOp.按键模式, bytes: [modeByteOf(mode)] }] : []
    for (const [op, field] of travelTables.filter(([, field]) => isDue(field)))
      values.push({ op, bytes: this.travelToDevice(op, mode[field]) })
    if (isDue('triggerModes')) values.push({ op: MagnetismOp.动态键程可选标志, bytes: mode.triggerModes! })
    if (isDue('mt_time')) values.push({ op: MagnetismOp.MT的长按时间, bytes: [holdTimeByte(mode.mt_time)] })
    if (isDue('topDeadZoneTravel') && this.get支持顶部死区()) {
      const bytes = this.travelToDevice(MagnetismOp.顶部死区, mode.topDeadZoneTravel)
      values.push({ op: MagnetismOp.顶部死区, bytes })
    }
    return values
  }

  private sendMagnetism({ op, bytes, slot }: MagnetismWrite, final: boolean): Promise<boolean> {
    if (slot !== undefined) {
      const header = [commands.SET_KEY_MAGNETISM, op, slot, Number(final)]
      return this.sendMsg(withData(header, bytes), ChecksumMode.Bit7)
    }
    return this.sendChunks(bytes, (chunk, _, isLast) => [
      commands.SET_MULTI_MAGNETISM,
      op,
      1,
      chunk,
      Number(final && isLast),
    ])
  }

  private readPagesOf(
    op: MagnetismOp,
    pages: number,
    isWanted?: (page: number) => boolean,
  ): Promise<number[] | undefined> {
    const request = (page: number) => [readOf(commands.SET_MULTI_MAGNETISM), op, page]
    return this.readPages(pages, request, isWanted, op === DEPTHS)
  }

  /** A table as it stands. Where there are no keys there is nothing. */
  private readWhole(op: MagnetismOp, width: number): Promise<number[] | undefined> {
    const keys = this.keys.filter(({ original }) => original !== 0)
    return this.readPagesOf(op, (SLOTS * width) / REPORT, this.pagesWith(keys, width))
  }

  /** One value for each slot. */
  private async readTable(op: MagnetismOp, width: 1 | 2, keys?: KeyIdentity[]): Promise<number[] | undefined> {
    const isWanted = this.pagesWith(keys, width)
    const bytes = await this.readPagesOf(op, (SLOTS * width) / REPORT, isWanted)
    if (bytes) this.noteTold(op, bytes, isWanted)
    return width === 1 ? bytes : bytes && Array.from({ length: SLOTS }, (_, slot) => readU16(bytes, 2 * slot))
  }

  private heldTable = (op: MagnetismOp) => this.held.find(table => table.op === op && table.slot === undefined)

  /** A table with what the keyboard is known to hold where it says nothing. */
  private withHeld = (draft: MagnetismDraft): MagnetismDraft => {
    const held = draft.slot === undefined ? this.heldTable(draft.op) : undefined
    return held ? { ...draft, bytes: draft.bytes.map((byte, at) => byte ?? held.bytes[at]) } : draft
  }

  /** A radio link may have lost what the keyboard was believed to hold. */
  private noteTold(op: MagnetismOp, told: number[], isTold: (page: number) => boolean = () => true): void {
    const pages = told.map((byte, at) => (isTold(Math.floor(at / REPORT)) ? byte : undefined))
    const isOther = (byte: number | undefined, at: number) => byte !== undefined && byte !== (pages[at] ?? byte)
    if (this.heldTable(op)?.bytes.some(isOther)) this.forgetTravels()
    if (this.hasLeftProfile || op === DEPTHS) return
    const others = this.held.filter(table => table !== this.heldTable(op))
    this.held = [...others, this.withHeld({ op, bytes: pages })]
  }

  private modeFrom(
    { original, index, pos, option, fire }: KeyModeEntry,
    tables: Map<MagnetismOp, number[]>,
    triggers: number[],
  ): MagnetismMode {
    const raw = (op: MagnetismOp) => tables.get(op)?.[pos] ?? 0
    const millimetres = (op: MagnetismOp) => this.travelFromDevice(op, raw(op))
    const mode: MagnetismMode = {
      original,
      index,
      mode: 'normal',
      option,
      fire,
    }
    // While no key uses rapid trigger they are not read, and a key may have any.
    if (tables.has(MagnetismOp.RT触发行程)) {
      mode.firePressTravel = millimetres(MagnetismOp.RT触发行程)
      mode.fireLiftTravel = millimetres(MagnetismOp.RT抬起行程)
    }
    if (this.支持更换轴体) mode.轴体 = switchOfCode(raw(MagnetismOp.轴体类型))
    if (option === 'normal' || option === 'snap') {
      mode.travel = millimetres(MagnetismOp.触发行程)
      mode.liftTravel = millimetres(MagnetismOp.抬起行程)
      mode.deadZoneTravel = millimetres(MagnetismOp.死区)
      if (this.get支持顶部死区()) mode.topDeadZoneTravel = millimetres(MagnetismOp.顶部死区)
    }
    if (option === 'dks') {
      mode.dynamicTravel = millimetres(MagnetismOp.动态键程的起始行程)
      mode.triggerModes = [0, 1, 2, 3].map(point => triggers[point * SLOTS + pos])
    }
    if (option === 'mt') mode.mt_time = holdTimeOf(raw(MagnetismOp.MT的长按时间))
    if (option === 'snap') {
      const partner = this.keys[raw(MagnetismOp.Snap对号)]
      mode.bindKeyOriginal = partner?.original
      mode.bindKeyIndex = partner?.index
    }
    return mode
  }
}
