import type { TextKey } from '@/languages/strings'
import type { AppStore } from '../app-store'

/** Badge colours, light enough for dark figures. A model's list of switches takes them in order. */
const badgeColors = [
  0xffd166, 0x8ecae6, 0xf4978e, 0x95d5b2, 0xcdb4db, 0xffb26b, 0x9face6, 0xd4e157, 0xf8a5c2, 0x80cbc4, 0xd7b899,
  0xcfd8dc,
]

const optionsOf = (store: AppStore) => store.getCurrentDevice().deviceType.other

/** The switches that fit the current keyboard. */
export const supportedSwitchTypes = (store: AppStore): string[] => optionsOf(store)?.supportedSwitchTypes ?? []

/** Whether the user can tell the keyboard which switches it carries. */
export const shouldSwitchBeDisplayed = (store: AppStore) =>
  Boolean(optionsOf(store)?.isSwitchReplaceable) && supportedSwitchTypes(store).length > 0

/** Badge colour of a switch that fits the current keyboard, 0xRRGGBB; the keyboard view asks for every key. */
export function switchColorOf(store: AppStore, type: string): number | undefined {
  const place = supportedSwitchTypes(store).indexOf(type)
  return place < 0 ? undefined : badgeColors[place % badgeColors.length]
}

/** Texts shown for switches whose name is not what the current keyboard's users know; the others show their name. */
export function switchDisplayText(store: AppStore): Record<string, string> {
  const special = optionsOf(store)?.specialSwitchDisplayName
  if (special) return special
  return store.getCurrentDevice().deviceType.company === 'LORVISH' ? { 磁玉: '翠玉' satisfies TextKey } : {}
}
