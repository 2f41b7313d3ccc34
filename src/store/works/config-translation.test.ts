/*
 * Saves configurations as a user of one model would and writes them to a device of another, then
 * looks at what became of its keys, strokes and pairs. Tables of cases feed two tests, one for
 * what is written and one for what is refused; single tests cover a model that can't be loaded, a
 * device of the same model, mice, and the question asked before writing. Each test connects
 * devices of its own, but the works lie in one store under the id "stored", so a save replaces the
 * one before it. The list of messages is shared too and has to be emptied before a write whose
 * message counts.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { deepEqual } from '@/common/deep-equal'
import { configToMatrix, keysOfMatrix, matrixToConfigs, realKeysOf } from '@/device/codec/key-action-codec'
import { loadCatalog } from '@/device/catalog/device-catalog'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import type { FnSystem } from '@/device/core/catalog-types'
import { fnMatrixOf } from '@/device/core/device-model'
import { DJ } from '@/device/core/device-state-model'
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import type { MagneticKeySetting, MagnetismMode, TravelRecord } from '@/device/core/magnetic-types'
import { KeyCode } from '@/device/core/special-key-code'
import { messageSubject } from '@/device/core/subjects'
import { loadModel } from '@/device/models/model-files'
import { AppStore } from '../app-store'
import { codeOf, defaultSetting, identityOf, magneticSettingOf, usageOf } from '../keys/key-layers'
import { comboOf } from '../keys/magnetic-records'
import type { StoredFields } from './config-payload'
import { configKindOf } from './configurations'
import { handleWriteConfig, writeConfig } from './config-writer'
import { foreignPressesIn } from './foreign-presses'
import { pack } from '../packing'
import { saveItemToDb } from '../works-store'
import { startWorksStore } from './works.test-support'

/** Their names say what sets them apart here. */
const withKnob = 'kv5088_qj001_qv645_1m_8k'
const withoutKnob = 'kv5088_qj003_qj104_qv625_3m_8k_8k'
const withoutFKeys = 'yc3121_qj045_hhkb_3m'
const withSpareFKeys = 'kv5088_qj001_qv031_v2_zero_1m_8k'
const withFixedFnC = 'kv5088_qj078_qj031_qv393_3m_8k_8k'
const withFixedFnComma = 'kv6602_qj026_qj027_qv069_3m_1k_1k'
const withIsoKeys = 'yc3121_qv326_uk_screen'
const withoutMagnets = 'yzw_qv250'
/**
 * With the firmware of its case this one takes distances in steps of 0.1 mm: 1.23 arrives as 1.2.
 */
const inTenths = 'yc500_qv192_soc'

let manager: Awaited<ReturnType<typeof startWorksStore>>
/**
 * Gathers messages for the whole run, whichever test causes them.
 */
const messages: unknown[] = []
messageSubject.subscribe(({ message }) => messages.push(message))

beforeAll(loadCatalog)
beforeAll(async () => void (manager = await startWorksStore()))
afterAll(() => manager.end())

const key = (code: string) => identityOf(code)!
/**
 * With one code the key presses that alone; with two, the first goes to skey. So does('KeyW',
 * 'MetaLeft', 'KeyR') puts MetaLeft in skey and KeyR in key.
 */
const does = (code: string, ...[first, second]: string[]): KeyConfig => {
  const [skey, other] = second ? [first, second] : ['', first]
  return { type: 'combo', ...key(code), skey: usageOf(skey), key: usageOf(other), key2: 0 }
}

