/*
 * Puts simulated mice through random series of edits, incidents and changes made elsewhere, over
 * each kind of link, and checks that nothing is lost without a word. An edit changes the store as
 * a page would and answers a wish: a name, the value, and `held`, which reads that value back from
 * the memory of the mouse. Incidents and foreign settings change that memory directly.
 * `editAtRandom` draws from these lists by a seed and reports what went missing, and the test at
 * the end also compares the memory with how it was at first.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { readU16, u16ToBytes } from '@/device/core/bytes'
import { KeyCode } from '@/device/core/special-key-code'
import { canSetLevels } from '@/store/mouse/dpi-levels'
import { 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { canEditTables, saveTable } from '@/store/mouse/recoil-editor'
import { changesBetween, memoryOf } from './device-memory.test-support'
import { moreMouseEdits } from './mouse/more-mouse-edits.test-support'
import type { randomFrom } from './random-edits.test-support'
import {
  editAtRandom,
  type ForeignSetting,
  linkNames,
  type LinkName,
  printFigures,
  resetsOf,
  seeds,
  setting,
  type Wish,
} from './random-settings.test-support'
import { newDevice, record, startSessions, store } from './sessions.test-support'

const kinds = ['mouse-ch585', 'mouse-nrf54l', 'mouse-pan1080'] as const
type Kind = (typeof kinds)[number]

/** Where all mice keep their options, with the profile in use, and where a profile has its DPI stage in use. */
const [OPTIONS, PROFILE, STAGE] = [16, 8, 2]
/** Where a profile has its third DPI level. */
const THIRD_LEVEL = 12
/** Where each line of mice keeps the rest, and the codes of the rates. */
const places = {
  'mouse-ch585': { debounce: 9, rate: 15, sleep: 11 },
  'mouse-nrf54l': { debounce: 9, rate: 15, sleep: 11 },
  'mouse-pan1080': { debounce: 10, rate: 9, sleep: 42 },
}
/** What the edits and incidents below change. Everything else stays as it came, such as the main buttons. */
const namedPlaces = new RegExp(
  '^(button [2-4]|[xy] |colour|levels?|macro|recoil|profile|rate|debounce|lift|scroll|sleep24|line|killMode|light\\d|flag0|leftPress|16 (5[3-9]|6\\d))',
)
/**
 * The place in this list is the code that a mouse holds: 3 means 1000, 4 means 500 and 6 means
 * 250.
 */
const rates = [8000, 4000, 2000, 1000, 500, 125, 250]
/**
 * Places in the button table, at four bytes each: Back has bytes 16 to 19.
 */
const slots = { [KeyCode.Back]: 4, [KeyCode.Forward]: 3 }

beforeAll(startSessions)
afterAll(printFigures)

/** What the pages show of the mouse. The place of a macro stands in its button's entry only once it was read. */
function shown() {
  const { KB改键设置: keys, 其他设置: general, 鼠标设置: own } = record()
  // One line for each button, such as "243,ConfigMouse,false" when it has no `skey`. They are
  // sorted, because a button that is written moves to the end of its layer, which says nothing
  // about what it does.
  const actions = keys.所有改键信息.flatMap(({ configs }) =>
    configs.map(({ type, original, ...rest }) => [original, type, 'skey' in rest && rest.skey].join()),
  )
  // A copy, so that later changes of the record do not reach a picture that was taken earlier.
  return structuredClone({
    profile: [keys.当前按键层, keys.显示按键层, actions.toSorted()],
    dpi: [own.currentDpiIndex, own.dpiList],
    recoil: own.枪械信息.map(({ values }) => values),
    rate: general.reportRate,
    debounce: general.debounce,
    sleep: general.sleepTime.time_24,
    FPS: own.FPS,
    angle: own.ANGLE,
    scroll: own.scrollUpTime,
    light: [record().light.openLight, record().light.lightType],
    sensor: [own.静默高度挡位, own.直线修正, own.波纹修正, own.运动同步, own.真8K],
    levels: [own.鼠标磁轴.左键, own.鼠标磁轴.右键],
  })
}

