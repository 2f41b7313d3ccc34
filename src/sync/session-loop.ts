import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import { logged } from '@/common/logged'
import {
  deviceOnlineSubject,
  stateChangedSubject,
  vendorEventSubject,
  type VendorEventType,
  visibilitySubject,
} from '@/device/core/subjects'
import { endsWithin, sleep } from '@/common/waiting'
import type { AppStore } from '@/store/app-store'
import { followHostColours } from './host-colours'
import { isJobWanted } from './page-job'
import { PassTimer, REST } from './pass-timer'
import type { DeviceSession, SyncTask } from './sync-task'

const PASS = 1000
/** Most changes begin a pass by themselves, and nobody is there to make the others. */
const IDLE_PASS = 2000
const IDLE_SECONDS = 3
/** A turn that takes longer, in milliseconds, goes on beside those of other devices: pictures for a screen take minutes. */
const LONG_TURN = 1000

/** No pass takes so many milliseconds. */
const SUSPENSION = 10_000

/** They stream in while their user tests the switches, and change nothing. */
const travelEvents: VendorEventType[] = ['磁轴行程', '鼠标行程']

/** Behind the same receiver, or of the same model: that may be the same device, reached in another way. */
const isNear = (a: DeviceDescriptor, b: DeviceDescriptor) => a.id === b.id || a.devAddr === b.devAddr

/** Awake devices of a hidden window count as sleeping too, so one for which something waits is asked. */
async function isAwake({ dev, record }: DeviceSession): Promise<boolean> {
  if (!record.isSleep) return true
  return (record.session.isUnsaved() || isJobWanted(record)) && (!dev.isAwake || dev.isAwake())
}

/** Gives the devices their turns: each one's tasks write what has changed, and read on when nobody wants anything. */
export class SessionLoop {
  private readonly timer = new PassTimer()
  /** The last work for each model: its devices share what is remembered of them. */
  private readonly turns = new Map<number, Promise<unknown>>()

  constructor(
    private readonly store: AppStore,
    private readonly sessions: ReadonlyMap<string, DeviceSession>,
    /** Whether the session with this key has been set up. */
    private readonly isSetUp: (key: string) => boolean,
    private readonly onTurnEnded: () => void,
  ) {}

  start(): void {
    // The tasks publish too: what they change needs no further pass.
    const hurry = () => this.timer.isWaiting && this.timer.hurry(REST)
    vendorEventSubject.subscribe(({ type }) => travelEvents.includes(type) || hurry())
    stateChangedSubject.subscribe(when => when === 'live' || hurry())
    deviceOnlineSubject.subscribe(({ type, deviceType }) => {
      const session = this.sessions.get(sessionKeyOf(deviceType))
      if (!session || type !== 'sleep') return
      // One that was plugged in goes on by radio for a moment, and may have taken something there that its cable does not know.
      for (const other of this.sessions.values())
        if (other.record.deviceType.id === deviceType.id) other.hasBeenAway = true
    })
    // While its window was hidden, one that is reached by radio may have been used elsewhere.
    visibilitySubject.subscribe(isVisible => {
      const byRadio = [...this.sessions.values()].filter(({ record }) => record.deviceType.connect !== 'usb')
      if (isVisible) for (const session of byRadio) session.hasBeenAway = true
    })
    void this.run()
  }

  /** The pages only assign fields. What was done on them tells when there may be something to write. */
  followInput(page: EventTarget): void {
    this.timer.followInput(page)
  }

  /** Something is to be written soon. */
  hurry = () => this.timer.hurry(REST)

  /** A device that takes firmware comes and goes. Until its upgrade lets go of it, nobody else is spoken to. */
  get isHeldByUpgrade(): boolean {
    return Object.values(this.store.deviceDic).some(device => device.设备升级.升级查找设备中)
  }

  /** Beside the loop, which serves one device after another: whoever leaves can't wait for a slow one before this. */
  async saveWithin(session: DeviceSession, milliseconds: number): Promise<void> {
    const end = performance.now() + milliseconds
    while (performance.now() < end && session.record.session.isUnsaved()) {
      if (this.readySessions.includes(session)) {
        await this.inTurn(session, () => this.write(session))
        // By radio only that shows what has arrived.
        for (const task of session.tasks) await this.inTurn(session, async () => task.readOn?.())
      }
      await sleep(REST)
    }
  }

