import type { KeyPair } from '@/device/core/magnetic-types'
import type { AppStore } from '../app-store'
import { add磁轴, defaultSetting } from './key-layers'

export interface AdvancedBinding {
  type: 'SnapKey' | 'MDS' | 'DKS' | 'MT' | 'TGL'
  originalKeys: string[]
  removeKeyBindings(): void
}

export const isIn = (code: string) => (pair: KeyPair) => pair.key1 === code || pair.key2 === code

const isPair = (pair: KeyPair, { key1, key2 }: KeyPair) => pair.key1 === key1 && pair.key2 === key2

/** The advanced functions of the current layer's keys: pairs first, then single keys. */
export function 高级键_当前绑定项(store: AppStore): AdvancedBinding[] {
  const device = store.getCurrentDevice()
  const { 磁轴 } = device
  const pairs = (type: 'SnapKey' | 'MDS', list: 'snapKeys' | 'mdsKeys') =>
    磁轴[list].map((pair): AdvancedBinding => ({
      type,
      originalKeys: [pair.key1, pair.key2],
      removeKeyBindings: () => {
        磁轴[list] = 磁轴[list].filter(other => !isPair(other, pair))
      },
    }))
  const single = 磁轴.所有按键.flatMap((setting): AdvancedBinding[] =>
    setting.行程设置.type === '行程设置'
      ? []
      : [
          {
            type: setting.行程设置.type,
            originalKeys: [setting.按键],
            removeKeyBindings: () => add磁轴(store, { ...defaultSetting(device, setting.按键), 轴体: setting.轴体 }),
          },
        ],
  )
  return [...pairs('SnapKey', 'snapKeys'), ...pairs('MDS', 'mdsKeys'), ...single]
}

/** Whether the key is in that list; without making it, since the keyboard view asks for every key. */
export function getIs高级键改键(store: AppStore, code: string): boolean {
  const { 磁轴 } = store.getCurrentDevice()
  return [...磁轴.snapKeys, ...磁轴.mdsKeys].some(isIn(code)) || 磁轴.isAdvanced(code)
}

/** A key has one advanced function at a time; a pair that it leaves is dissolved. */
export function freeKeys(store: AppStore, codes: string[], types?: AdvancedBinding['type'][]): void {
  for (const { type, originalKeys, removeKeyBindings } of 高级键_当前绑定项(store)) {
    const isMeant = !types || types.includes(type)
    if (isMeant && codes.some(code => originalKeys.includes(code))) removeKeyBindings()
  }
}
