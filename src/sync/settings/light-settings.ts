import type { KeyboardProtocol } from '@/device/core/device-protocol'
import type { DeviceLightSetting } from '@/device/core/device-settings'
import { type DJ, LightModeSettings, type 灯光设置, type 灯带设置 } from '@/device/core/device-state-model'
import {
  restoreLightEffectsFromStorage,
  restoreSideLightEffectsFromStorage,
  saveLightEffectsLocal,
  saveSideLightEffectsLocal,
} from '@/store/lights/light-values'
import { SyncedSetting } from './synced-setting'

type Light = 灯光设置 | 灯带设置

/** The current effect in the device's form; nothing for one that the record has no values of. */
export function effectOf({ lightType: type, data }: Light): DeviceLightSetting | undefined {
  const mode = data[type]
  return (
    mode && {
      type,
      option: mode.option_value,
      bright: mode.亮度_value,
      speed: mode.速度_value,
      rgb: mode.color_value,
      dazzle: mode.color_type === '炫彩',
    }
  )
}

export function showEffect(
  light: Light,
  { type, option, bright, speed, rgb = 0xffffff, dazzle }: DeviceLightSetting,
): void {
  const isOff = type === 'LightOff'
  light.lightType = type
  light.data[type] = {
    ...(light.data[type] ?? new LightModeSettings({ type }, {})),
    color_type: dazzle ? '炫彩' : '单色',
    color_value: rgb,
    亮度_value: isOff ? 0 : bright,
    速度_value: isOff ? 0 : speed,
    option_value: option,
    isInitialized: true,
  }
}

/** A mouse tells only the mode that it is in; the values of the others are remembered. */
export function showMouseLight({ light, deviceType }: DJ, effect: DeviceLightSetting): void {
  showEffect(light, effect)
  restoreLightEffectsFromStorage(light, deviceType.id)
}

/** Whether the lights have power, on keyboards where they are switched apart from their effect. */
export class LedPower {
  private isOn?: boolean

  constructor(private readonly dev: KeyboardProtocol) {}

  get isFollowed(): boolean {
    return this.dev.deviceType.other?.syncLedPowerFromHardware === true || this.dev.getLedOnOff !== undefined
  }

  /** Answers the power that is known by now. */
  async read(): Promise<boolean | undefined> {
    if (this.isFollowed) this.isOn = (await this.ask()) ?? this.isOn
    return this.isOn
  }

  async hasChanged(): Promise<boolean> {
    const before = this.isOn
    return this.isFollowed && (await this.read()) !== before
  }

  private async ask(): Promise<boolean | undefined> {
    if (this.dev.getLedOnOff) return this.dev.getLedOnOff()
    const savesPower = await this.dev.getKbPowerSaveMode?.()
    return savesPower === undefined ? undefined : !savesPower
  }
}

interface LightAccess<L extends Light> {
  light(): L
  read(): Promise<DeviceLightSetting | undefined>
  write(effect: DeviceLightSetting): Promise<boolean>
  save(light: L, id: number): void
  restore(light: L, id: number): void
}

/** The device's own effect with what a user has changed of it since the record had the values `before`. */
function withChanges(told: DeviceLightSetting, light: Light, before: Light['data']): DeviceLightSetting {
  const initial = effectOf({ lightType: told.type, data: before }) ?? told
  const changes = Object.entries(effectOf(light) ?? {}).filter(
    ([name, value]) => value !== initial[name as keyof DeviceLightSetting],
  )
  return { ...told, ...Object.fromEntries(changes) }
}

function lightSetting<L extends Light>(id: number, { light, read, write, save, restore }: LightAccess<L>) {
  // The pages can be used before the device has answered, and save the values of all modes.
  restore(light(), id)
  let untold: Light['data'] | undefined = structuredClone(light().data)
  return new SyncedSetting<DeviceLightSetting>({
    wanted: () => effectOf(light()),
    show(effect) {
      showEffect(light(), effect)
      restore(light(), id)
    },
    async read() {
      const told = await read()
      // Who has only chosen the mode that the device is in wants nothing else changed.
      if (told && untold && told.type === light().lightType) showEffect(light(), withChanges(told, light(), untold))
      if (told) untold = undefined
      return told
    },
    async write(effect) {
      if (!(await write(effect))) return false
      light().data[effect.type].isInitialized = true
      save(light(), id)
      return true
    },
  })
}

export const mainLightOf = (dev: KeyboardProtocol, dj: DJ, power: LedPower) =>
  lightSetting(dev.deviceType.id, {
    light: () => dj.light,
    async read() {
      const effect = await dev.getLightSetting()
      // Without power the lights are off, whatever effect the keyboard tells.
      return effect && (await power.read()) === false ? { ...effect, type: 'LightOff', dazzle: false } : effect
    },
    write: effect => dev.setLightSetting(effect),
    save: saveLightEffectsLocal,
    restore: restoreLightEffectsFromStorage,
  })

export const sideLightOf = (dev: KeyboardProtocol, dj: DJ) =>
  lightSetting(dev.deviceType.id, {
    light: () => dj.sideLight,
    read: () => dev.getSideLightSetting(),
    write: effect => dev.setSideLightSetting(effect),
    save: saveSideLightEffectsLocal,
    restore: restoreSideLightEffectsFromStorage,
  })
