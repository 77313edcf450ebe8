/*
 * Answers the app's requests from a table of endpoints whose keys have the form "METHOD /path". A
 * request first meets the pictures and web pages, then the check against other sites, the
 * sessions, the control routes and the simulated troubles, and only then its endpoint. `answer`
 * reads and checks the input, settles the session's trades and calls the endpoint; `send`
 * translates and writes the result. A `Failure` thrown on the way becomes a refusal with its own
 * status. The order in which routes are registered decides all this, because Hono tries them in
 * that order.
 */
import {serveStatic} from '@hono/node-server/serve-static'
import {identity, mapValues} from 'es-toolkit'
import {Hono, type Context, type MiddlewareHandler} from 'hono'
import type {ContentfulStatusCode} from 'hono/utils/http-status'
import {accountOf, mallOf, userOf} from './accounts'
import {otherApps} from './apps'
import {control, slowNetwork, troubles} from './control'
import {inEnglish, refusals} from './english'
import {pictures} from './pictures'
import {staticImages} from './pictures/static-images'
import {missingIn, requiredFields} from './required-fields'
import {sampleData} from './sample'
import {Bare, Failure, localeOf, type Call, type Endpoint} from './service'
import * as services from './services'
import {sessions, type Env} from './session'
import {settle} from './trade/settle'
import {uploads} from './uploads'
import {articlePage} from './web/article'
import {customerServicePage} from './web/customer-service'
import {doctorPage} from './web/doctor'
import {healthGuidePage} from './web/health-guide'
import {navigationPage} from './web/navigation'
import {paymentPage} from './web/payment'
import {routeMapPage} from './web/route-map'
import {selfTestPage} from './web/self-test'
import {storeInvoicePage} from './web/store-invoice'

/** The backend as a web application with sessions of its own. Tests can ask it without a port: `.request('/api/…')`. */
export function createSandbox() {
  // Finds an endpoint whose route already stands earlier in the list. Without this check the
  // earlier one would answer silently and the later one would never be called.
  const twice = endpoints.find(({route}, index) => endpoints.findIndex((one) => one.route === route) < index)
  if (twice) throw new Error(`Two services answer ${twice.route}`)
  // A mistyped route among the required fields would otherwise check nothing, and nobody would
  // notice.
  const unknown = Object.keys(requiredFields).find((asked) => !endpoints.some(({route}) => route === asked))
  if (unknown) throw new Error(`No service answers ${unknown}, which has required fields`)

  // What is registered above `sessions` answers without a session.
  const app = new Hono<Env>()
  app.route('/sandbox/pictures', pictures)
  app.route('/static-images', staticImages)
  app.route('/sandbox/uploads', uploads)
  app.use('/sandbox/videos/*', serveStatic({root: '.'}))
  app.get('/sandbox/article/:id', articlePage)
  app.get('/sandbox/web/health-guide/:topic?', healthGuidePage)
  app.get('/sandbox/web/navigation', navigationPage)
  app.get('/sandbox/web/customer-service', customerServicePage)
  app.get('/sandbox/web/self-test', selfTestPage)
  app.get('/sandbox/web/mapEchat', routeMapPage)
  app.get('/sandbox/web/invoice/', storeInvoicePage)
  app.get('/sandbox/web/ws/geocoder/v1/', (c) => c.json({}))
  // This comes before the sessions, because a refused form must not begin one in place of its sender's.
  app.on(['POST', 'PUT', 'PATCH', 'DELETE'], '*', refuseOtherSites)
  // These GETs change something, so they need the same header as the writing methods.
  app.on('GET', changingGets, refuseOtherSites)
  app.route('/sandbox/web/doctor', doctorPage)
  app.route('/sandbox/web/payment', paymentPage)
  app.use(sessions(sampleData))
  app.route('/sandbox/apps', otherApps)
  app.route('/sandbox', control)
  // Comes after the control routes, so that those still answer at once while a slow network or
  // trouble is switched on.
  app.use(slowNetwork, troubles)
  for (const one of endpoints) app.on(one.method, one.path, (c) => answer(c, one))
  // Needs a loop of its own after all endpoints are registered. Within the first loop, the 405 of
  // "/list/all" would catch a DELETE meant for "/list/:id".
  for (const {path} of endpoints) app.all(path, (c) => refuse(c, `is wrong: the path takes ${methodsOf(path)}`, 405))
  app.notFound((c) => refuse(c, 'is no endpoint of the sandbox', 404))
  // A `Failure` is an expected refusal and keeps its code and status. Anything else is a mistake
  // in the sandbox, so it is logged and answered with 500.
  app.onError((error, c) => {
    if (error instanceof Failure) {
      const {code, status} = error
      return send(c, {success: false, code, message: (isEnglish(c) && refusals[code]) || error.message}, status)
    }
    console.error(error)
    return refuse(c, `failed in the sandbox: ${error.message}`, 500)
  })
  return app
}

/**
 * "GET /api/x" is split at the blank into method and path, while `route` keeps the whole key,
 * under which the required fields are listed.
 */
