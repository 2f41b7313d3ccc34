import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import { DJ } from '@/device/core/device-state-model'
import {
  type DeviceOnlineEvent,
  deviceOnlineSubject,
  messageSubject,
  stateChanged,
  stateChangedSubject,
  type UserMessage,
  visibilitySubject,
} from '@/device/core/subjects'
import { loadStored, saveStored } from '@/common/storage'
import { after } from '@/common/waiting'
import type { AppStore } from './app-store'
import { deviceNameOf } from './device-names'
import { beginPages, keepPages } from './device-page-state'
import { holdsUnsavedWork, openPicks } from './unsaved'

const OFFLINE = 'offline'
/** The model that was used last, for the next visit: in a browser a device has another address at each. */
const STORED = 'deviceInView'

const LOOK_AGAIN = 1000
/** Milliseconds in which what hangs on one plug has left: a receiver and its devices. */
const LEAVING_TIME = 500
/** Milliseconds in which a device that was picked in the browser's chooser has told what it is. */
const ARRIVAL_TIME = 3000

const isId = (value: unknown): value is number => Number.isInteger(value)

const isReceiver = (device: DJ | undefined) => device?.deviceType.type === 'dongle'

const isOfModel = (one: DJ, other: DJ) => one.deviceType.id === other.deviceType.id

const isScreenBusy = (device: DJ) => device.屏幕设置.写入事件 !== 'none_调用结束'

/**
 * Whether a device that seems to sleep may be on its cable, and in use. A browser hands the cable over only once it was
 * chosen.
 */
export const mayBeOnCable = (store: AppStore, { deviceType: { id, connect }, isSleep }: DJ) =>
  !store.isUseIotSDK &&
  isSleep &&
  connect !== 'usb' &&
  !store.getCurrentDeviceList().some(({ deviceType }) => deviceType.id === id && deviceType.connect === 'usb')

/** Says which device is in view now that another one has left, unless it is still the same. */
function tellNext(
  store: AppStore,
  message: UserMessage['message'],
  former: DeviceDescriptor,
  others: DJ[],
  name = deviceNameOf(store, former),
): void {
  const next = store.getCurrentDevice()
  const { id, connect } = next.deviceType
  // By radio it is still the same one, and so is one that is back already.
  const isSame = id === former.id && (connect !== former.connect || !others.includes(next))
  if (isSame) return
  const values = { name, next: deviceNameOf(store, next.deviceType) }
  // Advice takes longer to read.
  const options = Array.isArray(message) ? { autoClose: 6000 } : undefined
  messageSubject.next({ type: 'info', message, values, options })
}

/**
 * Decides which device is in view: others tell what has happened, and read `getCurrentDevice()` of the store. Its user
 * chooses one. By itself it gives way to one that is awake when it falls asleep, and a receiver to its device. What
 * happens while the window is hidden moves nothing: who comes back finds the device that was left.
 */
export class DeviceInView {
  /** The last one that its user has turned to, or has upgraded: none behind it takes its place. */
  private chosen?: string
  /** The last one with which its user did something. Another one in view is there by chance. */
  private used?: { key: string; model: number }
  /** What its user has picked in the browser's chooser, until it comes into view or another one is used. */
  private picked?: { interfaces: readonly unknown[]; since: number }
  /** Comes into view once it is back: others may have taken its place during its upgrade. */
  private returning?: string
  /** It fell asleep in view, and nothing has taken its place yet. */
  private sleeper?: DJ
  /** It fell asleep in view, and gave way to another one. Its user has not clicked on anything since. */
  private leftAsleep?: string
  /** The one that the pages were made for. */
  private shown?: string
  private search?: ReturnType<typeof setInterval>
  private isLeaving = false

  constructor(private readonly store: AppStore) {}

  /** Keeps to the one that was decided on while it is online; then the first online one takes its place. */
  get key(): string {
    const { store } = this
    const { currentDeviceIdAddr: key, deviceDic } = store
    if (key && deviceDic[key]?.isOnline) return key
    const online = Object.keys(deviceDic).find(other => deviceDic[other].isOnline)
    if (online) {
      store.isDeviceConnected = true
      return (store.currentDeviceIdAddr = online)
    }
    if (Object.keys(deviceDic).length === 0) store.isDeviceConnected = false
    deviceDic[OFFLINE] ??= new DJ({ isOnline: false, name: '离线设备' })
    return OFFLINE
  }

  // What its user does

  /** Turns to another connected device. Answers it, unless it was in view already. */
  choose(key: string): DJ | undefined {
    const device = this.store.deviceDic[key]
    if (!device?.isOnline) return undefined
    this.chosen = key
    this.picked = undefined
    this.leftAsleep = undefined
    if (this.key === key) return undefined
    this.store.setCurrentDeviceIdAddr(device.deviceType.id, device.deviceType.devAddr)
    this.followWithPages(true)
    return device
  }

