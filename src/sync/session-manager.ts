import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DeviceProtocol, KeyboardProtocol } from '@/device/core/device-protocol'
import { deepEqual } from '@/common/deep-equal'
import { DJ } from '@/device/core/device-state-model'
import { tellDeviceLoadingFailure } from '@/device/core/loading-failure'
import { logged } from '@/common/logged'
import { identifiedDevices } from '@/device/core/registry'
import {
  type DeviceChangeEvent,
  deviceChangeSubject,
  messageSubject,
  stateChanged,
  stateChangedSubject,
  tell,
  vendorEventSubject,
  type VendorEventType,
} from '@/device/core/subjects'
import { endsWithin, sleep } from '@/common/waiting'
import type { AppStore } from '@/store/app-store'
import { deviceNameOf } from '@/store/device-names'
import { areKnownToDiffer, removeKeyConfigCache } from '@/store/key-config-cache'
import { CurrentDeviceFollower } from './current-device'
import { readPatiently } from './first-read'
import { followHostColours } from './host-colours'
import { isJobWanted } from './page-job'
import { PassTimer, REST } from './pass-timer'
import { SaveProgress } from './save-progress'
import { tasksFor } from './session-tasks'
import type { DeviceSession } from './sync-task'

const PASS = 1000
/** Most changes begin a pass by themselves, and nobody is there to make the others. */
const IDLE_PASS = 2000
const IDLE_SECONDS = 3
/** A turn that takes longer, in milliseconds, goes on beside those of other devices: pictures for a screen take minutes. */
const LONG_TURN = 1000

/** Milliseconds after which a device that was plugged in is no longer heard by radio. */
const OFF_THE_AIR = 10_000

/** What still waits for a device counts less than what was set since in another way. */
function yieldTo(later: DeviceSession, { record, tasks, awakeAt = 0 }: DeviceSession): void {
  const { KB改键设置: keys } = record
  // Two of one model can be there at once.
  if (awakeAt <= later.since + OFF_THE_AIR) {
    if (later.record.KB改键设置.当前按键层 !== keys.显示按键层) {
      keys.当前按键层 = keys.显示按键层
      record.chosenProfile = undefined
    }
    record.edits.yieldTo(later.record.edits)
  }
  for (const [index, task] of tasks.entries()) task.yieldTo?.(later.tasks[index])
}

/** They stream in while their user tests the switches, and change nothing. */
const travelEvents: VendorEventType[] = ['磁轴行程', '鼠标行程']

function saysSomething(work: () => void): boolean {
  let isSaid = false
  const note = () => void (isSaid = true)
  messageSubject.subscribe(note)
  work()
  messageSubject.unsubscribe(note)
  return isSaid
}

const settingsOf = ({ KB改键设置, 磁轴, light, sideLight, 其他设置, 鼠标设置 }: DJ) => [
  KB改键设置,
  磁轴,
  light,
  sideLight,
  其他设置,
  鼠标设置,
]

/** What drives a device comes with the first of its kind. Without it there is no session, and its user is told why. */
const fetched = <T>(parts: Promise<T>): Promise<T | undefined> =>
  parts.catch(error => {
    void tellDeviceLoadingFailure()
    return logged<T | undefined>()(error)
  })

/**
 * Edits of a device that sleeps wait until it wakes: trying would hold up the others. What a page asks for is tried all
 * the same, for its user waits for an end. Awake devices of a hidden window count as sleeping too, so each is asked.
 */
async function isReachable({ dev, record }: DeviceSession): Promise<boolean> {
  const isWaiting = record.isSleep && record.isUnsaved() && !isJobWanted(record)
  return !isWaiting || !dev.isAwake || dev.isAwake()
}

/**
 * Turns identified devices into sessions: a device object, a record that the pages see, and the tasks that carry
 * changes between the two, run by one loop.
 */
