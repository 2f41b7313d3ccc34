import { iotFilterList, isSameInterface, mainFilterList } from '@/device/catalog/hid-filters'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import { isDesktopEdition } from '@/common/edition'
import type { HidDeviceFilter, PlatformDeviceRef } from '@/device/core/hid-types'
import { USES_SERVICES } from '@/common/local-ports'
import { platformInfo } from '@/common/platform-info'
import { logged } from '@/common/logged'
import { dongleStatusPollSuspended, identifiedDevices, ignoredDevicePaths } from '@/device/core/registry'
import { getLocalStorage, setLocalStorage } from '@/common/storage'
import { deviceChangeSubject, messageSubject, stateChanged, visibilitySubject } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import type { TextKey } from '@/languages/strings'
import { CommonHidClient, type HidEvent } from '@/services/common-hid-client'
import { IotManagerController } from '@/services/iot-manager-controller'
import type { HidDevice } from '@/services/messages/common_hid_pb'
import { DeviceLight, EventType } from '@/services/numbers'
import { describeAudioDevice } from './audio-frame-device'
import { askPatiently } from './ask-patiently'
import { announceDevice, createDeviceDescriptor, unidentified } from './descriptors'
import { DeviceTransport } from './device-transport'
import { DongleLink, dongleLinks } from './dongle-link'
import { forgetExchangeQueue } from './exchange-queue'
import { VendorReportListener } from './vendor-report-listener'

interface MatchedInterface {
  thid: PlatformDeviceRef
  deviceFilter: HidDeviceFilter
  /** Asks a device who it is, until the interface goes away. */
  probe?: DeviceTransport
}

const FIRST_TRIES = 5
const ARRIVAL_TIME = 1000

const tellAbsence = (message: TextKey) =>
  messageSubject.next({ type: 'error', message, options: { untilDevice: true } })

export const vendorListeners = new Map<string, VendorReportListener>()

/** Finds the HID interfaces of supported devices and makes of each what it is: a device, a receiver, a listener. */
export class HidDeviceManager {
  private static instance?: HidDeviceManager

  static getInstance(): HidDeviceManager {
    return (this.instance ??= new HidDeviceManager())
  }

  /** Whether the user can do without the local services; known once `getIOTSwitch` has answered. */
  mayUseBrowser = false
  private readonly allDevices = new Map<string, MatchedInterface>()
  private filters: HidDeviceFilter[] = mainFilterList
  private iotSwitch = false
  /** None while another tab has the devices. */
  private hidConnectMethod?: 'web' | 'proto' = 'web'
  private opened = 0
  /** What the browser could not open yet. */
  private readonly closed = new Set<HIDDevice>()
  /** What was unplugged, perhaps while it was being opened. */
  private readonly unplugged = new WeakSet<HIDDevice>()

  private constructor() {
    document.addEventListener('visibilitychange', () => visibilitySubject.next(document.visibilityState === 'visible'))
    visibilitySubject.subscribe(visible => void (visible && this.checkReceivers()))
    deviceChangeSubject.subscribe(({ type, deviceType }) => type === 'add' && this.remember(deviceType))
    IotManagerController.getInstance().getDeviceFilters = () => this.filters
    if (isDesktopEdition) return
    navigator.hid?.addEventListener('disconnect', ({ device }) => {
      this.unplugged.add(device)
      this.forgetBrowserDevice(device)
    })
    navigator.hid?.addEventListener('connect', ({ device }) => {
      this.unplugged.delete(device)
      void this.connectArrival(device)
    })
  }

  setHIDConnectMethod(method: 'web' | 'proto'): void {
    this.hidConnectMethod = method
  }

  /** Whether devices are reached through the local services; also decides which interfaces are looked for. */
  async getIOTSwitch(): Promise<boolean> {
    if (isDesktopEdition) return this.applySwitch(true)
    if (!platformInfo.hasLocalServices) return this.applySwitch(false)
    const isForced = platformInfo.isWindows && (await platformInfo.isBelowWin10())
    this.mayUseBrowser = !isForced && navigator.hid !== undefined
    return this.applySwitch(isForced || getLocalStorage(USES_SERVICES) === 'true')
  }

  /** The user's choice in the web edition; the desktop edition always uses the local services. */
  setIOTSwitch(on: boolean): void {
    if (isDesktopEdition) return
    const value = on && platformInfo.hasLocalServices
    setLocalStorage(USES_SERVICES, String(value))
    this.applySwitch(value)
  }

  async autoConnect(): Promise<void> {
    if (this.hidConnectMethod === 'proto') {
      CommonHidClient.getInstance().startDeviceMonitoring(this.filters, events => void this.handleServiceEvents(events))
    } else if (navigator.hid) await this.connectBrowserDevices(await navigator.hid.getDevices())
  }

