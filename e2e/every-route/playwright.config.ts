import {defineConfig} from '@playwright/test'
import journeys from '../../playwright.config'

export default defineConfig({
  ...journeys,
  testDir: '.',
  testIgnore: [],
  outputDir: '../../test-results/every-route',
  globalSetup: '../support/serve',
  retries: 0,
  // Each test shows only one page, so a picture tells as much as a trace.
  use: {...journeys.use, trace: 'off', screenshot: 'only-on-failure'},
})
