import { setFields } from '@/common/set-fields'
import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DeviceProtocol, KeyboardProtocol } from '@/device/core/device-protocol'
import { DJ } from '@/device/core/device-state-model'
import { tellDeviceLoadingFailure } from '@/device/core/loading-failure'
import { logged } from '@/common/logged'
import { identifiedDevices } from '@/device/core/registry'
import {
  type DeviceChangeEvent,
  deviceChangeSubject,
  messageSubject,
  stateChanged,
  tell,
  vendorEventSubject,
} from '@/device/core/subjects'
import { firmwareOf } from '@/device/models/device-factory'
import type { AppStore } from '@/store/app-store'
import { deviceNameOf } from '@/store/device-names'
import { recallKeyConfigs, removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { awaitsPictures } from '@/store/taking-pictures'
import { readPatiently } from './first-read'
import { SaveProgress } from './save-progress'
import { SessionLoop } from './session-loop'
import { tasksFor } from './session-tasks'
import type { DeviceSession } from './sync-task'

/** Milliseconds after which a device that was plugged in is no longer heard by radio. */
const OFF_THE_AIR = 10_000

function saysSomething(work: () => void): boolean {
  let isSaid = false
  const note = () => void (isSaid = true)
  messageSubject.subscribe(note)
  work()
  messageSubject.unsubscribe(note)
  return isSaid
}

/** What drives a device comes with the first of its kind. Without it there is no session, and its user is told why. */
const fetched = <T>(parts: Promise<T>): Promise<T | undefined> =>
  parts.catch(error => {
    void tellDeviceLoadingFailure()
    return logged<T | undefined>()(error)
  })

/** Whoever picks it in the browser once more gets another try, without pulling its plug first. */
function forgetIdentity(deviceType: DeviceDescriptor): void {
  for (const [key, known] of identifiedDevices) if (known === deviceType) identifiedDevices.delete(key)
}

/**
 * Turns identified devices into sessions: a device object, a record that the pages see, and the tasks that carry
 * changes between the two.
 */
export class SessionManager {
  private readonly sessions = new Map<string, DeviceSession>()
  /** What was reported of a device while it was being initialised; it counts afterwards. */
  private readonly postponed = new Map<string, DeviceChangeEvent[]>()
  /** What came and went while a device was upgraded. */
  private held: DeviceChangeEvent[] = []
  private readonly loop: SessionLoop

  constructor(
    private readonly store: AppStore,
    private readonly createDeviceObject: (deviceType: DeviceDescriptor) => Promise<DeviceProtocol | undefined>,
  ) {
    store.modelNamed = async name => (await import('@/device/models/model-files')).loadModel(name)
    const isSetUp = (key: string) => !this.postponed.has(key)
    this.loop = new SessionLoop(store, this.sessions, isSetUp, () => this.catchUp())
  }

  start(): void {
    deviceChangeSubject.subscribe(event => void this.onDeviceChange(event))
    this.store.inView.start()
    this.loop.start()
  }

  followInput = (page: EventTarget) => this.loop.followInput(page)

  private async onDeviceChange(event: DeviceChangeEvent): Promise<void> {
    const key = sessionKeyOf(event.deviceType)
    const waiting = this.postponed.get(key)
    if (waiting) {
      waiting.push(event)
      // Whatever is still being read ends at once.
      if (event.type === 'remove') this.sessions.get(key)?.dev.destory()
      return
    }
    if (this.loop.isHeldByUpgrade) return void this.held.push(event)
    if (event.type === 'remove') return this.end(key, event.isReleased)
    if (this.sessions.has(key)) return
    this.postponed.set(key, [])
    if (!(await this.begin(key, event).catch(logged(false)))) this.fail(key, event.deviceType)
    if (!this.sessions.has(key)) forgetIdentity(event.deviceType)
    const missed = this.postponed.get(key) ?? []
    this.postponed.delete(key)
    this.store.初始化设备列表.delete(key)
    stateChanged()
    for (const next of missed) await this.onDeviceChange(next)
  }

  /** After an upgrade: what happened meanwhile counts as far as it still holds. */
  private catchUp(): void {
    if (!this.held.length || this.loop.isHeldByUpgrade) return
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
    record.macroForm = (dev as Partial<KeyboardProtocol>).macroForm
    record.edits.onAdd = this.loop.hurry
    recallKeyConfigs(deviceType, record.defaultMatrix)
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
    record.session = {
      isUnsaved: () => session.progress.noteSaving(session.tasks.some(task => task.isUnsaved?.())),
      isTold: () => session.isRead === true && session.tasks.every(task => task.isTold?.() ?? true),
      saveWithin: milliseconds => this.loop.saveWithin(session, milliseconds),
      expectReset: isExpected => session.tasks.forEach(task => task.expectReset?.(isExpected)),
      sharesEvents: () => this.hasNeighbour(dev),
      fnMatrixOf: system => (dev as Partial<KeyboardProtocol>).fnMatrixOf?.(system),
      firmwareOf: modelId => firmwareOf(dev, modelId),
    }
    this.sessions.set(key, session)
    // The pages show the device from here on, before it was read.
    this.store.deviceDic[key] = record
    this.store.inView.welcome(record, isOld)
    this.store.isDeviceConnected = true
    this.store.初始化设备列表.add(key)
    stateChanged('at once')
    return (session.isRead = await readPatiently(session, this.store))
  }

  /** Whatever is behind a receiver reports by it, and so do devices that only differ in their plug. A receiver has no keys. */
  private hasNeighbour = (dev: DeviceProtocol) =>
    [...this.sessions.values()].some(
      ({ dev: other }) => other !== dev && other.type !== 'dongle' && other.UNIQUE_KEY === dev.UNIQUE_KEY,
    )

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
    const { tasks = [], record } = this.sessions.get(key) ?? {}
    this.close(key)
    record?.hostLight?.giveUp()
    const isLost = tasks.some(task => task.isUnsaved?.())
    const isCutOff = record !== undefined && awaitsPictures(record)
    for (const task of tasks) task.giveUp?.()
    if (isLost) tell('warning', isCutOff ? '设备已断开，内容未写完，请重新写入' : '设备已断开，最后的修改未写入设备')
  }

  private fail(key: string, deviceType: DeviceDescriptor): void {
    const { id } = deviceType
    const name = deviceNameOf(this.store, deviceType)
    this.abandon(key)
    delete this.store.deviceDic[key]
    this.store.isDeviceConnected = false
    // A device that was pulled out is no failure to explain.
    if (this.postponed.get(key)?.some(event => event.type === 'remove')) return
    // Should something remembered be the reason, the next connection does without it. By another link it may be in use.
    const isInUse = [...this.sessions.values()].some(({ record }) => record.deviceType.id === id)
    if (!isInUse) removeKeyConfigCache(id)
    const failure = this.store.isUseIotSDK
      ? '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后插拔设备重试'
      : '设备初始化失败, 请查看USB接口是否连接稳定以及设备是否能正常使用后插拔设备重新选择设备配对重试'
    messageSubject.next({
      type: 'error',
      message: [failure, ' ', '(设备ID:{id}, 名称:{name})'],
      values: { id, name },
      options: { autoClose: 5000, untilDevice: true },
    })
  }

  /** The device is gone; its record stays, offline. */
  private end(key: string, isReleased = false): void {
    const record = this.store.deviceDic[key]
    const session = this.sessions.get(key)
    const tellLeft = isReleased ? undefined : this.store.inView.leave(record)
    if (record) {
      setFields(record, { isOnline: false, isSleep: false })
      this.forgetEarlierVisits(record)
    }
    const isSaid = saysSomething(() => this.abandon(key))
    tellLeft?.(isSaid)
    if (session) this.tellOtherWaysTo(session)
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
  private tellOtherWaysTo(ended: DeviceSession): void {
    const { id, connect, isBoot } = ended.record.deviceType
    // One that was not read has taken nothing, and a boot loader knows no settings.
    if (!ended.isRead || isBoot) return
    for (const session of this.sessions.values()) {
      const { record, tasks, awakeAt = 0 } = session
      const isOtherWay = record.deviceType.id === id && record.deviceType.connect !== connect
      // One that was awake meanwhile is another one of its model.
      if (!isOtherWay || awakeAt > ended.since + OFF_THE_AIR) continue
      const { KB改键设置: keys } = record
      const isChosenLater = ended.record.profileChosenAt > record.profileChosenAt
      if (isChosenLater || ended.record.KB改键设置.当前按键层 !== keys.显示按键层) {
        keys.当前按键层 = keys.显示按键层
        record.chosenProfile = undefined
      }
      session.hasBeenAway = true
      // Its firmware may have been upgraded.
      setFields(record.deviceType.version, ended.record.deviceType.version)
      for (const [index, task] of tasks.entries()) task.yieldTo?.(ended.tasks[index])
    }
  }
}
