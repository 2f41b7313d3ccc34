import { setFields } from '@/common/set-fields'
import type { AppStore } from '../app-store'
import { supportedSwitchTypes, switchColorOf } from './switch-types'
import { editSelected } from './travel'

/** Badge colours of all switches that fit the current keyboard. */
export const 轴体颜色字典 = (store: AppStore): Record<string, number> =>
  Object.fromEntries(supportedSwitchTypes(store).map(type => [type, switchColorOf(store, type)!]))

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
  editSelected(store, setting => setFields(setting, { 轴体: type }))
}
