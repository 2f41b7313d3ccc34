/*
 * Saves layers of a keyboard as configurations, applies stored configurations to it, and asks what
 * a configuration would press by itself. The works store is started once and shared, so rows
 * outlive the test that wrote them, while store, device and recorded messages are renewed before
 * every test. A typical case puts a row into the works store with storeConfig, calls the writer by
 * the row's id, and then looks at three things: the records on the device, the edits that
 * takeEdits hands back, and the messages told to the user.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { until } from '@/common/waiting'
import type { DJ } from '@/device/core/device-state-model'
import type { MagnetismMode } from '@/device/core/magnetic-types'
import { KeyCode } from '@/device/core/special-key-code'
import { messageSubject } from '@/device/core/subjects'
import type { AppStore } from '../app-store'
import { storeKeyConfigs } from '../keys/key-config-cache'
import { magneticSettingOf } from '../keys/key-layers'
import { storeWithKeyboard, takeEdits } from '../store.test-support'
import { getIotDbConfigById, handleSaveConfig, savedConfigsFor } from './configurations'
import { handleWriteConfig, writeConfig } from './config-writer'
import { foreignPressesIn, pressesOfMacro } from './foreign-presses'
import { pack } from '../packing'
import { deleteItem, saveItemToDb } from '../works-store'
import { startWorksStore } from './works.test-support'

// With the spy option the real functions keep running and are merely wrapped, so until truly waits
// here, and one test can still make a single wait fail at once.
vi.mock('@/common/waiting', { spy: true })

/**
 * These are usage numbers of the USB HID keyboard page. A configuration names keys by them, while
 * the magnetic records of the device go by codes such as KeyA.
 */
const [A, W, CAPS, ENTER] = [4, 26, 57, 40]

let manager: Awaited<ReturnType<typeof startWorksStore>>
let store: AppStore
let device: DJ
let messages: unknown[] = []
// The callback looks the variable up at the time of a message, so one subscription is enough
// although beforeEach puts a new array in its place. Subscribing in beforeEach instead would
// record a message several times.
messageSubject.subscribe(({ message }) => messages.push(message))

beforeAll(async () => void (manager = await startWorksStore()))
beforeEach(() => {
  ;({ store, device } = storeWithKeyboard())
  messages = []
})
afterAll(() => manager.end())

/**
 * savedConfigsFor yields undefined when the local services do not answer, which would fail a test
 * here at once. Rows for mice are left out, as the device is a keyboard.
 */
const configs = async () => (await savedConfigsFor(device))!

const combo = (original: number, key: number, index = 0) => ({
  type: 'combo' as const,
  original,
  index,
  skey: 0,
  key,
  key2: 0,
})

/**
 * Bytes are stored as they come, which lets a test supply a damaged or empty payload; anything
 * else is packed as JSON. Most tests use the default id again and rely on the new row taking the
 * place of the old one.
 */
const storeConfig = (config: unknown, id = 'stored', screen_type = 'config', title = id) =>
  saveItemToDb(
    {
      id,
      title,
      describe: '',
      screen_type,
      create_at: 0,
      company: '',
      width: 0,
      height: 0,
      data: config instanceof Uint8Array ? config : pack(JSON.stringify(config)),
    },
    'config',
  )

const mode = (original: number, rest: Partial<MagnetismMode>) => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  fire: false,
  ...rest,
})

/**
 * A key without an advanced option has to bring its travels: with a travel of null the whole
 * configuration counts as damaged. Advanced keys made by mode alone pass without any.
 */
const plain = (original: number, rest: object = {}) => mode(original, { travel: 1, liftTravel: 1.2, ...rest })

