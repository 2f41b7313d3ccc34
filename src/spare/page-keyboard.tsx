import type { ComponentType } from 'react'
import type { KeyboardUse } from '@/keyboards/KeyboardKeys'
import { calibratedKeys } from '@/keyboards/calibrated-keys'
import { lights, paintedLights, remappedKeys, stillKeys } from '@/keyboards/keyboard-uses'

const uses = {
  KeyboardSettings: remappedKeys,
  FnSettings: remappedKeys,
  LightEffects: lights,
  LightCustomization: paintedLights,
  FirmwareUpgrade: stillKeys,
  Calibration: calibratedKeys,
} satisfies Record<string, KeyboardUse>

export type KeyboardPageKind = keyof typeof uses

const NoKeyboard = () => null

/** The keyboard as a page shows it, for pages that come without one; nothing to see where it cannot be fetched. */
export async function loadUiInfoForPage(page: KeyboardPageKind): Promise<ComponentType> {
  const view = await import('@/keyboards/KeyboardView').catch(() => undefined)
  return view ? () => <view.KeyboardView {...uses[page]} /> : NoKeyboard
}
