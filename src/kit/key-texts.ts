import { keyLegendTableForLanguage } from '@/keys/key-label-tables'
import { keyLegendsOf } from '@/keys/key-legends'
import { useStoreValue } from './render-hooks'

const useKeyboardLanguage = () => useStoreValue(store => store.keyboardLanguage)

/** The keys that can be picked as a remap's target, as a keyboard of the current language prints them. */
export function useMultilingualKeyCells() {
  const { basic, extended } = keyLegendsOf(useKeyboardLanguage())
  return { multilingualKeyCodeCellText: { basic, extended, all: { ...basic, ...extended } } }
}

/** The names of all keys in the current keyboard language, in one line and as they stand on keys. */
export function useMultilingualKeyText() {
  const language = useKeyboardLanguage()
  return {
    multilingualKeyCodeDisplayText: keyLegendTableForLanguage(language),
    multilingualKeyCodeToDisplayText_wrap: keyLegendTableForLanguage(language, true),
  }
}