/** A device as it came. */
async function connect(name: string, firmware = 0x400) {
  // The same name has to exist among the model files and in the catalogue, or the assertions here
  // and below only hide the miss until a field is read.
  const model = (await loadModel(name))!
  const entry = fullDeviceCatalog.find(other => other.name === name)!
  const store = new AppStore()
  // The writer asks the store for the model that a configuration was saved on. A test that needs
  // this to fail replaces it after connecting.
  store.modelNamed = loadModel
  const deviceType = { ...entry, version: { usb: firmware }, reportRate: 8000 } as DJ['deviceType']
  const device = new DJ({ isOnline: true, name, deviceType })
  device.defaultMatrix = model.defaultMatrix
  device.session.fnMatrixOf = system => fnMatrixOf(model, system)
  // Differs from the 1000 in what savedOn returns, so that a test can tell whether the rate was
  // taken over.
  device.其他设置.reportRate = 8000
  // The layer starts without entries: a key without one does what it does by itself.
  device.KB改键设置.所有改键信息 = [{ profile: 0, sonProfile: 0, configs: [] }]
  // The only Fn layer is the one for win. What was saved from a mac layer therefore meets a layer
  // of another system.
  const fnLayer = (fnSys: 'win') => matrixToConfigs(model.defaultMatrix, fnMatrixOf(model, fnSys))
  if (entry.fnSysLayer)
    device.KB改键设置.所有Fn改键信息 = [
      { profile: 0, sonProfile: 0, isFn: true, fnSys: 'win', configs: fnLayer('win') },
    ]
  // Keys without a code are left out. The others get a default stroke each, on which strokeOf and
  // setStroke rely.
  const codes = realKeysOf(model.defaultMatrix).flatMap(other => codeOf(other) ?? [])
  if (entry.magnetism) device.磁轴.所有按键 = codes.map(code => defaultSetting(device, code))
  store.deviceDic = { device }
  return { store, device }
}

type Device = Awaited<ReturnType<typeof connect>>['device']

/**
 * The order of the fields counts: the test with a device of the same model compares their values,
 * in this order, with 行程按下, 行程抬起, 死区 and 顶部死区.
 */
const travels = { travel: 0.5, liftTravel: 0.6, deadZoneTravel: 0.2, topDeadZoneTravel: 0.2 }

/** What a user of the model saves: a layer with some changes. Keyboards tell travels of all that they have places for. */
async function savedOn(
  name: string,
  { modes = [], value = [], system = 'win', ...rest }: Saved,
): Promise<StoredFields> {
  // The configuration's keyboard is a device of its own, so nothing that a test has set on the
  // receiving one gets into the saved layer.
  const { device } = await connect(name)
  const { KB改键设置: keys, defaultMatrix = [], deviceType } = device
  // An Fn layer is saved with all functions the model has there for that system; any other starts
  // from the empty layer of a fresh device.
  const own = rest.fn ? matrixToConfigs(defaultMatrix, device.session.fnMatrixOf(system)) : keys.所有改键信息[0].configs
  // A changed key loses its own entry here, so that no key stands in the layer twice.
  const all = [...own.filter(config => !value.some(other => isSameKey(other, config))), ...value]
  // Plain travels for every place of the matrix, whether a key is there or not. The modes of a
  // case follow them, and since the last entry for a key counts, they win.
  const plain = keysOfMatrix(defaultMatrix).map(({ original, index }) => mode({ original, index }, travels))
  // The fields of a case come last and replace those built here, such as the sub-layers or the
  // device type. The system is taken out before and never saved, so the writer has to find it out
  // from the layer.
  return {
    value: all,
    configValuesForAllSonProfiles: [all],
    magnetismModes: rest.fn || !deviceType.magnetism ? undefined : [...plain, ...modes],
    reportRate: 1000,
    deviceType: { company: '', id: deviceType.id, displayName: '', name },
    ...rest,
  }
}

/**
 * What a case changes: value and modes are added to what the model has, while the other fields
 * stand in the configuration just as given.
 */
interface Saved extends StoredFields {
  modes?: MagnetismMode[]
  /** Of an Fn layer. Former versions didn't save it. */
  system?: FnSystem
}

const mode = (identity: KeyIdentity, rest: Partial<MagnetismMode>): MagnetismMode => ({
  ...identity,
  mode: 'normal',
  option: 'normal',
  fire: false,
  ...rest,
})

const pair = (a: string, b: string) =>
  [key(a), key(b)].map((own, i, both) => {
    // Each half names the other as its partner: 1 - i is 1 for the first key and 0 for the second.
    const { original, index } = both[1 - i]
    return mode(own, { ...travels, option: 'snap', bindKeyOriginal: original, bindKeyIndex: index })
  })