  /** Lets go of all interfaces, as if their devices were unplugged, until the next `autoConnect`. */
  disconnect(): void {
    this.hidConnectMethod = undefined
    for (const [path, { thid }] of this.allDevices) {
      this.remove(path, true)
      if (thid.type === 'web') void thid.device.close()
    }
    CommonHidClient.getInstance().stopDeviceMonitoring()
  }

  /**
   * Lets the user pick a device in the browser's own chooser; `onPicked` hears of its interfaces before they are opened.
   * False when the browser can't open one of them.
   */
  async requireDevices(onPicked?: (interfaces: HIDDevice[]) => void): Promise<boolean> {
    const filters = this.filters.map(({ vendorId, productId, usage, usagePage }) => ({
      vendorId,
      productId,
      usage,
      usagePage,
    }))
    const chosen = await navigator.hid.requestDevice({ filters })
    // One that never said what it is, or that the browser has closed since, gets another try.
    const identified = [...identifiedDevices.values()].map(({ thid }) => thid.device)
    for (const device of chosen) if (!device.opened || !identified.includes(device)) this.forgetBrowserDevice(device)
    onPicked?.(chosen)
    return this.connectBrowserDevices(chosen, false)
  }

  /** Asks a device once more what it is, as if it was plugged in anew. */
  identifyAgain(path: string): void {
    const found = this.allDevices.get(path)
    this.remove(path, true)
    if (found) this.add(found)
  }

  private applySwitch(on: boolean): boolean {
    this.iotSwitch = on
    this.filters = on ? [...mainFilterList, ...iotFilterList] : mainFilterList
    return on
  }

  private remember(deviceType: DeviceDescriptor): void {
    const key = `${deviceType.id}-${deviceType.filter?.devicePath}`
    if (deviceType.filter?.devicePath && !identifiedDevices.has(key)) identifiedDevices.set(key, deviceType)
  }

  private async checkReceivers(): Promise<void> {
    for (const link of dongleLinks.values()) link.expectOldNews()
    for (const link of dongleLinks.values()) {
      link.___startLoopGet24GStatus()
      for (let i = 0; i < 5; i++) {
        await link.instantlyCheckStatus()
        await sleep(400)
      }
    }
  }

  /** A system may let a new device be opened, or list all that it has, only a moment after it announced it. */
  private async connectArrival(device: HIDDevice): Promise<void> {
    // The local services find it by themselves, and it must not be opened twice.
    if (this.hidConnectMethod !== 'web') return
    await this.connectBrowserDevices([device])
    await sleep(ARRIVAL_TIME)
    await this.connectBrowserDevices([device])
  }

  /** False when one that takes commands can't be opened. */
  private async connectBrowserDevices(devices: HIDDevice[], advises = true): Promise<boolean> {
    let areOpen = true
    for (const device of devices) {
      if ([...this.allDevices.values()].some(({ thid }) => thid.device === device)) continue
      const { vendorId, productId, collections } = device
      const row = this.filters.find(filter =>
        collections.some(({ usage = 0, usagePage = 0 }) =>
          isSameInterface(filter, { vendorId, productId, usage, usagePage }),
        ),
      )
      if (!row) continue
      if (!(await this.open(device))) {
        if (this.unplugged.has(device)) continue
        areOpen &&= row.type === 'vendor'
        void this.openLater(device, advises && row.type !== 'vendor')
        continue
      }
      // The browser names no path. The count keeps equal interfaces apart that open at the same moment.
      const devicePath = [vendorId, productId, row.usage, row.usagePage, Date.now(), ++this.opened].join('-')
      this.add({ thid: { type: 'web', device }, deviceFilter: { ...row, devicePath } })
    }
    return areOpen
  }

  private async open(device: HIDDevice): Promise<boolean> {
    try {
      if (!device.opened) await device.open()
      // Another tab may have got the devices meanwhile.
      if (!this.hidConnectMethod) await device.close()
      return device.opened
    } catch {
      return false
    }
  }

  /** It may still be starting, or another program may hold it for a while. */
  private async openLater(device: HIDDevice, advises: boolean): Promise<void> {
    if (this.closed.has(device)) return
    this.closed.add(device)
    const isGone = () => !this.closed.has(device) || this.hidConnectMethod !== 'web'
    const isOpen = await askPatiently(async () => (await this.open(device)) || undefined, isGone, advises)
    this.closed.delete(device)
    if (isOpen) await this.connectBrowserDevices([device])
  }

  private forgetBrowserDevice(device: HIDDevice): void {
    this.closed.delete(device)
    const gone = [...this.allDevices].filter(([, { thid }]) => thid.device === device)
    for (const [path] of gone) this.remove(path)
  }

