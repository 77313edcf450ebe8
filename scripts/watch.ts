// How bench and size check look at the app: in a fresh browser of phone size, with a stopwatch inside the page.
import {chromium} from '@playwright/test'
import type {Browser, Page} from '@playwright/test'
import {getBrowser} from './browser'
import {knownVisitor} from './visitor'

/** Something on the screen: an element that the selector finds, with that text in it. */
export interface Sight {
  css: string
  text?: string
}

/** What a shopper waits for at the start. Two things at once are `#root:has(one):has(other)`. */
export const HOME_CONTENT: Sight = {css: '[data-testid="home-content"]'}

export const FIRST_WORDS: Sight = {css: '#root [dir="auto"]'}

declare global {
  interface Window {
    /** When the sight was first drawn, and the scripts that were sent for before it was there. */
    seen?: {time: number; scripts: string[]}
  }
}

/** Runs in the page, and leaves its answer in `window.seen`. */
export function watchFor({css, text = ''}: Sight) {
  const scripts: string[] = []
  const observer = new MutationObserver((changes) => {
    if (Array.from(document.querySelectorAll(css)).some(({textContent}) => textContent?.includes(text))) {
      observer.disconnect()
      requestAnimationFrame(() => setTimeout(() => (window.seen = {time: performance.now(), scripts})))
      return
    }
    for (const {addedNodes} of changes) {
      for (const node of addedNodes) if (node instanceof HTMLScriptElement && node.src) scripts.push(node.src)
    }
  })
  observer.observe(document, {childList: true, subtree: true, characterData: true, attributes: true})
}

export async function untilSeen(page: Page) {
  const seen = await page.waitForFunction(() => window.seen, null, {polling: 100})
  return (await seen.jsonValue())!
}

export async function slowDown(page: Page, times: number) {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: times})
  return devTools
}

/** A browser that has nothing cached, of somebody who has agreed to the terms. */
export async function inFreshBrowser<Result>(address: string, use: (page: Page, browser: Browser) => Promise<Result>) {
  const browser = await chromium.launch(getBrowser())
  try {
    const page = await browser.newPage({
      baseURL: address,
      viewport: {width: 390, height: 844},
      storageState: knownVisitor(new URL(address).origin),
    })
    return await use(page, browser)
  } finally {
    await browser.close()
  }
}
