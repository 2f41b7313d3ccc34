import { foreign } from '@/common/foreign-text'
import type { Client } from '@connectrpc/connect'
import { type DesktopBridge, desktopBridge } from '@/common/desktop-bridge'
import type { HidDeviceFilter } from '@/device/core/hid-types'
import { iotManagerPort, olderDriverPort } from '@/common/local-ports'
import { logged } from '@/common/logged'
import { platformInfo } from '@/common/platform-info'
import { messageSubject, stateChanged } from '@/device/core/subjects'
import { versions } from '@/common/versions'
import { sleep } from '@/common/waiting'
import { iotDeviceFilter } from './iot-device-filter'
import { InterfaceControls } from './interface-controls'
import { callLimit, follow, laterClient } from './local-service'
import type { IotManager, ServiceType, VersionResponse } from './messages/iot_manager_pb'
import { DeviceLight } from './numbers'

export type IotManagerClient = Client<typeof IotManager>

type ConnectionStatus = 'connected' | 'disconnected' | 'reconnecting' | 'reconnect_success' | 'reconnect_failed'

/** Milliseconds in which the manager stops driving a light. */
const LIGHT_STOP = 200

/**
 * Brings the IoT manager up and keeps the application registered with it. Every call to the manager answers at once
 * while none is connected, so that an absent manager delays no device.
 */
export class IotManagerController {
  private static instance?: IotManagerController

  static getInstance(): IotManagerController {
    return (this.instance ??= new IotManagerController(laterClient('manager'), openLink, desktopBridge))
  }

  initialState: 'unstarted' | 'ing' | 'finished' = 'unstarted'
  connectionStatus?: ConnectionStatus
  /** Set while the manager is replaced by a newer one: its silence is no reason to reconnect then. */
  isUpdating = false
  /** Handed in by the device manager, which knows what the application looks for. */
  getDeviceFilters: () => HidDeviceFilter[] = () => []

  /** Another tab has the devices. */
  private isReleased = false
  private sessionId?: string
  private closeLink?: () => void
  private hasFreedPort = false
  /** The manager knows what the application looks for and uses. */
  private isIntroduced = false
  private readonly lights = new InterfaceControls<DeviceLight>((devicePath, light) =>
    this.tell(sessionId => this.client.controlDeviceLight({ devicePath, light, sessionId }, callLimit())),
  )
  private readonly polls = new InterfaceControls<boolean>((devicePath, isStart) =>
    this.tell(sessionId => this.client.controlDeviceLoopCheckStatus({ devicePath, isStart, sessionId }, callLimit())),
  )

  constructor(
    private readonly client: IotManagerClient,
    private readonly launch: (link: string) => void,
    private readonly desktop?: Pick<DesktopBridge, 'invoke'>,
  ) {}

  /** 0 when the manager runs or is being started by an earlier call, 1 when it can't be reached. */
  async initialization(isReconnect = false): Promise<0 | 1> {
    if (!isReconnect) this.isReleased = false
    if (this.isReleased) return 1
    if (this.initialState !== 'unstarted') return 0
    this.initialState = 'ing'
    const starting = this.desktop ? this.initializeForElectron(this.desktop, isReconnect) : this.initializeForWeb()
    const started = await starting.catch(logged(false))
    this.initialState = started ? 'finished' : 'unstarted'
    return started ? 0 : 1
  }

  async reconnect(): Promise<void> {
    this.setStatus('reconnecting')
    for (let attempt = 0; attempt < 3; attempt++) {
      if ((await this.initialization(true)) === 0) return this.setStatus('reconnect_success')
    }
    this.setStatus('reconnect_failed')
  }

  /** Ends the registration, and whatever would renew it, until the next call of `initialization`. */
  release(): void {
    this.isReleased = true
    this.closeLink?.()
    this.sessionId = undefined
    this.isIntroduced = false
    this.connectionStatus = undefined
    if (this.initialState === 'finished') this.initialState = 'unstarted'
  }

  getVersion(): Promise<VersionResponse | undefined> {
    return this.client.getVersion({}, callLimit()).catch(() => undefined)
  }

  /** Who drives the light of an interface. */
  controlDeviceLight(devicePath: string, light: DeviceLight): Promise<boolean> {
    return this.lights.set(devicePath, light)
  }

  /** Whether the manager polls the status of an interface; it must not while the application talks to it. */
  controlDeviceLoopCheckStatus(devicePath: string, isStart: boolean): Promise<boolean> {
    return this.polls.set(devicePath, isStart)
  }

  /** Ends the colours of the manager before a device is told something. One that hangs holds up nobody for long. */
  async stopDeviceLight(devicePath: string): Promise<void> {
    const light = this.lights.stateOf(devicePath)
    if (light === undefined || light === DeviceLight.OTHER) return
    await Promise.race([this.controlDeviceLight(devicePath, DeviceLight.OTHER), sleep(LIGHT_STOP)])
  }

  /** The interface is gone. */
  forgetDevice(devicePath: string): void {
    this.lights.forget(devicePath)
    this.polls.forget(devicePath)
  }

  /** The process id of the started helper program. */
  async startService(service: ServiceType): Promise<number | undefined> {
    const request = { service, start: true }
    const reply = await this.read(sessionId => this.client.controlService({ ...request, sessionId }, callLimit()))
    return reply?.success ? reply.processId : undefined
  }

  stopService(processId: number): Promise<boolean> {
    return this.ask(sessionId => this.client.controlService({ start: false, processId, sessionId }, callLimit()))
  }

  /** A value replaces the one that the table held under its key. */
  insertDb(dbPath: string, key: Uint8Array, value: Uint8Array): Promise<boolean> {
    return this.ask(sessionId => this.client.insertDb({ dbPath, key, value, sessionId }, callLimit()))
  }