const editsOf =
  (kind: Kind, mouse: ReturnType<typeof newDevice<Kind>>) =>
  ({ below, pick }: ReturnType<typeof randomFrom>) => {
    // Asked anew each time, so that `held` sees the memory as it is at that moment and not as it
    // was when the wish was made.
    const options = () => mouse.state.settings[OPTIONS]
    const place = places[kind]
    const profile = () => record().KB改键设置.显示按键层
    const stages = (of: number) => mouse.state.stages[of]
    const remap = (): Wish | undefined => {
      const button = pick([KeyCode.Back, KeyCode.Forward] as const)
      // The profile is fixed here. The wish stays with it even if another one is shown by the time
      // `held` is asked.
      const [slot, on] = [slots[button], profile()]
      // While the mouse has not told its buttons, the record has no layer to edit, so there is no
      // wish.
      if (!record().KB改键设置.所有改键信息.length) return
      store.state_鼠标改键.当前选择的鼠标按键 = button
      // Nought restores the button, the others choose A, B or C. With 2 it is B, held as [0, 5, 0,
      // 0], and a restored Back is [1, 0, 243, 0].
      const usage = below(4)
      store.改键_组合键列表_全局 = [['KeyA', 'KeyB', 'KeyC'][usage - 1]]
      if (usage) 设置改键_鼠标(store, '组合键')
      else 恢复改键_鼠标(store)
      const value = usage ? [0, 3 + usage, 0, 0] : [1, 0, button === KeyCode.Back ? 243 : 244, 0]
      return {
        name: `button ${slot} of ${on}`,
        value,
        held: () => mouse.state.buttons[on].slice(slot * 4, slot * 4 + 4),
      }
    }
    const general = () => record().其他设置
    const own = () => record().鼠标设置
    // Without levels that can be set, the list is empty and the two DPI edits below make no wish.
    const dpis = () => (canSetLevels(store) ? own().dpiList : [])
    return [
      remap,
      remap,
      () => {
        const wish = setting(general(), 'reportRate', pick([250, 500, 1000]), () => rates[options()[place.rate]])
        // On the way to another profile it may be meant for either.
        const { 当前按键层, 所有改键信息 } = record().KB改键设置
        // Where the layer in the record is not that of the current profile, `held` just repeats
        // the wish, so that it cannot count as lost.
        return wish && 所有改键信息[0]?.profile !== 当前按键层 ? { ...wish, held: () => wish.value } : wish
      },
      () => setting(general(), 'debounce', 1 + below(9), () => options()[place.debounce]),
      () => setting(general().sleepTime, 'time_24', 10 * (1 + below(20)), () => options()[place.sleep]),
      () => {
        const on = store.板载
        // Named after the profile below, as each one has a stage of its own and a change on one
        // must not replace the wish for another.
        const wish = dpis().length ? setting(own(), 'currentDpiIndex', below(4), () => stages(on)[STAGE]) : undefined
        return wish && { ...wish, name: `stage of ${on}`, undo: undefined }
      },
      () => {
        // The second level, in the two bytes before `THIRD_LEVEL`, with the low byte first: 1600
        // is held as 64 and 6.
        const [on, [, stage]] = [store.板载, dpis()]
        const held = () => stages(on)[10] + 256 * stages(on)[11]
        const wish = stage && setting(stage, 'x', 100 + 50 * below(90), held)
        return wish && { ...wish, name: `dpi 1 of ${on}`, undo: undefined }
      },
      () => {
        const wish = setting(store, '板载', below(3), () => options()[PROFILE])
        // Each profile has a rate of its own.
        return wish && { ...wish, ends: 'reportRate' }
      },
      () => {
        const index = below(4)
        const table = record().鼠标设置.枪械信息[index]
        // A table that was not read yet, or cannot be edited now, gives no wish.
        if (!table || !canEditTables(store)) return
        const value = [1 + below(200), 2, 3]
        Object.assign(store.state_鼠标改键.压枪键, { 压枪键索引: index, 当前Ui子弹列表: value })
        saveTable(store)
        return { name: `recoil ${index}`, value, held: () => mouse.state.guns[index]?.slice(0, 3) }
      },
      ...moreMouseEdits(kind, mouse, { below, pick }),
    ]
  }

/**
 * What happens to the mouse itself: its memory changes, and a report tells the program so. Each
 * incident answers a pattern for the names of the settings that it has touched, where the older
 * wish no longer holds.
 */
const incidentsOf =
  (kind: Kind, mouse: ReturnType<typeof newDevice<Kind>>) =>
  ({ below, pick }: ReturnType<typeof randomFrom>) => {
    const options = () => mouse.state.settings[OPTIONS]
    const used = () => options()[PROFILE]
    return [
      ...resetsOf(mouse),
      () => {
        options()[PROFILE] = below(3)
        mouse.report(0x01, 0, 0)
        // The rate is included, because each profile has its own and it changes along with the
        // profile.
        return /板载|reportRate/
      },
      () => {
        // Taken before the change, since the stage belongs to the profile in use and the pattern
        // must not cover the others.
        const on = used()
        mouse.state.stages[on][STAGE] = below(4)
        mouse.report(0x0c, 0, 0)
        return new RegExp(`stage of ${on}`)
      },
      () => {
        options()[places[kind].rate] = pick([1, 3, 4])
        mouse.report(0x02, 0, 0)
        return /reportRate/
      },
    ]
  }

