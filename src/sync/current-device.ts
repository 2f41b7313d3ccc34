import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import {
  type DeviceOnlineEvent,
  deviceOnlineSubject,
  messageSubject,
  stateChanged,
  type UserMessage,
  visibilitySubject,
} from '@/device/core/subjects'
import { after } from '@/common/waiting'
import type { AppStore } from '@/store/app-store'
import { deviceNameOf } from '@/store/device-names'
import { noteUse } from '@/store/device-page-state'
import { likenessToLast } from '@/store/last-in-view'
import { mayBeOnCable, wasPicked } from '@/store/picked-device'
import { holdsUnsavedWork, openPicks } from '@/store/unsaved'

const LOOK_AGAIN = 1000
/** Milliseconds in which what hangs on one plug has left: a receiver and its devices. */
const LEAVING_TIME = 500

const isReceiver = (device: DJ | undefined) => device?.deviceType.type === 'dongle'

const isOfModel = (one: DJ, other: DJ) => one.deviceType.id === other.deviceType.id

const isScreenBusy = (device: DJ) => device.屏幕设置.写入事件 !== 'none_调用结束'

/**
 * Moves the selection from a device that falls asleep to one that is awake, and from a receiver to its device. What
 * happens while the window is hidden moves nothing: who comes back finds the device that was left.
 */
export class CurrentDeviceFollower {
  /** It fell asleep in view, and nothing has taken its place yet. */
  private sleeper?: DJ
  private search?: ReturnType<typeof setInterval>
  private isLeaving = false

  constructor(private readonly store: AppStore) {}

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

  /** A device has come. Others may have taken its place in view when it left, or have come before it. */
  welcome(device: DJ, isOld = false): void {
    if (wasPicked(this.store, device)) {
      this.select(device)
      noteUse(this.store)
      // Who has picked one that sleeps stays with it.
      return this.follow(device, true)
    }
    const current = this.store.getCurrentDevice()
    const isByChance = this.store.deviceInUse !== this.store.getCurrentDeviceIdAddr()
    // Somebody has plugged in the cable of the sleeping one.
    const isItsCable = current.isSleep && !device.isSleep && isOfModel(device, current)
    if (isItsCable || (isByChance && likenessToLast(device) > likenessToLast(current))) this.select(device)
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
    if (next.isOnline) this.tellNext('{name}已断开，现在是{next}', deviceType, others, name)
    else if (!isSaid)
      messageSubject.next({ type: 'info', message: '{name}已断开', values: { name }, options: { untilDevice: true } })
  }

  private tellNext(
    message: UserMessage['message'],
    former: DeviceDescriptor,
    others: DJ[],
    name = deviceNameOf(this.store, former),
  ): void {
    const next = this.store.getCurrentDevice()
    const { id, connect } = next.deviceType
    // By radio it is still the same one, and so is one that is back already.
    const isSame = id === former.id && (connect !== former.connect || !others.includes(next))
    if (isSame) return
    const values = { name, next: deviceNameOf(this.store, next.deviceType) }
    // Advice takes longer to read.
    const options = Array.isArray(message) ? { autoClose: 6000 } : undefined
    messageSubject.next({ type: 'info', message, values, options })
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
    if (this.store.deviceLeftAsleep !== sessionKeyOf(device.deviceType)) return
    this.store.deviceLeftAsleep = undefined
    this.select(device)
  }

  private leaveReceiverFor(device: DJ): void {
    const current = this.store.getCurrentDevice()
    const isBehindIt = current.deviceType.devAddr === device.deviceType.devAddr
    if (!isReceiver(current) || !isBehindIt || isReceiver(device) || isScreenBusy(current)) return
    if (this.store.chosenDevice !== this.store.getCurrentDeviceIdAddr()) this.select(device)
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
    if (isNews) this.store.deviceLeftAsleep = sessionKeyOf(sleeper.deviceType)
    const text = '{name}已休眠，现在是{next}'
    const message: UserMessage['message'] = mayBeOnCable(this.store, sleeper)
      ? [text, '\n', '已插上数据线？选择设备']
      : text
    if (isNews && !this.store.deviceToUpgrade) this.tellNext(message, sleeper.deviceType, devices)
    stateChanged()
  }

  /** A click on a button of a mouse only shows what it does, and nothing takes the click back. */
  private isInTheMiddle(device: DJ): boolean {
    const { 当前选中按键_单键: key, 当前选中按键_多键: keys } = this.store
    const isPicking = key !== null || keys.length > 0 || [...openPicks].some(isOpen => isOpen(this.store))
    return isPicking || device.session.isUnsaved() || holdsUnsavedWork(this.store)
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
