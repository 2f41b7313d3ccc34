import { beforeAll, expect, it, onTestFinished } from 'vitest'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { 恢复出厂设置 } from '@/store/factory-reset'
import { selectAll, 取消选择 } from '@/store/keys/selection'
import { supportedSwitchTypes } from '@/store/keys/switch-types'
import { 保存轴体设置 } from '@/store/keys/switch-choice'
import { 设置RT, 设置rt按下, 设置抬起, 设置按下, 设置死区, 设置顶部死区 } from '@/store/keys/travel'
import { select } from '@/store/store.test-support'
import { changesBetween, memoryOfKeyboard, setElsewhere } from './device-memory.test-support'
import { connectAnew, failuresUntilSaved } from './models.test-support'
import { linkNames, type LinkName, linksTo } from './random-settings.test-support'
import { pass, plugIn, startSessions, store, unplug } from './sessions.test-support'

const MOST_SHOWN = 6

/** What a user does, and the places in the device's memory that it names. */
interface Edit {
  act(): unknown
  named: RegExp
}

beforeAll(startSessions)

/** An edit of some keys, or of all, in some tables of the keyboard. */
function of(codes: string, tables: string, act: () => unknown): Edit {
  const keys = codes === 'all' ? '.*' : codes.replaceAll(' ', '|')
  return {
    named: new RegExp(`^(${tables}) (${keys})$`),
    act() {
      if (codes === 'all') selectAll(store)
      else select(store, ...codes.split(' '))
      act()
      取消选择(store)
    },
  }
}

const edits: Record<string, Edit> = {
  'a travel of three keys': of('KeyW KeyA KeyS', '触发行程', () => 设置按下(store, 1.2)),
  'a travel of two keys': of('KeyO KeyP', '触发行程', () => 设置按下(store, 1.2)),
  'a travel of one key': of('KeyI', '触发行程', () => 设置按下(store, 1.3)),
  'a travel of five keys': of('KeyW KeyA KeyS KeyD KeyR', '触发行程', () => 设置按下(store, 1.4)),
  'a release of two keys': of('KeyO KeyP', '抬起行程', () => 设置抬起(store, 1.6)),
  'a dead zone of two keys': of('KeyO KeyP', '死区', () => 设置死区(store, 0.5)),
  'a top dead zone of two keys': of('KeyO KeyP', '顶部死区', () => 设置顶部死区(store, 0.5)),
  'rapid trigger of two keys': of('KeyO KeyP', '按键模式|RT..行程', () => 设置RT(store, true)),
  'a distance of rapid trigger': of('KeyO KeyP', 'RT..行程', () => 设置rt按下(store, 0.4)),
  'rapid trigger of a key turned off': of('KeyO', '按键模式|RT..行程', () => 设置RT(store, false)),
  'the switch of two keys': of('KeyO KeyP', '轴体类型', () => {
    store.轴体设置_当前选中轴体 = supportedSwitchTypes(store).at(-1)
    保存轴体设置(store)
  }),
}

/** Some of many changes say enough. */
const summaryOf = (changes: string[][]) => [
  ...changes.slice(0, MOST_SHOWN).map(change => change.join(': ')),
  ...(changes.length > MOST_SHOWN ? [`and ${changes.length - MOST_SHOWN} more`] : []),
]

type Plugged = Parameters<typeof unplug>[0]

async function comeBack(plugged: Plugged): Promise<void> {
  await unplug(plugged)
  await plugIn(plugged)
}

/** What has happened to a keyboard before its user edits it. */
const pasts: Record<
  string,
  (keyboard: SimulatedMagneticKeyboard, connect: () => Promise<unknown>, plugged: Plugged) => Promise<unknown>
> = {
  'is new': (_, connect) => connect(),
  'is new, and comes back': async (_, connect, plugged) => {
    await connect()
    await comeBack(plugged)
  },
  'was reset here': async (_, connect) => {
    await connect()
    恢复出厂设置(store)
    await pass(60)
  },
  'was used elsewhere': (keyboard, connect) => {
    setElsewhere(keyboard)
    return connect()
  },
  'was used elsewhere, and comes back': async (keyboard, connect, plugged) => {
    await connect()
    await unplug(plugged)
    setElsewhere(keyboard)
    await plugIn(plugged)
  },
}

const keyboards = [
  'kv5088_qj001_qv645_1m_8k',
  'yc500_qv192_soc',
  'kv5088_qj021_qv122_8k_0001',
  'kv5088_qj004_qv371_1m_16k',
]

/** Everyday tests have the keyboards take turns. `MODELS=.` takes each of them by every link with every past. */
const { MODELS } = process.env
const ways = Object.keys(pasts).flatMap(past => linkNames.map((link): [LinkName, string] => [link, past]))
const runs = ways.flatMap(([link, past], i) =>
  keyboards
    .filter((name, at) => (MODELS ? new RegExp(MODELS).test(name) : at === i % keyboards.length))
    .map((name): [string, LinkName, string] => [name, link, past]),
)

it.each(runs)('an edit changes nothing else on %s by %s that %s', async (name, link, past) => {
  const keyboard = (await simulateModel(name, noFlash)) as SimulatedMagneticKeyboard
  const { plugged } = linksTo[link](keyboard, 'keyboard')
  onTestFinished(() => unplug(plugged))
  await pasts[past](keyboard, () => connectAnew(keyboard.identity.id, plugged, 'keyboard'), plugged)
  for (const [edit, { act, named }] of Object.entries(edits)) {
    const before = memoryOfKeyboard(keyboard)
    act()
    expect.soft(await failuresUntilSaved(), edit).toEqual([])
    const changes = changesBetween(before, memoryOfKeyboard(keyboard))
    const unnamed = changes.filter(([place]) => !named.test(place))
    expect.soft(summaryOf(unnamed), edit).toEqual([])
  }
})
