import type {Page} from '@playwright/test'
import {inFreshBrowser, slowDown} from '../watch'

const PIXELS_PER_SECOND = 1000

export interface List {
  /** Opens it, and answers how many pixels are to be scrolled. */
  reach(page: Page): Promise<number>
  /** Finds its rows, or something in each of them. */
  rows: string
}

/** A page that is one long list of texts. */
const plainList: List = {
  async reach(page) {
    await page.goto('', {waitUntil: 'networkidle'})
    return 3 * PIXELS_PER_SECOND
  },
  rows: '[dir="auto"]',
}

/** Runs in the page: how far the list has scrolled, and how much of that way its rows didn't reach the lower edge. */
function watchRows(rows: string) {
  const way = {whole: 0, blank: 0}
  let last: number | undefined
  let lastsUntil = Infinity
  addEventListener(
    'scroll',
    ({target}) => {
      const list = target as Element
      if (list.clientHeight < innerHeight / 2) return // a carousel that turns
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
 * Turns the wheel over a list, and answers how many frames a second showed it full of rows. The browser scrolls on at
 * full speed while the page is busy: all its frames together would say nothing about the page.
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
