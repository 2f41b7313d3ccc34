import { setFields } from '@/common/set-fields'
import { isBootInterface } from '@/device/catalog/hid-filters'
import { type DeviceDescriptor, type FirmwareVersions, sessionKeyOf } from '@/device/core/device-descriptor'
import type { DeviceProtocol, KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import {
  type FirmwareSupport,
  type FirmwareUpgradeItem,
  type UpgradeMethod,
  UpgradeResult,
} from '@/device/core/firmware'
import { withoutHostLighting } from '@/device/core/host-lighting'
import { logged } from '@/common/logged'
import { identifiedDevices, setDongleStatusPollSuspended } from '@/device/core/registry'
import { deviceChangeSubject, stateChanged, type UserMessage } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import { HidDeviceManager } from '@/device/link/device-manager'
import { DeviceTrace } from '@/device/link/device-trace'
import { dongleLinks } from '@/device/link/dongle-link'
import { createDeviceObject } from '@/device/models/device-factory'
import { modelOf } from '@/device/models/model-files'
import { isLoaderOf } from '@/device/upgrade/boot-families'
import { staysInBootLoader } from '@/device/upgrade/boot-loader'
import { canBegin, upgradePart } from '@/device/upgrade/upgrade-part'
import type { ShownText, TextKey } from '@/languages/strings'
import type { AppStore } from '@/store/app-store'
import { forgetUpgrade, noteUpgrade } from '@/store/firmware/interrupted-upgrade'
import { forgetAllButMacros, removeKeyConfigCache } from '@/store/keys/key-config-cache'

/** Milliseconds that a device rests between two images, and for which the end of an upgrade stays in view. */
const REST = 3000

const reasons: Record<UpgradeResult, TextKey | ''> = {
  [UpgradeResult.SUCCESS]: '',
  [UpgradeResult.FAILED]: '设备没有接受新固件',
  [UpgradeResult.FILE_ERROR]: '固件文件不适用于此设备，设备未作任何更改',
  [UpgradeResult.NOT_BOOT]: '设备没有进入升级模式',
  [UpgradeResult.NOT_ALONE]: '另一台设备处于升级模式，因此没有写入任何内容。请先拔下那台设备',
  [UpgradeResult.SEND_DATA_FAILED]: '固件传输中断',
  [UpgradeResult.NOT_DEVICE]: '升级过程中找不到设备',
  [UpgradeResult.ENTER_BOOT_FAILED]: '屏幕没有进入升级模式',
}

/** How often a device is asked for its new versions, a second apart. */
const TRIES = 5

const failure = (...message: ShownText[]): UserMessage => ({ type: 'error', message, options: { autoClose: 10_000 } })

/** Asks a device that has no session, or is at another address than its own. */
async function ask<T>(device: DeviceDescriptor, question: (dev: DeviceProtocol) => Promise<T>): Promise<T | undefined> {
  const dev = await createDeviceObject(device)
  await dev?.lock()
  try {
    return dev && (await question(dev))
  } finally {
    await dev?.unlock()
    dev?.destory()
  }
}

const mainVersionOf = (device: DeviceDescriptor) => ask(device, dev => dev.getUSBVersion()).catch(logged())

async function versionsOf(dev: DeviceProtocol): Promise<FirmwareVersions> {
  const { oledVersion: oled, flashVersion: flash } = (await dev.getOledVersion()) ?? {}
  return { usb: await dev.getUSBVersion(), rf: await dev.getRFVersion(), oled, flash }
}

/** One upgrade of a device, from its first image until it is back. */
export class FirmwareUpgrade {
  /** The part that is being written. */
  private part?: UpgradeMethod
  private support: FirmwareSupport = {}
  /** The device as it was seen last, unless it has left since. */
  private seen?: DeviceDescriptor

  constructor(
    private readonly dev: DeviceProtocol,
    private readonly dj: DJ,
    private readonly store: AppStore,
  ) {
    this.seen = dev.deviceType
  }

  /** Refused before anything is sent, the device stays as it is, and in use. */
  async run(items: FirmwareUpgradeItem[]): Promise<UserMessage> {
    this.support = await this.dj.session.firmwareOf(this.dj.设备升级.modelId)
    if (!canBegin(items, this.support)) return failure(reasons.FILE_ERROR)
    return withoutHostLighting(this.dev.deviceType.devAddr, () => this.upgrade(items))
  }

  private async upgrade(items: FirmwareUpgradeItem[]): Promise<UserMessage> {
    const { deviceType } = this.dev
    const { modelId } = this.dj.设备升级
    const { family } = (await modelOf(deviceType)) ?? {}
    const trace = new DeviceTrace(deviceType, {
      modelId,
      isItsLoader: ({ name }) => isLoaderOf(family, name),
      async runsNewFirmware(found) {
        const version = await mainVersionOf(found)
        return version !== undefined && version !== deviceType.version.usb
      },
      onFound: found => this.note(found),
    })
    // Only with its main chip a device leaves.
    if (!deviceType.isBoot) this.note(items[0].method === 'usb' ? undefined : deviceType)
    this.holdDevice()
    try {
      const result = await this.writeAll(items, trace)
      const message =
        result === UpgradeResult.SUCCESS ? await this.succeed(items, trace) : await this.fail(result, trace)
      stateChanged()
      await sleep(REST)
      return message
    } finally {
      this.releaseDevice(trace)
    }
  }

  private note(found?: DeviceDescriptor): void {
    const { modelId, 需要升级的列表: items } = this.dj.设备升级
    noteUpgrade(
      modelId,
      items.map(({ method }) => method),
      found,
      this.seen,
    )
    this.seen = found
  }

  /** The device comes and goes now; nobody else may speak to it, or take it for another one. */
  private holdDevice(): void {
    setFields(this.dj.设备升级, { 升级事件: 'ing_调用中', 升级查找设备中: true, isMissed: false })
    setDongleStatusPollSuspended(true)
    this.dev.forceStopLoopCheckStatus()
    // Some keyboards tell what their macros do.
    const { getMacro } = this.dev as Partial<KeyboardProtocol>
    if (getMacro) removeKeyConfigCache(this.dev.deviceType.id)
    else forgetAllButMacros(this.dev.deviceType)
    stateChanged()
  }

  private async writeAll(items: FirmwareUpgradeItem[], trace: DeviceTrace): Promise<UpgradeResult> {
    const { deviceType } = this.dev
    if (!deviceType.isBoot) return this.writeInTurn(items, trace)
    // With its main chip written, a device in its boot loader comes back as another one.
    if (items[0].method !== 'usb' && items.length > 1) return UpgradeResult.FAILED
    const result = await this.writeInTurn(items.slice(0, 1), trace)
    if (result !== UpgradeResult.SUCCESS) return result
    if (items[0].method === 'usb') return (await staysInBootLoader(deviceType, trace)) ? UpgradeResult.FAILED : result
    // It stays on the bus, but some that had no radio could not say what they are.
    trace.expectRestart()
    HidDeviceManager.getInstance().identifyAgain(deviceType.devAddr)
    return result
  }

  private async writeInTurn(items: FirmwareUpgradeItem[], trace: DeviceTrace): Promise<UpgradeResult> {
    for (const [i, item] of items.entries()) {
      if (i > 0) await sleep(REST)
      this.part = item.method
      const show = (fraction: number) => this.showProgress(((i + fraction) / items.length) * 0.99)
      const result = await upgradePart(this.dev.deviceType, trace, this.support, item, show).catch(logged())
      if (result !== UpgradeResult.SUCCESS) return result ?? UpgradeResult.SEND_DATA_FAILED
      // From here on it may be found running, also when that takes longer than anybody waits.
      if (item.method === 'usb') this.note()
    }
    return UpgradeResult.SUCCESS
  }

  private showProgress(progress: number): void {
    const { state } = this.dj.设备升级
    const isVisible = Math.floor(progress * 100) !== Math.floor(state.progress * 100)
    state.progress = progress
    if (isVisible) stateChanged()
  }

  /** An accepted image is one thing, a device that runs it another. */
  private async succeed(items: FirmwareUpgradeItem[], trace: DeviceTrace): Promise<UserMessage> {
    const { state, modelId } = this.dj.设备升级
    state.errMsg = await this.doubtAbout(items, trace)
    if (state.errMsg) return { ...failure(state.errMsg), type: 'warning' }
    state.progress = 1
    forgetUpgrade(modelId, this.seen)
    return { type: 'success', message: '固件升级完成' }
  }

  private async doubtAbout(items: FirmwareUpgradeItem[], trace: DeviceTrace): Promise<TextKey | ''> {
    const device = await trace.findRunning()
    this.dj.设备升级.isMissed = !device && !trace.hasRestarted
    if (this.dj.设备升级.isMissed) return '固件已写入，但设备没有重新连接，请插拔设备'
    const doubtful = device ? await ask(device, dev => this.partsInDoubt(dev, items)).catch(logged()) : ['usb']
    if (doubtful?.length === 0) return ''
    return doubtful?.every(part => part === 'flash')
      ? '设备没有确认屏幕的新图片。请插拔设备，然后重新检查固件更新'
      : '固件已写入，但设备报告的版本与预期不同。请插拔设备，然后重新检查固件更新。如果仍提供同一升级，则是服务器上的文件有误'
  }

  /**
   * The parts that don't tell their new version. Nothing confirms pictures while they are written, and the server may have
   * another version than it says.
   */
  private async partsInDoubt(dev: DeviceProtocol, items: FirmwareUpgradeItem[]): Promise<UpgradeMethod[]> {
    const before = this.dev.deviceType.version
    for (let tries = 1; ; tries++) {
      await sleep(1000)
      const told = await versionsOf(dev)
      const isNew = ({ method, version }: FirmwareUpgradeItem) =>
        version ? told[method] === version : told[method] && told[method] !== before[method]
      const doubtful = items.filter(item => !isNew(item))
      if (!doubtful.length || tries === TRIES) return doubtful.map(({ method }) => method)
    }
  }

  private async fail(result: UpgradeResult, trace: DeviceTrace): Promise<UserMessage> {
    if (!(await this.isOfUse(trace))) trace.forget()
    this.dj.设备升级.state.errMsg = reasons[result]
    return failure('固件升级失败!(升级失败请插拔重试)', reasons[result])
  }

  /** What a broken transfer left behind answers only after it was without power. A screen can be done without. */
  private async isOfUse({ isThere, latest }: DeviceTrace): Promise<boolean> {
    const mayAnswer = isThere && this.part !== 'rf' && !isBootInterface(latest.filter)
    return mayAnswer && Boolean(await mainVersionOf(latest))
  }

  /** Ends the session, whose device may be at another address by now. One that never left begins a new one. */
  private releaseDevice({ latest }: DeviceTrace): void {
    const { deviceType } = this.dev
    this.store.inView.awaitReturn(sessionKeyOf(latest))
    this.dj.设备升级.升级查找设备中 = false
    setDongleStatusPollSuspended(false)
    for (const link of dongleLinks.values()) link.___startLoopGet24GStatus()
    deviceChangeSubject.next({ type: 'remove', deviceType, isReleased: true })
    const isThere = [...identifiedDevices.values()].includes(deviceType)
    if (isThere && !isBootInterface(deviceType.filter))
      deviceChangeSubject.next({ type: 'add', deviceType, battery: this.dj.battery })
  }
}
