import { matrixToConfigs, realKeysOf } from '@/device/codec/key-action-codec'
import type { FnSystem } from '@/device/core/catalog-types'
import type { DeviceDescriptor } from '@/device/core/device-descriptor'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DJ } from '@/device/core/device-state-model'
import { isSameKey, type KeyLayerEntry } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { isAdvanced } from '@/store/keys/magnetic-records'
import { forgetRtStability } from '@/store/keys/rt-stability'
import {
  type KeyConfigCache,
  keyConfigCacheOf,
  forgetKeyConfigsOf,
  storeKeyConfigs,
} from '@/store/keys/key-config-cache'
import { DEFAULT_DEAD_ZONE, DEFAULT_LIFT, DEFAULT_PRESS } from '@/store/keys/travel-state'

export const subLayersOf = (isMagnetic: boolean) => (isMagnetic ? [0, 1, 2, 3] : [0])

/** On the further layers of a profile only advanced keys do anything. By radio each takes 1.4 s. */
export const usedLayersOf = (modes: Pick<MagnetismMode, 'option'>[] = []) => subLayersOf(modes.some(isAdvanced))

const upTo = (count = 0) => Array.from({ length: count }, (_, i) => i)

/** Every Fn layer of the model, by host system and number. */
export const fnLayersOf = ({ fnSysLayer = {} }: DeviceDescriptor): { fnSys: FnSystem; profile: number }[] =>
  (Object.keys(fnSysLayer) as FnSystem[]).flatMap(fnSys => upTo(fnSysLayer[fnSys]).map(profile => ({ fnSys, profile })))

export const profilesOf = ({ layer }: DeviceDescriptor) => upTo(layer ?? 1)

function defaultMode(device: DeviceDescriptor, key: { original: number; index: number }): MagnetismMode {
  const { downDefault, default: lift } = device.other?.travelSetting?.travel ?? {}
  return {
    original: key.original,
    index: key.index,
    mode: 'normal',
    option: 'normal',
    travel: downDefault ?? DEFAULT_PRESS,
    liftTravel: lift ?? DEFAULT_LIFT,
    deadZoneTravel: DEFAULT_DEAD_ZONE,
    topDeadZoneTravel: DEFAULT_DEAD_ZONE,
    fire: false,
  }
}

/** A keyboard that was reset no longer holds what is remembered of it. */
export function rememberFactoryDefaults(dev: KeyboardProtocol, { KB改键设置, 其他设置 }: DJ): void {
  const { deviceType } = dev
  const { 磁轴: profiles } = keyConfigCacheOf(deviceType)
  const fitted = (profiles.find(entry => entry.profile === KB改键设置.当前按键层) ?? profiles[0])?.modes ?? []
  forgetRtStability(deviceType.id)
  forgetKeyConfigsOf(deviceType)
  storeKeyConfigs(deviceType, factoryDefaults(dev, 其他设置.reportRate, fitted))
}

/** What a keyboard holds after a factory reset; the switches in it stay what they were. */
function factoryDefaults(dev: KeyboardProtocol, reportRate: number, fitted: MagnetismMode[]): KeyConfigCache {
  const { deviceType, defaultMatrix } = dev
  const isMagnetic = deviceType.magnetism !== undefined
  const allOff = matrixToConfigs(defaultMatrix, Array(defaultMatrix.length).fill(0))
  const keys = realKeysOf(defaultMatrix)
  // Else the keyboard is asked: with its next travel a key would get the type of a switch that isn't there.
  const areSwitchesKnown = !deviceType.other?.isSwitchReplaceable || fitted.some(mode => mode.轴体)
  return {
    configs: profilesOf(deviceType).flatMap(profile =>
      subLayersOf(isMagnetic).map((sonProfile): KeyLayerEntry => ({
        profile,
        sonProfile,
        configs: sonProfile ? allOff : [],
        reportRate,
      })),
    ),
    磁轴:
      isMagnetic && areSwitchesKnown
        ? [
            {
              profile: 0,
              modes: keys.map(key => ({
                ...defaultMode(deviceType, key),
                轴体: fitted.find(mode => isSameKey(mode, key))?.轴体,
              })),
            },
          ]
        : [],
    fnConfigs: fnLayersOf(deviceType).map(({ fnSys, profile }) => ({
      profile,
      sonProfile: 0,
      configs: matrixToConfigs(defaultMatrix, dev.fnMatrixOf(fnSys)),
      reportRate,
      isFn: true,
      fnSys,
    })),
  }
}