describe('a name that is taken', () => {
  // The next number is one above the highest in use, so gaps stay open: beside A(5) alone, A
  // becomes A(6). A bare name counts as 1, hence A(2) beside itself becomes A(2)(2). The last row
  // holds characters with a meaning in regular expressions, which must be compared literally, and
  // a suffix that is no number.
  it.each([
    ['A', 'A', []],
    ['A', 'A(2)', ['A']],
    ['A', 'A(3)', ['A', 'A(2)']],
    ['A', 'A(6)', ['A(5)']],
    ['A(2)', 'A(2)(2)', ['A(2)']],
    ['A.*', 'A.*', ['ABC', 'A.*x', 'A(x)']],
  ])('%s becomes %s beside %j', async (name, expected, titles) => {
    // Saving reads the layer from the cache of the device type, not from the record on the device.
    // Without an entry for this profile there would be nothing to save.
    storeKeyConfigs(store.getCurrentDevice().deviceType, { configs: [{ profile: 0, sonProfile: 0, configs: [] }] })
    // Rows left by earlier cases would count as taken names and raise the number that is expected
    // below.
    for (const item of await configs()) await deleteItem(item, 'config')
    for (const title of titles) await storeConfig({}, title)
    // Has the very name that is being saved, but is of the other kind. It must not count as taken,
    // or the first case would give A(2).
    await storeConfig({}, 'mouse', 'config_mouse', name)
    await handleSaveConfig(store, name, false)
    const saved = (await configs()).find(({ id }) => id === store.localConfigId)
    expect(saved?.title).toBe(expected)
    expect(messages).toEqual(['保存配置成功'])
  })
})

it('two that are saved at once get names of their own', async () => {
  storeKeyConfigs(store.getCurrentDevice().deviceType, { configs: [{ profile: 0, sonProfile: 0, configs: [] }] })
  // Both calls start before either has saved. Choosing the name and saving happen in one turn, so
  // the second call finds the title of the first; were only the saving in turn, both would be
  // called Twin.
  await Promise.all([handleSaveConfig(store, 'Twin', false), handleSaveConfig(store, 'Twin', false)])
  const titles = (await configs()).map(({ title }) => title)
  // Other rows may still be there from the cases above, so the list is not compared as a whole.
  expect(titles).toEqual(expect.arrayContaining(['Twin', 'Twin(2)']))
})

it('an Fn layer is saved with the system that it is for', async () => {
  device.KB改键设置.当前Fn系统 = 'mac'
  const layer = { profile: 0, sonProfile: 0, isFn: true, configs: [] }
  // The two layers differ in nothing but their system, and win comes first. Taking the first layer
  // that fits the profile would therefore save the wrong one.
  storeKeyConfigs(device.deviceType, { fnConfigs: (['win', 'mac'] as const).map(fnSys => ({ ...layer, fnSys })) })
  await handleSaveConfig(store, 'Fn', true)
  expect(await getIotDbConfigById(store.localConfigId!)).toMatchObject({ fn: true, fnSys: 'mac' })
})

it('a layer that was never read is not saved', async () => {
  // A layer chosen for sharing goes before the one in use. The cache has no profile 3, so reading
  // ends in a text instead of a configuration, and that text is what the user is told.
  store.layerToShare = 3
  await handleSaveConfig(store, 'A', false)
  expect(messages).toEqual(['设备尚未读取完成'])
})

/** Of the same model. */
const deviceType = { name: 'small' }

/**
 * Names its macro by an index alone and has no steps, so another keyboard could not tell what to
 * play.
 */
const untold = {
  type: 'ConfigMacro',
  original: A,
  index: 0,
  macro: [],
  macroType: 'on_off',
  repeatCount: 0,
  macroIndex: 3,
}

const macro = (original: number, steps: object[]) => ({
  ...combo(original, 0),
  type: 'ConfigMacro',
  macro: steps,
  macroType: 'repeat_times',
  repeatCount: 1,
})

const press = (value: number) => ({ type: 'keyboard', action: 'down', value })