/** The keys that do something else than on a device as it came, with the bytes of their actions. */
async function changesOn({ deviceType, KB改键设置: keys }: Device, fn = false): Promise<Record<string, string>> {
  const layerOf = (record: Device['KB改键设置']) => (fn ? record.所有Fn改键信息 : record.所有改键信息)[0].configs
  // Actions are compared by the bytes a device gets, so two ways to write the same action are no
  // difference.
  const actionsIn = (configs: KeyConfig[]) =>
    new Map(configs.map(config => [codeOf(config), `${configToMatrix(config)}`]))
  // A second device of the same model, just connected, tells what the layer was like before
  // anything was done to it.
  const before = actionsIn(layerOf((await connect(deviceType.name)).device.KB改键设置))
  const now = actionsIn(layerOf(keys))
  // Codes of both sides are needed: a key may have gained an entry or lost one.
  const codes = [...new Set([...before.keys(), ...now.keys()])].filter(code => before.get(code) !== now.get(code))
  // A key that had an entry and now has none shows up as "itself".
  return Object.fromEntries(codes.map(code => [code, now.get(code) ?? 'itself']))
}

const strokeOf = (device: Device, code: string) => magneticSettingOf(device, code)!.行程设置
/**
 * Changes the setting in place, within the record that the device holds.
 */
const setStroke = (device: Device, code: string, setting: Partial<MagneticKeySetting>) =>
  Object.assign(magneticSettingOf(device, code)!, setting)
/**
 * An advanced stroke that no configuration here asks for. Whether it is still there after writing
 * shows if the key was reset or left alone.
 */
const toggled = (code: string): Partial<MagneticKeySetting> => ({
  行程设置: { type: 'TGL', 改键: comboOf(key(code)), 类型: '长按' },
})

/**
 * What KeyB as the only key comes to in bytes; 5 is its usage.
 */
const B = '0,0,5,0'

/**
 * One configuration on its way from one model to another. The changes have to match exactly, so an
 * empty object claims that no key has another action. Strokes, pairs and the report rate don't
 * show there and are checked by holds.
 */
interface Case {
  from: string
  to: string
  /**
   * Left out, it is the 0x400 that connect takes by default.
   */
  firmware?: number
  saved: Saved
  /** What its user has set here before. */
  before?: (device: Device) => void
  /** What differs afterwards from a device as it came. */
  changes: Record<string, string>
  holds?: (device: Device) => void
}

/**
 * Shared by two cases that differ only in the keyboard the configuration comes from.
 */
const settingsOfFKeys: Omit<Case, 'from'> = {
  to: withoutKnob,
  saved: { value: [does('KeyA', 'KeyB')] },
  // Sets an action, two strokes and two pairs on F keys. The configuration can't say anything of
  // those keys, so they have to survive it.
  before(device) {
    device.KB改键设置.所有改键信息[0].configs = [does('F1', 'KeyB')]
    setStroke(device, 'F2', toggled('F2'))
    setStroke(device, 'F3', { RT: true, rt按下: 0.2 })
    device.磁轴.snapKeys = [
      { key1: 'F4', key2: 'F5' },
      { key1: 'F6', key2: 'KeyG' },
    ]
  },
  changes: { KeyA: B, F1: B },
  // F4 with F5 stays, since the other keyboard has neither. F6 with G goes: that keyboard has a G,
  // and it was saved without a partner.
  holds(device) {
    expect(strokeOf(device, 'F2').type).toBe('TGL')
    expect(magneticSettingOf(device, 'F3')).toMatchObject({ RT: true, rt按下: 0.2 })
    expect(device.磁轴.snapKeys).toEqual([{ key1: 'F4', key2: 'F5' }])
  },
}

