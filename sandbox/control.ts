/**
 * With these requests, tests and people change their own session, and nobody else's. Journeys send them with
 * `control-client.ts`, people in the console of the browser that shows the app:
 *
 *     fetch('/sandbox/trouble', {
 *       method: 'POST',
 *       headers: {'design-site-locale': 'zh-CN'},
 *       body: JSON.stringify({path: '/api/*', does: 'slow', ms: 3000}),
 *     })
 *
 * | request | what it does |
 * | --- | --- |
 * | POST /sandbox/sign-in | signs in `{mobile}`, or the shopper; a new number gets an empty account |
 * | DELETE /sandbox/sign-in | ends the login, as if it had expired |
 * | POST /sandbox/clock | puts the clock forward by `{seconds}` |
 * | GET /sandbox/data | answers all data of the session |
 * | POST /sandbox/data | merges a record into the `Data` of `records/index.ts`; a list replaces the list |
 * | POST /sandbox/trouble | answers go wrong from now on, in the way that `Trouble` in `session.ts` describes |
 * | DELETE /sandbox/trouble | ends all troubles |
 */
import {createHash} from 'node:crypto'
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response'
import {escapeRegExp, mergeWith} from 'es-toolkit'
import {Hono} from 'hono'
import type {Context} from 'hono'
import {createMiddleware} from 'hono/factory'
import {isMobile, signIn} from './accounts'
import {mobiles} from './sample/accounts'
import {fail} from './service'
import type {Env, Session} from './session'
import {SECOND} from './time'
import {settle} from './trade/settle'

export const control = new Hono<Env>()
  .post('/sign-in', async (c) => {
    const {mobile = mobiles.shopper} = JSON.parse((await c.req.text()) || '{}')
    if (!isMobile(mobile)) fail('sandbox.refused', `${mobile} is no mobile number`, 400)
    signIn(c.get('session'), mobile)
    return c.json({success: true})
  })
  .delete('/sign-in', (c) => {
    delete c.get('session').userId
    return c.json({success: true})
  })
  .post('/clock', async (c) => {
    const {seconds} = await c.req.json()
    const session = c.get('session')
    if (typeof seconds !== 'number' || seconds < 0 || !new Date(session.now + seconds * SECOND).getTime()) {
      fail('sandbox.refused', 'The clock goes forward by {seconds}', 400)
    }
    session.clockOffset += Math.round(seconds * SECOND)
    return c.json({success: true})
  })
  .use('/data', (c, next) => {
    const {data, now} = c.get('session')
    settle(data, now)
    return next()
  })
  .get('/data', (c) => c.json(c.get('session').data))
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

/** Callers without a socket that could be cut, such as tests, get this status for "offline". */
export const CUT = 444

export const fits = (pattern: string, path: string) =>
  new RegExp(`^${pattern.split('*').map(escapeRegExp).join('.*')}$`).test(path)

const affects = ({path, times}: Session['troubles'][0], asked: string) => times !== 0 && fits(path, asked)

function cut({env}: Context<Env>) {
  if (!env) return new Response(null, {status: CUT})
  env.outgoing.destroy()
  return RESPONSE_ALREADY_SENT
}

/** Begins an answer and cuts it off. If no answer had begun, browsers would send the request again, even a POST. */
function cutAnswer(c: Context<Env>) {
  const [begun, announced] = ['{', {'content-length': '2'}]
  if (!c.env) return new Response(begun, {headers: announced})
  const {outgoing} = c.env
  outgoing.writeHead(200, announced)
  outgoing.write(begun, () => outgoing.destroy())
  return RESPONSE_ALREADY_SENT
}

const FAILED = ['request.failed', '服务开小差了，请稍后再试'] as const

/** Tests can put this timer forward. */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/**
 * With `SLOW=7`, each answer takes 0.1 to 1.5 s. The time depends on the seed 7, on the path, and on how often the
 * session has asked for it. So a journey meets the same times whenever it runs with this seed.
 */
export const slowNetwork = createMiddleware<Env>(async (c, next) => {
  const {SLOW} = process.env
  if (!SLOW) return next()
  const {asked} = c.get('session')
  const {path} = c.req
  asked[path] = (asked[path] ?? 0) + 1
  const [chance] = createHash('md5').update(`${SLOW} ${path} ${asked[path]}`).digest()
  const ms = 100 + (chance! / 255) * 1400
  await c.req.arrayBuffer() // The whole request arrives, even if its sender leaves during the wait.
  await wait(ms / 2) // Half of the time goes to the request, and half to the answer, which may be out of date then.
  await next()
  await wait(ms / 2)
})

export const troubles = createMiddleware<Env>(async (c, next) => {
  for (const trouble of c.get('session').troubles) {
    if (!affects(trouble, c.req.path)) continue
    if (trouble.times) trouble.times--
    switch (trouble.does) {
      case 'slow':
        await c.req.arrayBuffer() // The whole request arrives, even if its sender leaves during the wait.
        await wait(trouble.ms)
        break
      case 'fail':
        return fail(trouble.code ?? FAILED[0], trouble.message ?? FAILED[1], trouble.status)
      case 'answer':
        return c.json({success: true, data: trouble.data})
      case 'no-json':
        return c.html('<h1>502 Bad Gateway</h1>', 502)
      case 'hang':
        return new Promise(() => {})
      case 'lose-answer':
        await next()
        c.res = cutAnswer(c)
        return undefined
      case 'do-and-fail':
        await next()
        return fail(...FAILED, 500)
      case 'do-late':
        await c.req.arrayBuffer() // Otherwise the request's body would be gone with the answer.
        void wait(trouble.ms).then(next)
        return c.html('<h1>504 Gateway Time-out</h1>', 504)
      case 'offline':
        return cut(c)
    }
  }
  return next()
})
