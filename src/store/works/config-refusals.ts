import { foreign } from '@/common/foreign-text'
import { realKeysOf } from '@/device/codec/key-action-codec'
import type { DJ } from '@/device/core/device-state-model'
import type { KeyIdentity } from '@/device/core/key-config'
import { loadingFailure } from '@/device/core/loading-failure'
import type { UserMessage } from '@/device/core/subjects'
import { codeOf } from '../keys/key-layers'

/** Why a configuration can't be applied. */
export interface Refusal {
  errCode: number
  errMsg: string
  /** What the user is told, with "{name}" for the key that stands in the way. */
  message: UserMessage['message']
  code?: string
}

const doesNotFit = '此配置不适用于当前设备'

export const refusals = {
  noAnswer: { errCode: 1, errMsg: 'IotManager 无响应', message: '插件异常, 请尝试重启驱动' },
  noConfig: { errCode: 2, errMsg: 'localImageLikeConfigItem 不存在', message: '配置不存在' },
  empty: { errCode: 3, errMsg: 'inflatedData 不存在', message: '配置已损坏' },
  damaged: { errCode: 4, errMsg: 'config 不存在', message: '配置已损坏' },
  noDevice: { errCode: 5, errMsg: 'device 不存在', message: '请先连接设备' },
  unread: { errCode: 6, errMsg: 'currentLayerConfigs 不存在', message: '设备尚未读取完成' },
  noLeftClick: { errCode: 8, errMsg: '至少保留一个鼠标左键功能再修改', message: '至少保留一个鼠标左键功能再修改' },
  otherLayer: { errCode: 9, errMsg: '板载配置已切换', message: '板载配置已切换，此配置未写入' },
  otherDevice: { errCode: 10, errMsg: '设备已切换', message: '已选择其他设备，此配置未写入' },
  fnKey: { errCode: 12, errMsg: '系统按键无法修改', message: 'Fn按键无法修改' },
  noFnLayer: { errCode: 13, errMsg: 'Fn层 不存在', message: '此键盘没有对应的Fn层' },
} satisfies Record<string, Refusal>

/** What the configuration's own keyboard came with can't be fetched. */
export const unfetched = async (): Promise<Refusal> => ({
  errCode: 14,
  errMsg: 'deviceType 加载失败',
  message: await loadingFailure(),
})

export const nameless = ({ original }: KeyIdentity): Refusal => ({
  errCode: 7,
  errMsg: `keyCode1 或 keyCode2 不存在 | keyCode: ${original}`,
  message: doesNotFit,
})

export function systemKey(key: KeyIdentity): Refusal {
  const [code, text] = [codeOf(key), '系统按键无法修改'] as const
  return { errCode: 11, errMsg: text, message: code ? [foreign('{name}'), '：', text] : text, code }
}

function lackOf(code?: string): Refusal['message'] {
  // Keyboards without this one have another key that is called the same.
  const isBesideShift = code === 'IntlBackslash'
  return isBesideShift ? '此键盘的左Shift旁没有“{name}”键，此配置未写入' : '此键盘没有“{name}”键，此配置未写入'
}

/** A key or button that isn't there, or can't have what is set for it. Some keyboards have two of the same name. */
export function lacking({ deviceType, defaultMatrix = [] }: DJ, key: KeyIdentity): Refusal {
  const code = codeOf(key)
  const refusal = { errCode: 8, errMsg: `index 不存在 | keyCode: ${code ?? key.original}` }
  if (deviceType.type === 'mouse') return { ...refusal, message: '此鼠标无法实现配置中的所有功能，此配置未写入' }
  const hasOne = realKeysOf(defaultMatrix).some(({ original }) => original === key.original)
  const message = hasOne ? '此键盘无法实现配置中“{name}”键的功能，此配置未写入' : lackOf(code)
  return { ...refusal, message: code ? message : doesNotFit, code }
}
