/*
 * Makes random edits to a mouse's record and store, and pairs each with a look into the simulated
 * mouse that shows whether it arrived. `moreMouseEdits` returns functions; a call makes one edit
 * at once and gives back wishes, whose `held` reads the simulator's state only when it is called.
 * An edit that isn't possible at the moment gives undefined instead. The byte positions at the top
 * must match the layout that the simulator keeps, or the wishes look in the wrong place.
 */
import { dpiTableFromReport } from '@/device/codec/dpi-table'
import type { DpiTable } from '@/device/core/mouse-records'
import { macroToBytes } from '@/device/codec/macro-codec'
import { KeyCode } from '@/device/core/special-key-code'
import type { SimulatedMouse } from '@/simulator/devices/mouse'
import {
  canSetLevels,
  levelsOf,
  resetLevels,
  setLevelColour,
  setLevelValue,
  switchLevel,
} from '@/store/mouse/dpi-levels'
import { chooseMode, switchLight } from '@/store/lights/light-modes'
import { uiMacroEventListToMacroList } from '@/store/macros/macro-events'
import { selectButton, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import type { randomFrom } from '../random-edits.test-support'
import { setting, type Wish } from '../random-settings.test-support'
import { record, store } from '../sessions.test-support'

/** Where all mice keep their options. */
const OPTIONS = 16

const ofCh585 = { scroll: 10, lift: 16, line: 17, fps: 28 }
const places = {
  'mouse-ch585': ofCh585,
  'mouse-nrf54l': ofCh585,
  'mouse-pan1080': { scroll: 15, lift: 52, line: 53, fps: 54 },
}
/** Where a mouse has the levels of the left magnetic button; those of the right one stand behind them. */
const levelPlaces = { 马达震动强度: 53, 释放行程档位: 56, 按下行程档位: 58, 快速触发使能: 60, 快速触发行程间隔档位: 62 }
/** The light of PAN1080 mice, whose power is a bit beside it. */
const [LIGHT_POWER, LIGHT] = [12, 24]
/**
 * A mode's index is the number that the mouse holds for it, so the order matters: a 4 in byte 24
 * reads as "LightWave".
 */
const lightModes = ['LightOff', 'LightAlwaysOn', 'LightBreath', 'LightNeon', 'LightWave']
/** First byte of the action that plays a macro. */
const MACRO = 9

/**
 * The slot of each button in a profile's table, at four bytes a slot: Forward has bytes 12 to 15.
 */
const buttons = { [KeyCode.Back]: 4, [KeyCode.Forward]: 3, [KeyCode.Middle]: 2 }

/**
 * Flattens a table, so that two of them can be compared name by name.
 */
const valuesOf = ({ current, dpis }: DpiTable): Record<string, number> =>
  Object.fromEntries([
    ['stage', current],
    ...dpis.flatMap(({ x, rgb }, index) => [
      [`dpi ${index}`, x],
      [`colour ${index}`, rgb],
    ]),
  ])

/** What more there is to set on the pages of a mouse. */
export function moreMouseEdits(
  kind: keyof typeof places,
  mouse: SimulatedMouse,
  { below, pick }: Pick<ReturnType<typeof randomFrom>, 'below' | 'pick'>,
): (() => Wish | Wish[] | undefined)[] {
  const byte = (at: number) => () => mouse.state.settings[OPTIONS][at]
  const flag = (at: number) => () => byte(at)() === 1
  const own = () => record().鼠标设置
  const place = places[kind]

  /** One click may change several levels, and which one is in use. */
  const levels = (change: () => void) => () => {
    if (!canSetLevels(store) || !own().dpiList.length) return
    // Kept from the time of the edit: `held` must look into the profile that was edited, even if
    // another is in use by then.
    const on = store.板载
    const shown = () => valuesOf({ current: own().currentDpiIndex, dpis: own().dpiList })
    const held = () => valuesOf(dpiTableFromReport(mouse.state.stages[on]))
    const before = shown()
    change()
    // Only what differs becomes a wish. A name that is new counts as changed, one that is gone
    // gives none.
    return Object.entries(shown())
      .filter(([name, value]) => value !== before[name])
      .map(([name, value]) => ({
        name: `${name} of ${on}`,
        value,
        // Nothing else of them is changed by hand as well.
        before: name === 'stage' ? before.stage : undefined,
        held: () => held()[name],
      }))
  }
  const level = () => below(levelsOf(record()).length)

  /** Each button plays another letter, some of them for long. */
  const play = (): Wish | undefined => {
    const button = pick([KeyCode.Back, KeyCode.Forward, KeyCode.Middle] as const)
    const [slot, on] = [buttons[button], record().KB改键设置.显示按键层]
    if (!record().KB改键设置.所有改键信息.length) return
    // Both lengths are even, so the last event is a release.
    const event = Array.from({ length: pick([2, 30]) }, (_, i) => ({
      type: 'keyboard' as const,
      keyCode: pick(['KeyQ', 'KeyE', 'KeyR']),
      isDown: i % 2 === 0,
    }))
    // The macro and its button must be chosen in the store first, since the call that assigns them
    // takes neither.
    store.currentSelectedMacro_键盘设置_宏设置 = { id: 'm', name: 'M', delay: 1, loopTime: 1, type: '循环次数', event }
    selectButton(store, { original: button, index: 0 })
    设置改键_鼠标(store, '宏设置')
    const macro = macroToBytes(uiMacroEventListToMacroList(event), 1)!
    // By radio a macro can get lost unnoticed: no mouse tells what is in one.
    const value = record().deviceType.connect === 'usb' ? macro : [MACRO]
    // Byte 0 of the slot is the kind of action, byte 2 the macro's index. If only the kind can be
    // compared, it is returned alone, to match `[MACRO]`.
    const held = () => {
      const [type, , index] = mouse.state.buttons[on].slice(slot * 4, slot * 4 + 4)
      if (type !== MACRO || value.length === 1) return [type]
      return mouse.state.macros[index]?.slice(0, value.length)
    }
    return { name: `button ${slot} of ${on}`, value, held }
  }

  const light = () => {
    if (!record().session.isTold()) return
    const { light: shown } = record()
    // Copied out before the change, because `shown` is the record's own object and has the new
    // values afterwards.
    const [mode, isOn] = [shown.lightType, shown.openLight]
    if (below(2)) chooseMode(store, 'light', pick(lightModes))
    else switchLight(store, below(2) === 1)
    // Choosing a mode may change the power too, so both are compared, and what stayed the same is
    // dropped. Other bits of the power byte are masked out.
    const wishes: Wish[] = [
      { name: 'light', value: shown.lightType, before: mode, held: () => lightModes[byte(LIGHT)()] },
      { name: 'light power', value: shown.openLight, before: isOn, held: () => (byte(LIGHT_POWER)() & 1) === 1 },
    ]
    return wishes.filter(({ value, before }) => value !== before)
  }

  const magnetic = () => {
    // Side 1 is the right button, one byte further: its 按下行程档位 is in byte 59.
    const [side, name] = [below(2), pick(Object.keys(levelPlaces) as (keyof typeof levelPlaces)[])]
    const button = own().鼠标磁轴[side ? '右键' : '左键']
    const wish = setting(
      button,
      name,
      name === '快速触发使能' ? below(2) : 1 + below(5),
      byte(levelPlaces[name] + side),
    )
    // Without the side, the same level of both buttons would go by one name.
    return wish && { ...wish, name: `${name} ${side}` }
  }

  return [
    play,
    levels(() => switchLevel(record(), level(), below(2) === 1)),
    levels(() => setLevelValue(record(), level(), 100 + 50 * below(90))),
    levels(() => setLevelColour(record(), level(), below(2 ** 24))),
    levels(() => resetLevels(record())),
    () => setting(own(), 'scrollUpTime', 1 + below(200), byte(place.scroll)),
    () => setting(own(), '静默高度挡位', below(3), byte(place.lift)),
    () => setting(own(), '直线修正', below(2) === 1, flag(place.line)),
    () => setting(own(), 'FPS', below(2) === 1, flag(place.fps)),
    ...(kind === 'mouse-pan1080' ? [light, light] : []),
    ...(kind === 'mouse-nrf54l' ? [magnetic, magnetic] : []),
  ]
}
