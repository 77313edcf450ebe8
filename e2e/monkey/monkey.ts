// Presses, types and goes back at random. Each account does so three times: with a sound backend, with one that fails
// now and then, and with a slow one whose logins expire. The seed decides what the monkey does. A failure names the
// seed and all steps since the last address:
//
//     SEED=5 STEPS=300 npm run monkey -- --grep shopper
import {mobiles} from '../../sandbox/sample/accounts'
import type {Trouble} from '../../sandbox/session'
import {brokenOn, listen} from '../every-route/inspect'
import {readScreen, watchPictures} from '../every-route/read-screen'
import {addressOf, builtRoutes} from '../every-route/routes'
import {samples} from '../every-route/samples'
import {expect, test} from '../support'
import {logIn, quietLogin} from '../support/login'
import {auditBooks} from './books'
import {dice, handsOn} from './hands'
import {watchRecords} from './records'

const {SEED, STEPS = 1000} = process.env
const STEPS_FROM_ONE_ADDRESS = 40
const accounts = {guest: undefined, ...mobiles, newcomer: '19912340000'}

const TROUBLES: Trouble[] = [
  {does: 'fail', times: 3},
  {does: 'slow', ms: 2000, times: 5},
  {does: 'no-json', times: 2},
  {does: 'offline', times: 5},
  {does: 'lose-answer', times: 1},
]

for (const [name, mobile] of Object.entries(accounts)) {
  for (const way of ['well', 'in trouble', 'slow'] as const) {
    test(`${name}, ${way}, seed ${SEED}`, async ({page, sandbox, context, baseURL}) => {
      const {pick, roll} = dice(Number(SEED))
      const {act, closeLayers, done, read} = handsOn(page, {pick, roll})
      const {faults, logged} = listen(page)
      await page.addInitScript(watchPictures)
      context.on('page', (other) => other.close()) // A page in a window of its own doesn't belong to the app.

      if (way === 'slow') await sandbox.setData(quietLogin)
      const notePress = watchRecords(page, faults)

      /**
       * Signs in on the login page, mostly as the same person. If the monkey leaves the page meanwhile, nobody is
       * signed in.
       */
      const logInAgain = async () => {
        const next = roll(4) ? (mobile ?? mobiles.shopper) : pick(Object.values(mobiles))
        done.push(`signed in as ${next}`)
        page.setDefaultTimeout(5000)
        await logIn(page, next).catch(() => done.push('in vain'))
        page.setDefaultTimeout(0)
      }

      const openLink = async () => {
        if (mobile) await sandbox.signIn(mobile)
        const route = pick(builtRoutes)
        const address = addressOf(route, pick([samples[route] ?? {}].flat()))
        done.splice(0, Infinity, `opened ${address}`)
        await page.goto(address)
      }

      for (let step = 0; step < Number(STEPS) && !faults.length; step++) {
        const hasLeft = !page.url().startsWith(baseURL!)
        if (hasLeft || step % STEPS_FROM_ONE_ADDRESS === 0) await openLink()
        if (way === 'in trouble' && !roll(10)) await sandbox.trouble('/api/*', pick(TROUBLES))
        if (way === 'slow') {
          await sandbox.endTrouble()
          await sandbox.trouble('/api/*', {does: 'slow', ms: pick([0, 200, 800, 2000])})
          if (!roll(25)) {
            done.push('the login expired')
            await sandbox.endLogin()
          }
          if (new URL(page.url()).pathname === '/login' && roll(3)) await logInAgain()
        }
        notePress()
        if (!roll(20)) await sandbox.passTime(20)
        faults.push(...(await act()))
        faults.push(...brokenOn(await read(readScreen), logged))
        if (step % STEPS_FROM_ONE_ADDRESS === STEPS_FROM_ONE_ADDRESS - 1) {
          await sandbox.endTrouble()
          faults.push(...(await closeLayers()))
        }
      }
      expect(faults, done.join('\n')).toEqual([])
      expect(auditBooks(await sandbox.getData())).toEqual([])
    })
  }
}
