import type { Page } from '@playwright/test'
import { expect, plugIn, test } from './fixtures'
import { key } from './keys'

test.use({ link: 'services' })

const openTestTool = async (page: Page) => {
  const opened = page.context().waitForEvent('page')
  await page.getByRole('link', { name: 'Test tool' }).click()
  return opened
}

test('the test tool shows which keys work, and leaves the devices to the tab that has them', async ({
  page,
  ports,
  baseURL,
}) => {
  const asked: string[] = []
  page.context().on('page', tab => tab.on('request', request => asked.push(request.url())))
  await page.goto('/')
  const tool = await openTestTool(page)
  await expect(tool.getByText('Press any key')).toBeVisible()
  await tool.keyboard.press('Tab')
  await tool.keyboard.press('a')
  await tool.keyboard.down('F2')
  for (const code of ['Tab', 'KeyA']) await expect(key(tool, code)).toHaveAttribute('data-state', 'tested')
  await expect(key(tool, 'F2')).toHaveAttribute('data-state', 'held')
  await expect(tool.getByRole('listitem')).toHaveCount(5)

  // Released in another window, of which nobody tells the page.
  await tool.evaluate(() => window.dispatchEvent(new Event('blur')))
  await expect(key(tool, 'F2')).toHaveAttribute('data-state', 'tested')
  // Or still held: it repeats, which is no further press.
  await tool.keyboard.down('F2')
  await tool.keyboard.up('F2')
  await tool.keyboard.down('F2')
  await expect(key(tool, 'F2')).toHaveAttribute('data-state', 'held')
  await expect(tool.getByRole('listitem')).toHaveCount(8)
  await tool.getByRole('button', { name: 'Start again' }).click()
  await expect(tool.getByText('Press any key')).toBeVisible()

  await page.close()
  plugIn(ports)
  await tool.reload()
  await expect(tool.getByText('Press any key')).toBeVisible()
  expect(await tool.evaluate(async () => (await navigator.locks.query()).held)).toEqual([])
  expect(asked.filter(address => !address.startsWith(baseURL!))).toEqual([])
})
