/*
 * Builds a table of user edits for the device in view, each an action on the shared store or
 * record plus a pattern of the memory places it names. Small builders make the patterns and wrap
 * the actions in selecting keys, turning on the Fn layer or picking a button. editsHere joins the
 * tables that suit the device, reading their conditions when it is called, so a device must be in
 * view by then. The actions run later, on the state of that moment. Entries can lean on earlier
 * ones: those about profile 1 follow the one that switches to it.
 */
import { isSameKey, type KeyConfig, type KeyIdentity } from '@/device/core/key-config'
import { KeyCode } from '@/device/core/special-key-code'
import { createState_高级键_动态键程 } from '@/store/keys/advanced-key-states'
import {
  同步到设备_高级键_dks_组合键,
  同步到设备_高级键_按住单击,
  同步到设备_高级键_长按连点_TGL,
} from '@/store/keys/advanced-keys'
import { fnSystemsOf, setFnSystem } from '@/store/keys/fn-systems'
import { comboFrom, identityOf } from '@/store/keys/key-layers'
import { type PairKind, 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import { hasPresetModes } from '@/store/keys/preset-travels'
import { Fn层设置_清空功能, 恢复按键_Fn层设置页, 恢复按键_键盘设置页, 禁用按键, 设置改键 } from '@/store/keys/remap'
import { 设置RTStab } from '@/store/keys/rt-stability'
import { selectAll, 取消选择 } from '@/store/keys/selection'
import { 保存轴体设置 } from '@/store/keys/switch-choice'
import { shouldSwitchBeDisplayed, supportedSwitchTypes } from '@/store/keys/switch-types'
import {
  isSupportTopDeadZone,
  设置RT,
  设置rt按下,
  设置抬起,
  设置按下,
  设置死区,
  设置顶部死区,
} from '@/store/keys/travel'
import { getWASDSwap, setWASDSwap } from '@/store/keys/wasd-swap'
import { changeMode, chooseMode, modesOf, switchLight } from '@/store/lights/light-modes'
import { getMaxCustomizationLayer, writeSelectedCustomizationLayer } from '@/store/lights/light-writes'
import { resetLevels, selectLevel, setLevelColour, setLevelValue, switchLevel } from '@/store/mouse/dpi-levels'
import { canTurnSensor, hasKillMode, hasMotionSync } from '@/store/mouse/sensor-options'
import { selectButton, 恢复改键_鼠标, 设置改键_鼠标, type 鼠标改键类型 } from '@/store/mouse/mouse-remap'
import { canEditTables, saveTable } from '@/store/mouse/recoil-editor'
import { select } from '@/store/store.test-support'
import { configOfLayer, saveConfig } from '@/store/works/configurations'
import { handleWriteConfig } from '@/store/works/config-writer'
import { record, store } from './sessions.test-support'

/** What a user does, and the places in the device's memory that it names: see `memoryOf`. */
export interface Edit {
  /**
   * Applying a configuration returns a promise here, so a caller has to await the result before it
   * looks at the device. The edits made through ofKeys return nothing.
   */
  act(): unknown
  named: RegExp
}

/**
 * Keyed by a description of the edit. The tables are merged by spreading, so two entries with the
 * same description would leave just the later one.
 */
type Edits = Record<string, Edit>

/**
 * The group keeps alternatives inside the anchors: 'rate|level' has to match a whole place, not a
 * place that starts with the one or ends with the other.
 */
const edit = (places: string, act: () => unknown): Edit => ({ named: new RegExp(`^(${places})$`), act })

/** An edit of the selected keys, or of all, in some tables of the keyboard. */
const ofKeys = (codes: string, tables: string, act: () => unknown): Edit =>
  edit(`(${tables}) (${codes === 'all' ? '\\S+' : codes.replaceAll(' ', '|')})`, () => {
    // For 'KeyO KeyP' and the table 触发行程 the pattern is ^((触发行程) (KeyO|KeyP))$, which takes "触发行程
    // KeyO" and not "触发行程 KeyQ". For 'all' the key part becomes \S+, any name without a space.
    if (codes === 'all') selectAll(store)
    else select(store, ...codes.split(' '))
    // Runs between selecting and deselecting and is not awaited, so the action must do its work on
    // the selection synchronously.
    act()
    取消选择(store)
  })

/**
 * The source of the old pattern brings its own ^ and $ along. Nested in the new group they still
 * hold, as they match positions and not characters.
 */
const withMore = ({ named, act }: Edit, places: string): Edit => edit(`${named.source}|${places}`, act)

/**
 * Wraps the whole edit, so that selecting the keys, changing them and deselecting them happen
 * while the store is on the Fn layer. The pattern stays as it was, which is why the callers name
 * the table Fn00 themselves.
 */
const onFnLayer = ({ named, act }: Edit): Edit => ({
  named,
  act() {
    store.isFnLayer = true
    act()
    store.isFnLayer = false
  },
})

/**
 * The keys to press go through the store, since 设置改键 gets no list of its own. Two codes, as in
 * remap('ControlLeft', 'KeyC'), make a combination.
 */
const remap = (...to: string[]) => {
  store.改键_组合键列表_全局 = to
  设置改键(store)
}

/**
 * Leaves a macro chosen in the store, one press and one release of KeyQ, but gives it to no key.
 * The caller assigns it afterwards with the kind 宏设置.
 */
const pickMacro = () => {
  const event = [true, false].map(isDown => ({ type: 'keyboard' as const, keyCode: 'KeyQ', isDown }))
  store.currentSelectedMacro_键盘设置_宏设置 = { id: 'm', name: 'M', delay: 1, loopTime: 1, type: '循环次数', event }
}

/**
 * Shared by the plain and the magnetic keyboards, whose tables expect different places to change
 * for the same action.
 */
const holdOrTap = () => {
  store.state_高级键_按住单击 = { 按住组合键: ['ShiftLeft'], 单击组合键: [], 按键时间: 300 }
  同步到设备_高级键_按住单击(store)
}

/**
 * Names both keys in the store itself, so the selection that ofKeys makes serves the pattern and
 * not the choice of the pair. Without a kind, the callee's default applies.
 */
const pair = (one: string, other: string, kind?: PairKind) => {
  store.state_高级键_SnapKey = { 按键1: one, 按键2: other, 选中类型: '按键1' }
  同步到设备_高级键_SnapKey(store, kind)
}

/** Applies a configuration that has the profile as it is, but for one key. */
async function applyWith(key: KeyIdentity): Promise<void> {
  // What comes back is either a configuration or a text, and the text becomes the message of the
  // error. Going on with it would fail later and less clearly.
  const config = await configOfLayer(store, record(), false, store.板载)
  if (typeof config !== 'object') throw new Error(config)
  // Drops what the list had for this key before adding the new entry, so that the key is in it
  // once and not with two functions.
  const withKey = (configs: KeyConfig[]) => [
    ...configs.filter(other => !isSameKey(other, key)),
    comboFrom(key, ['KeyB']),
  ]
  config.value = withKey(config.value)
  // The first of the sub-profiles has to carry the same list as the configuration itself, or the
  // two would disagree about the key. The others keep theirs.
  config.configValuesForAllSonProfiles = config.configValuesForAllSonProfiles.with(0, config.value)
  // Saving comes first because the writer is given just the local id and has to find the
  // configuration by it.
  await saveConfig(store, config)
  await handleWriteConfig(store, config.localId)
}

/** All that a profile says of a key but the switch that is in it. */
const everything = '(?!Fn|轴体类型|picture)\\S+'
const travel = () => 设置按下(store, 1.2)
const restore = () => 恢复按键_键盘设置页(store)

/**
 * Spread into the key edits just when the keyboard has Fn systems; otherwise the length is 0, and
 * spreading 0 adds nothing. KeyE is remapped in the first entry and restored in the second, so in
 * this order the restore has something to undo.
 */
const fnEdits = (): Edits => ({
  'a key with Fn': onFnLayer(ofKeys('KeyE', 'Fn00', () => remap('KeyB'))),
  'a restored key with Fn': onFnLayer(ofKeys('KeyE', 'Fn00', () => 恢复按键_Fn层设置页(store))),
  'another key with Fn': onFnLayer(ofKeys('KeyR', 'Fn00', () => remap('KeyB'))),
  'a key that does nothing with Fn': onFnLayer(ofKeys('KeyR', 'Fn00', () => Fn层设置_清空功能(store))),
})

/**
 * The two restoring entries take KeyE, KeyR and KeyT, which entries above them remap. Their
 * pattern is wider than "action", since a restore may touch other tables of the key too, but its
 * lookahead rules out places that begin with Fn, 轴体类型 or picture.
 */
const keyEdits = (): Edits => ({
  'a key that does what another does': ofKeys('KeyE', 'action', () => remap('KeyB')),
  'keys that a key presses together': ofKeys('KeyR', 'action', () => remap('ControlLeft', 'KeyC')),
  'a function of a key': ofKeys('KeyT', 'action', () => {
    store.改键_选中的特殊按键 = '亮度加'
    设置改键(store, '功能键')
  }),
  'a click of a key': ofKeys('KeyY', 'action', () => {
    store.改键_选中的鼠标按键 = KeyCode.Right
    设置改键(store, '鼠标按键')
  }),
  'a macro': withMore(
    ofKeys('KeyU', 'action', () => {
      // The macro has to be chosen in the store before the key gets it. The edit also names a
      // macro place with a single digit, because the events are stored apart from the key.
      pickMacro()
      设置改键(store, '宏设置')
    }),
    'macro \\d',
  ),
  'a disabled key': ofKeys('KeyI', 'action', () => 禁用按键(store)),
  ...(fnSystemsOf(store).length && fnEdits()),
  'a restored key': ofKeys('KeyE', everything, restore),
  'restored keys': ofKeys('KeyR KeyT', everything, restore),
  'a configuration': edit('action KeyF', () => applyWith(identityOf('KeyF')!)),
})

/**
 * For keyboards without magnetic switches, where hold/tap and pairs are expected to change nothing
 * but the action of a key. Restoring KeyA names KeyD as well, as the pair ends for both.
 */
const plainKeyEdits = (): Edits => ({
  'hold/tap': ofKeys('KeyL', 'action', holdOrTap),
  'a pair': ofKeys('KeyA KeyD', 'action', () => pair('KeyA', 'KeyD')),
  'another kind of pair': ofKeys('KeyW KeyS', 'action', () => pair('KeyW', 'KeyS', 'MDS')),
  'a restored key of a pair': withMore(ofKeys('KeyA', 'action', restore), 'action KeyD'),
})

/**
 * For magnetic keyboards. The keys are grouped by one, two, three and five. In the patterns RT..行程
 * stands for names with any two characters in the middle, and entries that depend on the model are
 * spread in only where the store says that it supports them.
 */
const travelEdits = (): Edits => ({
  'a travel of three keys': ofKeys('KeyW KeyA KeyS', '触发行程', travel),
  'a travel of two keys': ofKeys('KeyO KeyP', '触发行程', travel),
  'a travel of one key': ofKeys('KeyQ', '触发行程', travel),
  'a travel of five keys': ofKeys('KeyW KeyA KeyS KeyD KeyR', '触发行程', () => 设置按下(store, 1.4)),
  'a release of two keys': ofKeys('KeyO KeyP', '抬起行程', () => 设置抬起(store, 1.6)),
  'a dead zone of two keys': ofKeys('KeyO KeyP', '死区', () => 设置死区(store, 0.5)),
  ...(isSupportTopDeadZone(store) && {
    'a top dead zone of two keys': ofKeys('KeyO KeyP', '顶部死区', () => 设置顶部死区(store, 0.5)),
  }),
  'rapid trigger of two keys': ofKeys('KeyO KeyP', '按键模式|RT..行程', () => 设置RT(store, true)),
  'a distance of rapid trigger': ofKeys('KeyO KeyP', 'RT..行程', () => 设置rt按下(store, 0.4)),
  'rapid trigger of a key turned off': ofKeys('KeyO', '按键模式|RT..行程', () => 设置RT(store, false)),
  'rapid trigger of two keys, one of them hold/tap': ofKeys('KeyQ KeyZ', '按键模式|RT..行程', () =>
    设置RT(store, true),
  ),
  ...(shouldSwitchBeDisplayed(store) && {
    'the switch of two keys': ofKeys('KeyO KeyP', '轴体类型', () => {
      // Saving applies the type that the store has as chosen, so the choice comes first. The last
      // supported type is taken.
      store.轴体设置_当前选中轴体 = supportedSwitchTypes(store).at(-1)
      保存轴体设置(store)
    }),
  }),
  'hold/tap': ofKeys('KeyL', 'action1?|按键模式|MT的长按时间', holdOrTap),
  'a toggle': ofKeys('Semicolon', 'action|按键模式', () => {
    store.state_高级键_切换开关 = { 类型: '长按', 组合键: ['KeyB'] }
    同步到设备_高级键_长按连点_TGL(store)
  }),
  'a dynamic keystroke': ofKeys('Comma', 'action\\d?|按键模式|动态键程的起始行程|所有按键动态键程可选标志', () => {
    // Starts from the default page and overrides three parts of it. Of the four combinations the
    // first two have a key, and the other two stay empty.
    const page = { ...createState_高级键_动态键程(), array_组合键: [['KeyB'], ['KeyC'], [], []], 触发行程: 0.9 }
    page.array_动态行程[1] = [0, 1, 2, 3]
    store.state_高级键_动态键程 = page
    同步到设备_高级键_dks_组合键(store)
  }),
  'a pair': ofKeys('KeyA KeyD', '按键模式|Snap对号', () => pair('KeyA', 'KeyD')),
  'a restored key of a pair': withMore(ofKeys('KeyA', everything, restore), '(按键模式|Snap对号) KeyD'),
  'a restored hold/tap': ofKeys('KeyL', everything, restore),
  ...(hasPresetModes(store) && {
    'a preset of travels': edit('SET_MAGNETISM_MODE 1', () => (record().磁轴.磁轴键盘模式 = 'gaming')),
  }),
})

/**
 * Listed after the edits of single keys, because restoring the whole keyboard would take away what
 * those have set.
 */
const editsOfAllKeys = (): Edits => ({
  'a travel of all keys': ofKeys('all', '触发行程', () => 设置按下(store, 1.7)),
  'all keys restored': ofKeys('all', everything, restore),
})

/**
 * Most entries assign to the record or the store directly. Yes-or-no settings are inverted instead
 * of set, so that they change whatever they were before. After 'another profile' the entries
 * belong to profile 1 and replace the pattern from ofKeys by one that ends in "on profile 1".
 */
const keyboardSettingEdits = (): Edits => ({
  'the report rate': edit('SET_REPORT_RATE 2', () => (record().其他设置.reportRate = 500)),
  'the time until it sleeps': edit('SET_SLEEPTIME 1[01]', () => (record().其他设置.sleepTime.time_24 = 300)),
  'the debounce time': edit('SET_DEBOUNCE 1', () => (record().其他设置.debounce = 5)),
  'following the system': edit('SET_AUTO_OS 1', () => (record().其他设置.autoOsen = true)),
  'the colour of its keys': edit('SET_SKU 1', () => (record().sku.skuValue = 2)),
  'the guard against slips': edit('SET_KBOPTION 3', () => (record().磁轴.防误触模式 = !record().磁轴.防误触模式)),
  'the stability of rapid trigger': edit('SET_KBOPTION 4', () => 设置RTStab(store, 75)),
  'W, A, S and D as arrows': edit('SET_KBOPTION 5', () => setWASDSwap(store, !getWASDSwap(store))),
  'the system of its Fn layer': edit('SET_KBOPTION 1', () => setFnSystem(store, 'mac')),
  'the light': edit('SET_LEDPARAM \\d', () => chooseMode(store, 'light', 'LightNeon')),
  'its brightness': edit('SET_LEDPARAM 3', () => changeMode(store, 'light', { 亮度_value: 2 })),
  ...(record().deviceType.sideLightLayout && {
    'the side light': edit('SET_SLEDPARAM \\d', () =>
      chooseMode(store, 'sideLight', modesOf(record(), 'sideLight').at(-1)!),
    ),
  }),
  ...(getMaxCustomizationLayer(record()) && {
    'a picture on its keys': edit('picture0 \\S+|SET_LEDPARAM \\d', () => writeSelectedCustomizationLayer(store)),
  }),
  'another profile': edit('profile', () => (store.板载 = 1)),
  'a key there': { ...ofKeys('KeyE', '', () => remap('KeyB')), named: /^action KeyE on profile 1$/ },
  ...(record().deviceType.magnetism && {
    'a travel there': {
      ...ofKeys('KeyW KeyA KeyS KeyD KeyR', '', travel),
      named: /^触发行程 Key[WASDR] on profile 1$/,
    },
  }),
})

/** Where a mouse has its buttons, and how the pages call them. */
const buttons = { 2: KeyCode.Middle, 3: KeyCode.Forward, 4: KeyCode.Back }

/**
 * Selects the button, lets the caller pick what it is to do, then applies the kind. The order
 * matters: the last call gets just the store and the kind, so button and choice must be there
 * already.
 */
const ofButton = (slot: keyof typeof buttons, kind: 鼠标改键类型 | '恢复', pick: () => unknown = () => {}): Edit =>
  edit(`button ${slot}`, () => {
    selectButton(store, { original: buttons[slot], index: 0 })
    pick()
    if (kind === '恢复') 恢复改键_鼠标(store)
    else 设置改键_鼠标(store, kind)
  })

/**
 * Returns the action instead of doing it, so that the choice is made when the edit runs and not
 * when the table is built.
 */
const pickKey = (code: string) => () => (store.改键_组合键列表_全局 = [code])
/**
 * Looks the record up anew at each use, so an edit that runs after a switch does not write to an
 * object kept from before.
 */
const mouse = () => record().鼠标设置
const general = () => record().其他设置

/**
 * Pattern '[xy] 1' takes both "x 1" and "y 1", and 'rate0?' takes "rate" and "rate0". The level in
 * use moves to 1 if it is 2 and to 2 otherwise, so it changes either way.
 */
const mouseEdits = (): Edits => ({
  'a key of a button': ofButton(4, '组合键', pickKey('KeyC')),
  'a function of a button': ofButton(3, '功能键', () => (store.改键_选中的特殊按键 = '静音')),
  'a macro of a button': withMore(ofButton(2, '宏设置', pickMacro), 'macro \\d'),
  'a restored button': ofButton(4, '恢复'),
  'a disabled button': ofButton(4, '禁用按键'),
  'a button that presses a key again and again': ofButton(3, '火力键', () => {
    // Overwrites the chosen key alone and leaves the other options of this kind as the store has
    // them.
    Object.assign(store.state_鼠标改键.火力键, { 选中的按键: 'KeyQ' })
  }),
  'a configuration': edit('button 1', () => applyWith({ original: KeyCode.Right, index: 0 })),
  'a DPI level': edit('[xy] 1', () => setLevelValue(record(), 1, 950)),
  'the colour of a DPI level': edit('colour 2', () => setLevelColour(record(), 2, 0x123456)),
  'the DPI level in use': edit('level', () => selectLevel(record(), mouse().currentDpiIndex === 2 ? 1 : 2)),
  'a DPI level turned off': edit('[xy] 0', () => switchLevel(record(), 0, false)),
  'all DPI levels as they came': edit('level|[xy] \\d', () => resetLevels(record())),
  ...(mouse().枪械信息.length &&
    canEditTables(store) && {
      'a recoil table': edit('recoil 1', () => {
        // The index says which table is saved and matches 'recoil 1'. Both it and the list must be
        // in the store before saveTable runs.
        Object.assign(store.state_鼠标改键.压枪键, { 压枪键索引: 1, 当前Ui子弹列表: [1, 2, 3] })
        saveTable(store)
      }),
    }),
  'the report rate': edit('rate0?', () => (general().reportRate = 250)),
  'the debounce time': edit('debounce', () => (general().debounce = 7)),
  'the time until it sleeps': edit('sleep24\\+?', () => (general().sleepTime.time_24 = 300)),
  'the time between two steps of its wheel': edit('scroll', () => (mouse().scrollUpTime = 20)),
  'the height at which it is silent': edit('lift', () => (mouse().静默高度挡位 = 2)),
  'straight lines': edit('line', () => (mouse().直线修正 = !mouse().直线修正)),
  'smooth lines': edit('ripple|flag2', () => (mouse().波纹修正 = !mouse().波纹修正)),
  ...(hasKillMode(store) && { 'kill mode': edit('killMode', () => (mouse().FPS = !mouse().FPS)) }),
  ...(hasMotionSync(store) && { 'motion sync': edit('motionSync', () => (mouse().运动同步 = !mouse().运动同步)) }),
  ...(canTurnSensor(store) && { 'the angle of its sensor': edit('angle', () => (mouse().ANGLE = 5)) }),
  ...(record().deviceType.lightLayout && {
    'the light': edit('light\\d', () => chooseMode(store, 'light', 'LightAlwaysOn')),
    'its brightness': edit('light2', () => changeMode(store, 'light', { 亮度_value: 1 })),
    'the light turned off': edit('flag0', () => switchLight(store, false)),
  }),
  ...(record().deviceType.supportMouseMagAxis && {
    'where a button acts': edit('leftPress', () => (mouse().鼠标磁轴.左键.按下行程档位 = 5)),
  }),
  // Each profile has a rate of its own.
  'another profile': edit('profile|rate', () => (store.板载 = 1)),
  'a button there': { ...ofButton(4, '组合键', pickKey('KeyD')), named: /^button 4 on profile 1$/ },
  'a DPI level there': edit('[xy] 1 on profile 1', () => setLevelValue(record(), 1, 850)),
})

/**
 * A mouse has a table to itself. For keyboards the order of the spreads is the order of the
 * entries: the settings come last, because they include the switch to another profile, after which
 * edits land there.
 */
export const editsHere = (): Edits => {
  if (record().deviceType.type === 'mouse') return mouseEdits()
  const { magnetism } = record().deviceType
  return {
    ...(magnetism ? travelEdits() : plainKeyEdits()),
    ...keyEdits(),
    ...(magnetism && editsOfAllKeys()),
    ...keyboardSettingEdits(),
  }
}
