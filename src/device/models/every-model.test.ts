/*
 * Checks the model files of the keyboards and mice in the full catalog, and then drives some of
 * them in simulation. Before the tests, the files are bundled and each catalog row is paired with
 * its model in known, which all tests share and none changes. The static checks go through faulty,
 * which lists names, so a failure shows at once which models are wrong. The tests with a device
 * connect a simulated one under real timers, then switch to fake timers and pass each command
 * through run.
 */
import { fileURLToPath } from 'node:url'
import { build, type Rolldown } from 'vite'
import { afterEach, beforeAll, expect, it, vi } from 'vitest'
import { deepEqual } from '@/common/deep-equal'
import { fullDeviceCatalog } from '@/device/catalog/full-catalog'
import { repeatedKeyboards, repetitions } from '@/device/catalog/repeated-keyboards'
import { matrixToConfigs, realKeysOf } from '@/device/codec/key-action-codec'
import { decodeLight, encodeLight, lightCodesOf } from '@/device/codec/light-codec'
import { decodeSideLight, encodeSideLight } from '@/device/codec/side-light-codec'
import type { DeviceCatalogEntry, LightLayout } from '@/device/core/catalog-types'
import type { DeviceModel } from '@/device/core/device-model'
import { DJ } from '@/device/core/device-state-model'
import type { KeyboardProtocol } from '@/device/core/device-protocol'
import { hidCodeMapHtmlCode, htmlCodeMapHIDCode } from '@/device/core/key-codes'
import type { KeyConfig, KeyIdentity } from '@/device/core/key-config'
import { connect, run } from '@/device/link/connected-device.test-support'
import { keyNameOf } from '@/keyboards/binding-text'
import { legendOf } from '@/keyboards/key-look'
import { typedKeyIn } from '@/keyboards/typed-key'
import { isBackslash } from '@/keys/layout/grid-key'
import { AppStore } from '@/store/app-store'
import { layoutOfKeyboard } from '@/store/keys/device-layout'
import { loadLayoutTable } from '@/spare/layout-tables'
import { drawnLayout, layoutNameOf } from '@/keys/layout/drawn-layouts'
import { layoutNames } from '@/spare/layout-names'
import { overlapsOf } from '@/keys/layout/layout.test-support'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { createDeviceObject } from './device-factory'
import type { loadModel } from './model-files'

/**
 * A row whose model could not be loaded stays in the list without one, and faulty then reports its
 * name whatever the check is.
 */
interface Known {
  entry: DeviceCatalogEntry
  model?: DeviceModel
}

/**
 * Boot loader rows are left out, as are types other than keyboard and mouse.
 */
const entries = fullDeviceCatalog.filter(({ type, isBoot }) => !isBoot && (type === 'keyboard' || type === 'mouse'))
const known: Known[] = []

/**
 * Resolves against this test's own place, so the directory from which the tests are started does
 * not matter.
 */
const source = (path: string) => fileURLToPath(new URL(path, import.meta.url))

/** All model files as one: the test runner would serve them one by one, which takes it many seconds. */
async function bundledModels(): Promise<{ loadModel: typeof loadModel }> {
  // The bundle stays in memory (write: false). Without code splitting, the model files that are
  // imported on demand land in the first output too; a module imported from a data URL could not
  // find separate chunks by relative paths.
  const { output } = (await build({
    configFile: false,
    logLevel: 'error',
    resolve: { alias: { '@': source('../..') } },
    build: { ssr: source('model-files.ts'), write: false, rolldownOptions: { output: { codeSplitting: false } } },
  })) as Rolldown.RolldownOutput
  // Encoding keeps characters such as # and % in the code from being read as parts of the URL.
  return import(`data:text/javascript,${encodeURIComponent(output[0].code)}`)
}

beforeAll(async () => {
  const models = await bundledModels()
  // Loaded one after another, so known keeps the order of the catalog.
  for (const entry of entries) known.push({ entry, model: await models.loadModel(entry.name) })
})

