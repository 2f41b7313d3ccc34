/*
 * Checks that an edit counts as unsaved from its start until the device has taken it, by cable and
 * by radio, and that a finished job reports once. All tests share the store and the list of
 * messages, so each unplugs what it plugged in. A device's fault hook sees the reports that reach
 * it and can refuse them by its answer.
 */
import { beforeAll, expect, it, vi } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { handleSwitchDevice } from '@/store/connection'
import { isUnsaved } from '@/store/unsaved'
import {
  messages,
  newDevice,
  newReceiver,
  pass,
  plugIn,
  record,
  startSessions,
  store,
  unplug,
} from './sessions.test-support'

vi.mock('@/device/codec/picture-canvas', () => import('./screen/picture-canvas.test-support'))

const frames = [{ allKey: [{ key: 'KeyA', rgb: 255 }], delay: 100 }]

beforeAll(startSessions)

/**
 * Each row holds a title, the device to plug in and the edit that starts the work. Some edits set
 * a plain value, others hand over frames together with the field that starts the job.
 */
const works: [string, 'keyboard-screen' | 'mouse-nrf54l' | 'mouse-ch585', (device: DJ) => unknown][] = [
  ['a setting', 'keyboard-screen', device => (device.其他设置.debounce = 7)],
  ['a light', 'keyboard-screen', ({ light }) => (light.lightType = 'LightBreath')],
  [
    'a picture on the keys',
    'keyboard-screen',
    ({ 灯效编辑 }) => Object.assign(灯效编辑, { 灯效rgb_frames: frames, 写入自定义层: 'start_开始调用' }),
  ],
  [
    'an animation on the keys',
    'keyboard-screen',
    ({ 灯效编辑 }) => Object.assign(灯效编辑, { 灯效rgb_frames: frames, 写入动态灯效: 'start_开始调用' }),
  ],
  [
    'a picture on the screen',
    'keyboard-screen',
    ({ 屏幕设置 }) => Object.assign(屏幕设置, { needUploadPic: ['[5]'], 写入事件: 'start_开始调用' }),
  ],
  ['DPI stages', 'mouse-nrf54l', ({ 鼠标设置 }) => (鼠标设置.dpiList[0].x = 950)],
  ['a profile', 'mouse-nrf54l', ({ KB改键设置 }) => (KB改键设置.当前按键层 = 1)],
  ['the end of a pairing', 'mouse-nrf54l', ({ 鼠标设置 }) => (鼠标设置.设置清除绑定信息.ENABLE_BT = 1)],
  ['a recoil table', 'mouse-ch585', ({ 鼠标设置 }) => (鼠标设置.枪械信息[2].values = [1, 2, 3])],
]

it.each(works)('%s is unsaved until the device has taken all of it', async (_, name, start) => {
  const device = newDevice(name)
  await plugIn(device)
  expect(isUnsaved(store)).toBe(false)
  const unsavedAtWrites: boolean[] = []
  device.delay = 20
  // The hook only looks on: it returns undefined, so no report is disturbed. Commands from 128 on
  // are questions and are left out.
  device.fault = ([command]) => {
    if (command < 128) unsavedAtWrites.push(isUnsaved(store))
    return undefined
  }
  start(record())
  while (isUnsaved(store)) await pass(0.02)
  // A set of just true fails in two cases: when one write went out while the record already
  // counted as saved, and when nothing was written, since the set is then empty.
  expect(new Set(unsavedAtWrites)).toEqual(new Set([true]))
  device.fault = () => undefined
  await unplug(device)
  expect(messages.filter(({ type }) => type !== 'success')).toEqual([])
})

it('by radio a setting is unsaved until the device shows that it has it', async () => {
  const receiver = newReceiver()
  await plugIn(receiver)
  const { device } = receiver.paired.mouse
  const key = Object.keys(store.deviceDic).find(name => store.deviceDic[name].deviceType.connect === '24g')!
  handleSwitchDevice(store, key)
  await pass(5)
  let losses = 2
  // With losses at 2, the first two reports of command 16 are refused and the third passes,
  // leaving -1. Other commands do not count, because the comparison before && stops them.
  device.fault = ([command]) => (command === 16 && losses-- > 0 ? 'refuse' : undefined)
  const mouse = store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === 'mouse')!
  mouse.其他设置.debounce = 7
  while (isUnsaved(store)) await pass(0.1)
  expect([losses, device.state.settings[16][9]]).toEqual([-1, 7])
  // One that never hears it has what its user sees in the end.
  device.fault = ([command]) => (command === 16 ? 'refuse' : undefined)
  mouse.其他设置.debounce = 3
  await pass(20)
  expect([mouse.其他设置.debounce, messages.length]).toEqual([7, 1])
  await unplug(receiver)
})

it('a job tells its end once, also when another device is in view by then', async () => {
  const [keyboard, mouse] = [newDevice('keyboard-screen'), newDevice('mouse-nrf54l')]
  await plugIn(keyboard)
  const { 灯效编辑: editor } = record()
  await plugIn(mouse)
  Object.assign(editor, { 灯效rgb_frames: frames, 写入自定义层: 'start_开始调用' })
  keyboard.delay = 200
  await pass(0.5)
  // Proves that the job still runs when the view changes; otherwise the test could pass with a job
  // that had ended before.
  expect(editor.写入自定义层).not.toBe('none_调用结束')
  const isMouse = ({ isOnline, deviceType }: DJ) => isOnline && deviceType.type === 'mouse'
  handleSwitchDevice(
    store,
    Object.keys(store.deviceDic).find(key => isMouse(store.deviceDic[key]))!,
  )
  await pass(10)
  expect(messages).toMatchObject([{ type: 'success', message: [expect.any(String), ': ', '写入成功'] }])
  for (const device of [keyboard, mouse]) await unplug(device)
})