export class SessionManager {
  private readonly sessions = new Map<string, DeviceSession>()
  /** What was reported of a device while it was being initialised; it counts afterwards. */
  private readonly postponed = new Map<string, DeviceChangeEvent[]>()
  /** What came and went while a device was upgraded. */
  private held: DeviceChangeEvent[] = []
  private readonly timer = new PassTimer()
  /** The last work for each model: its devices share what is remembered of them. */
  private readonly turns = new Map<number, Promise<unknown>>()
  private readonly deviceInView: CurrentDeviceFollower

  constructor(
    private readonly store: AppStore,
    private readonly createDeviceObject: (deviceType: DeviceDescriptor) => Promise<DeviceProtocol | undefined>,
  ) {
    this.deviceInView = new CurrentDeviceFollower(store)
  }

  start(): void {
    deviceChangeSubject.subscribe(event => void this.onDeviceChange(event))
    this.deviceInView.start()
    // The tasks publish too: what they change needs no further pass.
    const hurry = () => this.timer.isWaiting && this.timer.hurry(REST)
    vendorEventSubject.subscribe(({ type }) => travelEvents.includes(type) || hurry())
    stateChangedSubject.subscribe(when => when === 'live' || hurry())
    void this.loop()
  }

  /** The pages only assign fields. What was done on them tells when there may be something to write. */
  followInput(page: EventTarget): void {
    this.timer.followInput(page)
  }

  private get period(): number {
    return this.store.mouseIdleDuration > IDLE_SECONDS ? IDLE_PASS : PASS
  }

  private async loop(): Promise<never> {
    for (let isReading = false; ;) {
      await this.timer.wait(isReading ? 0 : this.period)
      for (const session of this.readySessions) if (!this.mustWait(session)) await this.serve(session)
      isReading = await this.readOn()
      if (!this.timer.isWanted && !this.isUpgrading) followHostColours(this.readySessions)
    }
  }

  private async serve(session: DeviceSession): Promise<void> {
    session.isServed = true
    const turn = this.inTurn(session, () => this.write(session)).finally(() => (session.isServed = false))
    if (await endsWithin(turn, LONG_TURN)) return
    // What was set meanwhile on this device, or on one that had to wait for it, has waited long enough.
    void turn.then(() => this.timer.hurry())
  }

  /**
   * Whether a turn that goes on concerns the device: one behind the same receiver, or one of its model. Firmware is
   * written while nobody else is spoken to.
   */
  private mustWait({ record: { deviceType } }: DeviceSession): boolean {
    const isNear = ({ id, devAddr }: DeviceDescriptor) => id === deviceType.id || devAddr === deviceType.devAddr
    const sessions = [...this.sessions.values()]
    return this.isUpgrading || sessions.some(({ isServed, record }) => isServed && isNear(record.deviceType))
  }

  private inTurn<T>(session: DeviceSession, work: () => Promise<T>): Promise<T | undefined> {
    const { id } = session.record.deviceType
    const before = this.turns.get(id) ?? Promise.resolve()
    // A device may leave while another one is served.
    const turn = before.then(() => (this.isThere(session) ? work() : undefined)).catch(logged())
    this.turns.set(id, turn)
    return turn
  }

  /** Beside the loop, which serves one device after another: whoever leaves can't wait for a slow one before this. */
  private async saveWithin(session: DeviceSession, milliseconds: number): Promise<void> {
    const end = performance.now() + milliseconds
    while (performance.now() < end && session.record.isUnsaved()) {
      if (this.readySessions.includes(session)) {
        await this.inTurn(session, () => this.write(session))
        // By radio only that shows what has arrived.
        for (const task of session.tasks) await this.inTurn(session, async () => task.readOn?.())
      }
      await sleep(REST)
    }
  }

  /** The device in view comes first: its user waits for it. */
  private get readySessions(): DeviceSession[] {
    const ready = [...this.sessions].filter(([key]) => !this.postponed.has(key)).map(([, session]) => session)
    const current = this.store.getCurrentDevice()
    return ready.toSorted((one, other) => Number(other.record === current) - Number(one.record === current))
  }