// Runs after a failed test too, so fake timers do not leak into the next one.
afterEach(() => void vi.useRealTimers())

/** The names of the models that a check finds fault with. */
const faulty = (check: (model: DeviceModel, entry: DeviceCatalogEntry) => boolean) =>
  known.filter(({ model, entry }) => !model || !check(model, entry)).map(({ entry }) => entry.name)

const realKeys = ({ defaultMatrix }: DeviceModel) => realKeysOf(defaultMatrix)

/**
 * A model may lack some Fn layers; those are dropped, so the length check sees just the layers
 * that exist.
 */
const layersOf = ({ defaultMatrix, defaultFnMatrix, defaultFnMacMatrix, defaultFnIosMatrix }: DeviceModel) =>
  [defaultMatrix, defaultFnMatrix, defaultFnMacMatrix, defaultFnIosMatrix].filter(layer => layer !== undefined)

it('has whole layers of bytes', () => {
  // A keyboard layer has 512 entries, a mouse layer 64 or 128. The mask lets only whole numbers
  // from 0 to 255 through: 256 & 255 is 0 and 1.5 & 255 is 1, so both differ from the entry and
  // fail.
  const isWhole = (layer: readonly number[], type: string) =>
    (type === 'keyboard' ? [512] : [64, 128]).includes(layer.length) && layer.every(byte => byte === (byte & 255))
  expect(faulty((model, { type }) => layersOf(model).every(layer => isWhole(layer, type)))).toEqual([])
})

it('tells each key from all others, so that each takes its own action back', () => {
  // Neither part has to be unique alone, only the pair. The space between them keeps 1 with 12
  // apart from 11 with 2.
  const nameOf = ({ original, index }: KeyIdentity) => `${original} ${index}`
  // A set drops repeated names, so it is smaller than the list as soon as two keys share a pair.
  expect(faulty(model => new Set(realKeys(model).map(nameOf)).size === realKeys(model).length)).toEqual([])
})

it('is drawn with its own keys, none over another', () => {
  // Asks for three things: something is drawn, each drawn key is among the model's keys, and no
  // two keys overlap. A model without any real keys is excused from the second, as there is
  // nothing to compare with.
  const isDrawn = (model: DeviceModel, entry: DeviceCatalogEntry) => {
    const drawing = layoutOfKeyboard(model.defaultMatrix, entry)
    const drawn = Object.keys(drawing.layout)
    const codes = realKeys(model).map(({ original, index }) => hidCodeMapHtmlCode(original, index))
    const isOwn = !codes.length || drawn.every(code => codes.includes(code))
    return drawn.length > 0 && isOwn && !overlapsOf(drawing).length
  }
  expect(faulty((model, entry) => entry.type === 'mouse' || isDrawn(model, entry))).toEqual([])
})