const cases: Record<string, Case> = {
  'sets the keys that were changed, whatever else its keyboard has': {
    from: withKnob,
    to: withoutKnob,
    saved: { value: [does('KeyA', 'KeyB')] },
    changes: { KeyA: B },
    // The travels of W are taken over though only A has a new action. The rate stays at 8000
    // although 1000 was saved, because the models differ.
    holds(device) {
      expect(strokeOf(device, 'KeyW')).toMatchObject({ 行程按下: 0.5, 行程抬起: 0.6, 死区: 0.2 })
      expect(device.其他设置.reportRate).toBe(8000)
    },
  },
  'sets the key at Enter of an American keyboard': {
    from: withIsoKeys,
    to: withKnob,
    saved: {
      value: [does('R_IntlBackslash', 'KeyB')],
      modes: [mode(key('R_IntlBackslash'), { ...travels, travel: 0.7 }), ...pair('KeyA', 'KeyD')],
    },
    changes: { Backslash: B },
    // The stroke moves along with the action: 0.7 was set for R_IntlBackslash alone, while the
    // plain keys have 0.5.
    holds: device => expect(strokeOf(device, 'Backslash')).toMatchObject({ 行程按下: 0.7 }),
  },
  'sets the same key of a European one, and gives it its own function back': {
    from: withKnob,
    to: withIsoKeys,
    saved: { value: [does('KeyA', 'KeyB')], modes: pair('KeyD', 'Backslash') },
    // This action has to vanish, since the key's counterpart Backslash was saved without one. So
    // only A is left among the changes.
    before: device => void (device.KB改键设置.所有改键信息[0].configs = [does('R_IntlBackslash', 'KeyB')]),
    changes: { KeyA: B },
    holds: device => expect(device.磁轴.snapKeys).toEqual([{ key1: 'KeyD', key2: 'R_IntlBackslash' }]),
  },
  'leaves the functions of an Fn layer that nobody changed': {
    from: withoutFKeys,
    to: withoutKnob,
    saved: { fn: true, value: [does('KeyW', 'KeyB')] },
    changes: { KeyW: B },
  },
  'knows by itself for which system an Fn layer was saved': {
    from: withoutKnob,
    to: withKnob,
    saved: { fn: true, system: 'mac', value: [does('KeyW', 'KeyB')] },
    changes: { KeyW: B },
  },
  'fixes no key of an Fn layer': {
    from: withFixedFnComma,
    to: withoutKnob,
    saved: { fn: true, value: [does('KeyW', 'KeyB')] },
    changes: { KeyW: B },
  },
  'leaves keys alone that its keyboard lacks': { from: withoutFKeys, ...settingsOfFKeys },
  'leaves them alone though its matrix has places for them': { from: withSpareFKeys, ...settingsOfFKeys },
  'gives other keys their own function back': {
    from: withKnob,
    to: withoutKnob,
    saved: { value: [does('KeyA', 'KeyB')] },
    // Both are set on keys that the configuration's keyboard has as well. It was saved with them
    // plain, which is why S and G are reset.
    before(device) {
      device.KB改键设置.所有改键信息[0].configs = [does('KeyS', 'KeyB')]
      setStroke(device, 'KeyG', toggled('KeyG'))
    },
    changes: { KeyA: B },
    holds: device => expect(strokeOf(device, 'KeyG')).toMatchObject({ type: '行程设置', 行程按下: 0.5 }),
  },
  'makes advanced keys plain that do something else on a keyboard without magnetic switches': {
    from: withoutMagnets,
    to: withoutKnob,
    saved: {
      value: [
        does('KeyG', 'KeyB'),
        { type: 'ConfigMT', ...key('CapsLock'), keyCode: 5, keyCode2: 6, time: 300 },
        { type: 'ConfigSnap', ...key('KeyA'), number: 0, keyCode: 4 },
        { type: 'ConfigSnap', ...key('KeyD'), number: 0, keyCode: 7 },
      ],
    },
    // The configuration tells no travels. Still, G and A have to lose these strokes, because what
    // it wants of them would not work through an advanced one.
    before(device) {
      setStroke(device, 'KeyG', toggled('KeyG'))
      setStroke(device, 'KeyA', toggled('KeyA'))
    },
    changes: { KeyG: B },
    holds(device) {
      expect(['KeyG', 'KeyA', 'KeyD'].map(code => strokeOf(device, code).type)).toEqual(Array(3).fill('行程设置'))
      // The second code of the action is the one for holding, the first the one for tapping:
      // keyCode2 6 becomes 按住_改键 and keyCode 5 becomes 单击_改键.
      const [hold, tap] = [6, 5].map(usage => ({ ...key('CapsLock'), key: usage }))
      expect(strokeOf(device, 'CapsLock')).toMatchObject({ type: 'MT', 按住_改键: hold, 单击_改键: tap, 按键时间: 300 })
      expect(device.磁轴.snapKeys).toEqual([{ key1: 'KeyA', key2: 'KeyD' }])
    },
  },
  'makes pairs and keys to hold or tap for a keyboard without magnetic switches': {
    from: withKnob,
    to: withoutMagnets,
    saved: {
      modes: [...pair('KeyA', 'KeyD'), mode(key('CapsLock'), { option: 'mt', mt_time: 300 })],
      configValuesForAllSonProfiles: [[does('CapsLock', 'KeyC')], [does('CapsLock', 'KeyB')]],
    },
    changes: { KeyA: '22,4,4,0', KeyD: '22,4,7,0', CapsLock: '24,5,6,30' },
  },
  'fits the distances of rapid trigger and dynamic strokes': {
    from: withKnob,
    to: inTenths,
    firmware: 0x200,
    saved: {
      modes: [
        mode(key('KeyW'), { ...travels, fire: true, firePressTravel: 0.02, fireLiftTravel: 0.2 }),
        mode(key('KeyS'), { option: 'dks', dynamicTravel: 0.01 }),
        mode(key('KeyX'), { option: 'dks', dynamicTravel: 1.23 }),
      ],
    },
    changes: {},
    // Small distances are raised to the first step instead of falling to 0: 0.02 and 0.01 both
    // become 0.1.
    holds(device) {
      expect(magneticSettingOf(device, 'KeyW')).toMatchObject({ RT: true, rt按下: 0.1, rt抬起: 0.2 })
      // Without rapid trigger a missing distance remains 0 and is not raised.
      expect(magneticSettingOf(device, 'KeyD')).toMatchObject({ RT: false, rt按下: 0 })
      expect(['KeyS', 'KeyX'].map(code => strokeOf(device, code))).toMatchObject([
        { 触发点行程: 0.1 },
        { 触发点行程: 1.2 },
      ])
    },
  },
  'keeps a dynamic stroke above the end of the key': {
    from: inTenths,
    to: withKnob,
    saved: { modes: [mode(key('KeyS'), { option: 'dks', dynamicTravel: 3.8 })] },
    changes: {},
    // The saved 3.8 is lowered to 3.3 here, and the configuration is not refused for it.
    holds: device => expect(strokeOf(device, 'KeyS')).toMatchObject({ 触发点行程: 3.3 }),
  },
  'of an unknown model sets what it names, and leaves all else': {
    from: withKnob,
    to: withoutKnob,
    saved: {
      deviceType: 'QV645' as never,
      value: [does('KeyA', 'KeyB')],
      magnetismModes: [mode(key('KeyG'), travels)],
    },
    // The device type is a text instead of a record, so reading drops it. Nobody can tell then
    // which other keys were left plain on purpose, and S keeps its B.
    before(device) {
      device.KB改键设置.所有改键信息[0].configs = [does('KeyS', 'KeyB')]
      setStroke(device, 'KeyG', toggled('KeyG'))
    },
    changes: { KeyA: B, KeyS: B },
    // A plain mode names G, yet its advanced stroke stays as the user had set it.
    holds: device => expect(strokeOf(device, 'KeyG').type).toBe('TGL'),
  },
}

