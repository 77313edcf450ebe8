// Opens every route that has a page by its address, and looks for faults that no page may have (see inspect.ts). `npm
// run screenshots` runs these tests too, and sets the folder, the width and the language.
import type {Page} from '@playwright/test'
import {expect, test} from '../support'
import {changeAnswers} from './answers'
import {drawBoxes} from './boxes'
import {inspect} from './inspect'
import {comparesPlaces, looks, ODD_TEXTS, SCREEN_LANGUAGE, SCREEN_WIDTH} from './looks'
import {spoil} from './odd-texts'
import {savePlaces} from './places'
import {addressOf} from './routes'

const {SCREENSHOTS} = process.env

test.use({viewport: {width: Number(SCREEN_WIDTH), height: 812}, locale: SCREEN_LANGUAGE})

/**
 * Lets all requests fail but the one that tells who is signed in. Without that one, most pages would show what a guest
 * sees.
 */
const breakBackend = (page: Page) =>
  page.route(/\/api\/(?!user\/web\/current-user)/, (route) =>
    route.fulfill({status: 500, json: {success: false, code: 'request.failed', message: '服务开小差了，请稍后再试'}}),
  )

for (const {name, route, sample, way} of looks) {
  // `npm run phone` checks the pages for guests and those with a failing backend, in a third of the time.
  const isCheckedHere = way === 'signed-in' || (way === 'guest' && sample.leadsOn)
  if (!isCheckedHere && !SCREENSHOTS) continue

  test(`${name}, ${way}`, async ({page, sandbox, baseURL}) => {
    const address = new URL(addressOf(route, sample), baseURL)
    if (way !== 'guest') await sandbox.signIn(sample.as)
    await sample.before?.(sandbox)
    if (way === 'failing') await breakBackend(page)
    if (ODD_TEXTS) await changeAnswers(page, spoil)
    if (!SCREENSHOTS) await drawBoxes(page)
    // This script runs in frames too, and fails in those whose page may have no storage. So it is added only if it is
    // needed.
    if (sample.stored) await page.addInitScript((stored) => void Object.assign(localStorage, stored), sample.stored)

    const faults = await inspect(page, address.href)

    if (way === 'signed-in' && comparesPlaces) await savePlaces(page, name)
    if (SCREENSHOTS) await page.screenshot({path: `${SCREENSHOTS}/${way}/${name}.png`, animations: 'disabled'})
    expect(faults, `What is wrong at ${address.pathname}${address.search}`).toEqual([])
    if (way === 'signed-in' && !sample.leadsOn) {
      expect(new URL(page.url()).pathname, 'The page has led on: does its sample fit?').toBe(address.pathname)
    }
  })
}