  private get period(): number {
    return this.store.mouseIdleDuration > IDLE_SECONDS ? IDLE_PASS : PASS
  }

  private async run(): Promise<never> {
    let lastPass = Date.now()
    for (let isReading = false; ;) {
      await this.timer.wait(isReading ? 0 : this.period)
      // The computer slept. Its devices need not have, elsewhere.
      if (Date.now() - lastPass > SUSPENSION) for (const session of this.sessions.values()) session.hasBeenAway = true
      lastPass = Date.now()
      for (const session of this.readySessions) if (!this.mustWait(session)) await this.serve(session)
      isReading = await this.readOn()
      if (!this.timer.isWanted && !this.isHeldByUpgrade) followHostColours(this.readySessions)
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
    const sessions = [...this.sessions.values()]
    return (
      this.isHeldByUpgrade || sessions.some(({ isServed, record }) => isServed && isNear(record.deviceType, deviceType))
    )
  }

  /**
   * Whether a device behind the same receiver is read for the first time, or this one by its cable. Its user waits for that, and
   * nobody for the rest of this one, unless it has something to confirm.
   */
  private mustGiveWay({ record }: DeviceSession): boolean {
    const isNew = ([key, { record: other }]: [string, DeviceSession]) =>
      !this.isSetUp(key) && !other.isSleep && isNear(other.deviceType, record.deviceType)
    return !record.session.isUnsaved() && [...this.sessions].some(isNew)
  }

  private inTurn<T>(session: DeviceSession, work: () => Promise<T>): Promise<T | undefined> {
    const { id } = session.record.deviceType
    const before = this.turns.get(id) ?? Promise.resolve()
    // A device may leave while another one is served.
    const turn = before.then(() => (this.isThere(session) ? work() : undefined)).catch(logged())
    this.turns.set(id, turn)
    return turn
  }

  /** The device in view comes first: its user waits for it. */
  private get readySessions(): DeviceSession[] {
    const ready = [...this.sessions].filter(([key]) => this.isSetUp(key)).map(([, session]) => session)
    const current = this.store.getCurrentDevice()
    return ready.toSorted((one, other) => Number(other.record === current) - Number(one.record === current))
  }

  private async write(session: DeviceSession): Promise<void> {
    // Before and after: what a quick device takes in between was on its way too, and the page says so until it is told.
    session.progress.update()
    const isThere = await isAwake(session)
    if (isThere) await this.welcomeBack(session).catch(logged())
    // Edits of a device that sleeps wait until it wakes: trying would hold up the others. What a page asks for is tried all
    // the same, for its user waits for an end.
    const isTried = isThere || !session.record.session.isUnsaved() || isJobWanted(session.record)
    for (const task of isTried ? session.tasks : []) {
      // It left within its turn, and may have been used elsewhere: the next turn asks before it writes.
      if (isThere && session.hasBeenAway) break
      // One device's trouble must not stop the others.
      await task.writeToDevice().catch(logged())
    }
    session.progress.update()
    this.onTurnEnded()
  }

  private async welcomeBack(session: DeviceSession): Promise<void> {
    session.awakeAt = performance.now()
    if (!session.hasBeenAway) return
    session.hasBeenAway = false
    for (const task of session.tasks) await task.UpLight?.()
  }

  /** Reads a piece of what is not in view, unless somebody wants something meanwhile. Answers whether more is left. */
  private async readOn(): Promise<boolean> {
    let isReading = false
    for (const session of this.readySessions) {
      if (this.mustWait(session)) continue
      session.isReading = false
      if (this.mustGiveWay(session)) continue
      // By radio only this shows what has arrived, and the page says so until then.
      const isSaving = (task: SyncTask) => Number(task.isUnsaved?.() ?? false)
      for (const task of session.tasks.toSorted((one, other) => isSaving(other) - isSaving(one))) {
        if (this.timer.isWanted) return isReading
        const hasRead = await this.inTurn(session, async () => task.readOn?.())
        session.isReading ||= hasRead === true
        isReading ||= session.isReading
        if (hasRead && isSaving(task)) break
      }
      session.progress.update()
    }
    return isReading
  }

  private isThere = (session: DeviceSession) => [...this.sessions.values()].includes(session)
}