  private async write(session: DeviceSession): Promise<void> {
    // Before and after: what a quick device takes in between was on its way too, and the page says so until it is told.
    session.progress.update()
    if (!session.record.isSleep) {
      session.awakeAt = performance.now()
      if (session.isOutdated) session.record.读取设备状态事件 = 'start_开始调用'
      session.isOutdated = false
    }
    // One device's trouble must not stop the others.
    if (await isReachable(session)) for (const task of session.tasks) await task.writeToDevice().catch(logged())
    session.progress.update()
    this.catchUp()
  }

  /** Reads a piece of what is not in view, unless somebody wants something meanwhile. Answers whether more is left. */
  private async readOn(): Promise<boolean> {
    let isReading = false
    for (const session of this.readySessions) {
      if (this.mustWait(session)) continue
      session.isReading = false
      for (const task of session.tasks) {
        if (this.timer.isWanted) return isReading
        session.isReading = (await this.inTurn(session, async () => task.readOn?.())) || session.isReading
        isReading ||= session.isReading
      }
      session.progress.update()
    }
    return isReading
  }

  private isThere = (session: DeviceSession) => [...this.sessions.values()].includes(session)

  private async onDeviceChange(event: DeviceChangeEvent): Promise<void> {
    const key = sessionKeyOf(event.deviceType)
    const waiting = this.postponed.get(key)
    if (waiting) {
      waiting.push(event)
      // Whatever is still being read ends at once.
      if (event.type === 'remove') this.sessions.get(key)?.dev.destory()
      return
    }
    if (this.isUpgrading) return void this.held.push(event)
    if (event.type === 'remove') return this.end(key, event.isReleased)
    if (this.sessions.has(key)) return
    this.postponed.set(key, [])
    if (!(await this.begin(key, event).catch(logged(false)))) this.fail(key, event.deviceType)
    const missed = this.postponed.get(key) ?? []
    this.postponed.delete(key)
    this.store.初始化设备列表.delete(key)
    stateChanged()
    for (const next of missed) await this.onDeviceChange(next)
  }

  private get isUpgrading(): boolean {
    return Object.values(this.store.deviceDic).some(device => device.设备升级.升级查找设备中)
  }

  /** After an upgrade: what happened meanwhile counts as far as it still holds. */
  private catchUp(): void {
    if (!this.held.length || this.isUpgrading) return
    const present = new Set(identifiedDevices.values())
    for (const event of this.held.splice(0)) {
      const session = this.sessions.get(sessionKeyOf(event.deviceType))
      const holds = event.type === 'add' ? present.has(event.deviceType) : session?.dev.deviceType === event.deviceType
      // What left then was not in view, and a receiver has taken its devices along.
      if (holds) void this.onDeviceChange({ ...event, isReleased: true })
    }
  }

  /** False when the device can't be set up. */
  private async begin(key: string, { deviceType, battery = 0, isOld }: DeviceChangeEvent): Promise<boolean> {
    const dev = await fetched(this.createDeviceObject(deviceType))
    if (!dev) return true
    const record = new DJ({ isOnline: true, name: deviceType.name, deviceType })
    record.battery = battery
    record.defaultMatrix = (dev as Partial<KeyboardProtocol>).defaultMatrix
    record.fnMatrixOf = system => (dev as Partial<KeyboardProtocol>).fnMatrixOf?.(system)
    record.macroForm = (dev as Partial<KeyboardProtocol>).macroForm
    record.edits.onAdd = () => this.timer.hurry(REST)
    const tasks = await fetched(tasksFor(dev, record, this.store))
    if (!tasks) {
      dev.destory()
      return true
    }
    const session: DeviceSession = {
      dev,
      record,
      tasks,
      progress: new SaveProgress(dev, record),
      since: performance.now(),
    }
    record.expectReset = isExpected => session.tasks.forEach(task => task.expectReset?.(isExpected))
    record.saveWithin = milliseconds => this.saveWithin(session, milliseconds)
    record.isUnsaved = () => session.tasks.some(task => task.isUnsaved?.())
    record.isTold = () => session.isRead === true && session.tasks.every(task => task.isTold?.() ?? true)
    this.sessions.set(key, session)
    // The pages show the device from here on, before it was read.
    this.store.deviceDic[key] = record
    if (this.store.returningDevice === key) {
      this.store.returningDevice = undefined
      this.store.currentDeviceIdAddr = key
      this.store.chosenDevice = key
    }
    this.deviceInView.welcome(record, isOld)
    this.store.isDeviceConnected = true
    this.store.初始化设备列表.add(key)
    stateChanged('at once')
    return (session.isRead = await readPatiently(session, this.store))
  }

