import type {Page, Request} from '@playwright/test'
import {messages} from '../../src/locales/zh-cn'
import {readScreen, watchPictures} from './read-screen'

/** What a value looks like that was missing or of another kind than the page thought. */
export const NO_VALUE = /undefined|NaN|\bnull\b|\[object Object\]|Invalid Date/
export const hasMessageId = (text: string) =>
  text.match(/\w+(\.[\w-]+)+/g)?.some((word) => Object.hasOwn(messages, word))

/** A page has come to rest when so many looks in a row find it drawn, and nothing asked for since the last. */
const CALM_LOOKS = 3
const BETWEEN_LOOKS = 80

/** Opens an address, waits until the page has come to rest, and tells what is wrong with it. */
export async function inspect(page: Page, address: string, patience = 20_000) {
  const {faults, waiting, logged, hasStirred} = listen(page)
  await page.addInitScript(watchPictures)
  await clearFiles(page)
  await page.goto(address)

  const deadline = Date.now() + patience
  let screen = await page.evaluate(readScreen)
  for (let calm = 0; calm < CALM_LOOKS && Date.now() < deadline;) {
    await page.waitForTimeout(BETWEEN_LOOKS)
    screen = await page.evaluate(readScreen)
    calm = hasStirred() || waiting.size || screen.isLoading || screen.isBlank ? 0 : calm + 1
  }

  if (screen.isLoading) faults.push('loads without end')
  else if (screen.isBlank) faults.push('blank')
  faults.push(...brokenOn(screen, logged))
  for (const picture of screen.brokenPictures) faults.push(`a broken picture: ${picture}`)
  for (const what of screen.tooWide) faults.push(`wider than the phone: ${what}`)
  return [...new Set(faults)]
}

/** Playwright empties all else that the last page has left in the browser. */
async function clearFiles(page: Page) {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Storage.clearDataForOrigin', {origin: process.env.ADDRESS!, storageTypes: 'cache_storage'})
  await devTools.detach()
}

/** What no moment of a page may show. */
export function brokenOn({hasFailed, texts}: Awaited<ReturnType<typeof readScreen>>, logged: string[]) {
  return [
    ...(hasFailed ? [`the error boundary: ${logged.join('\n')}`] : []),
    ...texts.filter((text) => NO_VALUE.test(text)).map((text) => `no value: "${text}"`),
    ...texts.filter(hasMessageId).map((text) => `a message's id: "${text}"`),
  ]
}

/** Notes from now on whatever goes wrong behind the page. */
export function listen(page: Page) {
  const faults: string[] = []
  const logged: string[] = []
  const waiting = new Set<Request>()
  let hasStirred = false

  async function finish(request: Request) {
    const response = await request.response()
    const text = response && !response.ok() ? await response.text() : ''
    if (text.includes('"sandbox.refused"')) faults.push(`the sandbox refuses: ${JSON.parse(text).message}`)
  }

  page.on('pageerror', (error) => faults.push(`an uncaught error: ${error.message}`))
  page.on('console', (message) => message.type() === 'error' && logged.push(message.text()))
  page.on('request', (request) => {
    if (request.resourceType() === 'media') return // a video loads for as long as it plays
    waiting.add(request)
    hasStirred = true
  })
  page.on('requestfailed', (request) => waiting.delete(request))
  page.on('requestfinished', async (request) => {
    await finish(request).catch(() => {}) // the journey may be over
    waiting.delete(request)
  })

  return {
    faults,
    logged,
    waiting,
    /** Whether anything was asked for since the last call. */
    hasStirred() {
      const answer = hasStirred
      hasStirred = false
      return answer
    },
  }
}
