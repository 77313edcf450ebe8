import {chromium} from '@playwright/test'
import {getBrowser} from '../browser'

const PIXELS_PER_SECOND = 1000

/** Turns the wheel over a list for three seconds, and answers how many frames a second the browser showed. */
export async function measureScrolling(address: string, slowdown: number) {
  const browser = await chromium.launch(getBrowser())
  try {
    const page = await browser.newPage({viewport: {width: 390, height: 844}})
    await page.goto(address, {waitUntil: 'networkidle'})
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Emulation.setCPUThrottlingRate', {rate: slowdown})
    await browser.startTracing(page, {categories: ['disabled-by-default-devtools.timeline.frame']})
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 200,
      y: 600,
      yDistance: -3 * PIXELS_PER_SECOND,
      speed: PIXELS_PER_SECOND,
      gestureSourceType: 'mouse',
      preventFling: true,
    })
    const {traceEvents} = JSON.parse(String(await browser.stopTracing())) as {traceEvents: {name: string; ts: number}[]}
    const frames = traceEvents.filter(({name}) => name === 'DrawFrame').map(({ts}) => ts)
    const seconds = (Math.max(...frames) - Math.min(...frames)) / 1e6
    return (frames.length - 1) / seconds
  } finally {
    await browser.close()
  }
}
