import {defineConfig} from '@playwright/test'
import journeys from '../../playwright.config'

// Each look empties the last one's browser context and takes it over: a new one costs more than the look. Playwright does
// so for a whole run only.
process.env.PW_TEST_REUSE_CONTEXT = '1'

export default defineConfig({
  ...journeys,
  testDir: '.',
  testIgnore: [],
  outputDir: '../../test-results/every-route',
  globalSetup: '../support/serve',
  retries: 0,
  use: {...journeys.use, trace: 'off', screenshot: 'only-on-failure'}, // of one look, a picture tells as much
})
