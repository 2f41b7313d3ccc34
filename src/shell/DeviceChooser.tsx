import { useState } from 'react'
import IconAdd from '~icons/mingcute/add-line'
import IconDown from '~icons/mingcute/down-line'
import IconAsleep from '~icons/mingcute/moon-line'
import IconReceiver from '~icons/mingcute/usb-flash-disk-line'
import { kindOf } from '@/device/catalog/hid-filters'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { DropDown } from '@/kit/DropDown'
import { useStoreValue } from '@/kit/render-hooks'
import { getString, type TextKey } from '@/languages/strings'
import { type AppStore, appStore } from '@/store/app-store'
import { handleSwitchDevice } from '@/store/connection'
import { deviceNameOf, devicesInOrder } from '@/store/device-names'
import { mayBeOnCable } from '@/store/device-in-view'
import { BatteryIcon, DeviceIcon } from '@/templates/device-icons'
import { chooseDevice } from './choose-device'
import styles from './frame.module.css'

const describe = ({ deviceType, battery, isSleep }: DJ) => ({
  id: sessionKeyOf(deviceType),
  type: kindOf(deviceType),
  connect: deviceType.connect,
  name: deviceNameOf(appStore, deviceType),
  /** A wired device has no battery to speak of. */
  battery: deviceType.connect === 'usb' ? undefined : battery,
  isAsleep: isSleep,
})

type Device = ReturnType<typeof describe>

/** What kind of device it is, and how it is connected. */
const Icon = ({ type, connect }: Device) =>
  type === 'dongle' ? <IconReceiver /> : <DeviceIcon type={type} connect={connect} />

function DeviceLabel(device: Device) {
  const { name, battery, isAsleep } = device
  return (
    <>
      <span className={isAsleep ? styles.kindAsleep : styles.kind}>
        <Icon {...device} />
      </span>
      <span className={styles.deviceName}>{name}</span>
      {battery !== undefined && (
        <span className={styles.battery}>
          <BatteryIcon percent={battery} />
          <span>{`${battery}%`}</span>
        </span>
      )}
      {isAsleep && (
        <span className={styles.asleep}>
          <IconAsleep />
          {getString('休眠中')}
        </span>
      )}
    </>
  )
}

/** What its user may have to do something about. */
const troubles: TextKey[] = ['设备暂未接受修改，正在继续尝试', '设备没有响应']

/** Whatever is behind a receiver waits while that one takes pictures. */
const isReceiverBusy = (store: AppStore, { deviceType: { devAddr, type } }: DJ) =>
  type !== 'dongle' &&
  store
    .getCurrentDeviceList()
    .some(
      ({ deviceType, 屏幕设置 }) =>
        deviceType.type === 'dongle' && deviceType.devAddr === devAddr && 屏幕设置.写入事件 !== 'none_调用结束',
    )

/** What was set by radio while the device slept stays with that link, and comes to light when its cable is out. */
const waitsForRadio = (store: AppStore, device: DJ) =>
  !device.edits.history.wasReset &&
  store
    .getCurrentDeviceList()
    .some(
      other =>
        other !== device && other.deviceType.id === device.deviceType.id && other.isSleep && other.session.isUnsaved(),
    )

/** What goes on between the program and the device in view, as far as its user may wait for it. */
function workInProgress(store: AppStore): TextKey | undefined {
  const device = store.getCurrentDevice()
  if (!device.isOnline) return undefined
  if (device.session.isTold()) {
    if (device.isRefusing) return troubles[0]
    if (!device.session.isUnsaved()) {
      // The keys in view are still those of the profile before. By radio the first look at another one takes seconds.
      const { 显示按键层, 当前按键层 } = device.KB改键设置
      const isAwaited = 显示按键层 !== 当前按键层 || device.按键层切换事件 === 'ing_调用中'
      if (!isAwaited) return waitsForRadio(store, device) ? '先前的更改将在拔出数据线后写入' : undefined
    }
  } else if (device.isSilent) return troubles[1]
  if (isReceiverBusy(store, device)) return '先向接收器写入图片'
  // By radio keys can be set for seconds before all was read.
  if (device.session.isUnsaved()) return device.isSleep ? '设备唤醒后保存' : '正在保存'
  return device.isSleep ? '唤醒设备后即可更改设置' : '正在读取设备'
}

/** Where a browser shows a page only the devices that were picked for it, the list ends with a way to the others. */
const OTHER = 'other'

const OtherDevice = () => (
  <>
    <span className={styles.kind}>
      <IconAdd />
    </span>
    <span>{getString('选择设备')}</span>
  </>
)

/** Names the connected device; it is also where the user changes over to another one, or picks one in the browser. */
export function DeviceChooser() {
  const [isOpen, setOpen] = useState(false)
  const devices = useStoreValue(store => devicesInOrder(store).map(describe))
  const currentId = useStoreValue(store => store.getCurrentDeviceIdAddr())
  const work = useStoreValue(workInProgress)
  const isMissed = useStoreValue(store => mayBeOnCable(store, store.getCurrentDevice()))
  const current = devices.find(({ id }) => id === currentId)
  const picksInBrowser = useStoreValue(store => !store.isUseIotSDK)
  const canChoose = current !== undefined && (picksInBrowser || devices.length > 1)
  // Otherwise the list would open by itself when another device comes.
  if (isOpen && !canChoose) setOpen(false)
  if (!current) return null
  const options = devices.map(device => ({
    id: device.id,
    label: <DeviceLabel {...device} />,
    isCurrent: device.id === currentId,
  }))
  if (picksInBrowser) options.push({ id: OTHER, label: <OtherDevice />, isCurrent: false })
  return (
    <>
      <div className={styles.news}>
        {work && <output className={troubles.includes(work) ? styles.refusal : styles.work}>{getString(work)}</output>}
        {isMissed && (
          <button type="button" className={styles.missed} onClick={() => void chooseDevice()}>
            {getString('已插上数据线？选择设备')}
          </button>
        )}
      </div>
      <DropDown
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        options={options}
        onSelect={id => (id === OTHER ? void chooseDevice() : handleSwitchDevice(appStore, id))}
      >
        <button
          type="button"
          className={styles.device}
          aria-expanded={canChoose ? isOpen : undefined}
          disabled={!canChoose}
          onClick={() => setOpen(!isOpen)}
        >
          <DeviceLabel {...current} />
          {canChoose && <IconDown />}
        </button>
      </DropDown>
    </>
  )
}
