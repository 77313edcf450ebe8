// Opens every route on the phone by a link, as e2e/every-route does in the browser. `npm run phone` runs it (see
// index.ts for the options).
import {expect, test} from '@playwright/test'
import {comparesPlaces, looks, ODD_TEXTS} from '../e2e/every-route/looks'
import {spoil} from '../e2e/every-route/odd-texts'
import {addressOf} from '../e2e/every-route/routes'
import {navigatorOf} from '../src/services/links'
import {inspect} from './inspect'
import {openLook} from './open'
import {findMoved} from './places'
import {whereIs} from './screen'

for (const look of looks) {
  const {name, route, sample, way} = look
  test(`${name}, ${way}`, async () => {
    let moved: string[] = []
    async function open() {
      const phone = await openLook(look, ODD_TEXTS ? {change: spoil} : {})
      const {routes, layers} = whereIs(phone.look())
      if (way === 'signed-in' && !sample.leadsOn && !layers) expect(routes).toContain(navigatorOf(route) ?? route)
      if (way === 'signed-in' && comparesPlaces) moved = findMoved(phone.look(), name)
      return phone
    }
    const faults = await inspect(open, {isPressed: way === 'signed-in'})
    expect([...faults, ...moved], `What is wrong at ${addressOf(route, sample)}`).toEqual([])
  })
}
