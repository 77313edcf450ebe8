/**
 * What tests and people can do to their own session, and to nobody else's. Journeys use `control-client.ts`; by hand,
 * in the console of the browser that shows the app:
 *
 *     fetch('/sandbox/trouble', {method: 'POST', body: JSON.stringify({path: '/api/*', does: 'slow', ms: 3000})})
 *
 * | request | what it does |
 * | --- | --- |
 * | POST /sandbox/sign-in | signs in the sample user |
 * | POST /sandbox/data | merges a record into the data of `sample/index.ts`; a list replaces the list |
 * | POST /sandbox/trouble | answers go wrong from now on, as `Trouble` in `session.ts` says |
 * | DELETE /sandbox/trouble | all is well again |
 */
import {setTimeout as wait} from 'node:timers/promises'
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response'
import {escapeRegExp, mergeWith} from 'es-toolkit'
import {Hono} from 'hono'
import {createMiddleware} from 'hono/factory'
import {fail} from './service'
import type {Env, Session} from './session'

export const control = new Hono<Env>()
  .post('/sign-in', (c) => {
    c.get('session').signedIn = true
    return c.json({success: true})
  })
  .post('/data', async (c) => {
    mergeWith(c.get('session').data, await c.req.json(), (_, given) => (Array.isArray(given) ? given : undefined))
    return c.json({success: true})
  })
  .post('/trouble', async (c) => {
    c.get('session').troubles.push(await c.req.json())
    return c.json({success: true})
  })
  .delete('/trouble', (c) => {
    c.get('session').troubles = []
    return c.json({success: true})
  })

const befalls = ({path, times}: Session['troubles'][0], asked: string) =>
  times !== 0 && new RegExp(`^${path.split('*').map(escapeRegExp).join('.*')}$`).test(asked)

export const troubles = createMiddleware<Env>(async (c, next) => {
  for (const trouble of c.get('session').troubles) {
    if (!befalls(trouble, c.req.path)) continue
    if (trouble.times) trouble.times--
    switch (trouble.does) {
      case 'slow':
        await wait(trouble.ms)
        break
      case 'fail':
        return fail(trouble.code ?? 'request.failed', trouble.message ?? '服务开小差了，请稍后再试', trouble.status)
      case 'no-json':
        return c.html('<h1>502 Bad Gateway</h1>', 502)
      case 'hang':
        return new Promise(() => {})
      case 'offline':
        c.env.outgoing.destroy()
        return RESPONSE_ALREADY_SENT
    }
  }
  return next()
})
