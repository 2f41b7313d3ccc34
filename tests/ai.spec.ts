/*
 * Drives the AI effects panel and the assistant as a user would, and checks the outcome on the
 * page and in the simulated keyboard's state. An effect begins either with describe, which sends
 * words to the service, or with run, which hands a script straight to the panel; run needs the
 * script field, so bringProgram goes first. What the page sends to the keyboard arrives some time
 * after a click, so the tests wait for a message or poll before they rely on the device's state.
 * Where a test takes down the service, it does so near its end, as nothing there brings it back.
 */
import type { Page } from '@playwright/test'
import { magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import fullSize from '@/device/models/kv5088/kv5088_qv193_8k'
import { drawingPrograms } from '@/pages/lighting/ai/drawing-programs.test-support'
import { deviceOf } from '@/simulator/devices/device-of-model'
import { memoryFlash } from '@/simulator/devices/firmware'
import { SimulatedMagneticKeyboard } from '@/simulator/devices/magnetic-keyboard'
import { expect, test } from './fixtures'
import { press, slots } from './keys'

/**
 * The mode byte that the keyboard must hold once a steady light was asked for.
 */
const STEADY = 1

async function openPanel(page: Page): Promise<void> {
  await press(page, 'Lights')
  await press(page, 'AI effects')
  await expect(page.getByRole('dialog', { name: 'AI effects' })).toBeVisible()
}

async function describe(page: Page, description: string): Promise<void> {
  await page.getByLabel('Description').fill(description)
  await press(page, 'Make the effect')
}

/**
 * A frame holds three bytes for a key, in the order of the slots, so a key in slot 5 would have
 * bytes 15 to 17. A frame that is not there gives undefined.
 */
const colours = ({ state }: SimulatedMagneticKeyboard, frame: number) => {
  const first = slots.KeyQ * 3
  return state.animation[frame]?.slice(first, first + 3)
}

/** Runs a drawing program instead of asking the service for one. */
async function run(page: Page, program: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Script' }).fill(program)
  await press(page, 'Make the effect')
}

const spoilStoredEffects = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(done => {
        // No version is named, so the database opens as the page left it. The store must exist by
        // then, which is why an effect is saved first.
        const opening = indexedDB.open('works')
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('ai-light-effects', 'readwrite')
          transaction.objectStore('ai-light-effects').put(null, '0')
          // Resolving at the end of the transaction, not after the put, makes sure that the record
          // is written before the page is reloaded.
          transaction.oncomplete = () => done()
        }
      }),
  )

const bringProgram = (page: Page) => page.getByRole('switch', { name: 'Use a script instead' }).click()