/**
 * Settings made through another link: the memory changes without a report, so the program can only
 * find out by reading. The `held` of each lets the outcome be compared with what the mouse has in
 * the end.
 */
const elsewhereOn =
  (kind: Kind, mouse: ReturnType<typeof newDevice<Kind>>) =>
  ({ below, pick }: ReturnType<typeof randomFrom>, hasLeft: boolean): (() => ForeignSetting)[] => {
    const { debounce, sleep, rate } = places[kind]
    // `value` is a function, so that the random number is drawn when the change is made and not
    // when the list is built.
    const option = (name: string, at: number, value: () => number, ends?: string) => () => {
      mouse.state.settings[OPTIONS][at] = value()
      return { name, held: () => mouse.state.settings[OPTIONS][at], ends }
    }
    const button = () => {
      const [slot, on] = [pick(Object.values(slots)), below(3)]
      const held = () => mouse.state.buttons[on].slice(slot * 4, slot * 4 + 4)
      // Replaces four bytes by four, which keeps the other buttons in their places. The usages 10
      // to 19 differ from the 4 to 6 of the edits above, so it can be told who set a button.
      mouse.state.buttons[on].splice(slot * 4, 4, 0, 10 + below(10), 0, 0)
      return { name: `button ${slot} of ${on}`, held }
    }
    return [
      option('debounce', debounce, () => 1 + below(9)),
      option('time_24', sleep, () => 10 * (1 + below(20))),
      option('reportRate', rate, () => pick([1, 3, 4])),
      option('板载', PROFILE, () => below(3), 'reportRate'),
      () => {
        const on = below(3)
        mouse.state.stages[on][STAGE] = below(4)
        return { name: `stage of ${on}`, held: () => mouse.state.stages[on][STAGE] }
      },
      () => {
        const on = below(3)
        // The third level, while the edits above change the second: a write of one must leave the
        // other as somebody else has set it.
        mouse.state.stages[on].splice(THIRD_LEVEL, 2, ...u16ToBytes(100 + 50 * below(90)))
        const held = () => readU16(mouse.state.stages[on], THIRD_LEVEL)
        return { name: `dpi 2 of ${on}`, held }
      },
      ...(hasLeft ? [button, button] : []),
    ]
  }

/**
 * Each kind has seeds of its own, and every one of them runs once for each link.
 */
const usual: Record<Kind, string> = { 'mouse-ch585': '1-2', 'mouse-nrf54l': '3-4', 'mouse-pan1080': '5-6' }
const runs = kinds.flatMap(kind =>
  linkNames.flatMap(link => seeds(usual[kind]).map((seed): [Kind, LinkName, number] => [kind, link, seed])),
)

// In a hurry. The last one had a rate by radio and another one by cable.
if (!process.env.SEEDS)
  runs.push(
    ['mouse-ch585', 'receiver', 60_001],
    ['mouse-pan1080', 'bluetooth', 60_002],
    ['mouse-nrf54l', 'receiver', 130_167],
    // With answers that are late, or belong to another question.
    ['mouse-ch585', 'cable', 720_006],
    ['mouse-nrf54l', 'receiver', 720_004],
    ['mouse-pan1080', 'bluetooth', 720_001],
    // An answer to the cable, which had just been plugged in, came by radio.
    ['mouse-ch585', 'bluetooth', 800_171],
    // What it had answered to several writes passed for its buttons.
    ['mouse-nrf54l', 'receiver', 840_009],
  )

it.each(runs)('a %s by %s takes every edit, or its user hears that it did not (%i)', async (kind, link, seed) => {
  const mouse = newDevice(kind)
  // Taken before anything is connected, as the measure for what has changed by the end.
  const asItCame = memoryOf(mouse)
  const edits = editsOf(kind, mouse)
  const { lost, overwritten, settled, found } = await editAtRandom({
    device: mouse,
    type: 'mouse',
    link,
    seed,
    edits,
    incidents: incidentsOf(kind, mouse),
    elsewhere: elsewhereOn(kind, mouse),
    shown,
  })
  // Changes in places that no edit or incident is meant to reach, such as the main buttons. There
  // must be none, so a write may not spoil its neighbours.
  const changesOfOthers = changesBetween(asItCame, memoryOf(mouse)).filter(([place]) => !namedPlaces.test(place))
  expect([lost, overwritten, changesOfOthers]).toEqual([[], [], []])
  // Tables that a mouse did not tell at first are read again when their page asks for them.
  expect(settled).toEqual(settled.recoil.length ? found : { ...found, recoil: [] })
})
