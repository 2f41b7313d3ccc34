/*
 * Runs `ask` against an AI service played in memory and reads the outcome from the last bubble and
 * from the device's light. The variables below script the service: beforeEach sets them to a plain
 * request for green, and a test changes what it needs before it asks. `conversation` is shared by
 * the tests and never reset, so they look at its end only.
 */
import { createClient, createRouterTransport } from '@connectrpc/connect'
import { beforeEach, expect, it, vi } from 'vitest'
import { keyboardLightLayout } from '@/device/catalog/light-layouts'
import { type DJ, 灯光设置 } from '@/device/core/device-state-model'
import { AiMessageService } from '@/services/messages/aimsg_pb'
import type { AppStore } from '@/store/app-store'
import { storeWithKeyboard } from '@/store/store.test-support'
import { ask, conversation } from './conversation'

/** What happens between the question and the end of its answer. */
let meanwhile: () => void
/** What the service writes, and whether it asks for something. */
let text: string
/**
 * Whether the service sends a tool call after its text.
 */
let isTask: boolean
let task: { toolName: string; toolArgumentsJson: string }

// The factory is hoisted above the imports, but the script variables are read only when a question
// arrives, after beforeEach has set them. The module's other exports stay real, and answers still
// pass through a real Connect client.
vi.mock('@/services/ai-message-client', async original => {
  async function* sendMsgV2() {
    meanwhile()
    if (text) yield { eventType: 'text', message: text }
    if (isTask) yield { eventType: 'tool_call', ...task, toolCallId: '1' }
    yield { eventType: 'end' }
  }
  const transport = createRouterTransport(router => void router.service(AiMessageService, { sendMsgV2 }))
  return { ...(await original<object>()), getAiMessageClient: () => createClient(AiMessageService, transport) }
})

/**
 * Sets the light to LightWave, whose data colourOf reads; a colour set on another effect would go
 * unseen there.
 */
function withLight({ store, device }: { store: AppStore; device: DJ }) {
  device.light = new 灯光设置(keyboardLightLayout)
  device.light.lightType = 'LightWave'
  device.deviceType.lightLayout = keyboardLightLayout
  return { store, device }
}

let store: AppStore
let device: DJ

beforeEach(() => {
  ;({ store, device } = withLight(storeWithKeyboard()))
  meanwhile = () => {}
  ;[text, isTask] = ['', true]
  task = { toolName: 'setLightColor', toolArgumentsJson: '{"colorValue":"#00ff00"}' }
})

const colourOf = ({ light }: DJ) => light.data.LightWave.color_value
const answer = () => conversation.shown.at(-1)!.content

// In the second half the first device goes offline and another joins while the answer is coming.
// carryOut compares the current address with the one noted at the question and runs no call.
it('changes the device that it was asked about, and no other that has come into view since', async () => {
  await ask(store, 'green')
  expect([colourOf(device), answer()]).toEqual([0x00ff00, '已完成'])

  const { device: other } = withLight(storeWithKeyboard())
  const before = colourOf(other)
  meanwhile = () => {
    device.isOnline = false
    store.deviceDic.other = other
  }
  await ask(store, 'green')
  expect(colourOf(other)).toBe(before)
  expect(answer()).toBe('✕ 颜色：提问后设备已更换')
})

// Text that comes with a call is followed by a line saying it is done, text alone stays as it is,
// and silence is reported as a missing answer.
it.each([
  ['Green it is.', true, 'Green it is.\n已完成'],
  ['I only know lights.', false, 'I only know lights.'],
  ['', false, 'AI服务没有回答，请稍后再试'],
])('says that it has done what it was asked for, and only then (%s)', async (said, asksForSomething, shown) => {
  ;[text, isTask] = [said, asksForSomething]
  await ask(store, 'green')
  expect(answer()).toBe(shown)
})

// Both calls fail, as this light is built without a layout. For 50 the device is the reason, for
// 101 the number that the service gave.
it.each([50, 101])('blames the service for a brightness only if that is wrong (%d)', async brightness => {
  task = { toolName: 'setLightBrightness', toolArgumentsJson: JSON.stringify({ brightness }) }
  device.light = new 灯光设置()
  await ask(store, 'darker')
  const reason = brightness > 100 ? 'AI给出的数值无效' : '请先选择或连接支持灯光设置的设备'
  expect(answer()).toBe(`✕ 灯光亮度：${reason}`)
})

// The dot matches no line break, so the pattern wants the hint on the line right after the first.
it('says that colours of the computer hide the change for now', async () => {
  device.hostLight = { isDriven: true, sendSyncColor: async () => true, end: () => {}, giveUp: () => {} }
  await ask(store, 'green')
  expect(answer()).toMatch(/^已完成\n.*结束后/)
})

it('does not call it done when the device leaves first', async () => {
  // Asking for unsaved changes takes the device offline here, so the change has been made but
  // obstacleOf finds the device gone.
  device.session.isUnsaved = () => {
    device.isOnline = false
    return true
  }
  await ask(store, 'green')
  expect(answer()).toContain('设备已断开')
})

// isTold never turns true, so it is isSleep that ends the wait before the commands are run.
it('asks to wake a device that fell asleep before it was read', async () => {
  device.session.isTold = () => false
  device.isSleep = true
  await ask(store, 'green')
  expect(answer()).toBe('✕ 颜色：唤醒设备后即可更改设置')
})
