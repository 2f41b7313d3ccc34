import type { AppStore } from './app-store'
import { editSelected } from './travel'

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

/** The same for every switch that fits. */
export const 轴体颜色字典 = (store: AppStore): Record<string, number> =>
  Object.fromEntries(supportedSwitchTypes(store).map(type => [type, switchColorOf(store, type)!]))

/** Texts shown for switches whose name is not what the current keyboard's users know; the others show their name. */
export function switchDisplayText(store: AppStore): Record<string, string> {
  const special = optionsOf(store)?.specialSwitchDisplayName
  if (special) return special
  return store.getCurrentDevice().deviceType.company === 'LORVISH' ? { 磁玉: '翠玉' } : {}
}

/** The switch that most keys carry, to start the choice with. */
export function mostUsedSwitchType(store: AppStore): string | undefined {
  const supported = supportedSwitchTypes(store)
  const count = new Map<string, number>()
  for (const { 轴体 } of store.getCurrentDevice().磁轴.所有按键) count.set(轴体, (count.get(轴体) ?? 0) + 1)
  const [most] = [...count].sort((a, b) => b[1] - a[1])
  return most && supported.includes(most[0]) ? most[0] : supported[0]
}

/** Tells the keyboard which switch the selected keys carry. */
export function 保存轴体设置(store: AppStore): void {
  const type = store.轴体设置_当前选中轴体
  if (!type || !supportedSwitchTypes(store).includes(type)) return
  editSelected(store, setting => Object.assign(setting, { 轴体: type }))
}
