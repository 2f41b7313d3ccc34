import { test as base } from '@playwright/test'
import { build } from 'vite'
import type { StandIns } from '@/device/core/server-settings'
import { serve } from '@/simulator/local-server'
import { webFiles } from '@/simulator/web-files'
import { findBrowser } from './find-browser.js'
import { watchPolicy } from './obeys-policy'

/** For tests that need no device, only a page with single widgets: a folder beside this file. */
export const testOfPage = (folder: string) =>
  base.extend<object, { standIns: StandIns; address: string }>({
    standIns: [async ({}, provide) => provide({}), { scope: 'worker' }],
    address: [
      async ({ standIns }, provide) => {
        const built = `dist/${folder}`
        await build({
          root: `tests/${folder}`,
          configFile: 'vite.config.ts',
          logLevel: 'warn',
          environments: { client: { build: { outDir: `../../${built}`, emptyOutDir: true } } },
        })
        const server = await serve(0, webFiles(built, { standIns }))
        await provide(`http://127.0.0.1:${server.port}`)
        server.close()
      },
      { scope: 'worker' },
    ],
    launchOptions: [async ({}, provide) => provide({ executablePath: findBrowser() }), { scope: 'worker' }],
    page: async ({ page, address }, provide) => {
      const checkPolicy = watchPolicy(page)
      await page.goto(address)
      await provide(page)
      checkPolicy()
    },
  })
