/*
 * Checks when the app loads its scripts and how a page recovers if one of them fails, hangs or
 * belongs to an older release. The tests intercept requests by file name and keep a flag in an
 * object that the route handler reads at each request, so a test can repair the line in the middle
 * of its run. Where a page's own script is to fail, the shared one is awaited first, so that it
 * isn't affected.
 */
import type {Page, Route} from '@playwright/test'
import {expect, test} from './support'
import {quietLogin} from './support/login'

/**
 * Both patterns need the address to end in `.js`. `/__common-a1b2.js` matches the two of them, so
 * cutting off `SCRIPT` cuts off the shared script as well.
 */
const SCRIPT = /\.js$/
const SHARED = /\/__common-\w+\.js$/

// Two of these tests lead a guest to the login page.
test.beforeEach(({sandbox}) => sandbox.setData(quietLogin))

/**
 * Fails all requests for these files until `isDown` is false. Playwright's `unroute` would leave a request hanging if
 * it is sent at the same moment.
 */
async function cutOff(page: Page, files: RegExp) {
  // An object is returned because the handler has to see the caller's later change. A plain
  // boolean would be copied.
  const line = {isDown: true}
  await page.route(files, (route) => (line.isDown ? route.abort() : route.continue()))
  return line
}

test('the script that other pages share loads only after Home is drawn', async ({page}) => {
  const asked: string[] = []
  page.on('request', (request) => void asked.push(request.url()))
  // Home waits for this answer.
  const held: Route[] = []
  // The route is kept without an answer, which holds Home back until `continue` is called below.
  await page.route('**/api/mirb/app/config', (route) => void held.push(route), {times: 1})
  await page.goto('/')
  await expect.poll(() => held.length).toBe(1)
  // An idle moment gives the app the chance to load the script too early, without which its
  // absence would prove little.
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)))
  expect(asked.join()).not.toContain('__common')

  await Promise.all([page.waitForResponse(SHARED), held[0]!.continue()])
})

test('a link to another page loads the shared script at the same time as the app’s own', async ({page}) => {
  await page.route(/\/index-\w+\.js$/, () => {}) // The script of the start itself never arrives.
  // `goto` would normally wait for the load event, which the script held back above would delay
  // forever. `commit` returns as soon as the page's answer has begun.
  await Promise.all([page.waitForRequest(SHARED), page.goto('/scan-page', {waitUntil: 'commit'})])
})

test('a page can be retried after its own script has failed to load', async ({page}) => {
  await Promise.all([page.waitForResponse(SHARED), page.goto('/')])
  const line = await cutOff(page, SCRIPT)
  await page.getByRole('tab', {name: '购物车'}).click()
  const retry = page.getByRole('button', {name: '重试'})
  await expect(retry).toBeVisible()
  line.isDown = false
  await retry.click()
  await expect(page.getByRole('button', {name: '登录', exact: true})).toBeVisible()
})

test('a page can be retried after the shared script has failed to load', async ({page}) => {
  const line = await cutOff(page, SHARED)
  await page.goto('/scan-page')
  const retry = page.getByRole('button', {name: '重试'})
  await expect(retry).toBeVisible()
  line.isDown = false
  await retry.click()
  await expect(page.getByRole('button', {name: '从相册选择'})).toBeVisible()
})

test('after a new release, a retry loads the site anew at the wanted page', async ({page, sandbox}) => {
  await sandbox.signIn()
  await Promise.all([page.waitForResponse(SHARED), page.goto('/')])
  const line = await cutOff(page, SCRIPT)
  const newPage = {contentType: 'text/html', body: '<body><script src="/new.js"></script></body>'}
  // A navigation to `/` gets the real page. Other requests for it get HTML that names a different
  // script, as after a release.
  await page.route('/', (route) => (route.request().isNavigationRequest() ? route.continue() : route.fulfill(newPage)))
  await page.getByRole('tab', {name: '购物车'}).click()
  const retry = page.getByRole('button', {name: '重试'})
  await expect(retry).toBeVisible()
  line.isDown = false
  // A navigation request shows that the whole site is loaded again, and not just the missing
  // script.
  await Promise.all([page.waitForRequest((request) => request.isNavigationRequest()), retry.click()])
  await expect(page).toHaveURL(/buyer\/tab-cart/)
  await expect(page.getByRole('button', {name: /去结算/})).toBeVisible()
})

test('a page whose script never arrives can be left, and offers a retry after a while', async ({page}) => {
  // The clock has to be replaced before the page starts, so that the page's timers run on it.
  await page.clock.install()
  await Promise.all([page.waitForResponse(SHARED), page.goto('/')])
  const line = {hangs: true}
  // A handler that neither continues nor aborts leaves the request open.
  await page.route(SCRIPT, (route) => (line.hangs ? undefined : route.continue()))
  const cart = page.getByRole('tab', {name: '购物车'})
  await cart.click()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await page.getByRole('button', {name: '返回'}).click()

  await cart.click()
  await expect(page.getByRole('progressbar')).toBeVisible()
  line.hangs = false // Requests are answered from here on, but the first one stays open.
  // Moves the page's clock on by one minute, so the test needn't wait for the retry to be offered.
  await page.clock.fastForward('01:00')
  await page.getByRole('button', {name: '重试'}).click()
  await expect(page.getByRole('button', {name: '登录', exact: true})).toBeVisible()
})
