/*
 * Builds a simulated keyboard behind a chosen kind of connection and makes it the current device
 * of the store. plugInBy looks up a factory by kind, sets the route, plugs in what the factory
 * made and hands back the link. In that link `plugged` is what gets connected and `keyboard` is
 * the device behind it; by cable both are the same object. Radio links also carry handles that put
 * the keyboard to sleep or slow its answers.
 */
import type { DJ } from '@/device/core/device-state-model'
import plain from '@/device/models/yzw/yzw_qv196_qv197_soc'
import { SimulatedBluetoothDevice } from '@/simulator/devices/bluetooth-device'
import { deviceOf } from '@/simulator/devices/device-of-model'
import { noFlash } from '@/simulator/devices/firmware'
import { SimulatedYc500Keyboard } from '@/simulator/devices/yc500-keyboard'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import { plainReceiver } from '@/simulator/devices/simulated-receivers'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/keys/key-config-cache'
import { 同步磁轴设置页面数据 } from '@/store/keys/travel'
import type { DelayAnswer } from './wrong-answers.test-support'
import {
  newDevice,
  newKeyboard,
  newReceiver,
  pass,
  plugIn,
  reachThrough,
  service,
  store,
} from './sessions.test-support'

export interface KeyboardLink {
  plugged: SimulatedDevice
  keyboard: SimulatedMagneticKeyboard
  /** By cable a write is refused, by radio it is lost. */
  fault: 'refuse' | 'drop'
  sleep?: (isAsleep: boolean) => void
  delayAnswer?: DelayAnswer
  /** The local service through which it is reached. */
  service?: typeof service
}

export type KeyboardLinkKind =
  | 'cable'
  | 'another cable'
  | 'plain cable'
  | 'service'
  | 'receiver'
  | 'another receiver'
  | 'plain receiver'
  | 'bluetooth'
  | 'plain bluetooth'

/**
 * Both handles change the given pair itself, so it must be the very object that the receiver
 * holds; a copy would leave the receiver unaffected.
 */
const radioOf = (pair: { isAwake: boolean; replyTime: number }) => ({
  sleep: (isAsleep: boolean) => void (pair.isAwake = !isAsleep),
  delayAnswer: (milliseconds: number) => void (pair.replyTime = milliseconds),
})

const bluetoothOf = (link: SimulatedBluetoothDevice<SimulatedMagneticKeyboard>) => {
  // Read once, when the link is made, so delays replace each other instead of adding up: with 20
  // at the start, a delay of 100 gives 120, and a later delay of 0 gives 20 again.
  const { replyTime = 0 } = link
  return {
    sleep: (isAsleep: boolean) => link.sleep(isAsleep),
    delayAnswer: (milliseconds: number) => void (link.replyTime = replyTime + milliseconds),
  }
}

function behindReceiver(keyboard: SimulatedMagneticKeyboard): KeyboardLink {
  const pair = paired(keyboard)
  const plugged = new SimulatedReceiver(plainReceiver, { keyboard: pair })
  return { plugged, keyboard, fault: 'drop', ...radioOf(pair) }
}

/** It has no magnetic switches, but a knob, and keeps pairs and keys with two functions as actions of its keys. */
const plainKeyboard = () => deviceOf(SimulatedYc500Keyboard, 'yzw_qv196_qv197_soc', plain)(noFlash)

/**
 * Functions rather than ready links, so that a device is built only for the kind asked for, and
 * anew with each call.
 */
const links: Record<KeyboardLinkKind, () => KeyboardLink> = {
  cable() {
    const keyboard = newKeyboard()
    return { plugged: keyboard, keyboard, fault: 'refuse' }
  },
  /** It takes each part of a write at once. */
  'another cable'() {
    const keyboard = newDevice('keyboard-yc500')
    return { plugged: keyboard, keyboard, fault: 'refuse' }
  },
  service() {
    const keyboard = newKeyboard()
    return { plugged: keyboard, keyboard, fault: 'refuse', service }
  },
  receiver() {
    const receiver = newReceiver()
    const { keyboard } = receiver.paired
    // Leaves the keyboard as the device to reach through this receiver, without a mouse beside it.
    Reflect.deleteProperty(receiver.paired, 'mouse')
    return { plugged: receiver, keyboard: keyboard.device, fault: 'drop', ...radioOf(keyboard) }
  },
  /** It keeps travels in tenths, and tells what its macros are. */
  'another receiver'() {
    return behindReceiver(newDevice('keyboard-yc500'))
  },
  'plain cable'() {
    const keyboard = plainKeyboard()
    return { plugged: keyboard, keyboard, fault: 'refuse' }
  },
  'plain receiver': () => behindReceiver(plainKeyboard()),
  'plain bluetooth'() {
    const keyboard = plainKeyboard()
    const link = new SimulatedBluetoothDevice(keyboard, 0x5027)
    return { plugged: link, keyboard, fault: 'drop', ...bluetoothOf(link) }
  },
  bluetooth() {
    const link = newDevice('bluetooth-keyboard')
    return { plugged: link, keyboard: link.device, fault: 'drop', ...bluetoothOf(link) }
  },
}

/** Plugs in a new keyboard, of whose model nothing is remembered, and shows it. */
export async function plugInBy(kind: KeyboardLinkKind): Promise<KeyboardLink> {
  const link = links[kind]()
  // The route is set before anything is plugged in; only the kind 'service' leaves the browser's
  // own.
  await reachThrough(kind === 'service' ? 'service' : 'browser')
  // Has to precede plugging in: a cached layer counts as known and would not be asked of the
  // keyboard again.
  removeKeyConfigCache(link.keyboard.identity.id)
  await plugIn(link.plugged)
  const isMeant = ([, { isOnline, deviceType }]: [string, DJ]) => isOnline && deviceType.type === 'keyboard'
  // Takes the first keyboard that is online, and throws when there is none, so a link that failed
  // to connect shows up here.
  handleSwitchDevice(store, Object.entries(store.deviceDic).find(isMeant)![0])
  await pass(1)
  // The travel page offers what the keyboard can hold.
  同步磁轴设置页面数据(store)
  return link
}
