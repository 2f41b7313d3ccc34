import type { DJ } from '@/device/core/device-state-model'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { handleSwitchDevice } from '@/store/connection'
import { removeKeyConfigCache } from '@/store/key-config-cache'
import { 同步磁轴设置页面数据 } from '@/store/travel'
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
  /** The local service through which it is reached. */
  service?: typeof service
}

export type KeyboardLinkKind = 'cable' | 'another cable' | 'service' | 'receiver' | 'another receiver' | 'bluetooth'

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
    Reflect.deleteProperty(receiver.paired, 'mouse')
    return { plugged: receiver, keyboard: keyboard.device, fault: 'drop', sleep: on => void (keyboard.isAwake = !on) }
  },
  /** It keeps travels in tenths, and tells what its macros are. */
  'another receiver'() {
    const keyboard = newDevice('keyboard-yc500')
    const pair = paired(keyboard)
    const receiver = new SimulatedReceiver(
      { id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' },
      { keyboard: pair },
    )
    return { plugged: receiver, keyboard, fault: 'drop', sleep: on => void (pair.isAwake = !on) }
  },
  bluetooth() {
    const link = newDevice('bluetooth-keyboard')
    return { plugged: link, keyboard: link.device, fault: 'drop', sleep: on => link.sleep(on) }
  },
}

/** Plugs in a new keyboard, of whose model nothing is remembered, and shows it. */
export async function plugInBy(kind: KeyboardLinkKind): Promise<KeyboardLink> {
  const link = links[kind]()
  await reachThrough(kind === 'service' ? 'service' : 'browser')
  removeKeyConfigCache(link.keyboard.identity.id)
  await plugIn(link.plugged)
  const isMeant = ([, { isOnline, deviceType }]: [string, DJ]) => isOnline && deviceType.type === 'keyboard'
  handleSwitchDevice(store, Object.entries(store.deviceDic).find(isMeant)![0])
  await pass(1)
  // The travel page offers what the keyboard can hold.
  同步磁轴设置页面数据(store)
  return link
}
