/*
 * Takes the desktop program from start to end and checks what outlasts it: edits on the keyboard,
 * stored data, a sign-in, an update. Typically a test awaits program.start() for a page, works in
 * it, and then ends the program through program.choose(3), the Close button or an update.
 * program.end gives false after a plain end and true after an update. Where the ending has to wait
 * for the keyboard, the keyboard is read once after program.end, without polling.
 */
import type { Locator, Page } from '@playwright/test'
import { encodeGif } from '@/device/codec/gif-writer'
import type { DesktopBridge } from '@/common/desktop-bridge'
import { MagnetismOp, magneticKeyboardCommands as commands } from '@/device/families/magnetic-keyboard-commands'
import project from '../package.json' with { type: 'json' }
import { expect, test } from './desktop-program'
import { actionOf, key, remap, travelOf } from './keys'

/**
 * Only tells the compiler of a global that exists in the program's page; the test process itself
 * has no such object.
 */
declare const desktopBridge: DesktopBridge

// Each starts a browser of its own twice, which a busy machine takes its time for.
test.describe.configure({ timeout: 180_000 })

/**
 * What the keyboard holds for CapsLock once remap has put A on it.
 */
const capsAsA = [0, 4, 0, 0]

/** Presses what ends the program. Its page may be gone before it answers. */
const pressLast = (button: Locator) => button.dispatchEvent('click').catch(() => {})

test('an edit reaches the keyboard though the program is ended at once, and is there after the next start', async ({
  program,
  keyboard,
}) => {
  const page = await program.start()
  await remap(page, 'CapsLock', 'A')
  // Nothing waits between the edit and this line, so the write may still be under way when the
  // ending begins.
  program.choose(3)
  expect(await program.end).toBe(false)
  expect(actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)

  const next = await program.start()
  await key(next, 'CapsLock').hover()
  await expect(next.getByRole('tooltip')).toContainText('A')
  await pressLast(next.getByRole('button', { name: 'Close' }))
  expect(await program.end).toBe(false)
})

test('keys that follow a picture have their own light again once the program has ended', async ({
  program,
  keyboard,
}) => {
  const page = await program.start()
  await page.getByRole('navigation').getByRole('button', { name: 'Light sync' }).click()
  await page.getByRole('button', { name: 'QV645, Mode: Choose' }).click()
  await page.getByRole('listitem').getByRole('button', { name: 'Music' }).click()
  const buffer = Buffer.from(await encodeGif(1, 1, [{ pixels: Uint32Array.of(0xff0000), delay: 100 }]))
  await page.locator('[type=file]').setInputFiles({ name: 'red.gif', mimeType: 'image/gif', buffer })
  // Without this wait the last check could pass though no colour had ever been sent to the
  // keyboard.
  await expect.poll(() => keyboard.state.hostColours).toBeDefined()
  program.choose(3)
  expect(await program.end).toBe(false)
  expect(keyboard.state.hostColours).toBeUndefined()
})

// Playwright sets up only the fixtures that a test names, so the keyboard is named here though the
// test never uses it.
test('work that was not saved is asked about before the program ends', async ({ program, keyboard: _plugged }) => {
  const page = await program.start()
  await page.getByRole('navigation').getByRole('button', { name: 'Macros' }).click()
  await page.getByRole('button', { name: 'Add one press' }).click()
  await page.keyboard.press('KeyA')
  // A locator is looked up anew at each use, so this one serves for both times the question is
  // asked.
  const question = page.getByRole('dialog').filter({ hasText: 'is not saved' })
  await page.getByRole('button', { name: 'Close' }).dispatchEvent('click')
  await question.getByRole('button', { name: 'Cancel' }).dispatchEvent('click')
  // The first question has to be gone, or the check after program.choose(3) could be met by it.
  await expect(question).toBeHidden()
  program.choose(3)
  await expect(question).toBeVisible()
  await pressLast(question.getByRole('button', { name: 'Quit' }))
  expect(await program.end).toBe(false)
})

test('what was typed into a field reaches the keyboard, though a key closes the window', async ({
  program,
  keyboard,
}) => {
  const page = await program.start()
  await page.getByRole('tab', { name: 'Magnetic switches' }).click()
  await key(page, 'KeyW').click()
  // No Enter and no change of focus follows, so 0.7 is still just text in the field when the
  // ending begins.
  await page.getByRole('textbox', { name: 'Actuation point' }).fill('0.7')
  program.choose(3)
  expect(await program.end).toBe(false)
  expect(travelOf(keyboard, MagnetismOp.触发行程, 'KeyW')).toBe(0.7)
})