it.each(Object.entries(cases))(
  'a configuration %s',
  async (_, { from, to, firmware, saved, before, changes, holds }) => {
    const { store, device } = await connect(to, firmware)
    // The user's own settings have to be there before the write, as the cases are about what it
    // does to them.
    before?.(device)
    await save(device, await savedOn(from, saved))
    expect(await writeConfig(store, 'stored')).toMatchObject({ errCode: 0 })
    expect(await changesOn(device, saved.fn)).toEqual(changes)
    holds?.(device)
  },
)

/**
 * The device gets no settings of its own in these rows, as nothing may change anyway.
 */
interface Refusal extends Pick<Case, 'from' | 'to' | 'firmware' | 'saved'> {
  message: string
}

/**
 * The texts still contain "{name}": the subject carries them before the name of a key is put in.
 */
const refusals: Record<string, Refusal> = {
  'a function of a key that is fixed here': {
    from: withoutKnob,
    to: withFixedFnC,
    saved: { fn: true, value: [does('KeyW', 'KeyB'), does('KeyC', 'KeyB')] },
    message: '系统按键无法修改',
  },
  'a changed key that is not here': {
    from: withKnob,
    to: withoutFKeys,
    saved: { value: [does('KeyA', 'KeyB'), does('F1', 'KeyB')] },
    message: '此键盘没有“{name}”键，此配置未写入',
  },
  'the key that European keyboards have beside the left Shift': {
    from: withIsoKeys,
    to: withKnob,
    saved: { value: [does('IntlBackslash', 'KeyB')] },
    message: '此键盘的左Shift旁没有“{name}”键，此配置未写入',
  },
  'a dynamic stroke without magnetic switches': {
    from: withKnob,
    to: withoutMagnets,
    saved: { modes: [mode(key('CapsLock'), { option: 'dks', dynamicTravel: 1 })] },
    message: '此键盘无法实现配置中“{name}”键的功能，此配置未写入',
  },
  'a group that keyboards with magnetic switches do not have': {
    from: withoutMagnets,
    to: withKnob,
    saved: { value: [{ type: 'ConfigMDS', ...key('KeyA'), number: 0, keyCode: 4 }] },
    message: '此键盘无法实现配置中“{name}”键的功能，此配置未写入',
  },
  'pairs where their page is hidden': {
    from: withKnob,
    to: withoutKnob,
    firmware: 0x1ff,
    saved: { modes: pair('KeyA', 'KeyD') },
    message: '此键盘无法实现配置中“{name}”键的功能，此配置未写入',
  },
  'an Fn layer where there is none': {
    from: withKnob,
    to: withoutMagnets,
    saved: { fn: true },
    message: '此键盘没有对应的Fn层',
  },
}

