// Opens every route on the phone by a link, as e2e/every-route does in the browser. `npm run phone` names its options.
import {expect, test} from '@playwright/test'
import {hasPlaces, looks, SCREEN_LANGUAGE, SCREEN_WIDTH} from '../e2e/every-route/looks'
import {addressOf} from '../e2e/every-route/routes'
import {navigatorOf} from '../src/services/links'
import {inspect} from './inspect'
import {createPhone} from './phone'
import {findMoved} from './places'
import {whereIs} from './screen'

for (const {name, route, sample, way} of looks) {
  test(`${name}, ${way}`, async () => {
    let moved: string[] = []
    async function open() {
      const phone = await createPhone({
        width: Number(SCREEN_WIDTH),
        language: SCREEN_LANGUAGE,
        stored: sample.stored,
        link: `pkzr:/${addressOf(route, sample)}`,
        isFailing: way === 'failing',
      })
      if (way !== 'guest') await phone.sandbox.signIn(sample.as)
      await phone.sandbox.setData({popUps: []})
      await sample.before?.(phone.sandbox)
      await phone.start()
      const {routes, layers} = whereIs(phone.look())
      if (way === 'signed-in' && !sample.leadsOn && !layers) expect(routes).toContain(navigatorOf(route) ?? route)
      if (way === 'signed-in' && hasPlaces) moved = findMoved(phone.look(), name)
      return phone
    }
    const faults = await inspect(open, {isPressed: way === 'signed-in'})
    expect([...faults, ...moved], `What is wrong at ${addressOf(route, sample)}`).toEqual([])
  })
}
