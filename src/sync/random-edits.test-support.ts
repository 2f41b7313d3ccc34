import { createState_高级键_动态键程 } from '@/store/keys/advanced-key-states'
import {
  同步到设备_高级键_dks_组合键,
  同步到设备_高级键_按住单击,
  同步到设备_高级键_长按连点_TGL,
} from '@/store/keys/advanced-keys'
import { type PairKind, 同步到设备_高级键_SnapKey } from '@/store/keys/key-pairs'
import type { PlayMode } from '@/store/macros/macro-events'
import { Fn层设置_清空功能, 恢复按键_Fn层设置页, 恢复按键_键盘设置页, 禁用按键, 设置改键 } from '@/store/keys/remap'
import { 设置RT, 设置rt按下, 设置抬起, 设置按下, 设置死区 } from '@/store/keys/travel'
import { record, store } from './sessions.test-support'

/** Random numbers that are the same for the same seed. */
export function randomFrom(seed: number) {
  let state = seed
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
  const below = (count: number) => Math.floor(next() * count)
  const restart = (other: number) => void (state = other)
  return { restart, next, below, pick: <T>(list: readonly T[]) => list[below(list.length)] }
}

/** Later seeds also do what people do in a hurry. */
export const LAST_WITHOUT_HASTE = 1000

/**
 * The steps of a random run. Each has random numbers of its own, so that it stays what it is without some of the others:
 * `SEEDS=7-7 SKIP=3,4` shows whether a failure needs those, counted from 1. The first seeds have found faults, too, and
 * must stay the runs that they are.
 */
export function* stepsOf(random: ReturnType<typeof randomFrom>, seed: number, count: number) {
  const skipped = (process.env.SKIP ?? '').split(',').map(Number)
  for (let step = 1; step <= count; step++) {
    if (seed > LAST_WITHOUT_HASTE) random.restart(seed * 100 + step)
    if (!skipped.includes(step)) yield step
  }
}

export const editedKeys = ['KeyA', 'KeyS', 'KeyD', 'KeyW', 'CapsLock', 'Enter']
const travels = [0.5, 1, 1.25, 2.4]

/** Each key plays another letter; some of them so often that it takes several reports. */
function macro(type: PlayMode) {
  const place = editedKeys.indexOf(store.当前选中按键_单键!)
  const event = Array.from({ length: place % 2 ? 30 : 2 }, (_, i) => ({
    type: 'keyboard' as const,
    keyCode: ['KeyQ', 'KeyE', 'KeyR', 'KeyT', 'KeyY', 'KeyU'][place],
    isDown: i % 2 === 0,
  }))
  return { id: 'macro', name: 'Macro', delay: 1, loopTime: 1, type, event }
}

/** Everything that a user does to a keyboard on its pages, with random keys and values. */
export function randomEdits({ pick, below }: ReturnType<typeof randomFrom>, keys = editedKeys): (() => unknown)[] {
  const select = (...others: string[]) => {
    store.当前选中按键_单键 = pick(keys)
    store.当前选中按键_多键 = others
  }
  const oneKey =
    <Args extends unknown[]>(act: (...args: Args) => unknown, ...args: { [I in keyof Args]: () => Args[I] }) =>
    () => {
      select()
      act(...(args.map(arg => arg()) as Args))
    }
  const someKeys = (act: (value: number) => void, values: number[]) => () => {
    select(pick(keys), pick(keys))
    act(pick(values))
  }
  const onFnLayer = (act: () => void) => () => {
    store.isFnLayer = true
    act()
    store.isFnLayer = false
  }
  const pair = (kind?: PairKind) => () => {
    const 按键1 = pick(keys)
    const 按键2 = pick(editedKeys.filter(code => code !== 按键1))
    store.state_高级键_SnapKey = { 按键1, 按键2, 选中类型: '按键1' }
    同步到设备_高级键_SnapKey(store, kind)
  }
  const holdOrTap = oneKey(() => {
    const [按住组合键, 单击组合键] = [pick([[], ['ShiftLeft']]), pick([[], ['KeyB']])]
    store.state_高级键_按住单击 = { 按住组合键, 单击组合键, 按键时间: pick([200, 300]) }
    同步到设备_高级键_按住单击(store)
  })
  const remap = () => {
    store.改键_组合键列表_全局 = [pick(['KeyB', 'ControlLeft']), pick(['KeyC', 'KeyV'])].slice(below(2))
    设置改键(store)
  }
  const onEveryKeyboard = [
    oneKey(remap),
    oneKey(() => {
      store.currentSelectedMacro_键盘设置_宏设置 = macro(pick(['循环次数', '按下播放']))
      设置改键(store, '宏设置')
    }),
    oneKey(() => 禁用按键(store)),
    oneKey(() => 恢复按键_键盘设置页(store)),
    someKeys(() => 恢复按键_键盘设置页(store), [0]),
  ]
  if (!record().deviceType.magnetism) return [...onEveryKeyboard, holdOrTap, pair(), pair('MDS')]
  return [
    ...onEveryKeyboard,
    someKeys(value => 设置按下(store, value), travels),
    oneKey(
      value => 设置抬起(store, value),
      () => pick(travels),
    ),
    oneKey(
      value => 设置死区(store, value),
      () => pick([0.1, 0.5]),
    ),
    oneKey(
      on => 设置RT(store, on),
      () => below(2) === 0,
    ),
    someKeys(value => 设置rt按下(store, value), [0.1, 0.45]),
    oneKey(() => {
      const page = (store.state_高级键_动态键程 = createState_高级键_动态键程())
      Object.assign(page, { array_组合键: [['KeyB'], [], ['ControlLeft', 'KeyC'], []], 触发行程: pick([0.5, 0.9]) })
      page.array_动态行程[below(4)] = [0, 1, 2, 3]
      同步到设备_高级键_dks_组合键(store)
    }),
    holdOrTap,
    oneKey(() => {
      store.state_高级键_切换开关 = { 类型: pick(['长按', '连点']), 组合键: ['KeyB'] }
      同步到设备_高级键_长按连点_TGL(store)
    }),
    pair(),
    onFnLayer(oneKey(remap)),
    onFnLayer(oneKey(() => 恢复按键_Fn层设置页(store))),
    onFnLayer(oneKey(() => Fn层设置_清空功能(store))),
    () => (record().其他设置.reportRate = pick([1000, 2000, 4000])),
    () => (record().其他设置.sleepTime.time_24 = pick([120, 300])),
    () => (record().磁轴.RTStab_value = pick([0, 25, 75])),
    () => Object.assign(record().light, { lightType: pick(['LightBreath', 'LightAlwaysOn']) }),
  ]
}
