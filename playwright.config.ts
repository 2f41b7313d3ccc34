import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'tests',
  globalSetup: './tests/prepare.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // Some tests click faster than a keyboard is read; the list names those that needed another try.
  retries: process.env.CI ? 2 : 0,
  // A busy machine draws late; a condition that is met ends its wait at once.
  timeout: 60_000,
  expect: { timeout: 20_000 },
  use: { viewport: { width: 1280, height: 720 } },
})