it.each(Object.entries(refusals))('a configuration with %s is refused, and changes nothing', async (_, row) => {
  const { store, device } = await connect(row.to, row.firmware)
  // Copies are needed, since writing changes these records in place. Without them both states
  // would be the same objects and always equal.
  const state = () => structuredClone([device.磁轴, device.KB改键设置, device.其他设置])
  const before = state()
  await save(device, await savedOn(row.from, row.saved))
  messages.length = 0
  await handleWriteConfig(store, 'stored')
  // A message is a text or a list of parts, of which the last is the reason: of [name, colon,
  // 系统按键无法修改] only that text is compared. One entry in the list also means that the user is told
  // just once.
  expect(messages.map(message => [message].flat().at(-1))).toEqual([row.message])
  expect(state()).toEqual(before)
})

/**
 * Packs the plain JSON and not the form for other programs, so a configuration arrives exactly as
 * a test wrote it. Tests above may use this constant because their bodies run after the whole
 * module has been evaluated.
 */
const save = (device: Device, config: StoredFields) => {
  const data = pack(JSON.stringify(config))
  const work = { id: 'stored', title: '', describe: '', create_at: 0, company: '', width: 0, height: 0, data }
  // The kind is that of the receiving device, whatever model the configuration names.
  return saveItemToDb({ ...work, screen_type: configKindOf(device) }, 'config')
}

it('a configuration whose model can’t be fetched is none for now', async () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue()
  const { store, device } = await connect(withoutKnob)
  // Replaced only after connecting, which sets it. savedOn is not affected, as it connects a
  // device with a store of its own.
  store.modelNamed = () => Promise.reject(new Error('offline'))
  await save(device, await savedOn(withKnob, { value: [does('KeyA', 'KeyB')] }))
  messages.length = 0
  await handleWriteConfig(store, 'stored')
  // The user hears of the network, and no key has changed.
  expect([messages, await changesOn(device)]).toEqual([['加载失败，请检查网络后重试'], {}])
  // Nobody could say what it presses.
  expect(await foreignPressesIn(store, 'stored')).toBeUndefined()
  errors.mockRestore()
})

