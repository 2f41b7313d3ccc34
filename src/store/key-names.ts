import { keyLegendTableForLanguage } from '@/keys/key-label-tables'
import { keyDisplayNamesOneLine } from '@/keys/key-labels'
import { baseCode } from '@/keys/layout/grid-key'
import type { AppStore } from './app-store'

/** What a key is called on keyboards of the chosen language. */
export function keyNameOf(store: AppStore, code: string): string {
  const { keyboardLanguage } = store
  const names = keyboardLanguage === 'english' ? keyDisplayNamesOneLine : keyLegendTableForLanguage(keyboardLanguage)
  return names[code] || names[baseCode(code)] || code
}
