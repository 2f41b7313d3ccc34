/*
 * Makes a Playwright test whose page is built, served on a local port and opened before the test's
 * body begins. The standIns go into what address serves, and address into page, so a test that
 * overrides standIns changes what its page is given.
 */
import { test as base } from '@playwright/test'
import type { StandIns } from '@/common/server-settings'
import { serve } from '@/simulator/services/local-server'
import { webFiles } from '@/simulator/web-files'
import { findBrowser } from '@/simulator/chromium/find-browser.js'
import { watchPolicy } from './obeys-policy'
import { builtPage, type TestPage } from './prepare'

/** For tests that need no device, only a page with single widgets. */
export const testOfPage = (tested: TestPage) =>
  base.extend<{ standIns: StandIns; address: string }>({
    standIns: async ({}, provide) => provide({}),
    address: async ({ standIns }, provide) => {
      const server = await serve(0, webFiles(builtPage(tested), { standIns }))
      await provide(`http://127.0.0.1:${server.port}`)
      server.close()
    },
    launchOptions: [async ({}, provide) => provide({ executablePath: findBrowser() }), { scope: 'worker' }],
    page: async ({ page, address }, provide) => {
      // The watch starts before the page is opened, so that it covers loading too.
      const checkPolicy = watchPolicy(page)
      await page.goto(address)
      await provide(page)
      checkPolicy()
    },
  })
