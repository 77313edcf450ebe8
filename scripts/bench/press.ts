import {setTimeout} from 'node:timers/promises'
import type {Locator, Page} from '@playwright/test'
import {inFreshBrowser, seeAfter, slowDown, watchFor} from '../watch'
import type {Sight} from '../watch'

export interface Press {
  /** Returns what to press. */
  reach: (page: Page) => Promise<Locator>
  /** The element that the press brings up. It must not exist before, not even on a page below. */
  shows: Sight
}

const PRESS_MS = 80

/**
 * A second after its start, the app loads the picture for the next one. Without this wait, that work would fall exactly
 * into the press.
 */
const START_WORK_MS = 700

// This function runs in the page.
function watchFinger() {
  const finger = {left: 0}
  addEventListener('pointerup', ({timeStamp}) => (finger.left = timeStamp), {capture: true})
  return finger
}

/**
 * Measures the milliseconds from the moment in which the finger leaves the screen until the answer shows. Nothing else
 * runs in the app meanwhile.
 */
export const measurePress = (address: string, {reach, shows}: Press, slowdown = 1) =>
  inFreshBrowser(address, async (page) => {
    const target = await reach(page)
    await target.hover()
    await page.waitForLoadState('networkidle')
    await setTimeout(START_WORK_MS)
    const finger = await page.evaluateHandle(watchFinger)
    await page.evaluate(watchFor, shows)
    await slowDown(page, slowdown)
    // This uses the mouse and not a locator's `click`, which would check its target inside the page while the time is
    // running.
    const {time} = await seeAfter(page, async () => {
      await page.mouse.down()
      await setTimeout(PRESS_MS)
      await page.mouse.up()
    })
    const {left} = await finger.jsonValue()
    if (time < left) throw new Error(`${JSON.stringify(shows)} was there before the press`)
    return time - left
  })

export const pressAt =
  (path: string, role: 'tab' | 'button' | 'link', name: string): Press['reach'] =>
  async (page) => {
    await page.goto(path)
    return page.getByRole(role, {name})
  }
