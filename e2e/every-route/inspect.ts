/*
 * Opens an address, waits until the page has settled, and returns the distinct faults, or an empty
 * list. `listen` gathers faults and running requests from the page's events while `inspect` keeps
 * looking at the screen, and both add to the same `faults` array. Listeners and scripts must be in
 * place before the page opens, or early errors and pictures would be missed.
 */
import type {Page, Request} from '@playwright/test'
import {messages} from '../../src/locales/zh-cn'
import {readScreen, watchPictures} from './read-screen'

export const NO_VALUE = /undefined|NaN|\bnull\b|\[object Object\]|Invalid Date/
/**
 * In `请common.loadFailed.retry`, `\w` skips the Chinese letter, and the rest is looked up among
 * the messages. `mall.example.com` matches too but is no key, so it passes.
 */
export const hasMessageId = (text: string) =>
  text.match(/\w+(\.[\w-]+)+/g)?.some((word) => Object.hasOwn(messages, word))

/** A page is ready if it has looked complete this many times in a row, without a new request in between. */
const CALM_LOOKS = 3
const BETWEEN_LOOKS = 80

export async function inspect(page: Page, address: string, patience = 20_000) {
  const {faults, waiting, logged, hasNewRequest} = listen(page)
  await page.addInitScript(watchPictures)
  await clearFiles(page)
  await page.goto(address)

  const deadline = Date.now() + patience
  let screen = await page.evaluate(readScreen)
  for (let calm = 0; calm < CALM_LOOKS && Date.now() < deadline;) {
    await page.waitForTimeout(BETWEEN_LOOKS)
    screen = await page.evaluate(readScreen)
    // `hasNewRequest` comes first because asking also resets it; behind `waiting.size` it could be
    // skipped and spoil a later look. It catches requests that start and end between two looks.
    calm = hasNewRequest() || waiting.size || screen.isLoading || screen.isBlank ? 0 : calm + 1
  }

  // After three calm looks both are false, so these faults arise only when patience has run out. A
  // page that is loading and blank gets just the first.
  if (screen.isLoading) faults.push('loads without end')
  else if (screen.isBlank) faults.push('blank')
  faults.push(...brokenOn(screen, logged))
  for (const picture of screen.brokenPictures) faults.push(`a broken picture: ${picture}`)
  for (const what of screen.tooWide) faults.push(`wider than the phone: ${what}`)
  return [...new Set(faults)]
}

/** Playwright clears everything else that a page leaves in the browser. */
async function clearFiles(page: Page) {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Storage.clearDataForOrigin', {origin: process.env.ADDRESS!, storageTypes: 'cache_storage'})
  await devTools.detach()
}

/** Faults that a page may not even show for a moment. */
export function brokenOn({hasFailed, texts}: Awaited<ReturnType<typeof readScreen>>, logged: string[]) {
  // An error in the console is no fault by itself; it only explains an error boundary.
  return [
    ...(hasFailed ? [`the error boundary: ${logged.join('\n')}`] : []),
    ...texts.filter((text) => NO_VALUE.test(text)).map((text) => `no value: "${text}"`),
    ...texts.filter(hasMessageId).map((text) => `a message's id: "${text}"`),
  ]
}

export function listen(page: Page) {
  const faults: string[] = []
  const logged: string[] = []
  const waiting = new Set<Request>()
  let hasNewRequest = false

  async function finish(request: Request) {
    const response = await request.response()
    const text = response && !response.ok() ? await response.text() : ''
    if (text.includes('"sandbox.refused"')) faults.push(`the sandbox refuses: ${JSON.parse(text).message}`)
  }

  page.on('pageerror', (error) => faults.push(`an uncaught error: ${error.message}`))
  page.on('console', (message) => message.type() === 'error' && logged.push(message.text()))
  page.on('request', (request) => {
    if (request.resourceType() === 'media') return // A video keeps loading as long as it plays.
    waiting.add(request)
    hasNewRequest = true
  })
  page.on('requestfailed', (request) => waiting.delete(request))
  page.on('requestfinished', async (request) => {
    // The request stays in `waiting` until its answer has been read, so no look counts as calm
    // before a refusal is in `faults`.
    await finish(request).catch(() => {}) // The test may be over.
    waiting.delete(request)
  })

  return {
    faults,
    logged,
    waiting,
    hasNewRequest() {
      const answer = hasNewRequest
      hasNewRequest = false
      return answer
    },
  }
}
