import {inFreshBrowser, slowDown} from '../watch'

const PIXELS_PER_SECOND = 1000

/** Turns the wheel over a list for three seconds, and answers how many frames a second the browser showed. */
export const measureScrolling = (address: string, slowdown: number) =>
  inFreshBrowser(address, async (page, browser) => {
    await page.goto(address, {waitUntil: 'networkidle'})
    const devTools = await slowDown(page, slowdown)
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
  })