  private close(key: string): void {
    const session = this.sessions.get(key)
    this.sessions.delete(key)
    for (const task of session?.tasks ?? []) {
      if (task.___vendorSubscribe) vendorEventSubject.unsubscribe(task.___vendorSubscribe)
    }
    session?.dev.destory()
  }

  /** Edits that still wait are lost, and their user is told. */
  private abandon(key: string): void {
    const tasks = this.sessions.get(key)?.tasks ?? []
    this.close(key)
    const isLost = tasks.some(task => task.isUnsaved?.())
    for (const task of tasks) task.giveUp?.()
    if (isLost) tell('warning', '设备已断开，最后的修改未写入设备')
  }

  private fail(key: string, deviceType: DeviceDescriptor): void {
    const { id } = deviceType
    const name = deviceNameOf(this.store, deviceType)
    this.abandon(key)
    delete this.store.deviceDic[key]
    this.store.isDeviceConnected = false
    // A device that was pulled out is no failure to explain.
    if (this.postponed.get(key)?.some(event => event.type === 'remove')) return
    // Should something remembered be the reason, the next connection does without it.
    removeKeyConfigCache(id)
    const advice = this.store.isUseIotSDK ? '插拔设备重试' : '插拔设备重新选择设备配对重试'
    const failure = '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后' + advice
    const message = [failure, ' ', '(设备ID:{id}, 名称:{name})']
    messageSubject.next({
      type: 'error',
      message,
      values: { id, name },
      options: { autoClose: 5000, untilDevice: true },
    })
  }

  /** The device is gone; its record stays, offline. */
  private end(key: string, isReleased = false): void {
    const record = this.store.deviceDic[key]
    const session = this.sessions.get(key)
    const tellLeft = isReleased ? undefined : this.deviceInView.leave(record)
    if (record) {
      Object.assign(record, { isOnline: false, isSleep: false })
      this.forgetEarlierVisits(record)
    }
    const isSaid = saysSomething(() => this.abandon(key))
    tellLeft?.(isSaid)
    if (session) this.doubtOtherWaysTo(session)
    this.store.isDeviceConnected = false
    stateChanged()
  }

  /** In a browser a device has another address at each visit. The record of the last one is enough. */
  private forgetEarlierVisits(last: DJ): void {
    for (const [key, record] of Object.entries(this.store.deviceDic)) {
      const isEarlier = !record.isOnline && record !== last && record.deviceType.id === last.deviceType.id
      if (isEarlier) delete this.store.deviceDic[key]
    }
  }

  /** What was set by cable is unknown to the record under which the same device goes on by radio. */
  private doubtOtherWaysTo(ended: DeviceSession): void {
    const { id, connect } = ended.record.deviceType
    for (const session of this.sessions.values()) {
      const { deviceType } = session.record
      if (deviceType.id !== id || deviceType.connect === connect) continue
      const isSame = deepEqual(settingsOf(session.record), settingsOf(ended.record))
      if (isSame && !areKnownToDiffer(deviceType, ended.record.deviceType)) continue
      session.isOutdated = true
      yieldTo(ended, session)
    }
  }
}
