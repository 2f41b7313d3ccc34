import type { DJ } from '@/device/core/device-state-model'
import type { PendingEdit } from '@/device/core/edit-list'
import { fnEdits, type KeyConfig, type KeyLayerEntry, strokeEdits } from '@/device/core/key-config'
import type { KeyPair } from '@/device/core/magnetic-types'
import { codeOf } from '@/store/keys/key-layers'

const keysOf = ({ KB改键设置, 磁轴 }: DJ) => ({
  layers: KB改键设置.所有改键信息,
  fnLayers: KB改键设置.所有Fn改键信息,
  settings: 磁轴.所有按键,
  pairs: 磁轴.snapKeys,
})

type Keys = ReturnType<typeof keysOf>
type IsEdited = (code: string | undefined) => boolean

/**
 * Shows what was read from a keyboard, except where it has not taken its user's edits yet. When some keys were set by another
 * link since, pairs that these were to make are gone.
 */
export function showAroundEdits(dj: DJ, show: () => void, isSetElsewhere = false): void {
  const before = keysOf(dj)
  show()
  for (const edit of dj.edits.all) if (edit.type !== '切换设备') keepEdit(dj, edit, before, isSetElsewhere)
}

/** A saved configuration waits for a keyboard, and is to leave the keys alone that were set since by another link. */
export function takeLaterKeys(dj: DJ, later: DJ): void {
  for (const edit of dj.edits.all) {
    if (edit.type !== '配置修改' && edit.type !== 'fn配置修改') continue
    const type = edit.type === '配置修改' ? '恢复按键' : '恢复fn键'
    const keys = later.edits.history.keysLaterThan(dj.edits.history, edit)
    if (keys.length) keepEdit(dj, { ...edit, type, keys }, keysOf(later))
  }
}

function keepEdit(dj: DJ, edit: PendingEdit, before: Keys, isSetElsewhere = false): void {
  const now = keysOf(dj)
  const isWhole = edit.type === '配置修改' || edit.type === 'fn配置修改'
  const isEdited: IsEdited = code => isWhole || edit.keys.includes(code ?? '')
  if (fnEdits.includes(edit.type)) {
    const isMeant = ({ profile, fnSys }: KeyLayerEntry) => profile === edit.fnLayer && fnSys === edit.fnSystem
    return keepActions(now.fnLayers.find(isMeant), before.fnLayers.find(isMeant), isEdited)
  }
  const isMeant = ({ profile }: KeyLayerEntry) => profile === edit.profile
  if (!now.layers.some(isMeant) || !before.layers.some(isMeant)) return
  // Who edits what a key does leaves how it is pressed as it is, and the other way round. An advanced function is both.
  const isAdvanced: IsEdited = code =>
    now.settings.some(({ 按键, 行程设置 }) => 按键 === code && 行程设置.type !== '行程设置')
  const isActionKept: IsEdited = code =>
    isEdited(code) && (!strokeEdits.includes(edit.type) || edit.advanced.includes(code ?? '') || isAdvanced(code))
  const isTravelKept: IsEdited = code => isEdited(code) && (edit.type !== '改键' || isAdvanced(code))
  keepActions(now.layers.find(isMeant), before.layers.find(isMeant), isActionKept)
  dj.磁轴.所有按键 = now.settings.map(
    setting => (isTravelKept(setting.按键) && before.settings.find(({ 按键 }) => 按键 === setting.按键)) || setting,
  )
  // A key that gets another function stays in the pair that it has, and only who makes a pair brings back one that is gone.
  if (isSetElsewhere && edit.type === '改键') return
  const hasMadePairs = !isSetElsewhere || isWhole || edit.type === 'snap'
  const isPair = ({ key1, key2 }: KeyPair) =>
    now.pairs.some(other => [other.key1, other.key2].every(code => code === key1 || code === key2))
  const pairs = before.pairs.filter(pair => hasMadePairs || isPair(pair))
  dj.磁轴.snapKeys = pairsWith(now.pairs, pairs, isEdited)
}

function keepActions(now: KeyLayerEntry | undefined, before: KeyLayerEntry | undefined, isEdited: IsEdited): void {
  if (!now || !before || now === before) return
  const isKept = (config: KeyConfig) => isEdited(codeOf(config))
  now.configs = [...now.configs.filter(config => !isKept(config)), ...before.configs.filter(isKept)]
}

/** A key is in one pair at most. */
function pairsWith(now: KeyPair[], before: KeyPair[], isEdited: IsEdited): KeyPair[] {
  const kept = before.filter(({ key1, key2 }) => isEdited(key1) || isEdited(key2))
  const paired = kept.flatMap(({ key1, key2 }) => [key1, key2])
  const isFree = (code: string) => !isEdited(code) && !paired.includes(code)
  return [...now.filter(({ key1, key2 }) => isFree(key1) && isFree(key2)), ...kept]
}
