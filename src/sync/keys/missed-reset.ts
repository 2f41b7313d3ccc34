import { configToMatrix } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import { isSameKey, type KeyConfig, type KeyLayerEntry } from '@/device/core/key-config'
import type { KeyConfigCache } from '@/store/keys/key-config-cache'
import { modeOfKey } from '@/store/keys/magnetic-records'

const isIn = (configs: KeyConfig[], config: KeyConfig) =>
  configs.some(other => isSameKey(other, config) && sameBytes(configToMatrix(other), configToMatrix(config)))

const isSamePlace = (a: KeyLayerEntry) => (b: KeyLayerEntry) =>
  a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys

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
  const changed = modes?.find(({ option, fire }) => option !== 'normal' || fire)
  if (!changed) return false
  const now = modeOfKey(await dev.getMultiMagnetismInfo([changed]), changed)
  return now && now.option === changed.option && now.fire === changed.fire
}
