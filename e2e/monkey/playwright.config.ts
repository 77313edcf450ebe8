import {defineConfig} from '@playwright/test'
import journeys from '../../playwright.config'

const {STEPS = 1000} = process.env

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
