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

/** What a shopper waits for at the start: Home's first banner, and the entrances below it. */
export const HOME_CONTENT: Sight = {
  css: '[data-testid="home-content"]:has([data-testid="carousel-wrapper"] img)',
  text: '感冒发热',
}

export const FIRST_WORDS: Sight = {css: '#root [dir="auto"]'}

interface Seen {
  /** When the frame was drawn that shows the sight, and the pictures inside it. */
  time: number
  /** The scripts that were sent for before it was there. */
  scripts: string[]
}

/** Runs in the page, and tells the console what it has `Seen`. */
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
    // Neither `decode` nor "load" tells in time: both queue behind the page's other work, frames after a bitmap shows.
    do await new Promise(requestAnimationFrame)
    while (!pictures.every(({complete}) => complete))
    // First after that frame. A timer would come after whatever else is due, which differs from round to round.
    await scheduler.postTask(() => console.debug('seen', JSON.stringify({time: performance.now(), scripts})), {
      priority: 'user-blocking',
    })
  })
  observer.observe(document, {childList: true, subtree: true, characterData: true, attributes: true})
}

/** Does the step, and waits for `watchFor`. It only listens: to ask the page would take the page's time. */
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
