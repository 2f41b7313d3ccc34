/*
 * Hides the window while something is under way by radio, and checks that the program catches up
 * once it is shown again. During the hidden time the simulated keyboard's profile is changed
 * directly in its state, as another computer would do. The page must then show that profile, and a
 * later edit must land there while profile 0 keeps its travel.
 */
import { afterEach, beforeAll, expect, it } from 'vitest'
import { visibilitySubject } from '@/device/core/subjects'
import { MagnetismOp } from '@/device/families/magnetic-keyboard-commands'
import { stubStorage } from '@/store/storage.test-support'
import { 同步磁轴设置页面数据, 设置按下 } from '@/store/keys/travel'
import { type KeyboardLink, plugInBy } from './keyboard-links.test-support'
import { input, pass, record, startSessions, store, unplug } from './sessions.test-support'

let link: KeyboardLink

stubStorage()
beforeAll(startSessions)
afterEach(() => unplug(link.plugged))

const show = (isVisible: boolean) => visibilitySubject.next(isVisible)

function setTravel(millimetres: number): void {
  store.当前选中按键_单键 = 'KeyW'
  store.当前选中按键_多键 = ['KeyW']
  设置按下(store, millimetres)
}

/**
 * Low byte of the two-byte travel in slot 14, W's: 1.2 mm is held as 120.
 */
const travelOn = (profile: number) => link.keyboard.state.magnetism[profile][MagnetismOp.触发行程][14 * 2]

/** What is under way when the window is hidden. */
const moments = {
  'its state is asked for': async () => {
    show(false)
    await pass(1)
    show(true)
    await pass(0.005)
  },
  'an edit is written': async () => {
    setTravel(1.5)
    await pass(0.1)
  },
  'a profile is read that was chosen': async () => {
    store.板载 = 2
    input('click')
    await pass(1)
  },
}

it.each(
  (['receiver', 'bluetooth'] as const).flatMap(way => Object.entries(moments).map(moment => [way, ...moment] as const)),
)('by %s a window that is hidden while %s shows later what was chosen at another computer', async (way, _, begin) => {
  link = await plugInBy(way)
  同步磁轴设置页面数据(store)
  await begin()
  show(false)
  await pass(20)
  // Read after the hidden time, so an edit of 1.5 mm that landed meanwhile counts as unchanged.
  const before = travelOn(0)
  link.keyboard.state.profile = 1
  show(true)
  await pass(20)
  const shown = store.板载
  setTravel(1.2)
  await pass(20)
  expect([shown, travelOn(0), travelOn(1), record().session.isUnsaved()]).toEqual([1, before, 120, false])
})
