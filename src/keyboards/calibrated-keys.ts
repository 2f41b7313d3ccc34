import type { AppStore } from '@/store/app-store'
import { calibrationOf } from '@/store/keys/calibration-share'
import type { KeyLook } from './key-look'
import type { KeyboardUse } from './KeyboardKeys'

const CALIBRATED = 0x74ebd5

/** A key that fills while it is pressed, and stays full. */
function calibrationLook(store: AppStore, code: string): KeyLook {
  const share = calibrationOf(store, code)
  return { color: CALIBRATED, opacity: share === 1 ? 0.8 : 0.3, share }
}

export const calibratedKeys: KeyboardUse = { face: 'colours', look: calibrationLook, isLive: true }
