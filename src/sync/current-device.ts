import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { type DeviceOnlineEvent, stateChanged } from '@/device/core/subjects'
import type { AppStore } from '@/store/app-store'

const LOOK_AGAIN = 1000

const isReceiver = (device: DJ | undefined) => device?.deviceType.type === 'dongle'

const isScreenBusy = (device: DJ) => device.屏幕设置.写入事件 !== 'none_调用结束'

/** Moves the selection from a device that falls asleep to one that is awake, and from a receiver to its device. */
export class CurrentDeviceFollower {
  private search?: ReturnType<typeof setInterval>

  constructor(private readonly store: AppStore) {}

  readonly onDeviceOnline = ({ type, deviceType, battery }: DeviceOnlineEvent): void => {
    const device = this.store.deviceDic[sessionKeyOf(deviceType)]
    if (!device) return
    device.isSleep = type === 'sleep'
    // One that falls asleep before it was asked for its battery keeps the one that it came with.
    if (type === 'wake' || battery) device.battery = battery
    if (type === 'wake') this.leaveReceiverFor(device)
    else this.leaveSleeper()
    stateChanged()
  }

  private leaveReceiverFor(device: DJ): void {
    const current = this.store.getCurrentDevice()
    const isBehindIt = current?.deviceType.devAddr === device.deviceType.devAddr
    if (current && isReceiver(current) && isBehindIt && !isReceiver(device) && !isScreenBusy(current)) {
      this.select(device)
    }
  }

  private leaveSleeper(): void {
    clearInterval(this.search)
    if (this.store.getCurrentDevice()?.isSleep) this.search = setInterval(() => this.selectAwake(), LOOK_AGAIN)
  }

  private selectAwake(): void {
    const devices = this.store.getCurrentDeviceList()
    const awake = devices.find(device => !device.isSleep && !isReceiver(device))
    if (!awake || devices.some(device => isReceiver(device) && isScreenBusy(device))) return
    clearInterval(this.search)
    this.select(awake)
    stateChanged()
  }

  private select({ deviceType }: DJ): void {
    this.store.setCurrentDeviceIdAddr(deviceType.id, deviceType.devAddr)
  }
}
