// The benchmark and the size check open the app with these functions, in a fresh browser of a phone's size. The time is
// measured inside the page.
import {setTimeout} from 'node:timers/promises'
import {chromium} from '@playwright/test'
import type {Browser, Page} from '@playwright/test'
import {getBrowser, inChina} from './browser'
import {knownVisitor} from './visitor'

/** An element on the screen that matches the selector and contains the text. */
export interface Sight {
  css: string
  text?: string
}

/** Home's first banner and the entrances below it, for which a shopper waits at the start. */
export const HOME_CONTENT: Sight = {
  css: '[data-testid="home-content"]:has([data-testid="carousel-wrapper"] img)',
  text: '感冒发热',
}

export const FIRST_WORDS: Sight = {css: '#root [dir="auto"]'}

interface Seen {
  /** The time at which the element and the pictures in it were on the screen. */
  time: number
  /** The scripts that were loaded before that. */
  scripts: string[]
}

/** Runs in the page, and writes a `Seen` to the console when the element shows. */
export function watchFor({css, text = ''}: Sight) {
  const scripts: string[] = []
  const observer = new MutationObserver(async (changes) => {
    const sight = Array.from(document.querySelectorAll(css)).find(({textContent}) => textContent?.includes(text))
    if (!sight) {
      for (const {addedNodes} of changes) {
        for (const node of addedNodes) if (node instanceof HTMLScriptElement && node.src) scripts.push(node.src)
      }
      return
    }
    observer.disconnect()
    const pictures = Array.from(sight.querySelectorAll('img')).filter((picture) => {
      const {left, right, top} = picture.getBoundingClientRect()
      return right > 0 && left < innerWidth && top < innerHeight
    })
    // `decode` and "load" come too late: they wait for the page's other work, while the picture has been on the screen
    // for some frames.
    do await new Promise(requestAnimationFrame)
    while (!pictures.every(({complete}) => complete))
    // This task runs first after the frame. A timer would wait for other work, which differs from round to round.
    await scheduler.postTask(() => console.debug('seen', JSON.stringify({time: performance.now(), scripts})), {
      priority: 'user-blocking',
    })
  })
  observer.observe(document, {childList: true, subtree: true, characterData: true, attributes: true})
}

/** Runs the step, and waits for the message of `watchFor`. Asking the page instead would slow the page. */
export async function seeAfter(page: Page, step: () => Promise<unknown>): Promise<Seen> {
  const [message] = await Promise.all([
    page.waitForEvent('console', (said) => said.text().startsWith('seen {')),
    step(),
  ])
  return JSON.parse(message.text().slice('seen'.length))
}

export async function slowDown(page: Page, times: number) {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: times})
  return devTools
}

const MOST_SECONDS = 120

async function giveUp(): Promise<never> {
  await setTimeout(MOST_SECONDS * 1000, undefined, {ref: false})
  throw new Error(`The measurement gave up after ${MOST_SECONDS} seconds.`)
}

export async function inFreshBrowser<Result>(address: string, use: (page: Page, browser: Browser) => Promise<Result>) {
  const browser = await chromium.launch(getBrowser())
  try {
    const page = await browser.newPage({
      ...inChina,
      baseURL: address,
      viewport: {width: 390, height: 844},
      storageState: knownVisitor(new URL(address).origin),
    })
    return await Promise.race([use(page, browser), giveUp()])
  } finally {
    await browser.close()
  }
}