  /** Picks a device in the browser's chooser. Answers its key; one that is still to tell what it is comes into view then. */
  pick(interfaces: readonly unknown[]): string | undefined {
    if (!interfaces.length) return undefined
    this.picked = { interfaces, since: performance.now() }
    const [known] = this.store
      .getCurrentDeviceList()
      .filter(device => this.isPicked(device))
      .sort((a, b) => this.rankOf(a) - this.rankOf(b))
    return known && sessionKeyOf(known.deviceType)
  }

  private isPicked({ deviceType }: DJ): boolean {
    return this.picked?.interfaces.includes(deviceType.thid.device) ?? false
  }

  /** The one in view may stay; else one that is awake comes first, and a receiver last. */
  private rankOf(device: DJ): number {
    return device === this.store.getCurrentDevice() ? 0 : isReceiver(device) ? 3 : device.isSleep ? 2 : 1
  }

  /**
   * Its user has turned to the device in view, or does something on its pages. Until then it may be there by chance, because
   * another one has left, and gives way to that once it is back.
   */
  private noteUse(): void {
    const { key } = this
    const { isOnline, deviceType } = this.store.deviceDic[key]
    if (!isOnline) return
    if (deviceType.id !== this.used?.model) saveStored(STORED, deviceType.id)
    this.used = { key, model: deviceType.id }
  }

  /** Whoever goes on with the device in view is not taken away from it by one that was picked long ago. */
  private notePress(type: string): void {
    // Keys may be typed just to wake the keyboard, which is to come into view then.
    if (type === 'keydown' && document.activeElement === document.body) return
    this.noteUse()
    if (type === 'pointerdown') this.leftAsleep = undefined
    if (this.picked && performance.now() - this.picked.since > ARRIVAL_TIME) this.picked = undefined
  }

  /**
   * How much a device is like the one that its user last did something with: 2 for that one itself, 1 for one of its model.
   * One in its boot loader tells none, and its user looks for it here.
   */
  private likenessToUsed({ deviceType }: DJ): number {
    if (this.used?.key === sessionKeyOf(deviceType)) return 2
    return Number(deviceType.isBoot || deviceType.id === (this.used?.model ?? loadStored(STORED, isId)))
  }

  /** Devices come and go, fall asleep and hand over to each other: whoever chose the next one, the pages follow. */
  followUser(page: EventTarget): void {
    stateChangedSubject.subscribe(() => this.followWithPages())
    for (const type of ['pointerdown', 'keydown']) {
      page.addEventListener(type, () => this.notePress(type), { capture: true, passive: true })
    }
  }

  /** What was begun with one that was there by chance is nothing to come back to. */
  followWithPages(isChosen = false): void {
    const { key, shown } = this
    const isNew = key !== shown
    if (isNew && shown && shown === this.used?.key) keepPages(this.store, shown)
    if (isChosen) this.noteUse()
    if (!isNew) return
    this.shown = key
    beginPages(this.store, isChosen)
  }

  // What devices do

  start(): void {
    deviceOnlineSubject.subscribe(this.onDeviceOnline)
    visibilitySubject.subscribe(() => clearInterval(this.search))
  }

  private readonly onDeviceOnline = ({ type, deviceType, battery, isOld = false }: DeviceOnlineEvent): void => {
    const device = this.store.deviceDic[sessionKeyOf(deviceType)]
    if (!device) return
    const isSleep = type === 'sleep'
    const hasChanged = device.isSleep !== isSleep
    device.isSleep = isSleep
    // One that falls asleep before it was asked for its battery keeps the one that it came with.
    if (type === 'wake' || battery) device.battery = battery
    if (hasChanged) this.follow(device, isOld)
    stateChanged()
  }

  /** A device is upgraded, and comes back under this key. What was begun with it is over then. */
  awaitReturn(key: string): void {
    this.returning = key
  }

  /** A device has come. Others may have taken its place in view when it left, or have come before it. */
  welcome(device: DJ, isOld = false): void {
    const { id } = device.deviceType
    const key = sessionKeyOf(device.deviceType)
    if (this.returning === key) {
      this.returning = undefined
      this.chosen = this.store.currentDeviceIdAddr = key
      this.store.leftPages.delete(id)
    }
    if (this.isPicked(device)) {
      this.picked = undefined
      this.select(device)
      this.followWithPages()
      this.noteUse()
      // Who has picked one that sleeps stays with it.
      return this.follow(device, true)
    }
    const current = this.store.getCurrentDevice()
    const isByChance = this.used?.key !== this.key
    // Somebody has plugged in the cable of the sleeping one.
    const isItsCable = current.isSleep && !device.isSleep && isOfModel(device, current)
    if (isItsCable || (isByChance && this.likenessToUsed(device) > this.likenessToUsed(current))) this.select(device)
    this.follow(device, isOld)
  }