  deleteItemFromDb(dbPath: string, key: Uint8Array): Promise<boolean> {
    return this.ask(sessionId => this.client.deleteItemFromDb({ dbPath, key, sessionId }, callLimit()))
  }

  async getItemFromDb(dbPath: string, key: Uint8Array): Promise<Uint8Array | undefined> {
    const reply = await this.read(sessionId => this.client.getItemFromDb({ dbPath, key, sessionId }, callLimit()))
    return reply?.success ? reply.value : undefined
  }

  async getAllValuesFromDb(dbPath: string): Promise<Uint8Array[] | undefined> {
    const reply = await this.read(sessionId => this.client.getAllValuesFromDb({ dbPath, sessionId }, callLimit()))
    return reply?.items
  }

  private async initializeForWeb(): Promise<boolean> {
    const running = await this.getVersion()
    if (this.isReleased) return false
    if (running?.usageEnvironment !== 'Web') {
      // A manager of the desktop edition has to make room first.
      if (running) await this.killProcessOnPortUsingIotManager(iotManagerPort)
      this.launch('iotmanager://')
      if (!(await this.waitForManager())) return false
    }
    if (!this.hasFreedPort) await this.killProcessOnPortUsingIotManager(olderDriverPort)
    this.hasFreedPort = true
    return (await this.checkClient()) && (await this.introduce())
  }

  private async initializeForElectron(desktop: Pick<DesktopBridge, 'invoke'>, isReconnect: boolean): Promise<boolean> {
    if (!(await this.startServices(desktop, isReconnect))) return false
    for (let check = 0; check < 8 && !(await this.checkClient()); check++) await sleep(500)
    return this.introduce()
  }

  private async startServices(desktop: Pick<DesktopBridge, 'invoke'>, isReconnect: boolean): Promise<boolean> {
    const shippedVersion = platformInfo.platform === 'mac' ? versions.IotManagerMacVersion : versions.IotManagerVersion
    this.isUpdating = true
    try {
      const { started, obstacle } = await desktop.invoke('start-services', { isReconnect, shippedVersion })
      if (obstacle) tellObstacle(obstacle)
      return started
    } finally {
      this.isUpdating = false
    }
  }

  private async waitForManager(): Promise<boolean> {
    for (let poll = 0; poll < 5; poll++) {
      await sleep(100)
      if ((await this.getVersion())?.usageEnvironment === 'Web') return true
    }
    return false
  }

  /** Registers this client. The stream stays open as long as the manager lives, which makes it the watch of the link. */
  private checkClient(): Promise<boolean> {
    if (this.isReleased) return Promise.resolve(false)
    if (this.sessionId) return Promise.resolve(true)
    this.closeLink?.()
    return new Promise(resolve => {
      const giveUp = setTimeout(() => resolve(false), 3000)
      const answer = (registered: boolean) => {
        clearTimeout(giveUp)
        resolve(registered)
      }
      this.closeLink = follow(
        options => this.client.startClientMonitoring({}, options),
        ({ clientInfo }) => {
          if (!clientInfo) return
          this.sessionId = clientInfo.sessionId
          this.setStatus('connected')
          answer(true)
        },
        () => {
          this.loseLink()
          answer(false)
        },
      )
    })
  }

  /** Back to "unstarted", so that the next reconnect really starts the manager. */
  private loseLink(): void {
    this.sessionId = undefined
    this.isIntroduced = false
    if (this.initialState !== 'finished') return
    this.initialState = 'unstarted'
    this.setStatus('disconnected')
  }

  /** Tells a new manager which devices to look for, and what is done with those in use. */
  private async introduce(): Promise<boolean> {
    this.isIntroduced = await this.updateDeviceFilter()
    if (this.isIntroduced) for (const controls of [this.lights, this.polls]) controls.repeat()
    return this.isIntroduced
  }

  private updateDeviceFilter(): Promise<boolean> {
    const filters = this.getDeviceFilters().map(iotDeviceFilter)
    return this.ask(sessionId => this.client.addDeviceFilter({ filters, sessionId }, callLimit()))
  }

  private killProcessOnPortUsingIotManager(port: number): Promise<boolean> {
    return this.client.killProcessOnPort({ port }, callLimit()).then(
      reply => reply.success,
      () => false,
    )
  }

  private async read<T>(call: (sessionId: string) => Promise<T>): Promise<T | undefined> {
    return this.sessionId ? call(this.sessionId).catch(() => undefined) : undefined
  }

  private async tell(call: (sessionId: string) => Promise<{ success: boolean }>): Promise<boolean> {
    return this.isIntroduced && this.ask(call)
  }

  private async ask(call: (sessionId: string) => Promise<{ success: boolean }>): Promise<boolean> {
    return (await this.read(call))?.success ?? false
  }

  private setStatus(status: ConnectionStatus): void {
    if (this.isReleased) return
    this.connectionStatus = status
    stateChanged()
  }
}

const tellObstacle = ({ port, program }: { port: number; program: string }) =>
  messageSubject.next({
    type: 'error',
    message: ['驱动支持无法启动，端口被其他程序占用', foreign(`: ${program} (${port})`)],
  })

/**
 * The operating system starts the program that is registered for the link. Followed while the page still loads, the
 * link would end the loading.
 */
function openLink(address: string): void {
  if (document.readyState !== 'complete') {
    window.addEventListener('load', () => openLink(address), { once: true })
    return
  }
  const link = document.createElement('a')
  link.href = address
  link.hidden = true
  document.body.append(link)
  link.click()
  link.remove()
}
