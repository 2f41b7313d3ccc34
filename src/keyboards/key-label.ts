import { foreign } from '@/common/foreign-text'
import { mouseFunctionOf } from '@/device/codec/key-action-tables'
import { hidCodeMapHtmlCode } from '@/device/core/key-codes'
import type { KeyConfig } from '@/device/core/key-config'
import type { KeyPair, MagneticKeySetting } from '@/device/core/magnetic-types'
import { keyDisplayNamesOneLine } from '@/keys/key-labels'
import type { ShownText, TextKey } from '@/languages/strings'

/** What a cell shows of a key's function. The text is a source text, except for names of keys. */
interface KeyLabel {
  mode: '常规' | '已修改' | '固件禁用' | '系统按键'
  text: ShownText
}

const changed = (name: ShownText): KeyLabel => ({ mode: '已修改', text: name })

export const systemKey: KeyLabel = { mode: '系统按键', text: '系统按键' }

const hidCodeMapKeyName = (usage: number) => keyDisplayNamesOneLine[hidCodeMapHtmlCode(usage) ?? '']

const recoilNames = { normal: '压枪', switch_keep: '开关压枪-持续', switch_toggle: '开关压枪-切换' } satisfies Record<
  string,
  TextKey
>

function configLabel(config: KeyConfig): KeyLabel | undefined {
  switch (config.type) {
    case 'ConfigMacro':
      return changed('宏')
    case 'forbidden':
      return { mode: '固件禁用', text: '禁用按键' }
    case 'combo':
      return changed(
        foreign([config.skey, config.key, config.key2].flatMap(key => hidCodeMapKeyName(key) ?? []).join('+')),
      )
    case 'ConfigMouse':
      return changed(mouseFunctionOf(config.key) ?? '设备功能')
    case 'ConfigFunction':
      // A function without a name of its own is named by its bytes.
      return changed(foreign(config.key.split(' ')[0]))
    case 'ConfigUnknown':
      return systemKey
    case 'ConfigControlRecoil':
      return changed(foreign(`${recoilNames[config.method]}_枪械${config.gunIndex + 1}`))
    default:
      return undefined
  }
}

/** What a key does besides its own function: a remap first, then how it is pressed, then its pair. */
export function resolveKeyLabel(
  usage: number,
  config?: KeyConfig,
  setting?: MagneticKeySetting,
  pair?: KeyPair,
): KeyLabel {
  const remap = config && configLabel(config)
  if (remap) return remap
  if (setting && setting.行程设置.type !== '行程设置') return changed(foreign(setting.行程设置.type))
  const code = hidCodeMapHtmlCode(usage)
  // Buttons of mice have no such code.
  if (pair && pair.key1 === code) return changed(foreign(`SnapKey:${pair.key2}`))
  return pair && pair.key2 === code ? changed(foreign(`SnapKey:${pair.key1}`)) : { mode: '常规', text: '' }
}
