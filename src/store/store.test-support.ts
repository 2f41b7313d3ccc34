import { DJ } from '@/device/core/device-state-model'
import type { CatalogOptions } from '@/device/core/catalog-types'
import { htmlCodeMapHIDCode } from '@/device/core/key-codes'
import { AppStore } from './app-store'
import { defaultSetting } from './keys/key-layers'

const keys = ['KeyA', 'KeyW', 'CapsLock', 'Enter', 'Enter_index1', 'Fn']

/** A store whose current device is a small magnetic keyboard with two Enter keys; for tests. */
export function storeWithKeyboard(other: CatalogOptions = {}, firmware = 0x400): { store: AppStore; device: DJ } {
  const store = new AppStore()
  const fnSysLayer = { win: 1 }
  const deviceType = { id: 3096, name: 'small', version: { usb: firmware }, fnSysLayer, other } as DJ['deviceType']
  const device = new DJ({ isOnline: true, name: 'Keyboard', deviceType })
  device.defaultMatrix = keys.flatMap(code => {
    const usage = htmlCodeMapHIDCode(code)!
    return code === 'Fn' ? [10, 1, 0, 0] : [0, 0, usage, 0]
  })
  device.KB改键设置.所有改键信息 = [{ profile: 0, sonProfile: 0, configs: [] }]
  device.KB改键设置.所有Fn改键信息 = [{ profile: 0, sonProfile: 0, isFn: true, fnSys: 'win', configs: [] }]
  device.磁轴.所有按键 = keys.slice(0, 5).map(code => defaultSetting(device, code))
  store.deviceDic = { '3096_test': device }
  store.keyboardState = store.createKeyboardState()
  return { store, device }
}

/** Selects keys as the keyboard view does while several can be selected. */
export function select(store: AppStore, ...codes: string[]): void {
  for (const code of codes) store.keyboardState.keys[code].isSelected = true
  store.当前选中按键_单键 = codes.at(-1) ?? null
  store.当前选中按键_多键 = codes
}

/** The edits that wait for the keyboard, as the key task would take them. */
export function takeEdits(device: DJ): string[] {
  const edits = device.edits.takeAll()
  device.edits.clear()
  return edits.map(edit => [edit.type, ...edit.keys].join(' '))
}
