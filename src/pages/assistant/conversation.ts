import { foreign } from '@/common/foreign-text'
import type { DJ } from '@/device/core/device-state-model'
import { stateChanged } from '@/device/core/subjects'
import { noServer } from '@/common/server-settings'
import { until } from '@/common/waiting'
import { languageCodeToLocaleTag } from '@/languages/language-codes'
import { getString, joined, type TextKey } from '@/languages/strings'
import { getAiMessageClient, heard, reasonIn } from '@/services/ai-message-client'
import type { AppStore } from '@/store/app-store'
import { LONGEST_READ } from '@/store/lights/light-writes'
import { type ChatMessage, trimChatHistory } from './chat-history'
import {
  NO_DEVICE,
  NO_SERVICES,
  NO_SUCH_SETTING,
  argumentForCommand,
  type CommandResult,
  runLightCommandReply,
} from './light-commands'

/** A bubble. */
interface ShownMessage {
  isUser: boolean
  content: string
  /** Nothing more is coming. */
  isEnd: boolean
  /** What it was asked to do is being done. */
  isExecuting?: boolean
}

type ToolCall = NonNullable<ChatMessage['toolCalls']>[number]

/** It outlasts the window in which it is shown. */
export const conversation = {
  shown: [] as readonly ShownMessage[],
  history: [] as readonly ChatMessage[],
  isAnswering: false,
}

function show(change: Partial<ShownMessage>): void {
  const last = conversation.shown.length - 1
  conversation.shown = conversation.shown.with(last, { ...conversation.shown[last], ...change })
  stateChanged('at once')
}

/** Milliseconds after which the user hears that the device hasn't taken a change. */
const LONGEST_WRITE = 5000
const NO_ANSWER = 'AI服务没有回答，请稍后再试'

const hintOf = (language: string) =>
  `Answer in the language of this question. It may be "${languageCodeToLocaleTag(language)}".`

interface Answer {
  content: string
  calls: ToolCall[]
}

/** Shows the answer while it comes. One that breaks off is none: half of what it asks for might be missing. */
async function readAnswer(store: AppStore, question: string): Promise<Answer> {
  const { pickReplyLanguage } = await import('./reply-language')
  const { company, displayName } = store.getCurrentDevice().deviceType
  const types = store.getCurrentDeviceList().map(({ deviceType }) => deviceType.type)
  const request = {
    company: company ?? '',
    deviceName: displayName || undefined,
    message: `${question}\n\n${hintOf(pickReplyLanguage(question))}`,
    type: [...new Set(types)],
    history: trimChatHistory(conversation.history),
  }
  const answer: Answer = { content: '', calls: [] }
  const events = heard(options => getAiMessageClient().sendMsgV2(request, options))
  for await (const { eventType, message, toolName, toolArgumentsJson, toolCallId } of events) {
    if (eventType === 'end') return answer
    if (eventType === 'text') show({ content: (answer.content += message) })
    if (eventType === 'tool_call')
      answer.calls.push({ id: toolCallId, name: toolName, argumentsJson: toolArgumentsJson })
  }
  throw new Error(NO_ANSWER)
}

/** Broken arguments concern their own call only. */
function run(store: AppStore, { name, argumentsJson }: ToolCall): CommandResult {
  try {
    const param = argumentForCommand(name, Object(JSON.parse(argumentsJson)))
    return runLightCommandReply(store, JSON.stringify({ funcs: [{ func: name, param }] }))[0]
  } catch (error) {
    return { funcName: name, success: false, errorMessage: (error as Error).message, errorType: 'INVALID_PARAMS' }
  }
}

const actions = new Map<string, TextKey>([
  ['setLightColor', '颜色'],
  ['setLightType', '灯光模式'],
  ['setLightBrightness', '灯光亮度'],
  ['setLightSpeed', '灯光速度'],
  ['setLightOption', '灯光播放模式'],
  ['toggleLightColorType', '颜色'],
])

const REPLACED = '提问后设备已更换'

const reasons: Partial<Record<string, TextKey>> = {
  INVALID_PARAMS: 'AI给出的数值无效',
  LIGHT_TYPE_NOT_SUPPORTED: '此设备没有该灯效',
  INVALID_FUNCTION: 'AI要求了未知的操作',
}

