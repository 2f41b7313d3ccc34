/*
 * Runs the page in a browser that blocks all storage, and checks that it says what will be lost.
 * The context fixture is replaced by one that starts Chromium on a prepared profile folder; page
 * and keyboard then work as in the other tests. What cannot be stored must still work until the
 * page closes, and a macro must be asked about before that.
 */
import { chromium } from '@playwright/test'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test as inUsualBrowser } from './fixtures'
import { actionOf, key, press } from './keys'

const BLOCKED = 2
const preferences = { profile: { default_content_setting_values: { cookies: BLOCKED } } }

/** In a browser whose user lets no page keep cookies or anything else. */
const test = inUsualBrowser.extend({
  // The setting is read from the profile at launch, so the folder and its preferences have to be
  // written first. The browser is closed before the folder is removed, as it still uses the files.
  context: async ({ launchOptions, baseURL, viewport }, provide) => {
    const folder = mkdtempSync(join(tmpdir(), 'browser-'))
    mkdirSync(join(folder, 'Default'))
    writeFileSync(join(folder, 'Default', 'Preferences'), JSON.stringify(preferences))
    // Of the context options, baseURL and viewport alone are handed on. Another option that a test
    // sets, such as a locale, has no effect unless it is added here.
    const context = await chromium.launchPersistentContext(folder, { ...launchOptions, baseURL, viewport })
    await provide(context)
    await context.close()
    rmSync(folder, { recursive: true, force: true })
  },
})

test('a choice that would be forgotten says so, and macros can be used until the page closes', async ({
  page,
  keyboard,
}) => {
  await page.goto('/')
  await press(page, 'More')
  await press(page, 'Turn on')
  await expect(page.getByText('This browser keeps nothing for this page')).toBeVisible()

  await press(page, 'Macros')
  await press(page, 'Record')
  await page.keyboard.press('a')
  await press(page, 'Stop')
  await expect(page.getByText('You can use this macro until you close the page')).toBeVisible()
  await press(page, 'Keyboard')
  await key(page, 'CapsLock').click()
  await page.getByRole('tab', { name: 'Macros' }).click()
  await press(page, 'New macro 1')
  await press(page, 'Apply')
  // The first number of a key's action tells its kind; the rest is not compared.
  const isMacro = 9
  await expect.poll(() => actionOf(keyboard, 'CapsLock')[0]).toBe(isMacro)

  // The wait begins before the close that raises the question. With runBeforeUnload, close() does
  // not wait for the page to go, so the dialog can still be answered below.
  const question = page.waitForEvent('dialog')
  await page.close({ runBeforeUnload: true })
  expect((await question).type()).toBe('beforeunload')
  await (await question).accept()
})

// Storing fails here without any fault in the effect itself, so the notice has to come in answer
// to Save.
test('a light effect that the browser does not keep is not called saved', async ({ page, keyboard: _plugged }) => {
  await page.goto('/')
  await press(page, 'Lights')
  await press(page, 'AI effects')
  await page.getByRole('switch', { name: 'Use a script instead' }).click()
  await page.getByRole('textbox', { name: 'Script' }).fill('emitFrame(10, frame => frame.clear(0xff0000))')
  await press(page, 'Make the effect')
  await press(page, 'Save')
  await expect(page.getByText('This browser keeps nothing for this page')).toBeVisible()
})
