import { isDesktopEdition } from '@/common/edition'
import { stateChanged, stateChangedSubject, tell } from '@/device/core/subjects'
import { sleep, until } from '@/common/waiting'
import { type AppStore, appStore } from '@/store/app-store'
import { forgetKeyConfigs, removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { readMacrosAnew } from '@/store/macros/macro-list'
import { isWriting, untilSaved } from '@/store/unsaved'

/** The tab that holds this lock drives the devices. */
const TURN = 'devices'
/** Held as well while firmware or pictures are written: others see it even if the tab no longer answers. */
const WRITING = 'devices-writing'

/** Milliseconds in which a tab that is asked for the devices has to answer. */
const PATIENCE = 5000
/** The longest that one which has answered needs for its last edits, and for letting go. */
const HANDING_OVER = 7000
/** How long a tab keeps the lock for the one that asked for it, so that no other one slips in. */
const RESERVED = 2000

/** "unsaved": a device would not take the last edits. */
type Answer = 'finishing' | 'ready' | 'unsaved'

/**
 * "unknown": the browser has not said yet whether another tab has the devices. "refused": that tab is writing firmware or
 * pictures.
 */
export type TurnState = 'unknown' | 'elsewhere' | 'asking' | 'refused' | 'ours' | 'leaving'

/**
 * Of all tabs of a browser one drives the devices: two would read each other's replies. The others wait, and go on by
 * themselves if they are in view when that one closes.
 */
class DeviceTurn {
  state: TurnState = 'unknown'
  private connect: (turn: AbortSignal) => unknown = () => {}
  private channel?: BroadcastChannel
  private answer?: Answer
  /** Aborted when the turn is over. */
  private turn?: AbortController
  private giveBack = () => {}
  private placeInLine?: AbortController
  private isWritingAnnounced = false

  constructor(private readonly store: AppStore) {}

  /** A page that needs no device leaves this out, and takes part in nothing of it. */
  start(connect: (turn: AbortSignal) => unknown): void {
    this.connect = connect
    if (isDesktopEdition || !('locks' in navigator)) return this.begin()
    this.channel = new BroadcastChannel(TURN)
    this.channel.addEventListener('message', ({ data }) => {
      if (data === 'request') void this.handOver()
      else this.answer = data
    })
    document.addEventListener('visibilitychange', () => this.lineUp())
    stateChangedSubject.subscribe(() => void this.announceWriting())
    this.lineUp()
  }

  /** Takes the devices from the tab that has them, once it has finished, or though it does not answer. */
  async takeOver(): Promise<void> {
    this.show('asking')
    if (await isWritingElsewhere()) return void this.refuse()
    this.answer = undefined
    this.channel?.postMessage('request')
    const isAnswered = await until(() => this.answer !== undefined, PATIENCE)
    if (isAnswered) await until(() => this.answer !== 'finishing', HANDING_OVER)
    // Its user has left the tab that would say so.
    if (this.answer === 'unsaved') tell('warning', '设备已断开，最后的修改未写入设备')
    // It may have been closed meanwhile.
    if (this.turn) return
    if (await isWritingElsewhere()) return void this.refuse()
    this.placeInLine?.abort()
    void this.hold({ steal: true })
  }

  /** A refusal holds until the other tab has written, and stands long enough to be read. */
  private async refuse(): Promise<void> {
    this.show('refused')
    const end = navigator.locks.request(WRITING, { mode: 'shared' }, () => {}).catch(() => {})
    await Promise.all([end, sleep(PATIENCE)])
    if (this.state === 'refused') this.show('elsewhere')
  }

  private lineUp(): void {
    this.placeInLine?.abort()
    if (this.turn || document.hidden) return
    this.placeInLine = new AbortController()
    void this.hold({ signal: this.placeInLine.signal })
    if (this.state === 'unknown') void this.lookForOthers()
  }

  /** Asked after the lock, the browser answers once it has granted it, or has not. */
  private async lookForOthers(): Promise<void> {
    await navigator.locks.query().catch(() => {})
    if (this.state === 'unknown') this.show('elsewhere')
  }

  /** Answers when the turn is over, or when the tab has left the line. */
  private async hold(options: LockOptions): Promise<void> {
    let isGranted = false
    const drive = () => {
      isGranted = true
      this.begin()
      return new Promise<void>(done => (this.giveBack = done))
    }
    try {
      await navigator.locks.request(TURN, options, drive)
    } catch (error) {
      // A browser that keeps nothing for this page has no locks for it either.
      if (!isGranted && (error as DOMException).name === 'SecurityError') this.begin()
    }
    if (!isGranted) return
    if (this.state === 'ours') this.distrustStored()
    this.end()
    this.show('elsewhere')
    this.lineUp()
  }

  private begin(): void {
    this.turn = new AbortController()
    forgetKeyConfigs(true)
    readMacrosAnew(this.store)
    this.show('ours')
    this.connect(this.turn.signal)
  }

  private end(): void {
    this.turn?.abort()
    this.turn = undefined
    forgetKeyConfigs(false)
  }

  /** What is stored need not be true after writes that were cut off, or that this tab made when it was no longer asked. */
  private distrustStored(): void {
    for (const { deviceType } of this.store.getCurrentDeviceList()) removeKeyConfigCache(deviceType.id)
  }

  private async handOver(): Promise<void> {
    const { turn, giveBack } = this
    if (!turn || this.state !== 'ours' || isWriting(this.store)) return
    this.show('leaving')
    this.channel?.postMessage('finishing')
    const isSaved = await untilSaved(this.store)
    if (turn.signal.aborted) return
    if (!isSaved) this.distrustStored()
    this.end()
    this.channel?.postMessage(isSaved ? 'ready' : 'unsaved')
    await sleep(RESERVED)
    giveBack()
  }

  private async announceWriting(): Promise<void> {
    if (this.isWritingAnnounced || !isWriting(this.store)) return
    this.isWritingAnnounced = true
    await navigator.locks.request(WRITING, () => until(() => !isWriting(this.store), Infinity)).catch(() => {})
    this.isWritingAnnounced = false
  }

  private show(state: TurnState): void {
    this.state = state
    stateChanged('at once')
  }
}

const isWritingElsewhere = async () => (await navigator.locks.query()).held?.some(({ name }) => name === WRITING)

export const deviceTurn = new DeviceTurn(appStore)
