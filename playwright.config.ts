import {defineConfig} from '@playwright/test'
import {getBrowser} from './scripts/browser'

export default defineConfig({
  testDir: 'e2e',
  testIgnore: 'every-route/**', // it has a run of its own
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: '65%', // more only wait for each other
  // On a busy machine a page takes its time; who waits for a text that comes loses nothing.
  timeout: 60_000,
  expect: {timeout: 15_000},
  globalSetup: './e2e/support/serve',
  // A trace costs as much as the journey itself. So only what fails is walked once more with one, and has failed all the same.
  retries: 1,
  failOnFlakyTests: true,
  use: {
    baseURL: process.env.ADDRESS,
    launchOptions: getBrowser(),
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    trace: 'on-first-retry',
  },
})
