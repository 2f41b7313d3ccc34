/*
 * Checks on a simulated mouse, some of whose buttons share one function, that an edit reaches only
 * the chosen one and can be taken back.
 */
import { beforeAll, expect, it } from 'vitest'
import { KeyCode } from '@/device/core/special-key-code'
import { simulateModel } from '@/simulator/devices/any-model'
import { noFlash } from '@/simulator/devices/firmware'
import type { SimulatedMouse } from '@/simulator/devices/mouse'
import { selectButton, 恢复改键_鼠标, 设置改键_鼠标 } from '@/store/mouse/mouse-remap'
import { pass, plugIn, startSessions, store, unplug } from '../sessions.test-support'

beforeAll(startSessions)

it('of two buttons that do the same from the start, the chosen one changes', async () => {
  const mouse = (await simulateModel('mouse_pan1080_qv556_3212', noFlash)) as SimulatedMouse
  await plugIn(mouse)
  // The third byte of three slots that all hold 241 when unchanged. Index 1 counts from 0 among
  // them and means slot 10, so only the middle value turns 0.
  const actionsOf = () => [6, 10, 11].map(slot => mouse.state.buttons[0][slot * 4 + 2])
  const second = { original: KeyCode.Right, index: 1 }
  selectButton(store, second)
  设置改键_鼠标(store, '禁用按键')
  await pass()
  expect(actionsOf()).toEqual([241, 0, 241])
  selectButton(store, second)
  恢复改键_鼠标(store)
  await pass()
  expect(actionsOf()).toEqual([241, 241, 241])
  await unplug(mouse)
})