// Each row completes the title "offers ..." and holds one check on a model and its catalog row. A
// check passes when the row has nothing of the kind it looks at, such as no light layout.
it.each<[string, (model: DeviceModel, entry: DeviceCatalogEntry) => boolean]>([
  [
    'its own picture, where there is one',
    ({ defaultMatrix }, entry) => {
      // Where no picture belongs to the layout name, the check passes. Otherwise the widths are
      // compared, which tells whether layoutOfKeyboard took that picture or another one.
      const own = drawnLayout(layoutNameOf(entry.keyLayout))
      return !own || layoutOfKeyboard(defaultMatrix, entry).width === own.width
    },
  ],
  [
    'each key that its row in the catalog names',
    ({ defaultMatrix }, entry) => {
      // An ISO keyboard has to offer both of these codes, in addition to the keys that its row
      // lists.
      const { furtherKeyCodes = [], outerKeyCodes = [], isIso } = entry.other ?? {}
      const iso = isIso ? ['R_IntlBackslash', 'IntlBackslash'] : []
      const { layout } = layoutOfKeyboard(defaultMatrix, entry)
      return [...furtherKeyCodes, ...outerKeyCodes, ...iso].every(code => code in layout)
    },
  ],
  [
    'British signs where its name says so',
    (_, { name, other }) => !/_uk(_|$)/.test(name) || other?.keyboardLanguageType === 'englishUK',
  ],
  [
    'the end of a pair when one of its keys is remapped, where pairs are key actions',
    ({ family }, { other }) => (family === 'Yc3123KeyboardProtocol') === (other?.isYC3123 ?? false),
  ],
  [
    'only Fn layers that it has',
    ({ defaultFnMacMatrix: mac, defaultFnIosMatrix: ios }, { fnSysLayer = {} }) =>
      (!fnSysLayer.mac || mac !== undefined) && (!fnSysLayer.ios || ios !== undefined),
  ],
  [
    'all speeds of its light',
    (model, { lightLayout }) =>
      (lightLayout?.types ?? []).every(({ maxSpeed }) => [undefined, lightCodesOf(model).MAXSPEED].includes(maxSpeed)),
  ],
  [
    'colours that it tells again as they were set',
    (model, { lightLayout }) =>
      (lightLayout?.types ?? []).every(({ type }) => {
        // Pure green goes through encoding and back. With dazzle off the colour itself has to
        // survive, and a mix-up of the colour bytes would show, since just the middle one is set.
        // LightUserPicture is exempt below.
        const light = { type, option: 0, bright: 3, speed: 2, rgb: 0x00ff00, dazzle: false }
        const codes = lightCodesOf(model)
        return (
          type === 'LightUserPicture' ||
          decodeLight(encodeLight(light, [type], codes), [type], codes)?.rgb === light.rgb
        )
      }),
  ],
  [
    'single colours for a side light that shows them',
    (model, { sideLightLayout }) =>
      (sideLightLayout?.types ?? []).every(({ type, rgb }) => {
        // Here the whole light has to come back, not just its colour, but only for modes that are
        // marked with rgb.
        const light = { type, option: 0, bright: 3, speed: 2, rgb: 0x00ff00, dazzle: false }
        return !rgb || deepEqual(decodeSideLight(Uint8Array.from(encodeSideLight(light, model)), model), light)
      }),
  ],
  [
    'animated lights where it plays them, and as many pictures as it keeps',
    ({ family }, { type, lightLayout }) => {
      // These three families are held to one picture and no LightUserColor; the others to five
      // pictures and LightUserColor. For a family outside the list, isYc500 is false, so
      // !mode('LightUserColor') must be false as well, which means that the mode exists.
      const isYc500 = ['CommonKbYcBase', 'CommonKbYc500', 'Yc3121Hall8kKeyboardProtocol'].includes(family)
      // The inner type is the name of a light mode and hides the outer one, which is the type of
      // the device.
      const mode = (name: string) => lightLayout?.types.find(({ type }) => type === name)
      // Without a LightUserPicture mode the length is undefined, which equals neither number, so
      // the check fails.
      const isRight = mode('LightUserPicture')?.options?.length === (isYc500 ? 1 : 5)
      return type === 'mouse' || !lightLayout || (isRight && isYc500 === !mode('LightUserColor'))
    },
  ],
  [
    'no side light that it lacks',
    ({ sideLightModes }, { sideLightLayout }) =>
      !sideLightModes || (sideLightLayout?.types ?? []).every(({ type }) => sideLightModes.includes(type)),
  ],
])('offers %s', (_, isRight) => expect(faulty(isRight)).toEqual([]))

it('calls the backslash key in texts as its drawing does', () => {
  const isCalledSo = ({ defaultMatrix }: DeviceModel, entry: DeviceCatalogEntry) => {
    // Each entry gets a store of its own with this one device in it, so nothing carries over from
    // the keyboard before.
    const store = new AppStore()
    const device = new DJ({ isOnline: true, name: entry.name, deviceType: entry as DJ['deviceType'] })
    store.deviceDic = { device: Object.assign(device, { defaultMatrix }) }
    store.inView.followWithPages()
    // Keys other than the backslash ones pass unseen. For those, the sign on the drawn key must
    // equal the name that texts use.
    return Object.entries(layoutOfKeyboard(defaultMatrix, entry).layout).every(
      ([code, key]) =>
        !isBackslash(code) || legendOf(code, key, store.keyboardLanguage, false) === keyNameOf(store, code),
    )
  }
  expect(faulty((model, entry) => entry.type === 'mouse' || isCalledSo(model, entry))).toEqual([])
})

