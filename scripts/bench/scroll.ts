import type {Page} from '@playwright/test'
import {inFreshBrowser} from '../watch'

export interface List {
  /** Returns how many pixels to scroll. */
  reach(page: Page): Promise<number>
  /** A selector for the rows, or for something in each row. */
  rows: string
}

const plainList: List = {
  async reach(page) {
    await page.goto('', {waitUntil: 'networkidle'})
    return 10_000
  },
  rows: '[dir="auto"]',
}

/**
 * Runs in the page. Each frame scrolls equally far, so a slow machine doesn't leave out frames and their work. At the
 * end of the loaded rows this waits for the next ones.
 */
async function scroll(row: Element, distance: number) {
  let list = row
  while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!
  const end = list.scrollTop + distance
  while (list.scrollTop < end) {
    list.scrollBy(0, 50)
    await new Promise(requestAnimationFrame)
  }
}

/**
 * Returns for how many milliseconds the page's main thread needs the processor to scroll 10,000 pixels. Frames a second
 * would fall with any other load on the machine.
 */
export const measureScrolling = (address: string, {reach, rows} = plainList) =>
  inFreshBrowser(address, async (page) => {
    const distance = await reach(page)
    const row = page.locator(rows).filter({visible: true}).first()
    await row.waitFor()
    // On a phone no pointer hovers over the rows while they scroll.
    await page.mouse.move(-1, -1)
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Performance.enable', {timeDomain: 'threadTicks'})
    const getSeconds = async () => {
      const {metrics} = await devTools.send('Performance.getMetrics')
      return metrics.find(({name}) => name === 'TaskDuration')!.value
    }
    const before = await getSeconds()
    await row.evaluate(scroll, distance)
    return (((await getSeconds()) - before) * 1e7) / distance
  })
