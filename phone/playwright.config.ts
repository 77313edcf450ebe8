import {defineConfig} from '@playwright/test'

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results/phone',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: '100%',
  timeout: 60_000,
  reporter: 'dot',
})