const endpoints = Object.values(services)
  .flatMap((service) => Object.entries<Endpoint>(service))
  .map(([route, endpoint]) => {
    const [method, path] = route.split(' ')
    return {route, method, path, endpoint}
  })
  // Paths with parameters come last, or "/list/:id" would take the requests for "/list/all".
  .sort((a, b) => Number(a.path.includes(':')) - Number(b.path.includes(':')))

/** All other GETs only read. */
const changingGets = ['/api/basic/patient/delete/:id', '/api/basic/play-up/count', '/api/user/web/qrcode/resolve/:uid']

/**
 * Other sites can have a browser send forms, links and pictures, but none with this header. Otherwise they could sign
 * people into a stranger's account.
 */
const refuseOtherSites: MiddlewareHandler = async (c, next) =>
  c.req.header('design-site-locale') === undefined
    ? refuse(c, 'lacks the header "design-site-locale", so another site may have sent it', 403)
    : next()

/**
 * Compares registered paths, not the requested address, so `asked` must be a pattern such as
 * "/list/:id". The result reads like "GET or POST".
 */
const methodsOf = (asked: string) =>
  endpoints.flatMap(({method, path}) => (path === asked ? [method] : [])).join(' or ')

async function answer(c: Context<Env>, {route, endpoint}: (typeof endpoints)[0]) {
  let body
  try {
    body = await bodyOf(c)
  } catch {
    return refuse(c, 'carries a body that is no JSON', 400)
  }
  // A repeated parameter becomes one string: `?id=1&id=2` gives "1,2".
  const query = mapValues(c.req.queries(), (values) => values.join(','))
  // A field may come in the query or in the body, and the body wins if both have it. If the body
  // is a list, the query is left out of the check.
  const missing = missingIn(Array.isArray(body) ? body : {...query, ...body}, requiredFields[route])
  if (missing) return refuse(c, `lacks the field "${missing}"`, 400)
  const session = c.get('session')
  const headers: Call<unknown>['headers'] = c.req.header()
  const {now} = session
  // Runs before the endpoint, with the same data and the same `now`, so that the endpoint sees the
  // trades as they stand at this moment.
  settle(session.data, now)
  // `merchantId` is read from the body or, if that is a list, from its first element; a missing,
  // zero or non-numeric one becomes `undefined`.
  const data = await endpoint({
    params: c.req.param(),
    query,
    body,
    merchantId: Number([body].flat()[0]?.merchantId) || undefined,
    headers,
    locale: localeOf(headers['design-site-locale']),
    now,
    // A getter, like those below, so the lookup runs only when the endpoint reads it. An endpoint
    // that never touches `user` never calls `userOf`.
    get account() {
      return accountOf(session)
    },
    get user() {
      return userOf(session, headers)
    },
    get userIfAny() {
      return session.userId ? userOf(session, headers) : undefined
    },
    get mall() {
      return mallOf(session, headers)
    },
    data: session.data,
    session,
    origin: originOf(c),
  })
  // `Bare` goes out without the envelope. `undefined` becomes `null`, or JSON would drop the field
  // `data` altogether.
  return send(c, data instanceof Bare ? data.json : {success: true, data: data ?? null})
}

/**
 * With `all`, a form field sent several times arrives as a list. An empty body and the JSON value
 * `null` both become `{}`, so requests without a body pass. Broken JSON throws, which `answer`
 * turns into a 400.
 */
async function bodyOf(c: Context) {
  if (c.req.header('content-type')?.includes('form')) return c.req.parseBody({all: true})
  return JSON.parse((await c.req.text()) || '{}') ?? {}
}

/** Answers a mistake in the app or in an endpoint. The console shows it too, so that its developer notices. */
function refuse(c: Context, why: string, status: number) {
  const message = `${c.req.method} ${c.req.path} ${why}`
  console.error(message)
  return send(c, {success: false, code: 'sandbox.refused', message}, status)
}

/** Addresses of pictures get the host that was asked, or a phone would look for them on itself. */
function send(c: Context, envelope: object, status = 200) {
  const origin = originOf(c)
  const translated = isEnglish(c) ? inEnglish : identity<string>
  // The replacer sees every string at any depth. A path counts only at the start of a string or
  // after a double quote, so JSON or HTML inside a string is covered too, while a full address
  // that contains "/sandbox/" stays as it is.
  const json = JSON.stringify(envelope, (_, value) =>
    typeof value === 'string' ? translated(value).replace(/(^|")(?=\/sandbox\/)/g, `$1${origin}`) : value,
  )
  return c.body(json, status as ContentfulStatusCode, {'Content-Type': 'application/json'})
}

const isEnglish = (c: Context) => localeOf(c.req.header('design-site-locale')) === 'en-US'

/**
 * Forwarded headers take precedence over the request's own address, so that behind a proxy the
 * links name the host the client asked. `protocol` ends in a colon, which `slice` removes.
 */
const originOf = (c: Context) => {
  const {protocol, host} = new URL(c.req.url)
  return `${c.req.header('x-forwarded-proto') ?? protocol.slice(0, -1)}://${c.req.header('x-forwarded-host') ?? host}`
}
