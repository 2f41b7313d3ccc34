import { baseCode, isBackslash } from '@/keys/layout/grid-key'
import type { AppStore } from '@/store/app-store'
import { layoutOfDevice } from '@/store/keys/device-layout'
import type { KeyMappingUiInfo } from '@/keys/layout/keyboard-layout'

/** Browsers have one code for all keys that type the same, and for the backslash key wherever it stands. */
const codeInBrowsers = (code: string) => (isBackslash(code) ? 'Backslash' : baseCode(code))

/** The drawn key that a browser means by a code. A keyboard's tables may hold others with that code, which it lacks. */
export function typedKeyIn({ layout }: KeyMappingUiInfo, typed: string): string | undefined {
  return typed in layout ? typed : Object.keys(layout).find(code => codeInBrowsers(code) === typed)
}

/** The key of the keyboard in view that was typed, if it was one of its keys. */
export function typedKeyOf(store: AppStore, typed: string): string | undefined {
  const picture = layoutOfDevice(store.getCurrentDevice())
  return picture && typedKeyIn(picture, typed)
}
