/*
 * Writes saved configurations to a simulated keyboard that is linked through a receiver or by
 * bluetooth, with seeded random edits, faults, sleep and profile changes around the write. A run
 * passes if the keyboard shows no differences once success was told, or if the user heard that the
 * change was lost or given up. Each run sets the shared link, which the helpers and the unplugging
 * after the test rely on, so it has to plug in before it calls them.
 */
import { afterAll, afterEach, beforeAll, expect, it, onTestFailed } from 'vitest'
import { stubStorage } from '@/store/storage.test-support'
import { 设置按下 } from '@/store/keys/travel'
import { handleSaveConfig } from '@/store/works/configurations'
import { writeConfig } from '@/store/works/config-writer'
import { startWorksStore } from '@/store/works/works.test-support'
import { differencesFrom } from './held-keys.test-support'
import { type KeyboardLink, type KeyboardLinkKind, plugInBy } from './keyboard-links.test-support'
import { randomEdits, randomFrom } from './random-edits.test-support'
import { messages, pass, ports, record, startSessions, store, unplug } from './sessions.test-support'
import { setElsewhere } from './set-elsewhere.test-support'

let link: KeyboardLink
let works: Awaited<ReturnType<typeof startWorksStore>>

stubStorage()
beforeAll(async () => {
  works = await startWorksStore()
  startSessions()
})
afterAll(() => works.end())
afterEach(() => unplug(link.plugged))

/**
 * A message is one text or a list of parts, of which the first is compared: ['写入成功', '：', '板载', '
 * ', '1'] counts as '写入成功'.
 */
const hasSaid = (text: string) => messages.some(({ message }) => [message].flat()[0] === text)
const hasSaidSaved = () => hasSaid('写入成功')
const hasSaidLost = () => hasSaid('设备已断开，最后的修改未写入设备')
const hasGivenUp = () => hasSaid('设备未接受此修改，已恢复原设置')

async function saveProfile({ pick }: ReturnType<typeof randomFrom>): Promise<string> {
  const edits = randomEdits({ ...randomFrom(0), pick })
  for (let count = 0; count < 5; count++) pick(edits)()
  await pass(60)
  await Promise.all([handleSaveConfig(store, 'Mine', false), pass(5)])
  return store.localConfigId!
}

/** The keyboard, or another one of its model, comes to this computer with what it has. */
async function comeWith(change: () => unknown): Promise<void> {
  await unplug(link.plugged)
  change()
  ports.plugIn(link.plugged)
  while (!record().isOnline || !record().session.isTold()) await pass(0.1)
}

/**
 * The change is made while the keyboard still sleeps, so it is already there when it wakes.
 */
async function sleepThrough(seconds: number, change = () => {}): Promise<void> {
  link.sleep!(true)
  await pass(seconds)
  change()
  link.sleep!(false)
}

/** The profile in view. A configuration has nothing for Fn layers. */
function shownKeys() {
  const { 所有改键信息 } = record().KB改键设置
  const { 所有按键, snapKeys } = record().磁轴
  return structuredClone({
    keys: { 所有改键信息, 当前按键层: 0, 所有Fn改键信息: [] },
    travels: { 所有按键, snapKeys },
  })
}

// More of them with, for instance, SEEDS=1-200.
const [first, last] = (process.env.SEEDS ?? '1-6').split('-').map(Number)
const kinds: KeyboardLinkKind[] = ['receiver', 'another receiver', 'bluetooth']
const runs = kinds.flatMap(kind =>
  Array.from({ length: last - first + 1 }, (_, i): [typeof kind, number] => [kind, first + i]),
)

it.each(runs)(
  'by %s a configuration is saved once that is said, and lost with a word before (%i)',
  async (kind, seed) => {
    const random = randomFrom(seed)
    const { next, pick } = random
    link = await plugInBy(kind)
    const { keyboard, plugged } = link
    // Copied before the two profiles are edited, so that comeWith can bring a keyboard without
    // those edits.
    const asNew = structuredClone(keyboard.state)
    const ids = [await saveProfile(random), await saveProfile(random)]
    const useElsewhere = () => setElsewhere(keyboard)
    const before = pick([
      () => pass(1),
      () => sleepThrough(20),
      () => sleepThrough(20, useElsewhere),
      () => comeWith(useElsewhere),
      () => comeWith(() => Object.assign(keyboard.state, asNew)),
    ])
    await before()
    await pass(pick([0, 1, 5, 20]))
    const share = pick([0, 0, 0.05, 0.2])
    // Set after the profiles are saved, so the faults hit the write and what follows it. At a
    // share of 0.2 about one command in five fails: 7 would be dropped, 130 refused.
    keyboard.fault = ([command]) => (next() < share ? (command < 128 ? 'drop' : 'refuse') : undefined)
    messages.length = 0
    expect(await writeConfig(store, ids[0])).toMatchObject({ errCode: 0 })
    const meanwhile = pick([
      () => {},
      () => {},
      () => {
        store.当前选中按键_多键 = ['KeyA']
        设置按下(store, 1.7)
      },
      () => sleepThrough(5),
      () => writeConfig(store, ids[1]),
      () => void (store.板载 = 1),
      async () => {
        keyboard.switchProfile(1)
        await pass(pick([0.1, 3, 20]))
        keyboard.switchProfile(0)
      },
    ])
    const moments = [pick([0, 0.3, 2, 8]), pick([0, 0, 1, 3, 10, 20])]
    onTestFailed(() => console.info(String(before), String(meanwhile), share, moments, messages))
    await pass(moments[0])
    let wanted = shownKeys()
    if (!hasSaidSaved()) await meanwhile()
    // Taken again because an edit made meanwhile has to be saved too. If another profile is in
    // view, the earlier copy stays, as shownKeys would copy that profile's keys.
    if (record().KB改键设置.显示按键层 === 0) wanted = shownKeys()
    // Pulled early, or a second after it was said.
    if (moments[1]) await pass(moments[1])
    else {
      // A second moment of 0 leads here: up to 300 seconds for either outcome.
      for (let second = 0; second < 300 && !hasSaidSaved() && !hasGivenUp(); second++) await pass(1)
      await pass(1)
    }
    const isSaved = hasSaidSaved()
    if (isSaved) {
      // The record may show another profile by now, so the expected keys are put back before
      // differencesFrom is called.
      Object.assign(record().KB改键设置, wanted.keys)
      Object.assign(record().磁轴, wanted.travels)
    }
    const differences = isSaved ? differencesFrom(keyboard) : []
    await unplug(plugged)
    // The message of a loss is looked for after the unplugging that can cause it, while isSaved
    // was settled before.
    expect([isSaved || hasSaidLost() || hasGivenUp(), differences]).toEqual([true, []])
  },
  60_000,
)
