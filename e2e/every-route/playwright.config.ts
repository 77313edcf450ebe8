import {defineConfig} from '@playwright/test'
import journeys from '../../playwright.config'

// All tests share one browser context, which Playwright clears in between: creating a new one takes longer than
// checking a page. Playwright can do so only for a whole run, by this variable.
process.env.PW_TEST_REUSE_CONTEXT = '1'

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
