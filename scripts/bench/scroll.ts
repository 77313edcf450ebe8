import type {Page} from '@playwright/test'
import {inFreshBrowser, slowDown} from '../watch'

const PIXELS_PER_SECOND = 1000

export interface List {
  /** Returns how many pixels to scroll. */
  reach(page: Page): Promise<number>
  /** A selector for the rows, or for something in each row. */
  rows: string
}

const plainList: List = {
  async reach(page) {
    await page.goto('', {waitUntil: 'networkidle'})
    return 3 * PIXELS_PER_SECOND
  },
  rows: '[dir="auto"]',
}

/**
 * Runs in the page. Adds up how far the list has scrolled, and for how much of that way its rows ended above the
 * screen's lower edge.
 */
function watchRows(rows: string) {
  const way = {whole: 0, blank: 0}
  let last: number | undefined
  let lastsUntil = Infinity
  addEventListener(
    'scroll',
    ({target}) => {
      const list = target as Element
      if (list.clientHeight < innerHeight / 2) return // This is a carousel.
      last ??= list.scrollTop
      way.blank += Math.max(0, list.scrollTop - Math.max(last, lastsUntil))
      way.whole += list.scrollTop - last
      last = list.scrollTop
      const bottoms = Array.from(list.querySelectorAll(rows), (row) => row.getBoundingClientRect().bottom)
      lastsUntil = list.scrollTop + Math.max(...bottoms) - innerHeight
    },
    true,
  )
  return way
}

/**
 * Scrolls through a list with the mouse wheel, and returns how many frames per second showed it full of rows. Other
 * frames don't count, because the browser keeps scrolling at full speed while the page is too busy to draw rows.
 */
export const measureScrolling = (address: string, slowdown: number, {reach, rows} = plainList) =>
  inFreshBrowser(address, async (page, browser) => {
    const distance = await reach(page)
    const seconds = distance / PIXELS_PER_SECOND
    const way = await page.evaluateHandle(watchRows, rows)
    const devTools = await slowDown(page, slowdown)
    await browser.startTracing(page, {categories: ['disabled-by-default-devtools.timeline.frame']})
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 200,
      y: 600,
      yDistance: -distance,
      speed: PIXELS_PER_SECOND,
      gestureSourceType: 'mouse',
      preventFling: true,
    })
    const {traceEvents} = JSON.parse(String(await browser.stopTracing())) as {traceEvents: {name: string; ts: number}[]}
    const times = traceEvents.filter(({name}) => name === 'DrawFrame').map(({ts}) => ts / 1e6)
    const end = Math.min(...times) + seconds
    const {whole, blank} = await way.jsonValue()
    if (!whole) throw new Error(`Nothing scrolls at ${address}`)
    return (times.filter((time) => time < end).length / seconds) * (1 - blank / whole)
  })
