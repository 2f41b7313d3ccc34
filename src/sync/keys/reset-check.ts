import { configToMatrix } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import { isSameKey, type KeyConfig, type KeyIdentity, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import type { KeyConfigCache } from '@/store/keys/key-config-cache'
import { modeOfKey } from '@/store/keys/magnetic-records'
import { travelsOf } from './key-comparison'
import type { Place } from './leftovers'

const isIn = (configs: KeyConfig[], config: KeyConfig) =>
  configs.some(other => isSameKey(other, config) && sameBytes(configToMatrix(other), configToMatrix(config)))

const isSamePlace = (a: KeyLayerEntry) => (b: KeyLayerEntry) =>
  a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys

type KeyOption = Pick<MagnetismMode, 'option' | 'fire'>

/** A key has an advanced function, a partner or rapid trigger: no keyboard comes with that. */
const isSpecial = ({ option, fire }: KeyOption) => option !== 'normal' || fire

/** Which of these keys are no longer so special. That is told first: by radio the travels would take 2 s more. */
async function plainAmong(dev: KeyboardProtocol, modes: MagnetismMode[]): Promise<MagnetismMode[] | undefined> {
  let told: (KeyIdentity & KeyOption)[] | undefined
  const read = () => dev.getMultiMagnetismInfo(modes, options => void (told = options))
  await dev.readWhile(() => !told, read)
  const isHeld = (mode: MagnetismMode, now = modeOfKey(told, mode)) =>
    now?.option === mode.option && now.fire === mode.fire
  return told && modes.filter(mode => !isHeld(mode))
}

const areMost = (lost: KeyIdentity[] | undefined, set: KeyIdentity[]) => lost && lost.length * 2 >= set.length

/**
 * Whether a keyboard has lost what was set on it, by the surest sign that there is: its user waits for that. What may be
 * `unseen` may be lost without a reset. One function that is left proves nothing, since its firmware may have some that the file
 * of its model lacks; nor does one that is gone, which another computer may have changed.
 */
export async function hasLostSettings(
  dev: KeyboardProtocol,
  held: KeyConfigCache,
  usedProfile: number,
  isUnseen: (place: Place, key: KeyIdentity) => boolean,
): Promise<boolean | undefined> {
  const place = travelsOf(usedProfile)
  const modes =
    held.磁轴.find(({ profile }) => profile === usedProfile)?.modes.filter(mode => !isUnseen(place, mode)) ?? []
  const special = modes.filter(isSpecial)
  if (special.length) return areMost(await plainAmong(dev, special), special)
  const [layer] = held.configs
    .filter(({ sonProfile }) => !sonProfile)
    .map(({ profile, configs }) => {
      const functions = { kind: 'action' as const, profile, sonProfile: 0 }
      return { profile, configs: configs.filter(config => !isUnseen(functions, config)) }
    })
    .toSorted((one, other) => other.configs.length - one.configs.length)
  if (layer?.configs.length) {
    const told = await dev.getKeyConfig(layer.profile, 0, layer.configs)
    return areMost(told && layer.configs.filter(config => !isIn(told, config)), layer.configs)
  }
  const likesOf = ({ travel }: MagnetismMode) => modes.filter(other => other.travel === travel).length
  const [rarest] = modes.toSorted((one, other) => likesOf(one) - likesOf(other))
  if (!rarest) return false
  const now = modeOfKey(await dev.getMultiMagnetismInfo([rarest]), rarest)
  return now && now.travel !== dev.asStored(rarest).travel
}

/**
 * Whether a keyboard still has what a factory reset undoes: by radio the reset gets lost like anything else. One layer is
 * enough, but with all of its changed keys: some of them may only differ from what its model is assumed to begin with. Default
 * travels say nothing, since they are other ones on some keyboards. A lost answer is asked for once more.
 */
export const hasMissedReset = async (...question: Parameters<typeof stillHolds>) =>
  (await stillHolds(...question)) ?? (await stillHolds(...question))

async function stillHolds(
  dev: KeyboardProtocol,
  held: KeyConfigCache,
  factory: KeyConfigCache,
  usedProfile: number,
): Promise<boolean | undefined> {
  for (const layer of [...held.configs.filter(({ sonProfile }) => !sonProfile), ...held.fnConfigs]) {
    const { profile, fnSys, configs } = layer
    const usual = [...factory.configs, ...factory.fnConfigs].find(isSamePlace(layer))?.configs
    const changed = usual ? configs.filter(config => !isIn(usual, config)) : []
    if (!changed.length) continue
    const told = await (fnSys ? dev.getFnKeyConfig(profile, fnSys, changed) : dev.getKeyConfig(profile, 0, changed))
    return told && changed.every(config => isIn(told, config))
  }
  const modes = held.磁轴.find(({ profile }) => profile === usedProfile)?.modes
  const changed = modes?.find(isSpecial)
  if (!changed) return false
  const plain = await plainAmong(dev, [changed])
  return plain && !plain.length
}
