import { htmlCodeMapHIDCode } from '@/device/core/key-codes'
import type { KeyConfig, KeyIdentity } from '@/device/core/key-config'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { KeyCode } from '@/device/core/special-key-code'

/** Brings what former versions of the program have stored of keys into today's form. */

/** The codes by which they knew what turns of a mouse's wheel do. */
const formerCodes = new Map<number | undefined, number>([
  [KeyCode.WheelForward, KeyCode.SCROLLUP],
  [KeyCode.WheelBack, KeyCode.SCROLLDOWN],
])

/** An advanced key that was to do what it came with pressed itself, even where that is no key, such as "Volume down". */
export const isFormerRestore = ({ original, skey, key, key2 }: Record<string, unknown>) =>
  Number(original) > 255 && skey === original && key === 0 && key2 === 0

export function withCurrentCodes(config: KeyConfig): KeyConfig {
  const original = formerCodes.get(config.original) ?? config.original
  if (config.type === 'combo' && isFormerRestore({ ...config })) return { ...config, skey: 0, key: original }
  if (config.type !== 'ConfigMouse') return { ...config, original }
  return { ...config, original, key: formerCodes.get(config.key) ?? config.key }
}

type KeysOfModels = Record<string, string[]>

const isAmong = (keys: KeysOfModels, model = '', original?: number) =>
  Object.hasOwn(keys, model) && keys[model].some(code => htmlCodeMapHIDCode(code) === original)

/** Five British keyboards were taken for others. These two lack some keys of those, and have all others in their places. */
const missingKeys: KeysOfModels = {
  kv5088_qj039_qv446_uk_b_3m_8k_1k: ['Backslash'],
  kv5088_qv626_uk_kv1049es: ['Backslash', 'Insert'],
}

/** What was saved of a keyboard, without the keys that it never had. */
export const withoutMissingKeys = <Entry extends KeyIdentity>(model: string | undefined, entries: Entry[]): Entry[] =>
  entries.filter(({ original }) => !isAmong(missingKeys, model, original))

/** How saved keys are pressed, without the missing ones. Who made a pair with one of these has a plain key. */
export const withoutMissingPartners = (model: string | undefined, modes: MagnetismMode[]): MagnetismMode[] =>
  withoutMissingKeys(model, modes).map(mode =>
    mode.option === 'snap' && isAmong(missingKeys, model, mode.bindKeyOriginal) ? { ...mode, option: 'normal' } : mode,
  )

/** Keys that these have in other places: what was remembered of them is true of others. */
const movedKeys: KeysOfModels = {
  kv5088_qj013_uk_1m_8k_kv1049e: ['AltRight', 'Fn', 'ControlRight'],
  kv5088_qj039_qv416_uk_b_3m_8k_1k: ['Fn', 'Backspace'],
}

/** What was remembered of a layer, without what names a key that isn't there. Macros stay: few devices tell what is in them. */
export function withOwnKeys(model: string, configs: KeyConfig[], isThere: (key: KeyIdentity) => boolean): KeyConfig[] {
  if (configs.every(isThere)) return configs
  return configs.filter(config => isThere(config) && !isAmong(movedKeys, model, config.original))
}
