import type { KeyboardLanguage } from '@/device/core/catalog-types'
import { keyDisplayNames, keyDisplayNamesOneLine } from './key-labels'
import { type KeyLabels, withSecondKeys } from './label-table'
import { languageLabels } from './language-labels'

const notOnKeyboards = ['MediaPlayPause_1', 'Open_website', 'Music', 'Volume_Brightness', 'ledMode1', 'ledMode2']
const neverLabelled = [...notOnKeyboards, 'Enter_index1', 'Backspace_index1']

const withoutCodes = (labels: KeyLabels, codes: string[]): KeyLabels =>
  Object.fromEntries(Object.entries(labels).filter(([code]) => !codes.includes(code)))

function makeTable(language: KeyboardLanguage, wrapped: boolean): KeyLabels {
  const { labels, onKeys, lacks = [], lacksOnKeys = [] } = languageLabels[language]
  const { SelectAll: _onMacroKeyboards, ...english } = wrapped ? keyDisplayNames : keyDisplayNamesOneLine
  const unlabelled = { Powersave: '', Search: '', Win_l: '' }
  const own: KeyLabels = { ...english, ...unlabelled, ...labels, ...(wrapped ? onKeys : undefined) }
  // Which of its two codes the backslash key has is up to the keyboard.
  const all = withSecondKeys({ ...own, R_IntlBackslash: own.Backslash })
  return withoutCodes(all, [...neverLabelled, ...lacks, ...(wrapped ? lacksOnKeys : [])])
}

const tables = new Map<string, KeyLabels>()

/** The labels of a keyboard language, in one line or as they stand on the keys. Unknown languages read as English. */
export function keyLegendTableForLanguage(language: string = 'english', wrapped = false): KeyLabels {
  const known = (Object.hasOwn(languageLabels, language) ? language : 'english') as KeyboardLanguage
  // The French layout with Turkish signs has one table for both.
  const onKeys = wrapped && known !== 'frenchA'
  const name = `${known} ${onKeys}`
  let table = tables.get(name)
  if (!table) tables.set(name, (table = makeTable(known, onKeys)))
  return table
}
