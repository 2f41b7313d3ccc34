import { u16ToBytes } from '@/device/core/bytes'
import { LONG_HEAD, SHORT_HEAD } from '@/device/core/firmware'
import { receiverCodes, type ReceiverTarget, receiverTargets } from '@/device/core/link-codes'
import { SimulatedFirmware } from './firmware'
import type { LoaderSetup } from './loaders'
import type { SimulatedDevice, SimulatedFlash } from './simulated-device'

interface PairedDevice<Device extends SimulatedDevice = SimulatedDevice> {
  device: Device
  battery: number
  isAwake: boolean
  /** What the device answered and the host has not read yet. */
  reply?: Uint8Array
  /** Milliseconds until a reply arrives. The device hears the next command all the same. */
  replyTime: number
}

export const paired = <Device extends SimulatedDevice>(device: Device): PairedDevice<Device> => ({
  device,
  battery: 90,
  isAwake: true,
  replyTime: 0,
})

export type PairedDevices = Partial<Record<ReceiverTarget, PairedDevice>>

interface ReceiverState {
  /** The last report of each command that set something, by its number. */
  told: Record<number, number[]>
}

const { STATUS, SELECT, READ_NOTICE, RECEIVER_ID } = receiverCodes
const plainLoaders: LoaderSetup = {
  bootProduct: 0x402e,
  support: { usb: SHORT_HEAD, rf: LONG_HEAD },
  versions: { usb: 0x25, rf: 0x12 },
}

const unchecked: number[] = [STATUS, SELECT, READ_NOTICE]

/**
 * A 2.4 GHz receiver with a keyboard and a mouse behind it. What it does not take for itself it passes on by radio:
 * the host learns from its status when it may send, and when there is a reply to fetch.
 */
export class SimulatedReceiver<Paired extends PairedDevices = PairedDevices> extends SimulatedFirmware<ReceiverState> {
  /** False while the receiver is too busy to take a command. */
  isReady = true
  private isOnAir = false
  private selected?: PairedDevice

  constructor(
    identity: SimulatedReceiver['identity'],
    readonly paired: Paired,
    loaders = plainLoaders,
    flash?: SimulatedFlash,
  ) {
    super(identity, { told: {} }, flash, loaders)
    for (const { device } of Object.values<PairedDevice>(paired)) {
      device.inputReports.subscribe(({ data }) => this.report(...data))
    }
  }

  override powerOn(): void {
    super.powerOn()
    for (const { device } of Object.values<PairedDevice>(this.paired)) device.dropParts?.()
  }

  showColours(colours: number[]): void {
    const { keyboard } = this.paired
    if (keyboard?.isAwake) keyboard.device.showColours?.(colours)
  }

  protected override isIntact(data: Uint8Array): boolean {
    // What is for a paired device is checked there.
    return unchecked.includes(data[0]) || !this.isOwn(data[0]) || super.isIntact(data)
  }

  protected isOwn(command: number): boolean {
    return command === RECEIVER_ID
  }

  protected handle(data: Uint8Array): number[] | void {
    switch (data[0]) {
      case STATUS:
        return this.status
      case SELECT: {
        const target = (['keyboard', 'mouse'] as const).find(name => receiverTargets[name] === data[1])
        this.selected = target && this.paired[target]
        return
      }
      case READ_NOTICE: {
        const reply = this.selected?.reply
        if (this.selected) this.selected.reply = undefined
        return reply && [...reply]
      }
      case RECEIVER_ID:
        return [RECEIVER_ID, ...u16ToBytes(this.identity.id)]
      default:
        void this.passOn(data)
    }
  }

  private get status(): number[] {
    const { keyboard, mouse } = this.paired
    const kinds = Number(keyboard !== undefined) + 2 * Number(mouse !== undefined)
    const isAway = (device?: PairedDevice) => Number(!device?.isAwake)
    return [
      Number(this.selected?.reply !== undefined),
      keyboard?.battery ?? 0,
      mouse?.battery ?? 0,
      isAway(keyboard),
      isAway(mouse),
      Number(this.isReady && !this.isOnAir),
      kinds,
      ...(this.loaders?.radioStatus ?? []),
    ]
  }

  /** A device that sleeps hears nothing, and what one refuses simply has no reply. */
  private async passOn(data: Uint8Array): Promise<void> {
    const target = this.selected
    if (!target?.isAwake) return
    target.reply = undefined
    this.isOnAir = true
    try {
      await target.device.sendFeature(0, 0, data)
      const reply = await target.device.getFeature(0, 0)
      if (target.replyTime) setTimeout(() => (target.reply = reply), target.replyTime)
      else target.reply = reply
    } catch {
      target.reply = undefined
    }
    this.isOnAir = false
  }
}
