/*
 * Checks the pages for pointer, performance and lights against simulated mice of two families.
 * Settings are made on the page and then polled in two places of the mouse's state: the block of
 * options, and the stages, which hold the DPI levels of each profile. The other direction is
 * tested as well, where the mouse changes a level or profile by itself and the page must follow.
 * Reloads, sleep, refusals and a change from receiver to cable show whether the page keeps to what
 * the mouse holds. The places of the options differ between the families, so an index from one
 * test need not fit another.
 */
import type { Page } from '@playwright/test'
import fineMouse from '@/device/models/mice/mouse_kv6608_qfn48_qj060_qv272_sg8993_8k_8k'
import fastByRadio from '@/device/models/mice/mouse_pan1080_qv179_3950_1k_8k'
import { SimulatedCh585Mouse } from '@/simulator/devices/ch585-mouse'
import { readOf } from '@/device/families/reports'
import { deviceOf } from '@/simulator/devices/device-of-model'
import { memoryFlash } from '@/simulator/devices/firmware'
import { SimulatedPan1080Mouse } from '@/simulator/devices/pan1080-mouse'
import { paired, SimulatedReceiver } from '@/simulator/devices/receiver'
import type { SimulatedDevice } from '@/simulator/devices/simulated-device'
import { simulatedDevices } from '@/simulator/devices/simulated-devices'
import { expect, plugIn, test } from './fixtures'

/**
 * Serves both as the index of the block in settings and as the command whose reading is refused
 * further down.
 */
const OPTIONS = 16

const open = (page: Page, name: string) => page.getByRole('navigation').getByRole('button', { name }).click()

test('what is set of the pointer reaches the mouse, and is there after a reload', async ({ page, ports }) => {
  const mouse = plugIn(ports, 'mouse-ch585') as SimulatedCh585Mouse
  const options = () => mouse.state.settings[OPTIONS]
  const stages = () => mouse.state.stages[0]
  // Two bytes a level from byte 8 on, the low one first: level 2, shown as DPI3, has bytes 12 and
  // 13, and 114 + 256 * 6 is 1650.
  const dpi = (level: number) => stages()[8 + 2 * level] + 256 * stages()[9 + 2 * level]
  await page.goto('/')
  await open(page, 'Pointer')
  const value = page.getByRole('textbox', { name: 'DPI3', exact: true })
  await expect(value).toHaveValue('3200')
  await value.fill('99999')
  await value.press('Enter')
  // 99999 is cut to 40000, the highest DPI of this mouse.
  await expect.poll(() => dpi(2)).toBe(40000)
  await value.fill('1650')
  await value.press('Enter')
  await page.getByRole('switch', { name: 'DPI2' }).click()
  // A level that is off cannot be chosen; the click brings a message instead.
  await page.getByRole('radio', { name: 'DPI2' }).click()
  await expect(page.getByText('Switch this DPI level on first')).toBeVisible()
  await page.getByRole('radio', { name: 'DPI5' }).click()
  await page.getByRole('radio', { name: '4000 Hz' }).click()
  await page.getByRole('switch', { name: 'Motion sync' }).click()
  await page.getByRole('tab', { name: 'Angle' }).click()
  await page.getByRole('slider', { name: 'Angle' }).press('ArrowLeft')
  // DPI2 is stored as 0 because it is off, the chosen DPI5 as 4, counted from 0, and the angle of
  // -1 as 255. One poll takes them all, since the writes arrive one by one.
  await expect
    .poll(() => [dpi(1), dpi(2), stages()[2], options()[15], options()[19], options()[39]])
    .toEqual([0, 1650, 4, 1, 1, 255])

  // With the storage empty, what shows after the reload has come from the mouse.
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  await open(page, 'Pointer')
  await expect(value).toHaveValue('1650')
  await expect(page.getByRole('switch', { name: 'DPI2' })).not.toBeChecked()
  await expect(page.getByRole('radio', { name: '4000 Hz' })).toBeChecked()
  await page.getByRole('button', { name: 'Reset' }).click()
  // It is about the profile that was in view.
  mouse.switchProfile(1)
  // The question closes by itself and resets nothing: the first profile still has 1650 when it
  // returns.
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(value).toHaveValue('3200')
  mouse.switchProfile(0)
  await expect(value).toHaveValue('1650')
  await page.getByRole('button', { name: 'Reset' }).click()
  await page.keyboard.press('Enter')
  await expect(value).toHaveValue('3200')
  await page.getByRole('tab', { name: 'Angle' }).click()
  // The reset is for the DPI levels; the angle keeps its -1.
  await expect(page.getByRole('slider', { name: 'Angle' })).toHaveAttribute('aria-valuenow', '-1')
})

