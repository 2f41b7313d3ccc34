/*
 * Records which light the simulated IoT manager is told to drive while a keyboard is edited,
 * calibrated and coloured by a page. The handler appends requests to one shared list, which is
 * emptied before every edit. The steps form a chain: each relies on the light mode the previous
 * one left.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { IotManagerController } from '@/services/iot-manager-controller'
import { DeviceLight, IotManager } from '@/services/messages/iot_manager_pb'
import { testProgram } from '@/services/program.test-support'
import { noFlash } from '@/simulator/devices/firmware'
import { iotManagerService } from '@/simulator/services/iot-manager-service'
import { endCalibration } from '@/store/keys/calibration'
import { 设置按下 } from '@/store/keys/travel'
import { stubStorage } from '@/store/storage.test-support'
import { input, newKeyboard, pass, plugIn, record, startSessions, store, unplug } from './sessions.test-support'

const told: string[] = []
const manager = testProgram(IotManager, () => ({
  ...iotManagerService(noFlash),
  controlDeviceLight({ light }) {
    told.push(DeviceLight[light])
    return { success: true }
  },
}))

beforeAll(async () => {
  const controller = new IotManagerController(manager.client, () => {})
  // followHostColours gets its controller through getInstance; without the spy its requests would
  // not reach this manager.
  vi.spyOn(IotManagerController, 'getInstance').mockReturnValue(controller)
  startSessions()
  manager.start()
  const isRegistered = controller.initialization()
  await pass()
  await isRegistered
})

beforeEach(async () => {
  stubStorage()
  const keyboard = newKeyboard()
  await plugIn(keyboard)
  return () => unplug(keyboard)
})

/** What the manager hears of an edit. */
async function after(edit: () => void): Promise<string[]> {
  // Emptied in place because the handler pushes to this same array.
  told.length = 0
  edit()
  input('click')
  await pass(5)
  return [...told]
}

const choose = (mode: string) => after(() => (record().light.lightType = mode))

it('the manager drives the light in its modes, while nothing else is done with the keyboard', async () => {
  expect(told).toEqual(['OTHER'])
  expect(await choose('LightMusicFollow2')).toEqual(['MUSIC'])
  // A light setting not yet written counts as busy, so OTHER precedes SCREEN. Coming from OTHER,
  // as above, that step changes nothing and is not told.
  expect(await choose('LightScreenColor')).toEqual(['OTHER', 'SCREEN'])
  expect(await after(() => {})).toEqual([])
  store.当前选中按键_多键 = ['KeyW']
  expect(await after(() => 设置按下(store, 1.2))).toEqual(['OTHER', 'SCREEN'])

  const { 磁轴 } = record()
  const calibrate = () => Object.assign(磁轴, { 磁轴按键校准页面是否开启: true, 磁轴按键校准事件: 'start_开始调用' })
  expect(await after(calibrate)).toEqual(['OTHER'])
  expect(await after(() => endCalibration(record()))).toEqual(['SCREEN'])

  const colours = Array(378).fill(9)
  // Marks the light as driven by the page until end(), though the mode is still LightScreenColor.
  expect(await after(() => void record().hostLight!.sendSyncColor(colours))).toEqual(['OTHER'])
  expect(await after(() => record().hostLight!.end())).toEqual(['SCREEN'])
  expect(await choose('LightWave')).toEqual(['OTHER'])
})
