import { beforeAll, beforeEach, describe, expect, it } from 'vitest'
import type { DJ } from '@/device/core/device-state-model'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import type { SimulatedMagneticKeyboard } from '@/simulator/magnetic-keyboard'
import { handleSwitchDevice } from '@/store/connection'
import { 设置改键 } from '@/store/remap'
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

const CAPS = 3

beforeAll(startSessions)

const held = ({ state }: SimulatedMagneticKeyboard) => [
  state.settings[commands.SET_DEBOUNCE][1],
  state.layers[0][0].slice(CAPS * 4, CAPS * 4 + 4),
]

function choose(type: 'keyboard' | 'mouse'): void {
  const isMeant = ([, { isOnline, deviceType }]: [string, DJ]) => isOnline && deviceType.type === type
  const [key] = Object.entries(store.deviceDic).find(isMeant)!
  handleSwitchDevice(store, key)
}

/** Longer than an awake keyboard may refuse an edit before that is given up. */
async function editInItsSleep(): Promise<void> {
  await pass(5)
  choose('keyboard')
  await pass(3)
  record().其他设置.debounce = 7
  store.当前选中按键_单键 = 'CapsLock'
  store.改键_组合键列表_全局 = ['KeyA']
  设置改键(store)
  await pass(40)
  expect([record().isSleep, messages]).toEqual([true, []])
}

it('a mouse that is chosen in its sleep is shown as it was, and read when it wakes', async () => {
  const receiver = newReceiver()
  await plugIn(receiver)
  const { mouse } = receiver.paired
  const dpi = () => [record().鼠标设置.dpiList.length, record().鼠标设置.currentDpiIndex]
  choose('keyboard')
  mouse.isAwake = false
  await pass(5)
  mouse.device.state.stages[0][2] = 3
  choose('mouse')
  await pass(10)
  expect(dpi()).toEqual([6, 1])
  mouse.isAwake = true
  await pass(10)
  expect(dpi()).toEqual([6, 3])
  await unplug(receiver)
})

describe('a keyboard that sleeps gets the edits when it wakes', () => {
  it('behind its receiver', async () => {
    const receiver = newReceiver()
    await plugIn(receiver)
    const { keyboard } = receiver.paired
    keyboard.isAwake = false
    await editInItsSleep()
    keyboard.isAwake = true
    await pass(20)
    expect(held(keyboard.device)).toEqual([7, [0, 4, 0, 0]])
    await unplug(receiver)
  })

  describe('over Bluetooth', () => {
    let link: ReturnType<typeof newDevice<'bluetooth-keyboard'>>
    beforeEach(async () => {
      link = newDevice('bluetooth-keyboard')
      await plugIn(link)
      return () => unplug(link)
    })

    it.each([true, false])('and says so: %s', async isTold => {
      link.sleep(true)
      await editInItsSleep()
      link.sleep(false, isTold)
      await pass(20)
      expect(held(link.device)).toEqual([7, [0, 4, 0, 0]])
    })
  })
})
