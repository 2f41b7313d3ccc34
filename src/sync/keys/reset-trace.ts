import { configToMatrix } from '@/device/codec/key-action-codec'
import { sameBytes } from '@/device/core/bytes'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import { isSameKey, type KeyConfig, type KeyLayerEntry } from '@/device/core/key-config'
import type { KeyConfigCache } from '@/store/key-config-cache'
import { modeOfKey } from '@/store/magnetic-records'

/** Whether a keyboard still has something; nothing when it doesn't answer. */
type Trace = () => Promise<boolean | undefined>

const isIn = (configs: KeyConfig[], config: KeyConfig) =>
  configs.some(other => isSameKey(other, config) && sameBytes(configToMatrix(other), configToMatrix(config)))

/**
 * Something that was set on a keyboard, and that a factory reset undoes: by radio the reset gets lost like anything else.
 * One key is enough. Default travels say nothing, since they are other ones on some keyboards.
 */
export function traceOf(
  dev: KeyboardProtocol,
  held: KeyConfigCache,
  factory: KeyConfigCache,
  usedProfile: number,
): Trace | undefined {
  const isSamePlace = (a: KeyLayerEntry) => (b: KeyLayerEntry) =>
    a.profile === b.profile && a.sonProfile === b.sonProfile && a.fnSys === b.fnSys
  const layers = [...held.configs.filter(({ sonProfile }) => !sonProfile), ...held.fnConfigs]
  for (const layer of layers) {
    const { profile, fnSys, configs } = layer
    const usual = [...factory.configs, ...factory.fnConfigs].find(isSamePlace(layer))?.configs
    const changed = usual && configs.find(config => !isIn(usual, config))
    if (!changed) continue
    return async () => {
      const told = await (fnSys
        ? dev.getFnKeyConfig(profile, fnSys, [changed])
        : dev.getKeyConfig(profile, 0, [changed]))
      return told && isIn(told, changed)
    }
  }
  const modes = held.磁轴.find(({ profile }) => profile === usedProfile)?.modes
  const changed = modes?.find(({ option, fire }) => option !== 'normal' || fire)
  return (
    changed &&
    (async () => {
      const told = await dev.getMultiMagnetismInfo([changed])
      const now = modeOfKey(told, changed)
      return now && now.option === changed.option && now.fire === changed.fire
    })
  )
}
