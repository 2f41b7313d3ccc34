import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { HostLight } from '@/device/core/device-state-model'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import { holdHostLighting } from '@/device/core/host-lighting'
import { endWithPage } from '@/common/page-end'
import { loadStored, saveStored } from '@/common/storage'
import { stateChanged } from '@/device/core/subjects'
import { isAmount, isListOf } from '@/store/record-checks'
import type { SyncedSetting } from './synced-setting'

const STORED = 'keyboardsInHostColours'

/**
 * Models whose keyboards show colours of the computer, or still did when the page was closed. The address of a keyboard
 * may be another one by then.
 */
const models = {
  all: () => loadStored(STORED, (list): list is number[] => isListOf(list, isAmount)) ?? [],
  has: (id: number) => models.all().includes(id),
  /** Another keyboard of the model stands in the list once more. */
  remove(id: number): void {
    const all = models.all()
    if (all.includes(id)) saveStored(STORED, all.toSpliced(all.indexOf(id), 1))
  },
  add: (id: number) => saveStored(STORED, [...models.all(), id]),
}

/** Lets a page drive the colours of a keyboard's keys. Nothing but a new light setting ends the last picture. */
export class HostLightOfKeyboard implements HostLight {
  isDriven = false
  private isOver = false
  private isLeft: boolean
  /** The keyboard's own light is to be written, or is on its way. */
  private isReturning = false
  private forgetPage?: () => void
  /** Lets pictures through again, once the page is known to stay. */
  private release?: () => void

  constructor(
    private readonly dev: Pick<KeyboardProtocol, 'sendSyncColor' | 'setLightAtOnce'> & { deviceType: DeviceDescriptor },
    private readonly light: Pick<SyncedSetting<unknown>, 'insist' | 'desist' | 'isKnown' | 'isEdited'>,
    private readonly ownLight: () => DeviceLightSetting | undefined,
  ) {
    this.isLeft = models.has(dev.deviceType.id)
  }

  async sendSyncColor(colours: ArrayLike<number>): Promise<boolean> {
    if (this.isOver || this.release) return false
    this.isDriven = true
    this.forgetPage ??= endWithPage(this.leave, this.stay)
    this.isReturning = false
    // A twin that was plugged in meanwhile may have taken this one's place in the list for its own.
    if (!this.isLeft || !models.has(this.dev.deviceType.id)) models.add(this.dev.deviceType.id)
    this.isLeft = true
    return this.dev.sendSyncColor(colours)
  }

  /** A part of a picture that is on its way may still follow, so the next pass tells it again if the page lives so long. */
  private readonly leave = () => {
    this.release ??= holdHostLighting(this.dev.deviceType.devAddr)
    const light = this.ownLight()
    if (light && this.light.isKnown) this.dev.setLightAtOnce(light)
    this.isDriven = false
    stateChanged()
  }

  private readonly stay = () => {
    this.release?.()
    this.release = undefined
  }

  /** The keyboard was driven by another link before, and may have kept the last picture. */
  takeOver(): void {
    this.isLeft ||= models.has(this.dev.deviceType.id)
  }

  end(isForGood = false): void {
    this.forgetPage?.()
    this.forgetPage = undefined
    this.stay()
    this.isDriven = false
    this.isOver = isForGood
    stateChanged()
  }

  giveUp(): void {
    if (this.isReturning) this.light.desist()
  }

  /** The program is about to end, and must not before the keyboard has its own light. That may still have to be read. */
  get isAwaited(): boolean {
    return this.isOver && this.isLeft
  }

  /** Before settings are written: the keyboard's own light is among them when it has to return. */
  prepare(): void {
    // What the keyboard was never asked for isn't its own. A refused light is insisted on again: a read in between would
    // find that the keyboard has it already.
    if (!this.isLeft || this.isDriven || !this.light.isKnown) return
    this.isReturning = true
    this.light.insist()
  }

  /** After they were written. */
  settle(): void {
    if (!this.isReturning || this.light.isEdited) return
    this.isReturning = false
    this.isLeft = false
    models.remove(this.dev.deviceType.id)
  }
}