describe('what keys press by themselves', () => {
  const [R, C, WIN, LAST] = [21, 6, 227, 231]
  // The modifier is given by its own key code, not as a bit mask. Codes are told in the order
  // skey, key, key2, without the zeros: chord(ENTER, WIN, R) gives 227 and 21.
  const chord = (original: number, skey: number, key = 0, key2 = 0) => ({ ...combo(original, key), skey, key2 })

  it('is told of the configurations of strangers alone', async () => {
    const way = [1, 2].map(dx => ({ type: 'mouse_move', dx, dy: 0 }))
    // Comes out as LAST, pointer, A. The press of 0 names no key, the pause and the release of W
    // press nothing, and the two moves in a row count as one.
    const steps = [
      press(0),
      press(LAST),
      { type: 'delay', value: 0.3 },
      { ...press(W), action: 'up' },
      ...way,
      press(A),
    ]
    const held = { ...macro(ENTER, []), macroType: 'touch_repeat', repeatCount: 65_535 }
    // A has two macros here, and the later one counts, so the W of the first is not told. The
    // plain replacement of W is not listed at all, while the held macro is, although it has no
    // steps.
    const config = { localId: 'own', value: [macro(A, [press(W)]), combo(W, A), macro(A, steps), held] }
    await storeConfig(config, 'own')
    // The same payload under another id. A configuration saved by this program has its localId as
    // the id of its row, so a differing id marks one that came from elsewhere.
    await storeConfig(config, 'foreign')
    expect(await foreignPressesIn(store, 'own')).toEqual([])
    expect(await foreignPressesIn(store, 'foreign')).toMatchObject([
      { key: { original: A }, codes: [LAST, 'pointer', A], playback: { mode: '循环次数', times: 1 } },
      { key: { original: ENTER }, codes: [], playback: { mode: '按下播放', times: 65_535 } },
    ])
  })

  it('is told of a macro too that no device could keep', () => {
    // Makes 200 steps, more than the writer would accept, since it refuses even 140 presses. They
    // are told nevertheless, one code for each press and without merging repeats.
    const taps = Array.from({ length: 100 }, () => [press(A), { ...press(A), action: 'up' }]).flat()
    const shared = pack(JSON.stringify({ localId: 'long', value: { macro: taps } }))
    expect(pressesOfMacro(shared)).toEqual(Array(100).fill(A))
    // There is a limit to what is unfolded: 5000 steps give an empty list rather than a part of
    // it.
    const endless = pack(JSON.stringify({ localId: 'endless', value: { macro: Array(5000).fill(press(A)) } }))
    expect(pressesOfMacro(endless)).toEqual([])
  })

  // For dynamic travel the four lists of actions are read in order: WIN and R from the first, C
  // from the second, nothing from the third, ENTER from the fourth. An action given as a number is
  // taken apart as well: 0x18000000 plus 21 shifted by 16 and 227 shifted by 8 is 0x1815E300, told
  // as WIN and R. A key that merely stands for another, or toggles itself, is not told.
  it.each<[string, object, number[]]>([
    [
      'dynamic travel',
      {
        value: [combo(ENTER, ENTER)],
        configValuesForAllSonProfiles: [[chord(ENTER, WIN, R)], [combo(ENTER, C)], [], [combo(ENTER, ENTER)]],
        magnetismModes: [mode(ENTER, { option: 'dks', dynamicTravel: 0.5, triggerModes: [1, 1, 1, 1] })],
      },
      [WIN, R, C, ENTER],
    ],
    [
      'a key that does something else when it is held',
      {
        configValuesForAllSonProfiles: [[combo(ENTER, WIN)], [combo(ENTER, ENTER)]],
        magnetismModes: [mode(ENTER, { option: 'mt' })],
      },
      [WIN, ENTER],
    ],
    [
      'a toggled key',
      { configValuesForAllSonProfiles: [[combo(ENTER, W)]], magnetismModes: [mode(ENTER, { option: 'tgl_dots' })] },
      [W],
    ],
    [
      'a key that toggles itself',
      { configValuesForAllSonProfiles: [[combo(ENTER, ENTER)]], magnetismModes: [mode(ENTER, { option: 'tgl_hold' })] },
      [],
    ],
    [
      'the same without magnets',
      { value: [{ type: 'ConfigMT', original: ENTER, index: 0, keyCode: ENTER, keyCode2: WIN, time: 200 }] },
      [WIN, ENTER],
    ],
    ['the same as a number', { deviceType, value: [combo(ENTER, 0x18000000 + (R << 16) + (WIN << 8))] }, [WIN, R]],
    ['the same on an Fn layer', { deviceType, fn: true, value: [{ ...combo(ENTER, 0x18151514) }] }, [R, R]],
    ['several keys at once', { value: [chord(ENTER, WIN, R)] }, [WIN, R]],
    [
      'such keys under another name',
      { value: [{ type: 'ConfigUnknown', original: ENTER, index: 0, value: [0, WIN, R, 0] }] },
      [WIN, R],
    ],
    [
      'rapid fire',
      { value: [{ type: 'ConfigFunction', original: ENTER, index: 0, key: '火力', value: [11, 240, 1, 255] }] },
      [KeyCode.Left],
    ],
    ['a key in the place of another', { value: [combo(ENTER, W)] }, []],
  ])('is told of %s', async (_, config, codes) => {
    await storeConfig(config)
    // No codes means that the key is missing from the list, not that it is listed with an empty
    // one, as a macro without steps is.
    expect((await foreignPressesIn(store, 'stored'))?.map(({ key, codes }) => [key.original, codes])).toEqual(
      codes.length ? [[ENTER, codes]] : [],
    )
  })
})

