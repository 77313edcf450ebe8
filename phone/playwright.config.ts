import {defineConfig} from '@playwright/test'

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results/phone',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: '100%',
  // Pages that hang are found by the phone's own clock. On a busy machine, cleaning up memory alone can take 12 s.
  timeout: 180_000,
  reporter: 'dot',
})
