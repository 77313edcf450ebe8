import {defineConfig} from '@playwright/test'
import {getBrowser, inChina} from './scripts/browser'

// The tests of a worker share one browser context, which Playwright empties in between. A new one would load and compile
// the app's scripts again. Playwright can do so only for a whole run, by this variable.
process.env.PW_TEST_REUSE_CONTEXT = '1'

/** With `SLOW=7` the sandbox answers as if the network were slow (see docs/sandbox.md). */
const patience = process.env.SLOW ? 3 : 1

export default defineConfig({
  testDir: 'e2e',
  testIgnore: 'every-route/**', // These tests run by themselves, with `npm run routes`.
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: '65%', // With more workers the tests would only wait for each other.
  // On a busy machine a page takes its time. A long limit costs nothing as long as the awaited text comes.
  timeout: patience * 60_000,
  expect: {timeout: patience * 15_000},
  globalSetup: './e2e/support/serve',
  // Recording a trace takes as long as the test itself. So only a test that fails runs again with a trace, and it still
  // counts as failed.
  retries: 1,
  failOnFlakyTests: true,
  use: {
    baseURL: process.env.ADDRESS,
    launchOptions: getBrowser(),
    viewport: {width: 390, height: 844},
    hasTouch: true,
    ...inChina,
    trace: 'on-first-retry',
  },
})