/**
 * Messages are recorded before the name is filled in, so the placeholder is part of the expected
 * text.
 */
const lacksKey = '此键盘没有“{name}”键，此配置未写入'

describe('applying a configuration', () => {
  it('sets every kind of key, and leaves the switches as they are', async () => {
    // The configuration below names another 轴体 for this key. Switches are a property of the
    // keyboard at hand, so this value has to survive the writing.
    magneticSettingOf(device, 'KeyA')!.轴体 = '磁玉'
    // An older pairing of two keys that both get another role below. It has to be gone afterwards,
    // or the keys would have two roles at once.
    device.磁轴.mdsKeys = [{ key1: 'KeyA', key2: 'KeyW' }]
    await storeConfig({
      value: [combo(ENTER, A, 1), combo(A, W)],
      configValuesForAllSonProfiles: [[combo(A, W), combo(CAPS, A)], [], [combo(A, CAPS)], []],
      magnetismModes: [
        mode(A, { option: 'dks', dynamicTravel: 0.5, triggerModes: [0b11100100, 0, 1], 轴体: '高特' }),
        mode(CAPS, { option: 'mt', mt_time: 0 }),
        mode(W, { option: 'snap', bindKeyOriginal: ENTER, fire: true, firePressTravel: 0.2 }),
        mode(ENTER, { option: 'snap', bindKeyOriginal: W, travel: 1.5 }),
        // A key that only keyboards know, an empty slot, and what a newer version may add.
        mode(0x0d020100, { travel: 1 }),
        // One that is a key on some keyboards, with what was left in its cell.
        mode(0x0d010000, { travel: 9 }),
        mode(0, {}),
        mode(W, { option: 'rocket' as 'normal' }),
      ],
    })
    expect(await writeConfig(store, 'stored')).toEqual({ errCode: 0, errMsg: '配置写入成功' })
    expect(takeEdits(device)).toEqual(['配置修改'])
    // A is an advanced key in this configuration, so its action moves to the magnetic setting and
    // only the entry for ENTER stays among the plain ones.
    expect(device.KB改键设置.所有改键信息[0].configs).toEqual([combo(ENTER, A, 1)])
    const none = [0, 0, 0, 0]
    // A trigger mode packs four stages of two bits, the lowest first: 0b11100100 gives 0, 1, 2, 3,
    // and 1 gives 1, 0, 0, 0. The fourth mode is missing and counts as zeros. Lists without an
    // action for A yield a combo with key 0, so that all four places are filled.
    expect(magneticSettingOf(device, 'KeyA')).toMatchObject({
      轴体: '磁玉',
      行程设置: {
        type: 'DKS',
        修改按键: [
          { 改键: combo(A, W), 动态行程: [0, 1, 2, 3] },
          { 改键: combo(A, 0), 动态行程: none },
          { 改键: combo(A, CAPS), 动态行程: [1, 0, 0, 0] },
          { 改键: combo(A, 0), 动态行程: none },
        ],
      },
    })
    // The first list holds the action for holding and the second the one for tapping, which is
    // empty here. A time of 0 is replaced by 200.
    expect(magneticSettingOf(device, 'CapsLock')?.行程设置).toEqual({
      type: 'MT',
      按住_改键: combo(CAPS, A),
      单击_改键: combo(CAPS, 0),
      按键时间: 200,
    })
    // W and ENTER name each other, yet one pair comes of it. The later entry for W with an unknown
    // option is passed over and does not undo the pairing.
    expect(device.磁轴).toMatchObject({ snapKeys: [{ key1: 'KeyW', key2: 'Enter' }], mdsKeys: [] })
    // The configuration gives ENTER nothing but a travel of 1.5; the other two values are filled
    // in.
    expect(magneticSettingOf(device, 'Enter')?.行程设置).toMatchObject({ 行程按下: 1.5, 行程抬起: 2.8, 死区: 0.3 })
    expect(magneticSettingOf(device, 'KeyW')).toMatchObject({ RT: true, rt按下: 0.2 })
  })

  it('releases what a macro leaves pressed', async () => {
    const [ALT, release] = [226, (value: number) => ({ ...press(value), action: 'up' })]
    const steps = [press(ALT), press(W), release(W), press(A), release(A), press(A)]
    await storeConfig({ value: [macro(CAPS, steps)] })
    expect(await writeConfig(store, 'stored')).toMatchObject({ errCode: 0 })
    const pause = { type: 'delay', value: 1 }
    // ALT is never released and A is pressed again after its release, so both are still down at
    // the end. They are released in the order in which they went down, with a pause after each; W
    // needs nothing.
    const released = [...steps, release(ALT), pause, release(A), pause]
    expect(device.KB改键设置.所有改键信息[0].configs).toMatchObject([{ original: CAPS, macro: released }])
  })

  it('takes what other programs and other keyboards have left in it', async () => {
    const volumeUp = 0x030000e9
    const travels = { travel: 3.8, liftTravel: 0, deadZoneTravel: 0.5, topDeadZoneTravel: null }
    // Both lists name a key twice, and the later entry wins. An index of null counts as 0, or the
    // two entries for CAPS would pass for different keys.
    await storeConfig({
      value: [
        combo(A, W),
        combo(W, volumeUp),
        combo(A, CAPS),
        { type: 'ConfigMouse', original: ENTER, index: 0, key: null },
      ],
      magnetismModes: [
        { ...mode(CAPS, { option: 'mt' }), mt_time: null, firePressTravel: null },
        { ...plain(CAPS, travels), index: null },
        plain(W),
      ],
      reportRate: null,
    })
    expect(await writeConfig(store, 'stored')).toMatchObject({ errCode: 0 })
    const [{ configs }] = device.KB改键设置.所有改键信息
    // The later action of A stands in the place of the earlier one, and a field that was null is
    // left out.
    expect(configs).toEqual([combo(A, CAPS), combo(W, volumeUp), { type: 'ConfigMouse', original: ENTER, index: 0 }])
    const travelOf = (code: string) => magneticSettingOf(device, code)?.行程设置
    // Travels within reach are fitted rather than refused: 3.8 comes down to 2.8 and a lift of 0
    // goes up to 0.1. The top dead zone was null and gets 0.3.
    expect(travelOf('CapsLock')).toEqual({ type: '行程设置', 死区: 0.5, 顶部死区: 0.3, 行程按下: 2.8, 行程抬起: 0.1 })
    expect(travelOf('KeyW')).toMatchObject({ 行程按下: 1, 行程抬起: 1.2 })
  })

  it('waits for the profile that was chosen last, and leaves the one before alone', async () => {
    const { KB改键设置: keys } = device
    const before = { profile: 0, sonProfile: 0, configs: [combo(A, CAPS)] }
    Object.assign(keys, { 当前按键层: 1, 所有改键信息: [before] })
    await storeConfig({ value: [combo(A, W)] })
    const written = writeConfig(store, 'stored')
    // Arrives after the writing has begun. Until then the record holds profile 0 alone, and a
    // writer that took the first layer it found would change that one.
    setTimeout(() => (keys.所有改键信息 = [{ profile: 1, sonProfile: 0, configs: [] }]), 0)
    expect(await written).toMatchObject({ errCode: 0 })
    expect([before.configs, keys.所有改键信息[0].configs]).toEqual([[combo(A, CAPS)], [combo(A, W)]])
  })

  it('waits for a device that is still being read, but not for ever', async () => {
    const { KB改键设置: keys } = device
    const layers = keys.所有改键信息
    keys.所有改键信息 = []
    await storeConfig({ value: [combo(A, W)] })
    const written = writeConfig(store, 'stored')
    setTimeout(() => (keys.所有改键信息 = layers), 0)
    expect(await written).toMatchObject({ errCode: 0 })
    expect(takeEdits(device)).toEqual(['配置修改'])

    keys.所有改键信息 = []
    // Stands for a wait that ran out, without spending the time. It holds for one call, so later
    // tests wait for real again.
    vi.mocked(until).mockResolvedValueOnce(false)
    await handleWriteConfig(store, 'stored')
    expect([messages, takeEdits(device)]).toEqual([['设备尚未读取完成'], []])
  })

  it('leaves a profile alone that is chosen after the click', async () => {
    const { KB改键设置: keys } = device
    const before = { profile: 0, sonProfile: 0, configs: [combo(A, CAPS)] }
    Object.assign(keys, { 当前按键层: 1, 所有改键信息: [before] })
    await storeConfig({ value: [combo(A, W)] })
    const written = handleWriteConfig(store, 'stored')
    // Runs before the handler gets past its first wait. Profile 0 has already been read, so a
    // handler that looked up the profile only after waiting would write to it without complaint.
    keys.当前按键层 = 0
    await written
    expect([before.configs, takeEdits(device)]).toEqual([[combo(A, CAPS)], []])
    expect(messages).toEqual(['板载配置已切换，此配置未写入'])
  })

  it('is for the device in view at the click, and for no other that is chosen meanwhile', async () => {
    const { device: other } = storeWithKeyboard()
    store.deviceDic['3096_other'] = other
    await storeConfig({ value: [combo(A, W)] })
    const written = handleWriteConfig(store, 'stored')
    // The device has to be fixed at the click: looked up later, it would be the other keyboard.
    // Neither of the two may be edited, and the user is told why.
    store.currentDeviceIdAddr = '3096_other'
    await written
    expect([takeEdits(device), takeEdits(other)]).toEqual([[], []])
    expect(messages).toEqual(['已选择其他设备，此配置未写入'])
  })

  it('writes an Fn layer at once, though a profile is still being read', async () => {
    const { KB改键设置: keys } = device
    // Profile 1 is missing from the record, which would make a plain layer wait. Fn layers are
    // kept in a list of their own and do not depend on it.
    Object.assign(keys, { 当前按键层: 1 })
    await storeConfig({ fn: true, value: [combo(A, W)] })
    expect(await writeConfig(store, 'stored')).toMatchObject({ errCode: 0 })
    expect([keys.显示按键层, keys.所有Fn改键信息[0].configs]).toEqual([0, [combo(A, W)]])
  })

  it('makes an Fn layer that the record lacks, once the others were read', async () => {
    const { KB改键设置: keys } = device
    const [other] = keys.所有Fn改键信息
    keys.所有Fn改键信息 = []
    await storeConfig({ fn: true, value: [combo(A, W)] })
    const written = writeConfig(store, 'stored')
    // An empty list means that nothing has been read yet. Once another layer is there, the absence
    // of profile 0 is certain, and the writer may add it after the one that was read.
    setTimeout(() => (keys.所有Fn改键信息 = [{ ...other, profile: 1 }]), 0)
    expect(await written).toMatchObject({ errCode: 0 })
    expect(device.KB改键设置.所有Fn改键信息.slice(1)).toMatchObject([
      { profile: 0, isFn: true, fnSys: 'win', configs: [combo(A, W)] },
    ])
    expect(takeEdits(device)).toEqual(['fn配置修改'])
  })

  // The number is the answer of writeConfig, the text what handleWriteConfig tells the user; 3 and
  // 4 share one text. Several rows put a sound entry beside the bad one, since a configuration is
  // applied as a whole or not at all.
  it.each<[string, unknown, number, string]>([
    ['is damaged', pack('{"value": [').subarray(0, 8), 4, '配置已损坏'],
    ['has lost its payload', new Uint8Array(), 3, '配置已损坏'],
    ['is far too large', pack(new Uint8Array(17 * 2 ** 20)), 4, '配置已损坏'],
    ['has more travels than any keyboard', { magnetismModes: Array(2000).fill({}) }, 4, '配置已损坏'],
    ['is a list', [], 4, '配置已损坏'],
    ['is a macro', { id: 'a', name: 'A', event: [] }, 4, '配置已损坏'],
    ['has an action of a newer version', { value: [combo(A, W), { ...combo(A, W), type: 'later' }] }, 4, '配置已损坏'],
    [
      'has a function of a newer version',
      { value: [{ ...combo(A, W), type: 'ConfigFunction', key: '后空翻' }] },
      4,
      '配置已损坏',
    ],
    ['has a macro that only its keyboard knows', { value: [untold] }, 4, '配置已损坏'],
    // Which macro that is, nobody has been shown.
    ...[
      { type: 'ConfigUnknown', value: [9, 0, 0, 0] },
      { type: 'ConfigFunction', key: '设备功能 9.0.0.0' },
      { type: 'ConfigMouse', value: [9, 0, 0, 0] },
      { type: 'ConfigGamepad', value: [9, 0, 0, 0] },
      { key: 0x09000000 },
    ].map((action): [string, unknown, number, string] => [
      `plays a macro of the keyboard as ${JSON.stringify(action)}`,
      { value: [{ ...combo(A, W), ...action }] },
      4,
      '配置已损坏',
    ]),
    ['has a macro too long for any device', { value: [macro(A, Array(140).fill(press(W)))] }, 4, '配置已损坏'],
    ['has endless pauses', { value: [macro(A, Array(2000).fill({ type: 'delay', value: 1 }))] }, 4, '配置已损坏'],
    ['has more in it than can be kept', { value: [{ ...combo(A, W), more: 'x'.repeat(1000) }] }, 4, '配置已损坏'],
    ['names endless keys', { value: Array.from({ length: 300 }, (_, i) => combo(A, W, i)) }, 4, '配置已损坏'],
    ['has no real travel', { magnetismModes: [plain(A, { travel: -1 })] }, 4, '配置已损坏'],
    ['has a travel that no key has', { magnetismModes: [plain(A, { liftTravel: 4.1 })] }, 4, '配置已损坏'],
    ['has a plain key without travels', { magnetismModes: [plain(W), plain(A, { travel: null })] }, 4, '配置已损坏'],
    ['has no trigger point', { magnetismModes: [mode(A, { option: 'dks' })] }, 4, '配置已损坏'],
    ['has an impossible modifier', { value: [{ ...combo(A, W), skey: 256 }] }, 4, '配置已损坏'],
    ['has an impossible key', { value: [combo(A, -1)] }, 4, '配置已损坏'],
    [
      'has an impossible last key',
      { configValuesForAllSonProfiles: [[{ ...combo(A, W), key2: 0.5 }]] },
      4,
      '配置已损坏',
    ],
    ['has an advanced key too many', { magnetismModes: [plain(A), mode(69, { option: 'mt' })] }, 8, lacksKey],
    ['is for keys that others have', { value: [combo(A, W), combo(69, W)] }, 8, lacksKey],
    ['is for Fn keys that others have', { fn: true, value: [combo(69, W)] }, 8, lacksKey],
    [
      'pairs a key with one that is not there',
      { magnetismModes: [mode(W, { option: 'snap', bindKeyOriginal: 69 })] },
      8,
      lacksKey,
    ],
    [
      'pairs a key with none',
      { magnetismModes: [plain(A), mode(W, { option: 'snap', bindKeyOriginal: 1 })] },
      7,
      '此配置不适用于当前设备',
    ],
  ])('that %s changes nothing', async (_, config, errCode, message) => {
    // The writer changes these records in place, so a copy is needed; a mere reference would equal
    // itself whatever had happened.
    const before = structuredClone([device.磁轴, device.KB改键设置, device.其他设置])
    await storeConfig(config)
    expect(await writeConfig(store, 'stored')).toMatchObject({ errCode })
    await handleWriteConfig(store, 'stored')
    // Exactly one message after two attempts: writeConfig answers its caller and leaves the
    // telling to handleWriteConfig.
    expect(messages).toEqual([message])
    expect([device.磁轴, device.KB改键设置, device.其他设置]).toEqual(before)
    expect(takeEdits(device)).toEqual([])
  })

  it('for a mouse is none for a keyboard', async () => {
    await storeConfig({}, 'mouse', 'config_mouse')
    expect(await writeConfig(store, 'mouse')).toMatchObject({ errCode: 2 })
  })

  it('that would take the left click from a mouse is refused', async () => {
    // The type is copied before it is changed, as other tests may share the object. The device
    // must be a mouse by now, or the row would be refused for its kind and not for the missing
    // left click.
    Object.assign(device, { deviceType: { ...device.deviceType, type: 'mouse' }, defaultMatrix: [1, 0, 240, 0] })
    const value = [{ type: 'forbidden', original: KeyCode.Left, index: 0 }]
    await storeConfig({ value }, 'dead', 'config_mouse')
    await handleWriteConfig(store, 'dead')
    expect(messages).toEqual(['至少保留一个鼠标左键功能再修改'])
    expect(takeEdits(device)).toEqual([])
  })
})
