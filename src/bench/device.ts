import { performance } from 'node:perf_hooks'
import { readU16 } from '@/device/core/bytes'
import { sessionKeyOf } from '@/device/core/device-descriptor'
import type { DJ } from '@/device/core/device-state-model'
import { stateChangedSubject } from '@/device/core/subjects'
import { sleep } from '@/common/waiting'
import { HidDeviceManager } from '@/device/link/device-manager'
import { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { createDeviceObject } from '@/device/models/device-factory'
import { noFlash } from '@/simulator/devices/firmware'
import { FakeBrowserHid } from '@/simulator/hid/fake-browser-hid'
import { bridgeTo } from '@/simulator/hid/hid-bridge'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { UsbPorts } from '@/simulator/hid/usb-ports'
import { AppStore } from '@/store/app-store'
import { handleSwitchDevice } from '@/store/connection'
import { 设置按下 } from '@/store/keys/travel'
import { SessionManager } from '@/sync/session-manager'
import { middle } from './watched-page'

interface Time {
  milliseconds: number
  /** What the waits that the protocol asks for add up to; nothing where it asks for none. */
  least?: number
}

/** Milliseconds before each command and each reply by USB. */
const EXCHANGE = 10
/** After the announcement of an animation, until the keyboard has room for it, and after each part of a frame. */
const [WRITE_REST, ANIMATION_START, PART_PAUSE] = [100, 500, 5]
const PARTS = 7
/** The places of these keys on the keyboard behind the simulated receiver. */
const WASD = [14, 9, 15, 21]
const FRAMES = 60

const until = (isSo: () => boolean) =>
  new Promise<void>(done => {
    const look = () => {
      if (!isSo()) return
      stateChangedSubject.unsubscribe(look)
      done()
    }
    stateChangedSubject.subscribe(look)
    look()
  })

/** How long the application takes for a keyboard that answers at once. */
export async function measureDevice(): Promise<Record<string, Time>> {
  const ports = new UsbPorts()
  const hid: FakeBrowserHid = new FakeBrowserHid(bridgeTo(ports, event => hid.receive(event)))
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'Linux', hid } })
  Object.assign(globalThis, { document: { addEventListener() {} } })
  HidDeviceManager.getInstance().setIOTSwitch(true)
  const store = new AppStore()
  const sessions = new SessionManager(store, createDeviceObject)
  const page = new EventTarget()
  sessions.start()
  sessions.followInput(page)

  const keyboard = simulatedDevices.keyboard(noFlash)
  // Of a keyboard that was never used the factory settings are known without reading it.
  keyboard.state.isReset = false
  const answer = keyboard.getFeature.bind(keyboard)
  let replies = 0
  keyboard.getFeature = on => {
    replies++
    return answer(on)
  }
  ports.plugIn(keyboard)
  await until(() => store.isInitializingDevice)
  const [start, known] = [performance.now(), keyboard.log.length + replies]
  await until(() => !store.isInitializingDevice)
  const read = { milliseconds: performance.now() - start, least: (keyboard.log.length + replies - known) * EXCHANGE }
  const { light } = store.getCurrentDevice()
  const brightness = await measureEdit(keyboard, page, step => {
    light.data[light.lightType].亮度_value = step % 2
  })
  const animation = await measureAnimation(store.getCurrentDevice())
  ports.unplug(keyboard)
  return {
    'Brightness to its first report (ms)': brightness,
    'Whole keyboard into its record (ms)': read,
    [`${FRAMES} frames of light on the keys (ms)`]: animation,
    'W A S D by receiver, after a sleep (ms)': await measureTravels(ports, store, page),
  }
}

/** From a click that sets how far four keys go until their keyboard has it. It was used before, and slept meanwhile. */
async function measureTravels(ports: UsbPorts, store: AppStore, page: EventTarget): Promise<Time> {
  const receiver = simulatedDevices.receiver(noFlash)
  const { keyboard } = receiver.paired
  const find = () => store.getCurrentDeviceList().find(({ deviceType }) => deviceType.type === 'keyboard')
  ports.plugIn(receiver)
  await until(() => find() !== undefined)
  const record = find()!
  handleSwitchDevice(store, sessionKeyOf(record.deviceType))
  await until(() => record.session.isTold())
  const set = async (millimetres: number) => {
    store.当前选中按键_多键 = ['KeyW', 'KeyA', 'KeyS', 'KeyD']
    设置按下(store, millimetres)
    page.dispatchEvent(new Event('click'))
    const start = performance.now()
    const held = () => keyboard.device.state.magnetism[0][MagnetismOp.触发行程]
    const isHeld = (slot: number) => readU16(held(), slot * 2) === Math.round(millimetres * 100)
    while (!WASD.every(isHeld)) await sleep(1)
    return performance.now() - start
  }
  await set(1.5)
  await until(() => !record.session.isUnsaved())
  keyboard.isAwake = false
  await until(() => record.isSleep)
  keyboard.isAwake = true
  await until(() => !record.isSleep)
  return { milliseconds: await set(1.2) }
}

/** From a click that changes the record to the first report. */
async function measureEdit(
  { log }: { log: Uint8Array[] },
  page: EventTarget,
  edit: (step: number) => void,
): Promise<Time> {
  const delays: number[] = []
  for (let step = 0; step < 10; step++) {
    // What the edit before needs, and what the keyboard is still asked, must not count.
    await sleep(1500)
    log.length = 0
    const start = performance.now()
    edit(step)
    page.dispatchEvent(new Event('click'))
    while (!log.length) await new Promise(setImmediate)
    delays.push(performance.now() - start)
  }
  return { milliseconds: middle(delays) }
}

async function measureAnimation({ 灯效编辑: editor }: DJ): Promise<Time> {
  editor.灯效rgb_frames = Array.from({ length: FRAMES }, (_, i) => ({ allKey: [{ key: 'KeyA', rgb: i }], delay: 50 }))
  editor.写入动态灯效 = 'start_开始调用'
  await until(() => editor.写入动态灯效 === 'ing_调用中')
  const start = performance.now()
  await until(() => editor.写入动态灯效 === 'none_调用结束')
  if (editor.state.errMsg) throw new Error('The keyboard did not take the animation')
  const least = EXCHANGE + WRITE_REST + ANIMATION_START + FRAMES * PARTS * PART_PAUSE
  return { milliseconds: performance.now() - start, least }
}