test('an edit that the keyboard does not take is asked about before it is lost', async ({ program, keyboard }) => {
  const page = await program.start()
  await expect(key(page, 'CapsLock')).toBeVisible()
  // Refuses just the command that writes the key matrix; undefined lets the others pass, so the
  // page goes on working with the keyboard.
  keyboard.fault = ([command]) => (command === commands.SET_KEYMATRIX ? 'refuse' : undefined)
  await remap(page, 'CapsLock', 'A')
  program.choose(3)
  const question = page.getByRole('dialog').filter({ hasText: 'is not saved' })
  await question.getByRole('button', { name: 'Cancel' }).dispatchEvent('click')
  // The edit now arrives without being made again, hence the poll. The second program.choose(3)
  // then ends the program with nobody answering a question.
  keyboard.fault = () => undefined
  await expect.poll(() => actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)
  program.choose(3)
  expect(await program.end).toBe(false)
})

test('without the local services its user reads why no device comes', async ({ program, services, keyboard: _ }) => {
  // Comes before the start, so that the program never meets running services.
  services.end()
  const page = await program.start()
  await expect(page.getByRole('heading', { name: 'The driver support is not running' })).toBeVisible({
    timeout: 20_000,
  })
  await services.start()
  await expect(key(page, 'CapsLock')).toBeVisible({ timeout: 20_000 })
})

/**
 * Returns right after the last click, not when the update is done. Callers wait for what they
 * expect of it: the end, the dialog or a refusal.
 */
async function update(page: Page): Promise<void> {
  await page.getByRole('navigation').getByRole('button', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Check for updates' }).last().click()
  await page.getByRole('button', { name: 'Update now' }).click()
}

test('a newer version takes the place of the old one, starts, and has what its user stored', async ({
  program,
  keyboard: _plugged,
}) => {
  const page = await program.start()
  await page.evaluate(() => (localStorage.kept = 'yes'))
  await update(page)
  expect(await program.end).toBe(true)

  const next = await program.start()
  await next.getByRole('navigation').getByRole('button', { name: 'More' }).click()
  await expect(next.getByText('V99.0.0')).toBeVisible()
  expect(await next.evaluate(() => localStorage.kept)).toBe('yes')
  // Asking again from the new version must find nothing newer, or the program would offer the same
  // update for ever.
  await next.getByRole('button', { name: 'Check for updates' }).last().click()
  await expect(next.getByText('This is the newest version')).toBeVisible()
})

test('an update goes on over every page, whatever device comes or goes', async ({ program, ports, keyboard }) => {
  const page = await program.start()
  await update(page)
  const dialog = page.getByRole('dialog', { name: 'Updating' })
  await expect(dialog).toBeVisible()
  // Unplugging changes the page beneath the dialog. The heading is awaited first, so the dialog is
  // checked again after that change and not before it.
  ports.unplug(keyboard)
  await expect(page.getByRole('heading', { name: 'Waiting' })).toBeVisible()
  await expect(dialog).toBeVisible()
  expect(await program.end).toBe(true)
})

test.describe('a forged version', () => {
  test.use({ forgesUpdates: true })

  test('is refused with a reason', async ({ program, keyboard: _plugged }) => {
    const page = await program.start()
    await update(page)
    await expect(page.getByText('does not come from the maker')).toBeVisible()
    // The version from package.json is still shown, so the refused update has replaced nothing.
    await expect(page.getByText(`V${project.version}`)).toBeVisible()
  })
})

test.describe('on the display of a small laptop', () => {
  test.use({ edition: 'web-Full', display: { width: 1280, height: 720 } })

  test('the page sees enough, and who has signed in still is after the next start', async ({ program }) => {
    const page = await program.start()
    await expect(page.getByRole('heading', { name: 'Waiting' })).toBeVisible()
    // innerHeight counts the page's own pixels, so it can be 720 although the page is drawn
    // smaller.
    expect(await page.evaluate(() => innerHeight)).toBe(720)
    const [email, password] = ['ann@example.org', 'secret1']
    const body = { userName: 'Annie', gender: 'male', email, password, company: 'Full' }
    // Registers the account directly, as only signing in is tested through the form. The function
    // runs in the page and can't see this test's variables, so body is handed over as an argument.
    await page.evaluate(body => desktopBridge.invoke('account-request', { path: '/register', body }), body)
    // Playwright's pointer knows nothing of a page that is drawn smaller.
    await page.getByRole('banner').getByRole('button', { name: 'Sign in' }).dispatchEvent('click')
    await page.getByLabel('E-mail', { exact: true }).fill(email)
    await page.getByLabel('Password', { exact: true }).fill(password)
    await page.keyboard.press('Enter')
    await expect(page.getByRole('button', { name: 'Annie' })).toBeVisible()
    program.choose(3)
    expect(await program.end).toBe(false)
    // Nobody signs in during this second run, so the name can come only from what the first one
    // kept.
    await expect((await program.start()).getByRole('button', { name: 'Annie' })).toBeVisible()
  })
})