  private handleServiceEvents(events: HidEvent[]): void {
    for (const { device, eventType } of events) {
      if (!device) continue
      const { path, lockedByClientId: holder } = device
      const isHeldByOther = Boolean(holder) && holder !== CommonHidClient.getInstance().clientId
      if (eventType === EventType.UNLOCKED) {
        // What another program holds is as good as gone, so one that is still known was held by this one.
        if (!this.allDevices.has(path)) this.addServiceDevice(device)
      } else if (eventType === EventType.CONNECT && !isHeldByOther) this.addServiceDevice(device)
      else if (eventType !== EventType.LOCKED || isHeldByOther) {
        if (eventType !== EventType.LOCKED) ignoredDevicePaths.delete(path)
        this.remove(path)
      }
    }
  }

  private addServiceDevice(device: HidDevice): void {
    if (ignoredDevicePaths.has(device.path)) return
    this.remove(device.path)
    const row = this.filters.find(filter => isSameInterface(filter, device))
    if (row) this.add({ thid: { type: 'proto', device }, deviceFilter: { ...row, devicePath: device.path } })
  }

  private add(found: MatchedInterface): void {
    this.allDevices.set(found.deviceFilter.devicePath!, found)
    this.connect(found).catch(logged())
  }

  private async connect(found: MatchedInterface): Promise<void> {
    const { thid, deviceFilter } = found
    const path = deviceFilter.devicePath!
    if (deviceFilter.type === 'vendor') {
      vendorListeners.set(path, new VendorReportListener(deviceFilter, thid))
      return
    }
    const manager = IotManagerController.getInstance()
    void manager.controlDeviceLight(path, DeviceLight.OTHER)
    void manager.controlDeviceLoopCheckStatus(path, false)
    if (deviceFilter.type === 'dongle') return this.connectReceiver(path, deviceFilter, thid)
    if (deviceFilter.type === 'audio') return this.identifyAudio(deviceFilter, thid)
    if (deviceFilter.type.startsWith('boot')) return this.announceBootDevice(path, deviceFilter, thid)
    await this.identify(found)
  }

  private async connectReceiver(path: string, filter: HidDeviceFilter, thid: PlatformDeviceRef): Promise<void> {
    const link = new DongleLink(filter, thid)
    dongleLinks.set(path, link)
    if (!dongleStatusPollSuspended) {
      const status = await link.instantlyCheckStatus()
      const message = '当前选择的接收器未检测到已配对的设备请查看设备是否离线或未连接'
      const isAnyOnline = status.keyboard.isOnline || status.mouse.isOnline
      if (!isAnyOnline && !this.iotSwitch) tellAbsence(message)
    }
    await link.dongleWhoAmI()
  }

  private async identify(found: MatchedInterface): Promise<void> {
    const { thid, deviceFilter } = found
    const connection = deviceFilter.type === 'ble' ? 'bt' : 'usb'
    const probe = new DeviceTransport(unidentified('keyboard', connection, deviceFilter, thid))
    found.probe = probe
    try {
      const isOnline = await this.answers(probe)
      const message = '当前选择的蓝牙设备未检测到已配对的设备请查看设备是否离线或未连接'
      if (!isOnline && !this.iotSwitch) tellAbsence(message)
      probe.forceStartLoopCheckStatus()
      await probe.whoAmI()
    } finally {
      probe.destory()
    }
  }

  /** The first answers of a Bluetooth device are lost: the local service passes reports on only after a moment. */
  private async answers(probe: DeviceTransport): Promise<boolean> {
    for (let tries = 0; tries < FIRST_TRIES; tries++) {
      if (await probe.instantlyCheckStatus()) return true
    }
    return false
  }

  private async identifyAudio(filter: HidDeviceFilter, thid: PlatformDeviceRef): Promise<void> {
    const path = filter.devicePath!
    const deviceType = await describeAudioDevice(filter, thid, () => !this.allDevices.has(path))
    if (deviceType && this.allDevices.has(path)) announceDevice(`${deviceType.id}-${path}`, deviceType, 100)
  }

  private async announceBootDevice(path: string, filter: HidDeviceFilter, thid: PlatformDeviceRef): Promise<void> {
    const deviceType = await createDeviceDescriptor(0, 'usb', filter, thid)
    if (deviceType && this.allDevices.has(path)) announceDevice(path, deviceType, 0)
  }

  private remove(path: string, isReleased = false): void {
    const found = this.allDevices.get(path)
    if (!found) return
    this.allDevices.delete(path)
    IotManagerController.getInstance().forgetDevice(path)
    found.probe?.destory()
    // A device may stand under two keys; whoever listens takes a second removal as nothing new.
    const gone = [...identifiedDevices].filter(([, device]) => device.devAddr === path)
    for (const [key, deviceType] of gone) {
      identifiedDevices.delete(key)
      deviceChangeSubject.next({ type: 'remove', deviceType, isReleased })
    }
    vendorListeners.get(path)?.destory()
    vendorListeners.delete(path)
    dongleLinks.get(path)?.destory()
    dongleLinks.delete(path)
    forgetExchangeQueue(path)
    stateChanged()
  }
}