it('has its typed keys where they are drawn, and types none that it lacks', () => {
  /** What browsers call a key, by its usage; of some keys they hear nothing. */
  const typedAs = (code: string) => {
    // Usages 49 and 50 both reach a browser as Backslash, so 50 is turned into 49 before it is
    // translated back into a code.
    const usage = htmlCodeMapHIDCode(code)!
    return hidCodeMapHtmlCode(usage === 50 ? 49 : usage)!
  }
  // Tries each key that is drawn or stands in the matrix, by the code that a browser would report.
  // A key found for it must be drawn and must type that very code; finding none is right only if
  // no drawn key types it.
  const isFound = ({ defaultMatrix }: DeviceModel, entry: DeviceCatalogEntry) => {
    const drawing = layoutOfKeyboard(defaultMatrix, entry)
    const drawn = Object.keys(drawing.layout)
    // Usages without a code yield an empty list, which flatMap drops, so typedAs below never gets
    // undefined.
    const inTables = realKeysOf(defaultMatrix).flatMap(({ original }) => hidCodeMapHtmlCode(original) ?? [])
    const isDrawn = (typed: string) => drawn.some(code => typedAs(code) === typed)
    return [...drawn, ...inTables].map(typedAs).every(typed => {
      const found = typedKeyIn(drawing, typed)
      // Several drawn keys may type the same code, so the test asks for one that matches and not
      // for a certain one.
      return found ? drawn.includes(found) && typedAs(found) === typed : !isDrawn(typed)
    })
  }
  expect(faulty((model, entry) => entry.type === 'mouse' || isFound(model, entry))).toEqual([])
})

it('gives each layout table its keys, and a table to each name', async () => {
  // Gives loadLayoutTable the matrix of a model by its name, from the models already loaded;
  // undefined for a name that is not among them.
  const matrixOf = async (name: string) => known.find(({ entry }) => entry.name === name)?.model?.defaultMatrix
  // Array.from with an async function starts all the loads at once and gives a list of promises,
  // which are awaited together further down.
  const tables = Array.from(layoutNames, async name => {
    const table = await loadLayoutTable(`keyboard_${name}_keymappings_ui_info`, matrixOf)
    // A good table yields [], which flat() removes, and a bad one its name. Bad means missing,
    // with 16 keys or fewer, or with keys that overlap.
    return table && Object.keys(table.layout).length > 16 && !overlapsOf(table).length ? [] : name
  })
  // Guards against an empty or shortened list of names, with which the next check would pass for
  // want of tables. The number has to change along with the list.
  expect(tables).toHaveLength(371)
  expect((await Promise.all(tables)).flat()).toEqual([])
})

it('has a class that drives it', async () => {
  // One simulated magnetic keyboard lends its connection to all families, as their objects are
  // only made here and not asked anything.
  const { entry } = known.find(({ model }) => model?.family === 'MagneticKeyboardProtocol')!
  const descriptor = await connect((await simulateModel(entry.name, noFlash))!, entry.id)
  const hasClass = async (other: DeviceCatalogEntry) => {
    // The other model's row is laid over the borrowed descriptor, so the factory picks that
    // model's class while the connection fields remain.
    const dev = await createDeviceObject({ ...descriptor, ...other, isBoot: false })
    dev?.destory()
    return dev !== undefined
  }
  // A Map keeps the last row for each key, so one model stands for its whole family.
  const families = new Map(known.map(({ entry: other, model }) => [model?.family, other]))
  const missing = []
  for (const [family, other] of families) if (!(await hasClass(other))) missing.push(family)
  expect(missing).toEqual([])
})

