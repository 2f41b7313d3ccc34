import { test as base } from '@playwright/test'
import { build } from 'vite'
import { serve } from '@/simulator/local-server'
import { webFiles } from '@/simulator/web-files'
import { findBrowser } from './find-browser.js'

/** For tests that need no device, only a page with single widgets: a folder beside this file. */
export const testOfPage = (folder: string) =>
  base.extend<object, { address: string }>({
    address: [
      async ({}, provide) => {
        const built = `dist/${folder}`
        await build({
          root: `tests/${folder}`,
          configFile: 'vite.config.ts',
          logLevel: 'warn',
          environments: { client: { build: { outDir: `../../${built}`, emptyOutDir: true } } },
        })
        const server = await serve(0, webFiles(built, false))
        await provide(`http://127.0.0.1:${server.port}`)
        server.close()
      },
      { scope: 'worker' },
    ],
    launchOptions: [async ({}, provide) => provide({ executablePath: findBrowser() }), { scope: 'worker' }],
    page: async ({ page, address }, provide) => {
      await page.goto(address)
      await provide(page)
    },
  })
