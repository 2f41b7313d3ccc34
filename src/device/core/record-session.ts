import type { FnSystem } from './catalog-types'
import type { FirmwareSupport } from './firmware'

/** What a device's session knows and does for whoever has the record. One without a session has all that it holds. */
export class RecordSession {
  /** Whether the device is still to take something that the record holds. */
  isUnsaved: () => boolean = () => false
  /**
   * Whether the device has told its settings, and none of them has become unknown since, as by a reset. Until then the
   * record holds what devices of its kind begin with, which nobody may edit. Keys, layers and DPI levels tell by
   * themselves whether they are there.
   */
  isTold: () => boolean = () => true
  /** Writes all that the device is still to take at once, in milliseconds, while other devices take their time. */
  saveWithin: (milliseconds: number) => Promise<void> = async () => {}
  /** Hears that a factory reset is asked for, or was refused: only what is edited after it is to stay. */
  expectReset: (isExpected: boolean) => void = () => {}
  /** Whether other devices are there whose events look like those of this one. */
  sharesEvents: () => boolean = () => false
  /** The default key matrix of the model's Fn layers. */
  fnMatrixOf: (system: FnSystem) => readonly number[] | undefined = () => undefined
  /** Which images the device takes when it is of the given model: in its boot loader it can't tell. */
  firmwareOf: (modelId: number) => Promise<FirmwareSupport> = async () => ({})
}