test('an effect is made from its description, and shown on the keyboard', async ({ page, keyboard, ai: _ }) => {
  await page.goto('/')
  await openPanel(page)
  // The first program that the service writes for this fails.
  await describe(page, 'faulty lights in red and blue')
  await expect(page.getByText('How about a game')).toBeVisible()
  // The game's space bar would make another one.
  await expect(page.getByRole('status').filter({ hasText: 'Your light effect is ready' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Make the effect' })).not.toBeFocused()
  await press(page, 'Show the effect')
  await press(page, 'Preview')
  await expect(page.getByText('Saved to the device')).toBeVisible()
  expect(keyboard.state.animationLength).toBe(24)
  // Frame 12 lies half way through the 24, where red and blue must have changed places: [255, 0,
  // 0] at the start asks for [0, 0, 255] there. The sum above 200 rules out a dark key, which
  // would pass the swap as well.
  const [red, green, blue] = colours(keyboard, 0)
  expect([green, red + blue > 200, colours(keyboard, 12)]).toEqual([0, true, [blue, 0, red]])
})

test('the browser keeps an effect, and hands it to the local services once there are any', async ({
  page,
  keyboard: _,
  services,
}) => {
  // A locator looks its element up anew at each use, so this one still serves after the reload.
  const saved = page.getByRole('listitem').filter({ hasText: 'Police' })
  await page.goto('/')
  await openPanel(page)
  await page.getByLabel('Name of the effect').fill('Police')
  await bringProgram(page)
  await run(page, 'emitFrame(10, frame => frame.clear(0xff0000)); emitFrame(10, frame => frame.clear(0x0000ff))')
  await press(page, 'Save')
  await expect(saved.getByRole('img')).toBeVisible()

  // What is damaged keeps nothing else from being moved.
  await spoilStoredEffects(page)
  await services.start()
  // Local storage outlasts the reload, so the page starts again with the switch set and the
  // services already running.
  await page.evaluate(() => (localStorage.IOTSwitch = 'true'))
  await page.reload()
  await openPanel(page)
  await expect(saved).toBeVisible()
  await saved.hover()
  await saved.getByRole('button', { name: 'Delete' }).click()
  await page.keyboard.press('Enter')
  // One deletion must leave the list empty, so the damaged record may not turn up as an entry
  // either.
  await expect(page.getByText('Nothing is saved yet')).toBeVisible()
})

test('texts are typed at the cursor, and are there when the panel is opened again', async ({ page, keyboard: _ }) => {
  await page.goto('/')
  await openPanel(page)
  for (const name of ['Name of the effect', 'Description']) {
    // The text is typed key by key, as fill would set the whole value at once and hide a cursor
    // that jumps. If it jumped to the end after each key, "big " would give "bgreen wavesig ".
    await page.getByLabel(name).pressSequentially('green waves')
    await page.keyboard.press('Home')
    await page.keyboard.type('big ')
    await expect(page.getByLabel(name)).toHaveValue('big green waves')
  }
  await press(page, 'Close')
  await press(page, 'AI effects')
  await expect(page.getByLabel('Description')).toHaveValue('big green waves')
})

test('a pasted program has time to draw, and one that never ends is stopped while its user is elsewhere', async ({
  page,
  ports,
}) => {
  ports.plugIn(deviceOf(SimulatedMagneticKeyboard, 'kv5088_qv193_8k', fullSize)(memoryFlash()))
  // The clock has to be replaced before the page loads, so that the page's timers follow it from
  // the start.
  await page.clock.install()
  await page.goto('/')
  await openPanel(page)
  await bringProgram(page)
  await run(page, drawingPrograms.stars)
  await expect(page.getByRole('button', { name: 'Preview' })).toBeVisible()

  await run(page, 'while (true);')
  await press(page, 'Close')
  await press(page, 'Keyboard')
  // Jumping 15 seconds ahead lets the time limit run out without a real wait.
  await page.clock.fastForward(15_000)
  await expect(page.getByText('The script takes too long')).toBeVisible()
  await openPanel(page)
  // The switch to scripts is not clicked again, as a second click would turn it back. The error's
  // own text in the alert shows that a script can run after another was stopped.
  await run(page, 'throw new Error("Next")')
  await expect(page.getByRole('alert')).toHaveText('Next')
})

test('whoever closes the panel hears at its button how the effect went', async ({ page, keyboard: _, ai }) => {
  await page.goto('/')
  await openPanel(page)
  // The service takes longer than its user waits.
  await page.route('**/GenerateKeyboardEffect', async route => {
    await expect(page.getByRole('dialog')).toBeHidden()
    await route.continue()
  })
  await describe(page, 'green waves')
  await press(page, 'Close')
  await press(page, 'Keyboard')
  await press(page, 'Lights')
  await press(page, 'Have a look')
  await expect(page.getByRole('button', { name: 'Preview' })).toBeVisible()

  // From here on the panel stays open, and the route would hold the next request until its own
  // wait failed.
  await page.unroute('**/GenerateKeyboardEffect')
  ai.close()
  await describe(page, 'blue waves')
  await expect(page.getByRole('alert')).toHaveText('The AI service does not answer. Please try again later.')
  // What there was stays.
  await expect(page.getByRole('button', { name: 'Preview' })).toBeVisible()
  await expect(page.getByLabel('Description')).toHaveValue('blue waves')
})

test('the assistant changes the lights as it is asked to', async ({ page, keyboard, ai }) => {
  const ask = async (question: string) => {
    await page.getByLabel('Ask something').fill(question)
    // One question at a time.
    await expect(page.getByRole('button', { name: 'Send' })).toBeEnabled()
    await page.keyboard.press('Enter')
  }
  // Mode, brightness, and the colour's bytes.
  const light = () => {
    // Bytes 1 and 3 are mode and brightness, and the colour starts at byte 5: [9, 1, 3, 4, 0, 0,
    // 0, 255] would give [1, 4, 0, 0, 255].
    const [, mode, , brightness, , ...colour] = keyboard.state.settings[commands.SET_LEDPARAM]
    return [mode, brightness, ...colour.slice(0, 3)]
  }
  // It stays as it is, though the question comes while the keyboard is still read.
  const [mode] = light()
  await page.goto('/')
  // A drag moves the button, and opens nothing.
  const button = page.getByRole('button', { name: 'Assistant' })
  await button.hover()
  await page.mouse.down()
  await page.mouse.move(700, 400)
  await page.mouse.up()
  // The pointer takes hold of the middle of the button, so the left edge ends up about half a
  // width short of 700.
  await expect.poll(async () => Math.round((await button.boundingBox())!.x)).toBeGreaterThan(600)
  await expect(page.getByRole('dialog')).toBeHidden()
  await button.click()
  await ask('make it red')
  await expect.poll(light).toEqual([mode, 4, 255, 0, 0])
  await ask('faulty, and half the brightness')
  await expect(page.getByText('✕ Speed: the AI service gave no valid value')).toBeVisible()
  // Half of 4 is set although a speed was refused in the same answer: one bad value does not stop
  // the others.
  await expect.poll(light).toEqual([mode, 2, 255, 0, 0])

  await ask('let it follow the music')
  await expect(page.getByText('✕ Light mode: This needs the driver support')).toBeVisible()
  await ask('steady blue light')
  await expect.poll(light).toEqual([STEADY, 4, 0, 0, 255])
  await ask('slower')
  await expect(page.getByText('✕ Speed: the current light mode does not have it')).toBeVisible()

  ai.close()
  await page.getByLabel('Ask something').fill('make it green')
  // A click on Send takes the focus from the text field, so the field has to get it back; Enter
  // would have left it there.
  await press(page, 'Send')
  // The next question is typed at once.
  await expect(page.getByLabel('Ask something')).toBeFocused()
  await expect(page.getByText('The AI service does not answer')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.locator('[data-key=Escape]')).toBeVisible()
})