it('shines in every light that it offers', { timeout: 60_000 }, async () => {
  const namesIn = (layout?: LightLayout) => (layout?.types ?? []).map(({ type }) => type)
  const keyboards = known.filter(({ entry }) => entry.type === 'keyboard')
  const offers = keyboards.map(({ entry, model }) => {
    const [main, side] = [namesIn(entry.lightLayout), namesIn(entry.sideLightLayout)]
    // Keyboards with the same family, the same lights and the same side light modes share a key,
    // and the Map below keeps one of each group. This spares simulating every keyboard.
    return { entry, main, side, key: `${model?.family} ${main} ${model?.sideLightModes} ${side}` }
  })
  const dark: string[] = []
  for (const { entry, main, side } of new Map(offers.map(offer => [offer.key, offer])).values()) {
    // The round before left fake timers on, and waits while loading and connecting would stand
    // still under them.
    vi.useRealTimers()
    const device = (await simulateModel(entry.name, noFlash))!
    const dev = (await createDeviceObject(await connect(device, entry.id))) as KeyboardProtocol
    vi.useFakeTimers()
    const light = (type: string) => ({ type, option: 0, bright: 3, speed: 2, rgb: 0x00ff00, dazzle: false })
    for (const type of main) {
      await run(dev.setLightSetting(light(type)))
      // Reading back nothing counts as dark too, since undefined differs from the type that was
      // set.
      if ((await run(dev.getLightSetting()))?.type !== type) dark.push(`${entry.name}: ${type}`)
    }
    for (const type of side) {
      await run(dev.setSideLightSetting(light(type)))
      if ((await run(dev.getSideLightSetting()))?.type !== type) dark.push(`${entry.name}, side light: ${type}`)
    }
    dev.destory()
  }
  expect(dark).toEqual([])
})

/**
 * Switches a key off, which differs from its factory action and so must show up when the keys are
 * read.
 */
const off = ({ original, index }: KeyIdentity): KeyConfig => ({ type: 'forbidden', original, index })
/**
 * Sets the key to its own original code in all three key fields, which the device object has to
 * recognise as the factory action.
 */
const restored = ({ original, index }: KeyIdentity): KeyConfig => ({
  type: 'combo',
  original,
  index,
  key: original,
  key2: original,
  skey: original,
})

it.each([
  ['kv5088_qj004_qv227_1m_8k', 'its knob'],
  ['kv5088_qj003_qv396_us_qv397_1m_8k', 'two space bars'],
  ['yc3121_qj004_qv465_e_uk_kv1049es_1m_1k', 'an ISO Enter'],
  ['yc3121_qv544_soc', 'one function on two keys'],
  ['yzw_qv196_qv197_soc', 'layers that are written as a whole'],
])('restores every key of %s, with %s, to its factory action', async name => {
  // The second part of each row above only completes the title; the model is found by name alone.
  const { entry, model } = known.find(other => other.entry.name === name)!
  const dev = (await createDeviceObject(
    await connect((await simulateModel(name, noFlash))!, entry.id),
  )) as KeyboardProtocol
  vi.useFakeTimers()
  const keys = realKeys(model!)
  // All keys are switched off in a single write, so that each of them has something to be restored
  // from.
  expect(await run(dev.setKeyConfig(keys.map(off), 0, 0))).toBe(true)
  // Each key that was switched off has to be listed, none lost and none twice.
  expect(await run(dev.getKeyConfig(0, 0))).toHaveLength(keys.length)
  // Restored one by one and in turn, so each write has to leave the keys restored before it as
  // they are.
  for (const key of keys) await run(dev.setKeyConfigSimple(restored(key), 0))
  // Reading lists only keys that differ from the factory state, so an empty list means that all
  // are back.
  expect(await run(dev.getKeyConfig(0, 0))).toEqual([])
  dev.destory()
})

