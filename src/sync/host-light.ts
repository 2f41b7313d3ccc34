import { type DeviceDescriptor, sessionKeyOf } from '@/device/core/device-descriptor'
import type { HostLight } from '@/device/core/device-state-model'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import { loadStored, saveStored } from '@/device/core/storage'
import { stateChanged } from '@/device/core/subjects'
import { isListOf, isText } from '@/store/record-checks'
import type { SyncedSetting } from './synced-setting'

const STORED = 'keyboardsInHostColours'

/** Keyboards that show colours of the computer, or still did when the page was closed. */
const keyboards = {
  all: () => loadStored(STORED, (list): list is string[] => isListOf(list, isText)) ?? [],
  has: (key: string) => keyboards.all().includes(key),
  remove: (key: string) =>
    saveStored(
      STORED,
      keyboards.all().filter(other => other !== key),
    ),
  add: (key: string) => saveStored(STORED, [...keyboards.all(), key]),
}

/** Lets a page drive the colours of a keyboard's keys. Nothing but a new light setting ends the last picture. */
export class HostLightOfKeyboard implements HostLight {
  private readonly key: string
  private isDriven = false
  private isLeft: boolean
  /** The keyboard's own light is to be written, or is on its way. */
  private isReturning = false

  constructor(
    private readonly dev: Pick<KeyboardProtocol, 'sendSyncColor'> & { deviceType: DeviceDescriptor },
    private readonly light: Pick<SyncedSetting<unknown>, 'insist' | 'isKnown' | 'isEdited'>,
  ) {
    this.key = sessionKeyOf(dev.deviceType)
    this.isLeft = keyboards.has(this.key)
  }

  sendSyncColor(colours: ArrayLike<number>): Promise<boolean> {
    this.isDriven = true
    this.isReturning = false
    if (!this.isLeft) keyboards.add(this.key)
    this.isLeft = true
    return this.dev.sendSyncColor(colours)
  }

  end(): void {
    this.isDriven = false
    stateChanged()
  }

  /** Before settings are written: the keyboard's own light is among them when it has to return. */
  prepare(): void {
    // What the keyboard was never asked for isn't its own.
    if (!this.isLeft || this.isDriven || this.isReturning || !this.light.isKnown) return
    this.isReturning = true
    this.light.insist()
  }

  /** After they were written. */
  settle(): void {
    if (!this.isReturning || this.light.isEdited) return
    this.isReturning = false
    this.isLeft = false
    keyboards.remove(this.key)
  }
}
