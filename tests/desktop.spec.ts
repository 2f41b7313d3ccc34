import type { Page } from '@playwright/test'
import { expect, test } from './desktop-program'
import { actionOf, key, remap } from './keys'

// Each starts a browser of its own twice, which a busy machine takes its time for.
test.describe.configure({ timeout: 180_000 })

const capsAsA = [0, 4, 0, 0]

test('an edit reaches the keyboard though the program is ended at once, and is there after the next start', async ({
  program,
  keyboard,
}) => {
  const page = await program.start()
  // An edit waits until the keyboard is read, but not for ever.
  await expect(key(page, 'CapsLock')).toBeVisible()
  await expect(page.getByText('Reading...')).toBeHidden()
  await remap(page, 'CapsLock', 'A')
  program.choose(3)
  expect(await program.end).toBe(false)
  expect(actionOf(keyboard, 'CapsLock')).toEqual(capsAsA)

  const next = await program.start()
  await expect(key(next, 'CapsLock')).toBeVisible()
  await expect(async () => {
    await key(next, 'KeyW').hover()
    await key(next, 'CapsLock').hover()
    await expect(next.getByRole('tooltip')).toContainText('A', { timeout: 1000 })
  }).toPass()
  await next.getByRole('button', { name: 'Close' }).dispatchEvent('click')
  expect(await program.end).toBe(false)
})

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
  await expect(next.getByText('V3.3.0')).toBeVisible()
  expect(await next.evaluate(() => localStorage.kept)).toBe('yes')
  await next.getByRole('button', { name: 'Check for updates' }).last().click()
  await expect(next.getByText('This is the newest version')).toBeVisible()
})

test.describe('a forged version', () => {
  test.use({ forgesUpdates: true })

  test('is refused with a reason', async ({ program, keyboard: _plugged }) => {
    const page = await program.start()
    await update(page)
    await expect(page.getByText('does not come from the maker')).toBeVisible()
    await expect(page.getByText('V3.2.22')).toBeVisible()
  })
})
