import {defineConfig} from '@playwright/test'
import journeys from '../../playwright.config'

const {STEPS = 1000} = process.env
// The seed stands in the tests' names. Each worker reads them anew, so all workers need the same seed.
process.env.SEED ??= String(Date.now() % 100_000)

export default defineConfig({
  ...journeys,
  testDir: '.',
  testMatch: 'monkey.ts',
  outputDir: '../../test-results/monkey',
  globalSetup: '../support/serve',
  timeout: Number(STEPS) * 5000,
  retries: 0,
  reporter: 'line',
  use: {...journeys.use, trace: 'off', screenshot: 'only-on-failure'},
})