test('a rate that only the radio has stays on the cable until another one is chosen', async ({ page, ports }) => {
  const mouse = deviceOf(SimulatedPan1080Mouse, 'mouse_pan1080_qv179_3950_1k_8k', fastByRadio)(memoryFlash())
  const identity = { id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' }
  const receiver = new SimulatedReceiver(identity, { mouse: paired(mouse) })
  // Codes halve the rate step by step: 0 is 8000 Hz, 4 is 8000 / 16 = 500 Hz.
  const code = () => mouse.state.settings[OPTIONS][9]
  const rate = (name: string) => page.getByRole('radio', { name, exact: true })
  // Moves the same mouse between receiver and cable. The rates must vanish first, or the page
  // might still be showing the device that was pulled.
  const replug = async (from: SimulatedDevice, to: SimulatedDevice) => {
    ports.unplug(from)
    await expect(rate('500 Hz')).toBeHidden()
    ports.plugIn(to)
    await open(page, 'Pointer')
  }
  ports.plugIn(receiver)
  await page.goto('/')
  await open(page, 'Pointer')
  await rate('8000 Hz').click()
  await expect.poll(code).toBe(0)

  await replug(receiver, mouse)
  // The cable does not offer this rate, so it is listed with the radio in its name for as long as
  // the mouse holds it.
  await expect(rate('8000 Hz (2.4 GHz)')).toBeChecked()
  await page.reload()
  await open(page, 'Pointer')
  await expect(rate('8000 Hz (2.4 GHz)')).toBeChecked()
  // What else is set leaves it alone.
  await page.getByRole('switch', { name: 'Competition mode' }).click()
  // This write goes into the same block as the rate. The receiver shows below that 8000 Hz came
  // through it.
  await expect.poll(() => mouse.state.settings[OPTIONS][54]).toBe(1)

  await replug(mouse, receiver)
  await expect(rate('8000 Hz')).toBeChecked()
  await replug(receiver, mouse)
  await rate('500 Hz').click()
  await expect.poll(code).toBe(4)
  // Once another rate is chosen, the one for the radio cannot be chosen again on the cable.
  await expect(rate('8000 Hz (2.4 GHz)')).toBeHidden()
})

test('the level that the mouse changes by itself is shown, and one that is off is passed over', async ({
  page,
  ports,
}) => {
  const mouse = plugIn(ports, 'mouse-ch585') as SimulatedCh585Mouse
  const stages = mouse.state.stages[0]
  // Switches DPI4 off before the page reads it: 8 + 2 * 3 = 14. The stages hold a second row of
  // values from byte 24, where the same level is at 30.
  stages.splice(14, 2, 0, 0)
  stages.splice(30, 2, 0, 0)
  // As the mouse does it: the new level is in its memory before the report tells the page.
  const press = (level: number) => {
    stages[2] = level
    mouse.report(0x0c, 0, 0)
  }
  const level = (number: number) => page.getByRole('radio', { name: `DPI${number}` })
  await page.goto('/')
  await open(page, 'Pointer')
  await expect(level(2)).toBeChecked()
  await expect(page.getByText('Reading...')).toBeHidden()
  press(2)
  await expect(level(3)).toBeChecked()
  // Level 3 is DPI4, which is off. The page goes on to DPI5 and writes that to the mouse, whose
  // stage becomes 4.
  press(3)
  await expect(level(5)).toBeChecked()
  await expect.poll(() => mouse.state.stages[0][2]).toBe(4)

  // What the mouse has chosen for another profile stands.
  const other = mouse.state.stages[1]
  other.splice(10, 2, 0, 0)
  other.splice(26, 2, 0, 0)
  // The mouse changes to its second profile, where DPI2 is in use although it is off. Unlike after
  // a press, the page does not move on from it.
  mouse.state.settings[OPTIONS][8] = 1
  mouse.report(0x01, 1, 0)
  await expect(page.getByRole('switch', { name: 'DPI2' })).not.toBeChecked()
  await expect(level(2)).toBeChecked()
})

test('a mouse shows what it holds, however odd, until its user changes it', async ({ page, ports }) => {
  const mouse = plugIn(ports, 'mouse-pan1080') as SimulatedPan1080Mouse
  const stages = mouse.state.stages[0]
  // The low byte comes first: 0xea60 is 60000, more than the page would let a user set.
  stages.splice(8, 2, 0x60, 0xea)
  const before = JSON.stringify(mouse.state)
  await page.goto('/')
  await open(page, 'Pointer')
  const value = page.getByRole('textbox', { name: 'DPI1', exact: true })
  await expect(value).toHaveValue('60000')
  await expect(page.getByText('Reading...')).toBeHidden()
  await open(page, 'Performance')
  await expect(page.getByRole('slider', { name: 'Buttons' })).toBeVisible()
  await expect(page.getByText('Saving...')).toBeHidden()
  // Compared after two pages were opened and nothing is being saved any more. Showing an odd value
  // must not write a corrected one.
  expect(JSON.stringify(mouse.state)).toBe(before)
  await open(page, 'Pointer')
  await value.fill('59000')
  await value.press('Enter')
  // Now that the user has changed it, the limit applies: 59000 is cut to 0x6590, which is 26000.
  await expect.poll(() => mouse.state.stages[0].slice(8, 10)).toEqual([0x90, 0x65])
})

test('settings open once the mouse has told them, and give the focus back', async ({ page, ports }) => {
  const mouse = plugIn(ports, 'mouse-ch585') as SimulatedCh585Mouse
  const debounce = page.getByRole('slider', { name: 'Buttons' })
  // The fault reads this flag at every report, so a change takes effect without setting the fault
  // again.
  let isWilling = false
  mouse.fault = ([command]) => (command === readOf(OPTIONS) && !isWilling ? 'refuse' : undefined)
  await page.goto('/')
  await open(page, 'Performance')
  await expect(page.getByText('255 ms')).toBeVisible()
  await expect(debounce).toBeHidden()
  isWilling = true
  // press waits for the slider, which appears once a repeated reading succeeds. One step takes the
  // value from 4 to 5.
  await debounce.press('ArrowRight')
  await expect.poll(() => mouse.state.settings[OPTIONS][9]).toBe(5)

  // Set before the reset, so that the reading it causes is refused and the slider has to go.
  isWilling = false
  mouse.factoryReset()
  await expect(debounce).toBeHidden()
  isWilling = true
  await expect(debounce).toHaveAttribute('aria-valuenow', '4')
  // The slider had the focus before it was hidden, and must have it again without a click.
  await expect(debounce).toBeFocused()
})

test('a DPI level goes to the profile that was chosen while the mouse slept', async ({ page, ports }) => {
  const mouse = simulatedDevices['mouse-ch585'](memoryFlash())
  const pair = paired(mouse)
  ports.plugIn(new SimulatedReceiver({ id: 0, vid: 0x3151, pid: 0x402d, displayName: 'Receiver' }, { mouse: pair }))
  const level = page.getByRole('textbox', { name: 'DPI3', exact: true })
  // Bytes 12 and 13 are the third level, of whichever profile is asked for.
  const third = (profile: number) => mouse.state.stages[profile].slice(12, 14)
  const before = third(0)
  await page.goto('/')
  await open(page, 'Pointer')
  await expect(level).toHaveValue('3200')
  pair.isAwake = false
  await expect(page.getByText('Asleep')).toBeVisible()
  // Changed during sleep, so this write waits in the page until the mouse wakes.
  await page.getByRole('switch', { name: 'Motion sync' }).click()
  await expect(page.getByText('Will be saved when the device wakes')).toBeVisible()
  await open(page, 'Buttons')
  await page.getByRole('button', { name: 'Profile 1' }).click()
  await page.getByRole('button', { name: 'Profile 2' }).click()
  await open(page, 'Pointer')
  await expect(page.getByText('DPI3')).toBeVisible()
  // The name of the level is there but its field is not, as the values of the second profile were
  // not read before the mouse fell asleep.
  await expect(level).toBeHidden()
  pair.isAwake = true
  await level.fill('1650')
  await level.press('Enter')
  await expect.poll(() => third(1)).toEqual([0x72, 0x06])
  // The new DPI must not have landed in the profile that was in use before the sleep.
  expect(third(0)).toEqual(before)
})

test('performance and light reach a mouse, and its factory settings return', async ({ page, ports }) => {
  const mouse = plugIn(ports, 'mouse-pan1080') as SimulatedPan1080Mouse
  const options = () => mouse.state.settings[OPTIONS]
  // A copy, because options() returns the live array, which changes with each write.
  const before = [...options()]
  await page.goto('/')
  await open(page, 'Performance')
  await page.getByRole('slider', { name: 'Buttons' }).press('ArrowRight')
  await page.getByRole('slider', { name: 'Wheel' }).press('End')
  await page.getByRole('switch', { name: 'Ripple control' }).click()
  await page.getByRole('button', { name: 'Lift-off distance' }).click()
  await page.getByRole('button', { name: '2 mm' }).click()
  const sleep = page.getByRole('textbox', { name: 'Sleep over 2.4 GHz' })
  await sleep.fill('2')
  await sleep.press('Enter')
  // Two minutes of sleep are stored as 120 seconds, in byte 42.
  await expect.poll(() => [10, 15, 12, 52, 42].map(at => options()[at])).toEqual([5, 255, 5, 2, 120])

  await open(page, 'Lights')
  await expect(page.getByRole('button', { name: 'Snake' })).toBeHidden()
  await page.getByRole('button', { name: 'Wave' }).click()
  const light = page.getByRole('switch', { name: 'Light' })
  await expect(light).toBeChecked()
  await light.click()
  // Byte 12 was 5 and is now 4: switching the light off takes away the lowest bit and leaves the
  // other one.
  await expect.poll(() => [options()[12], options()[24]]).toEqual([4, 4])
  await page.getByRole('button', { name: 'Breathing' }).click()
  // Choosing an effect switches the light on again. "Off" among the effects and the switch stand
  // for the same state, so each follows the other.
  await expect(light).toBeChecked()
  await page.getByRole('button', { name: 'Off', exact: true }).click()
  await expect(light).not.toBeChecked()
  await light.click()
  await expect(light).toBeChecked()
  await expect(page.getByRole('button', { name: 'Off', exact: true })).toHaveAttribute('aria-pressed', 'false')

  await open(page, 'More')
  await page.getByRole('button', { name: 'Restore' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Restore' }).click()
  await expect.poll(options).toEqual(before)
  // The button stays locked until the reset is over, which may take longer than the usual wait.
  await expect(page.getByRole('button', { name: 'Restore', exact: true })).toBeEnabled({ timeout: 15_000 })
  await open(page, 'Lights')
  await expect(light).toBeChecked()
})

test('all heights that a sensor tells apart can be chosen', async ({ page, ports }) => {
  const mouse = deviceOf(SimulatedCh585Mouse, 'mouse_kv6608_qfn48_qj060_qv272_sg8993_8k_8k', fineMouse)(memoryFlash())
  ports.plugIn(mouse)
  await page.goto('/')
  await open(page, 'Performance')
  await page.getByRole('button', { name: 'Lift-off distance' }).click()
  // A ratio of 1 asks for the whole list to be in view, so that no height is cut off by the edge
  // of the window.
  await expect(page.getByRole('list').filter({ hasText: '1.65 mm' })).toBeInViewport({ ratio: 1 })
  await page.getByRole('button', { name: '1.65 mm' }).click()
  await expect.poll(() => mouse.state.settings[OPTIONS][16]).toBe(19)
})
