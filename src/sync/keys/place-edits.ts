import type { MatrixKey } from '@/device/codec/key-action-codec'
import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { codeOf } from '@/store/keys/key-layers'
import type { Place } from './leftovers'

/** Where the edits of a value belong. */
export const layerOf = ({ kind, profile, fnSys }: Place) => ({
  type: ({ fn: 'fn键', action: '改键', travel: '磁轴修改' } as const)[kind],
  profile,
  fnLayer: profile,
  fnSystem: fnSys!,
})

/** What makes the writer compare the keys with the record, and write what differs. */
export function editsFor(dj: DJ, { kind, profile, fnSys }: Place, keys: MatrixKey[]): PendingEdit[] {
  const { 显示按键层, 当前Fn按键层, 显示Fn系统 } = dj.KB改键设置
  const codes = keys.flatMap(key => codeOf(key) ?? [])
  const advanced = codes.filter(code => dj.磁轴.isAdvanced(code))
  const place = { profile: 显示按键层, fnLayer: 当前Fn按键层, fnSystem: 显示Fn系统, advanced }
  if (!codes.length) return []
  if (kind === 'fn') return [{ type: 'fn键', keys: codes, ...place, fnLayer: profile, fnSystem: fnSys! }]
  if (kind === 'action') return [{ type: '改键', keys: codes, ...place }]
  // Two keys are bound to each other by a command of their own.
  const pairs = dj.磁轴.snapKeys.map(({ key1, key2 }) => [key1, key2])
  const lostPairs = pairs.filter(pair => pair.some(code => codes.includes(code)))
  const others = codes.filter(code => !lostPairs.flat().includes(code))
  return [
    ...lostPairs.map((keys): PendingEdit => ({ type: 'snap', keys, ...place })),
    ...(others.length ? [{ type: '磁轴修改' as const, keys: others, ...place }] : []),
  ]
}
