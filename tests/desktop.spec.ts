import { expect, test } from './desktop-program'
import { actionOf, key, remap } from './keys'

const capsAsA = [0, 4, 0, 0]

test('an edit reaches the keyboard though the program is ended at once, and is there after the next start', async ({
  program,
  keyboard,
}) => {
  const page = await program.start()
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
