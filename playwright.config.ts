import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'tests',
  globalSetup: './tests/prepare.ts',
  fullyParallel: true,
  // Five on eight cores were quicker than four or eight.
  workers: '65%',
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // A busy machine draws late; a condition that is met ends its wait at once.
  timeout: 60_000,
  expect: { timeout: 20_000 },
  use: { viewport: { width: 1280, height: 720 } },
})