it.each([
  ['kv5088_qj004_qv227_1m_8k', 'functions in places without a key'],
  ['kv5008_qv515_8k_1k_002', 'keys that are marked as themselves'],
])('keeps the Fn layer of %s, with %s, when all of it is written', async name => {
  const device = (await simulateModel(name, noFlash)) as SimulatedMagneticKeyboard
  const dev = (await createDeviceObject(await connect(device, device.identity.id))) as KeyboardProtocol
  vi.useFakeTimers()
  // A copy, because the live layers would equal themselves even after a write had changed them in
  // place.
  const before = structuredClone(device.state.fnLayers)
  // Translates the factory Fn layer into key settings. Writing them all back must give the same
  // bytes, so whatever this translation loses shows up as a difference in the device's state.
  const configs = matrixToConfigs(dev.defaultMatrix, dev.fnMatrixOf('win'))
  expect(await run(dev.setFnKeyConfig(configs, 0, 'win'))).toBe(true)
  expect(device.state.fnLayers).toEqual(before)
  dev.destory()
})

it('repeats in its file the model that it repeats in the catalog', () => {
  const modelOf = (name: string) => known.find(({ entry }) => entry.name === name)?.model
  // Turns the table, which lists the repeating rows under the model they are like, into pairs of a
  // name and the name it repeats.
  const repeated = Object.entries(repetitions).flatMap(([like, rows]) => rows.map(([, name]) => [name, like]))
  expect(repeated.filter(([name, like]) => !deepEqual(modelOf(name), modelOf(like)))).toEqual([])
})

it('keeps the keys of every keyboard that repeats another one', { timeout: 60_000 }, async () => {
  const silent = []
  for (const { id, name } of repeatedKeyboards(fullDeviceCatalog)) {
    vi.useRealTimers()
    const dev = (await createDeviceObject(await connect((await simulateModel(name, noFlash))!, id))) as KeyboardProtocol
    vi.useFakeTimers()
    // The model's first real key stands for the rest: it is switched off, and the device must then
    // report exactly this one key as changed.
    const key = off(realKeys(known.find(({ entry }) => entry.name === name)!.model!)[0])
    const isWritten = await run(dev.setKeyConfig([key], 0, 0))
    const read = await run(dev.getKeyConfig(0, 0))
    // A refused write, a missing answer, further changed keys and a wrong key all count as
    // failure.
    if (!isWritten || read?.length !== 1 || read[0].original !== key.original) silent.push(name)
    dev.destory()
  }
  expect(silent).toEqual([])
})

it.each([
  ['kv5088_qj001_qv645_1m_8k', 'hundredths'],
  ['kv5088_qj021_qv122_8k_0001', 'steps of 0.005 mm'],
  ['yc500_qv192_soc', 'tenths'],
])('%s, which keeps travels in %s, begins with the usual ones', async name => {
  const device = (await simulateModel(name, noFlash))!
  const dev = (await createDeviceObject(await connect(device, device.identity.id))) as KeyboardProtocol
  vi.useFakeTimers()
  await run(dev.getPrecisionEnum())
  const [mode] = (await run(dev.getMultiMagnetismInfo()))!
  // The object gives millimetres whatever unit the device keeps: a travel of 2 is 200 hundredths,
  // 400 steps of 0.005 or 20 tenths.
  expect(mode).toMatchObject({ travel: 2, liftTravel: 2.8, deadZoneTravel: 0.3 })
  // The top dead zone may be absent; where it is given, it has to be 0.3 as well.
  expect(mode.topDeadZoneTravel ?? 0.3).toBe(0.3)
  dev.destory()
})

it('refuses to blank the keyboard whose keys are unknown', async () => {
  const name = 'kv5088_qv193_8k'
  const device = (await simulateModel(name, noFlash))!
  const dev = (await createDeviceObject(await connect(device, device.identity.id))) as KeyboardProtocol
  vi.useFakeTimers()
  // Empties the log after connecting, so that anything found in it later was sent by the two
  // writes below.
  device.log.length = 0
  expect(await run(dev.setKeyConfig([], 0, 0))).toBe(false)
  expect(await run(dev.setFnKeyConfig([], 0, 'win'))).toBe(false)
  // Returning false is not enough: the refusal must come before any command reaches the device.
  expect(device.log).toEqual([])
  dev.destory()
})
