import type { ComponentType } from 'react'
import type { KeyboardViewType } from './key-view'

const pictures = {
  KeyboardSettings: 'keyMappings',
  FnSettings: 'keyMappings',
  LightEffects: 'lightSettings',
  LightCustomization: 'lightCustomization',
  FirmwareUpgrade: 'firmwareUpgrade',
  Calibration: 'calibration',
} satisfies Record<string, KeyboardViewType>

export type KeyboardPageKind = keyof typeof pictures

const NoKeyboard = () => null

/** The keyboard as a page shows it, for pages that come without one; nothing to see where it cannot be fetched. */
export async function loadUiInfoForPage(page: KeyboardPageKind): Promise<ComponentType> {
  const view = await import('./KeyboardView').catch(() => undefined)
  return view ? () => <view.KeyboardView type={pictures[page]} /> : NoKeyboard
}