/** These are sent to the AI service as the user reads them. */
const toldReasons = [
  REPLACED,
  '正在读取设备',
  '唤醒设备后即可更改设置',
  '省电模式下无法设置灯效',
  NO_SUCH_SETTING,
  NO_SERVICES,
] as const

/** For the user, in place of the words that the AI service gets. */
function failureOf({ name }: ToolCall, { message, errorType }: CommandResult): string {
  // Of a value that is wrong there is no message: here the device has no light to set.
  const isWithoutLight = errorType === 'INVALID_PARAMS' && message !== undefined
  const known = isWithoutLight ? undefined : reasons[errorType ?? '']
  const told = toldReasons.find(text => text === message)
  const reason = known ?? told ?? '请先选择或连接支持灯光设置的设备'
  return joined('✕ ', getString(actions.get(name) ?? foreign(name)), getString('：'), getString(reason))
}

/** Waits until the device has taken a change; answers why it has not. */
async function obstacleOf(device: DJ): Promise<string[]> {
  const isTaken = await until(() => !device.isOnline || !device.session.isUnsaved(), LONGEST_WRITE)
  if (!device.isOnline) return [getString('设备已断开，最后的修改未写入设备')]
  return isTaken ? [] : [getString(device.isSleep ? '休眠中' : '设备暂未接受修改，正在继续尝试')]
}

/**
 * Does what the answer asks for, and adds what could not be done to it. It is done once the device has taken it. Nothing
 * is done when another device has come into view since the question.
 */
async function carryOut(store: AppStore, { content, calls }: Answer, asked: string): Promise<ChatMessage[]> {
  const device = store.getCurrentDevice()
  const isAsked = store.getCurrentDeviceIdAddr() === asked
  const message = device.isOnline ? REPLACED : NO_DEVICE
  const gone: CommandResult = { success: false, message, errorType: 'UNKNOWN_ERROR' }
  const results = calls.map(call => (isAsked ? run(store, call) : gone))
  const failures = calls.flatMap((call, i) => (results[i].success ? [] : [failureOf(call, results[i])]))
  const isChanged = results.some(({ success }) => success)
  if (isChanged) failures.push(...(await obstacleOf(device)))
  const told = [content, ...failures].filter(Boolean)
  // The service has written before anything was done.
  if (calls.length && !failures.length) told.push(getString('已完成'))
  if (!told.length) told.push(getString(NO_ANSWER))
  if (isChanged && device.hostLight?.isDriven) told.push(getString('灯光协同结束后，键盘会恢复显示自己的灯光'))
  show({ content: told.join('\n'), isExecuting: false })
  return calls.map(({ id }, i) => ({ role: 'tool', content: JSON.stringify(results[i]), toolCallId: id }))
}

const textOf = (error: unknown) => {
  const { message } = error as Error
  return getString(message === noServer ? noServer : (reasonIn(error) ?? NO_ANSWER))
}

/** Asks the AI service, shows its answer and does on the device in view what it asks for. */
export async function ask(store: AppStore, question: string): Promise<void> {
  const device = store.getCurrentDeviceIdAddr()
  conversation.isAnswering = true
  const asked = { isUser: true, content: question, isEnd: true }
  conversation.shown = [...conversation.shown, asked, { isUser: false, content: '', isEnd: false }]
  try {
    const answer = await readAnswer(store, question)
    show({ isExecuting: answer.calls.length > 0 })
    // One that sleeps is not read until its user wakes it.
    const isReady = () => store.getCurrentDevice().session.isTold() || store.getCurrentDevice().isSleep
    if (answer.calls.length) await until(isReady, LONGEST_READ)
    const told = await carryOut(store, answer, device)
    const turn: ChatMessage[] = [
      { role: 'user', content: question },
      { role: 'assistant', content: answer.content, toolCalls: answer.calls },
    ]
    conversation.history = [...conversation.history, ...turn, ...told]
  } catch (error) {
    console.error(error)
    const { content } = conversation.shown.at(-1)!
    show({ content: [content, textOf(error)].filter(Boolean).join('\n') })
  }
  conversation.isAnswering = false
  show({ isEnd: true })
}