it.each<[string, Saved]>([
  ['profile', { value: [does('KeyA', 'KeyB')], modes: pair('KeyZ', 'KeyX') }],
  ['Fn layer, though it was another system’s', { fn: true, system: 'mac', value: [does('KeyA', 'KeyB')] }],
])('a device of the same model gets the whole %s as it was saved', async (_, saved) => {
  const { store, device } = await connect(withKnob)
  const { KB改键设置: keys, 磁轴 } = device
  // Both the plain layer and the Fn layer get an action for S that must not outlast the write.
  for (const [layer] of [keys.所有改键信息, keys.所有Fn改键信息]) layer.configs = [does('KeyS', 'KeyB')]
  setStroke(device, 'KeyG', toggled('KeyG'))
  磁轴.snapKeys = [{ key1: 'F6', key2: 'KeyV' }]
  const config = await savedOn(withKnob, saved)
  await save(device, config)
  await handleWriteConfig(store, 'stored')
  // Entries arrive in their saved order and without translation. For the Fn layer that includes
  // the functions mac has there, though the device holds a win layer.
  expect((saved.fn ? keys.所有Fn改键信息 : keys.所有改键信息)[0].configs).toEqual(config.value)
  // savedOn gives Fn layers no modes, so there are no strokes or pairs to compare.
  if (saved.fn) return
  const isSaved = ({ 行程按下, 行程抬起, 死区, 顶部死区 }: Partial<TravelRecord>) =>
    deepEqual([行程按下, 行程抬起, 死区, 顶部死区], Object.values(travels))
  // Lists the keys whose travels differ from the saved ones, so a failure shows which they are. G
  // with its advanced stroke would be among them if it were not reset.
  expect(磁轴.所有按键.filter(({ 行程设置 }) => !isSaved(行程设置 as TravelRecord))).toEqual([])
  // On the same model the pair of the user gives way to the saved one, and the rate of 1000 is
  // taken over.
  expect([磁轴.snapKeys, device.其他设置.reportRate]).toEqual([[{ key1: 'KeyZ', key2: 'KeyX' }], 1000])
})

it('for a mouse is refused where it needs recoil tables that the mouse lacks', async () => {
  const button = { original: KeyCode.Forward, index: 0 }
  const recoil = { method: 'normal' as const, bulletCount: 0, bulletValue: [], gunIndex: 1 }
  const actions: KeyConfig[] = [
    { type: 'ConfigControlRecoil', ...button, ...recoil },
    { type: 'ConfigFunction', ...button, key: '枪械切换加' },
  ]
  for (const action of actions) {
    const outcomes = []
    // The first is the mouse that the configuration names, and it takes both actions. The second
    // has to refuse each of them.
    for (const name of ['mouse_qv248_1k_8k', 'mouse_kv6601_qfn48_qj021_qv312_3311_1k_1k_3m']) {
      const { store, device } = await connect(name)
      await save(device, {
        value: [action],
        deviceType: { company: '', id: 1, displayName: '', name: 'mouse_qv248_1k_8k' },
      })
      const result = await writeConfig(store, 'stored')
      // Only a refusal has a message, which tells it from the result of a write.
      outcomes.push('message' in result ? result.message : 'written')
    }
    expect(outcomes).toEqual(['written', '此鼠标无法实现配置中的所有功能，此配置未写入'])
  }
})

it('the question before a configuration of a stranger names only what would be written', async () => {
  const { store, device } = await connect(withoutKnob)
  // Two keys pressed at once by W, which is what the user is asked about.
  const both = does('KeyW', 'MetaLeft', 'KeyR')
  await save(device, await savedOn(withKnob, { fn: true, value: [both] }))
  // Only W is named; the functions that the Fn layer has anyway raise no question.
  expect((await foreignPressesIn(store, 'stored'))?.map(({ key: { original } }) => original)).toEqual([both.original])
  // The same press on W is not mentioned this time: AudioVolumeUp is changed too, and a keyboard
  // without that key refuses the whole configuration.
  await save(device, await savedOn(withKnob, { value: [both, does('AudioVolumeUp', 'KeyB')] }))
  expect(await foreignPressesIn(store, 'stored')).toEqual([])
  // Needs a dynamic stroke, which a keyboard without magnetic switches refuses, so its press never
  // gets written.
  const held = { configValuesForAllSonProfiles: [[both], []], modes: [mode(both, { option: 'dks', dynamicTravel: 1 })] }
  // Refused for another reason: it wants F1 held or tapped on a keyboard that has no F1.
  const lacks = { value: [both], modes: [mode(key('F1'), { option: 'mt' })] }
  for (const [name, saved] of Object.entries({ [withoutMagnets]: held, [withoutFKeys]: lacks })) {
    // Each keyboard has a store of its own, and the question has to be put to that one.
    const other = await connect(name)
    await save(other.device, await savedOn(withKnob, saved))
    expect(await foreignPressesIn(other.store, 'stored')).toEqual([])
  }
})
