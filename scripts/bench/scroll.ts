import {inFreshBrowser, slowDown} from '../watch'

const PIXELS_PER_SECOND = 1000
const SECONDS = 3

/** Runs in the page: how far the list has scrolled, and how much of that way its rows didn't reach the lower edge. */
function watchRows() {
  const way = {whole: 0, blank: 0}
  let lastsUntil = Infinity
  addEventListener(
    'scroll',
    ({target}) => {
      const list = target as Element
      way.blank += Math.max(0, list.scrollTop - Math.max(way.whole, lastsUntil))
      way.whole = list.scrollTop
      const bottoms = Array.from(list.querySelectorAll('[dir="auto"]'), (text) => text.getBoundingClientRect().bottom)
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
export const measureScrolling = (address: string, slowdown: number) =>
  inFreshBrowser(address, async (page, browser) => {
    await page.goto(address, {waitUntil: 'networkidle'})
    const way = await page.evaluateHandle(watchRows)
    const devTools = await slowDown(page, slowdown)
    await browser.startTracing(page, {categories: ['disabled-by-default-devtools.timeline.frame']})
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 200,
      y: 600,
      yDistance: -SECONDS * PIXELS_PER_SECOND,
      speed: PIXELS_PER_SECOND,
      gestureSourceType: 'mouse',
      preventFling: true,
    })
    const {traceEvents} = JSON.parse(String(await browser.stopTracing())) as {traceEvents: {name: string; ts: number}[]}
    const times = traceEvents.filter(({name}) => name === 'DrawFrame').map(({ts}) => ts / 1e6)
    const end = Math.min(...times) + SECONDS
    const {whole, blank} = await way.jsonValue()
    if (!whole) throw new Error(`Nothing scrolls at ${address}`)
    return (times.filter((time) => time < end).length / SECONDS) * (1 - blank / whole)
  })
