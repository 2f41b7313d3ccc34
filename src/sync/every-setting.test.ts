/*
 * Sets nearly every kind of setting on a few simulated devices and checks that it lasts, through
 * refusals, slow answers, changes of mind, a change of profile and a new connection. Each device
 * comes with a function that names the parts of its record and the values to set there; the test
 * uses it both to write and to read. A second test checks that travels keep the finest step that
 * their page allows. Connecting clears the storage and the key cache first, so values seen
 * afterwards have to come from the device.
 */
import { afterEach, beforeAll, expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { stubStorage } from '@/store/storage.test-support'
import { select } from '@/store/store.test-support'
import { isSupportTopDeadZone, travelRanges, 设置顶部死区 } from '@/store/keys/travel'
import { changePress, changeRtPress } from '@/store/keys/travel-page'
import { newDevice, pass, plugIn, record, startSessions, store, unplug } from './sessions.test-support'

/** Parts of a record, and what a user sets in each. */
type Settings = (device: DJ) => [part: object, values: object][]

const sleepTime = { time_24: 300, time_bt: 400, deepTime_24: 2000, deepTime_bt: 3000 }
const effect = { 亮度_value: 2, 速度_value: 1, color_type: '单色', color_value: 0x123456 }

const ofKeyboards: Settings = ({ 其他设置: general, 磁轴, sku, light, sideLight, deviceType }) => [
  [general, { reportRate: 4000, autoOsen: true, debounce: 5, sleepTime }],
  [general.LED, { ledOff: true }],
  [磁轴, { 防误触模式: true, RTStab_value: 75, WASDSwap: true }],
  [磁轴, deviceType.magnetism ? { 磁轴键盘模式: 'gaming' } : {}],
  [sku, { skuValue: 2 }],
  [light, { lightType: 'LightBreath' }],
  [light.data.LightBreath, effect],
  ...(deviceType.sideLightLayout ? [[sideLight, { lightType: 'LightNeon' }] as [object, object]] : []),
]

const ofMice: Settings = ({ 其他设置: general, 鼠标设置: mouse }) => [
  [general, { reportRate: 500, debounce: 8 }],
  [general.sleepTime, { time_24: 300, time_bt: 400 }],
  [mouse, { scrollUpTime: 20, 静默高度挡位: 2, 直线修正: true, 波纹修正: true, FPS: true, currentDpiIndex: 0 }],
  [mouse.dpiList[1], { x: 750, y: 950, rgb: 0x123456 }],
]

const ofPan1080: Settings = device => [
  ...ofMice(device),
  [device.其他设置, { sleepTime }],
  [device.鼠标设置, { XSensitivity: 90, YSensitivity: 110 }],
  [device.light, { lightType: 'LightAlwaysOn', openLight: true }],
]

const ofCh585: Settings = device => [...ofMice(device), [device.鼠标设置, { 运动同步: true, 按键响应: 2 }]]

const levels = { 释放行程档位: 4, 按下行程档位: 5, 快速触发行程间隔档位: 6, 快速触发使能: 1, 马达震动强度: 7 }
const ofMagneticMice: Settings = device => [
  ...ofCh585(device),
  [device.鼠标设置, { ANGLE: 5, 真8K: true }],
  [device.鼠标设置.鼠标磁轴, { 档位变化自动上传: false }],
  [device.鼠标设置.鼠标磁轴.左键, levels],
  [device.鼠标设置.鼠标磁轴.右键, { ...levels, 释放行程档位: 3 }],
]

const model = async (name: string) => (await simulateModel(name, noFlash))!

const kinds = {
  'a magnetic keyboard': [() => newDevice('keyboard'), ofKeyboards],
  'a keyboard that saves power': [() => model('kv6609_qj024_qv292_8k_8k'), ofKeyboards],
  'a Yc500 keyboard': [() => newDevice('keyboard-yc500'), ofKeyboards],
  'a PAN1080 mouse': [() => newDevice('mouse-pan1080'), ofPan1080],
  'a CH585 mouse': [() => newDevice('mouse-ch585'), ofCh585],
  'an nRF54L mouse': [() => newDevice('mouse-nrf54l'), ofMagneticMice],
} as const

let device: Awaited<ReturnType<typeof model>>

beforeAll(startSessions)
afterEach(() => unplug(device))

/** As if it had never been connected. */
async function connect(): Promise<void> {
  stubStorage()
  removeKeyConfigCache(device.identity.id)
  await plugIn(device)
}

it.each(Object.entries(kinds))('%s keeps all that is set', async (_, [make, settingsOf]) => {
  device = await make()
  await connect()
  // Asks for the record on each call, as the parts of an earlier session may no longer be the ones
  // in use after a new connection.
  const shown = () => settingsOf(record()).map(([part]) => part)
  // Values are cloned, since nested objects such as `sleepTime` would otherwise be shared with the
  // record, and a change there would alter what the test expects.
  const set = (all: object[]) => shown().forEach((part, i) => Object.assign(part, structuredClone(all[i])))
  const wanted = settingsOf(record()).map(([, values]) => values)
  // Remembers the former value of just those names that are about to be set, so that they can be
  // chosen again in between.
  const before = settingsOf(record()).map(([part, values]) =>
    Object.fromEntries(Object.keys(values).map(name => [name, structuredClone(part[name as keyof typeof part])])),
  )

  const refused = new Set<number>()
  // Each command up to 128 is refused the first time it comes and accepted from then on, while
  // those above 128 always pass. Every kind of write has to be repeated at least once this way.
  device.fault = ([command]) => {
    if (command > 128 || refused.has(command)) return undefined
    refused.add(command)
    return 'refuse'
  }
  device.delay = 50
  // Whoever changes their mind during the write gets what they chose last.
  for (const choice of [wanted, before, wanted]) {
    set(choice)
    await pass(0.5)
  }
  device.delay = 0
  await pass(10)

  // Leaving the profile and coming back makes sure that the values also outlast a change of
  // profile, before the connection is renewed.
  store.板载 = 1
  await pass(5)
  store.板载 = 0
  await pass(5)
  // The parts hold more than what was set, so only the chosen names are compared.
  expect(shown()).toMatchObject(wanted)
  await unplug(device)
  await connect()
  expect(shown()).toMatchObject(wanted)
})

it.each([
  ['kv5088_qj004_qv371_1m_16k', 0x400, 0.01],
  ['kv5088_qj001_qv645_1m_8k', 0x500, 0.01],
  ['kv5088_qj021_qv122_8k_0001', 0x500, 0.005],
  ['yc500_qv192_soc', 0x300, 0.1],
])('%s holds the travels that its page shows, to the last step', async (name, firmware, step) => {
  device = await model(name)
  // Set before connecting, because the step that the page offers is checked against this version
  // right afterwards.
  device.versions.usb = firmware
  await connect()
  expect(travelRanges(store).travel.step).toBe(step)
  select(store, 'KeyW')
  // One step beyond a round value, such as 1.005 with a step of 0.005. A coarser unit on the way
  // to the device would round that off and fail the comparison.
  changePress(store, 1 + step)
  changeRtPress(store, 0.5 + step)
  if (isSupportTopDeadZone(store)) 设置顶部死区(store, 0.5 + step)
  const shown = () => record().磁轴.所有按键.find(({ 按键 }) => 按键 === 'KeyW')
  // Copied before the writes have had time to run, so it is what the page showed and not what came
  // back from the device.
  const before = structuredClone(shown())
  await pass(10)
  await unplug(device)
  await connect()
  expect(shown()).toEqual(before)
})
