import { logged } from '@/common/logged'
import { stateChanged, tell } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import type { TextKey } from '@/languages/strings'

export type PlayStatus = 'stopped' | 'starting' | 'started'

/** Milliseconds before a program that was just started listens, at the earliest. */
const LISTENS_AFTER = 100
/** Milliseconds after which one that sends nothing is given up. */
const STARTING_TIME = 3000

/** What sound and display have in common: a native program, and the stream that it sends. */
export abstract class SyncController {
  playStatus: PlayStatus = 'stopped'
  /** Hears of every other status. */
  onStatus: () => void = () => {}
  /** Ends with each stop: what waited for the program must not go on then. */
  private run = new AbortController()

  constructor(
    readonly startPlugin: () => Promise<boolean>,
    private readonly failure: TextKey,
  ) {}

  /** Begins to listen to the program. Answers whether it is there. */
  protected abstract open(signal: AbortSignal): Promise<boolean>
  protected abstract close(): void

  /** For a program that runs already. */
  async start(): Promise<boolean> {
    if (this.playStatus !== 'stopped') return false
    return (await this.begin(signal => this.open(signal))) ?? false
  }

  /** Starts the program as well, even if it runs. True once it can be followed; else its user is told. */
  async startPluginIfNotStarted(): Promise<boolean> {
    if (this.playStatus !== 'stopped') return false
    const isStarted = await this.begin(async signal => (await this.startPlugin()) && this.openOnceItListens(signal))
    if (isStarted === false) tell('error', this.failure)
    return isStarted ?? false
  }

  /** What its one button does. */
  control(): void {
    if (this.playStatus === 'started') this.stop()
    else void this.startPluginIfNotStarted()
  }

  stop(): void {
    this.run.abort()
    this.close()
    this.show('stopped')
  }

  /** The program has ended by itself, or what it listened to or watched is gone. */
  protected breakOff(): void {
    this.stop()
    tell('error', this.failure)
  }

  /** Goes on with other settings. To the keyboards that follow it never stopped. */
  protected async restart(): Promise<void> {
    this.run.abort()
    this.close()
    await this.begin(signal => this.openOnceItListens(signal))
  }

  /** Nothing when it was stopped meanwhile. */
  private async begin(open: (signal: AbortSignal) => Promise<boolean>): Promise<boolean | undefined> {
    const { signal } = (this.run = new AbortController())
    this.show('starting')
    const giveUp = sleep(LISTENS_AFTER + STARTING_TIME).then(() => false)
    const isOpen = await Promise.race([open(signal).catch(logged(false)), giveUp])
    if (signal.aborted) return undefined
    if (isOpen) this.show('started')
    else this.stop()
    return isOpen
  }

  private async openOnceItListens(signal: AbortSignal): Promise<boolean> {
    while (!signal.aborted) {
      await sleep(LISTENS_AFTER)
      if (!signal.aborted && (await this.open(signal))) return true
    }
    return false
  }

  private show(status: PlayStatus): void {
    if (status === this.playStatus) return
    this.playStatus = status
    this.onStatus()
    stateChanged('at once')
  }
}
