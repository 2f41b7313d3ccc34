import type { Locator, Page } from '@playwright/test'
import { expect } from './fixtures'

/** Lists of one's own are only for who has signed in. */
const ownLists = /我的点赞|我的分享|Liked by me|Shared by me/

const tabsOf = (page: Page, level: number) =>
  page.getByRole('tablist').nth(level).getByRole('tab').filter({ hasNotText: ownLists }).all()

async function open(tab: Locator): Promise<void> {
  await tab.click()
  await expect(tab).toHaveAttribute('aria-selected', 'true')
}

/** Opens all that the menu and the tabs of its pages lead to, one after the other. */
export async function onEveryPage(page: Page, look = async () => {}): Promise<void> {
  const menu = page.getByRole('navigation').getByRole('button', { disabled: false })
  await expect(menu.first()).toBeVisible()
  const opened: string[] = []
  // Some entries open only once the device has been read, also between others.
  const findNext = async () => (await menu.allTextContents()).find(name => !opened.includes(name))
  for (let name = await findNext(); name; name = await findNext()) {
    opened.push(name)
    const entry = page.getByRole('navigation').getByRole('button', { name, exact: true })
    await entry.click()
    await expect(entry).toHaveAttribute('aria-current', 'page')
    // The picture that stands for a page until it is there, and what is closed until the device has told it.
    await expect(page.locator('#outline, [data-closed]')).toHaveCount(0)
    const tabs = await tabsOf(page, 0)
    for (const tab of tabs) {
      await open(tab)
      await look()
      for (const subpage of await tabsOf(page, 1)) {
        await open(subpage)
        await look()
      }
    }
    if (!tabs.length) await look()
  }
}
