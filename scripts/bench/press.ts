import {setTimeout} from 'node:timers/promises'
import type {Locator, Page} from '@playwright/test'
import {inFreshBrowser, seeAfter, slowDown, watchFor} from '../watch'
import type {Sight} from '../watch'

export interface Press {
  /** Goes to where the press is made, and answers what to press. */
  reach: (page: Page) => Promise<Locator>
  /** What the press brings. It must not be there before, on a covered page either. */
  shows: Sight
}

const PRESS_MS = 80

// Runs in the page.
function watchFinger() {
  const finger = {left: 0}
  addEventListener('pointerup', ({timeStamp}) => (finger.left = timeStamp), {capture: true})
  return finger
}

/** Milliseconds from the finger leaving the screen to the first picture that shows the answer, in an app at rest. */
export const measurePress = (address: string, {reach, shows}: Press, slowdown = 1) =>
  inFreshBrowser(address, async (page) => {
    const target = await reach(page)
    await target.hover()
    await page.waitForLoadState('networkidle')
    const finger = await page.evaluateHandle(watchFinger)
    await page.evaluate(watchFor, shows)
    await slowDown(page, slowdown)
    // The bare mouse: a locator's click checks its target inside the page, while the stopwatch runs.
    const {time} = await seeAfter(page, async () => {
      await page.mouse.down()
      await setTimeout(PRESS_MS)
      await page.mouse.up()
    })
    const {left} = await finger.jsonValue()
    if (time < left) throw new Error(`${JSON.stringify(shows)} was there before the press`)
    return time - left
  })

/** The press on a tab, a button or a link that stands at that address. */
export const pressAt =
  (path: string, role: 'tab' | 'button' | 'link', name: string): Press['reach'] =>
  async (page) => {
    await page.goto(path)
    return page.getByRole(role, {name})
  }