  /**
   * A device is about to leave. If it is in view, answers how to tell that it was unplugged, and what is in view now:
   * whoever doesn't see the page change would go on with the wrong device.
   */
  leave(device?: DJ): ((isSaid: boolean) => void) | undefined {
    if (!device || this.isLeaving || device !== this.store.getCurrentDevice()) return undefined
    const name = deviceNameOf(this.store, device.deviceType)
    const others = this.store.getCurrentDeviceList()
    // By radio it goes on as soon as its cable is out.
    const same = others.find(other => other !== device && isOfModel(other, device))
    if (same) this.select(same)
    return isSaid => {
      this.isLeaving = true
      after(LEAVING_TIME, () => {
        this.isLeaving = false
        this.tellLeft(device, others, name, isSaid)
      })
    }
  }

  private tellLeft({ deviceType }: DJ, others: DJ[], name: string, isSaid: boolean): void {
    if (this.store.deviceToUpgrade) return
    this.leaveSleeperFor(deviceType.id)
    const next = this.store.getCurrentDevice()
    if (next.isOnline) tellNext(this.store, '{name}已断开，现在是{next}', deviceType, others, name)
    else if (!isSaid)
      messageSubject.next({ type: 'info', message: '{name}已断开', values: { name }, options: { untilDevice: true } })
  }

  /** What took the place of the device that left may sleep. The same one by radio wakes as soon as its cable is out. */
  private leaveSleeperFor(idThatLeft: number): void {
    const next = this.store.getCurrentDevice()
    if (!next.isSleep || next.deviceType.id === idThatLeft) return
    this.follow(next, false)
    this.leaveSleeper()
  }

  /** A device has come, or has fallen asleep or woken up. */
  private follow(device: DJ, isOld: boolean): void {
    if (this.sleeper === device) this.sleeper = undefined
    if (isOld || document.hidden) return
    if (!device.isSleep) {
      this.returnTo(device)
      this.leaveReceiverFor(device)
    } else if (device === this.store.getCurrentDevice()) this.sleeper = device
    clearInterval(this.search)
    if (this.sleeper) this.search = setInterval(() => this.leaveSleeper(true), LOOK_AGAIN)
  }

  /** Whoever has done nothing with the one that took its place goes on where they were. */
  private returnTo(device: DJ): void {
    if (this.leftAsleep !== sessionKeyOf(device.deviceType)) return
    this.leftAsleep = undefined
    this.select(device)
  }

  private leaveReceiverFor(device: DJ): void {
    const current = this.store.getCurrentDevice()
    const isBehindIt = current.deviceType.devAddr === device.deviceType.devAddr
    if (!isReceiver(current) || !isBehindIt || isReceiver(device) || isScreenBusy(current)) return
    if (this.chosen !== this.key) this.select(device)
  }

  private leaveSleeper(isNews = false): void {
    const sleeper = this.store.getCurrentDevice()
    if (sleeper !== this.sleeper) return clearInterval(this.search)
    const devices = this.store.getCurrentDeviceList()
    const others = devices.filter(device => !device.isSleep && !isReceiver(device))
    // One that was plugged in is no longer heard by radio.
    const onItsCable = others.find(device => isOfModel(device, sleeper))
    if (!onItsCable && isNews && this.isInTheMiddle(sleeper)) return this.stay()
    const awake = onItsCable ?? others[0]
    if (!awake || devices.some(device => isReceiver(device) && isScreenBusy(device))) return
    clearInterval(this.search)
    // Whoever comes back to it while it sleeps may stay.
    this.sleeper = undefined
    this.select(awake)
    if (isNews) this.leftAsleep = sessionKeyOf(sleeper.deviceType)
    const text = '{name}已休眠，现在是{next}'
    const message: UserMessage['message'] = mayBeOnCable(this.store, sleeper)
      ? [text, '\n', '已插上数据线？选择设备']
      : text
    if (isNews && !this.store.deviceToUpgrade) tellNext(this.store, message, sleeper.deviceType, devices)
    stateChanged()
  }

  /** A click on a button of a mouse only shows what it does, and nothing takes the click back. */
  private isInTheMiddle(device: DJ): boolean {
    const { 当前选中按键_单键: key, 当前选中按键_多键: keys } = this.store
    const isPicking = key !== null || keys.length > 0 || [...openPicks].some(isOpen => isOpen(this.store))
    const isInDialog = document.querySelector('dialog[open]') !== null
    return isPicking || isInDialog || device.session.isUnsaved() || holdsUnsavedWork(this.store)
  }

  /** Also once that is done or dropped: no page is to go while somebody uses it. */
  private stay(): void {
    clearInterval(this.search)
    this.sleeper = undefined
  }

  /** Whoever is asked about new firmware must not lose sight of the device that it is for. */
  private select({ deviceType }: DJ): void {
    if (this.store.deviceToUpgrade) return
    this.store.setCurrentDeviceIdAddr(deviceType.id, deviceType.devAddr)
  }
}
