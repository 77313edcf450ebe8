/** @jest-environment node */
import {get} from 'node:http'
import type {AddressInfo} from 'node:net'
import {serve} from '@hono/node-server'
import {createSandbox} from '.'
import {appHeaders} from './control-client'
import {DAY, SECOND} from './time'
import {visitor} from './visitor'

/**
 * The shopper of the sample data. The tests also expect her identify as the mobile of the
 * signed-in user.
 */
const login = {identify: '19900001234', password: 'sandbox123'}
const countCart = 'POST /api/trade/cart/count'
/**
 * The sample cart doesn't hold this SKU, and the quantity is 1, so the count rises by one whether
 * it counts lines or pieces.
 */
const vitaminC = [{shopSkuId: 105012, skuQty: 1}]

let complaints: jest.SpyInstance
beforeEach(() => {
  // Keeps the expected complaints out of the test output and records them, so that tests can
  // compare them with the answers.
  complaints = jest.spyOn(console, 'error').mockImplementation(() => {})
})
// The next test then starts with a new spy that has no calls from this one.
afterEach(() => complaints.mockRestore())

test('a shopper signs in, fills the cart and signs out', async () => {
  const ask = visitor()
  expect(await ask('GET /api/user/web/current-user')).toMatchObject({status: 401, success: false})
  // A wrong password is an ordinary answer with status 200 and success false. Status 401 is kept
  // for requests that need a login and have none.
  expect(await ask('POST /api/user/web/login/buyer/identify', {...login, password: 'wrong'})).toMatchObject({
    status: 200,
    success: false,
    message: expect.stringContaining('账号或密码错误'),
  })
  expect(await ask('POST /api/user/web/login/buyer/identify', login)).toMatchObject({success: true, data: null})
  expect(await ask('GET /api/user/web/current-user')).toMatchObject({data: {mobile: login.identify}})

  // Compared with the count before, so that the sample cart may change without breaking this test.
  const before = (await ask(countCart)).data
  await ask('POST /api/trade/cart/batch-add', vitaminC)
  expect(await ask(countCart)).toMatchObject({data: before + 1})

  await ask('POST /api/user/web/login/logout')
  expect(await ask(countCart)).toMatchObject({status: 401})
})

// A form of the type text/plain sends name=value, and the "=" inside a string lets such a body be
// valid JSON. The GET routes are here because a plain link is enough to ask for them.
test.each([
  {route: 'POST /api/user/web/login/login-by-local-number', body: '{"token": "19900005555", "a": "="}'},
  {route: 'POST /api/user/web/login/logout'},
  {route: 'POST /sandbox/sign-in', body: '{"mobile": "19900005555", "a": "="}'},
  {route: 'GET /api/basic/patient/delete/1'},
  {route: 'GET /api/basic/play-up/count?id=1'},
  {route: 'GET /api/user/web/qrcode/resolve/1'},
])('a form or a link on another site can’t ask for $route', async ({route, body}) => {
  const [method, path] = route.split(' ')
  // Asks the app directly and sets no headers, as another site's form or link can't set the app's
  // own.
  const answer = await createSandbox().request(path, {method, body})
  const {message} = await answer.json()
  expect([answer.status, message]).toEqual([403, expect.stringContaining('lacks the header "design-site-locale"')])
  expect(complaints).toHaveBeenCalledWith(message)
  // The browser doesn't send the login with another site's form. A new session would replace it.
  expect(answer.headers.get('set-cookie')).toBeNull()
})

test('nobody sees what another session changes', async () => {
  // Both visitors use the same app, so only their sessions keep them apart. With an app each, the
  // test would prove nothing.
  const app = createSandbox()
  const [one, other] = [visitor(app), visitor(app)]
  for (const ask of [one, other]) await ask('POST /sandbox/sign-in')
  const {data: before} = await other(countCart)
  await one('POST /api/trade/cart/batch-add', vitaminC)
  await one('POST /sandbox/trouble', {path: '/api/mirb/*', does: 'fail'})
  expect(await other(countCart)).toMatchObject({data: before})
  expect(await other('GET /api/mirb/app/config')).toMatchObject({success: true})
})

test.each([
  {route: 'GET /api/no/such/thing', status: 404, says: 'GET /api/no/such/thing is no endpoint'},
  {route: 'GET /api/trade/cart/count', status: 405, says: 'takes POST'},
  {route: countCart, body: '{"half":', status: 400, says: 'no JSON'},
  {
    route: 'POST /api/trade/cart/update-quantity',
    body: '{"cartLines": [{"id": 1, "skuQty": 2}, {"id": 2}]}',
    status: 400,
    says: 'lacks the field "cartLines.skuQty"',
  },
])('a wrong request is named in the answer and in the console: $status', async ({route, body, status, says}) => {
  // A body given as a string goes out as it is, which makes the half-finished JSON possible.
  const answer = await visitor()(route, body)
  expect(answer).toMatchObject({status, success: false, message: expect.stringContaining(says)})
  expect(complaints).toHaveBeenCalledWith(answer.message)
})

// There are nine rows, so page 3 of size 4 starts at index 8 and has one left. The page can also
// stand in queryParams, as no and size. Without a page the answer starts at the first row, and all
// nine fit.
test.each([
  {asked: {pageNo: 2, pageSize: 4}, first: 4, rows: 4},
  {asked: {pageNo: 3, pageSize: 4}, first: 8, rows: 1},
  {asked: {queryParams: {page: {no: 2, size: 8}}}, first: 8, rows: 1},
  {asked: {}, first: 0, rows: 9},
])('a list answers the page that was asked for: $asked', async ({asked, first, rows}) => {
  const ask = visitor()
  const hotWords = Array.from({length: 9}, (_, i) => ({type: 'HOT_WORD', key: `${i}`}))
  // A list is replaced and not added to, hence the total of 9 below.
  await ask('POST /sandbox/data', {hotWords})
  const {data} = await ask('POST /api/item/search/hot-word', asked)
  expect(data).toEqual({data: hotWords.slice(first, first + rows), total: 9})
})

test('POST /sandbox/data changes only the values that it names', async () => {
  const ask = visitor()
  await ask('POST /sandbox/sign-in')
  // Objects are merged at each depth, so the profile keeps its mobile, while the empty array
  // replaces the cart.
  await ask('POST /sandbox/data', {users: {90001: {cart: [], profile: {nickname: '小林'}}}})
  expect(await ask(countCart)).toMatchObject({data: 0})
  expect(await ask('GET /api/user/web/current-user')).toMatchObject({data: {nickname: '小林', mobile: login.identify}})
})

test('GET /sandbox/data first settles whatever has fallen due', async () => {
  const ask = visitor()
  // This answer is the data itself, without the wrapper of success and data that the API routes
  // have.
  const flashSaleStart = async () => (await ask('GET /sandbox/data')).campaigns[801].startAt
  const before = await flashSaleStart()
  // The clock is moved by seconds, here 86,400. The start of the sale has to move by exactly one
  // day with it.
  await ask('POST /sandbox/clock', {seconds: DAY / SECOND})
  expect(await flashSaleStart()).toBe(before + DAY)
})

// Each value gives valid JSON, so the refusal is about the number and not the syntax.
test.each(['-1', '"5"', '1e300'])('the clock refuses %s seconds', async (seconds) => {
  expect(await visitor()('POST /sandbox/clock', `{"seconds": ${seconds}}`)).toMatchObject({status: 400})
})

test('a trouble affects only its own path, and no more requests than it says', async () => {
  const ask = visitor()
  const config = 'GET /api/mirb/app/config'
  await ask('POST /sandbox/trouble', {path: '/api/mirb/*', does: 'fail', code: 'system.upgrading', times: 1})
  // Comes before the failing request to show that another path doesn't use up the single time.
  expect(await ask('POST /api/item/search/hot-word')).toMatchObject({success: true})
  expect(await ask(config)).toMatchObject({success: false, code: 'system.upgrading'})
  expect(await ask(config)).toMatchObject({success: true})

  // Without times the trouble lasts until it is deleted.
  await ask('POST /sandbox/trouble', {path: '*', does: 'no-json'})
  expect(await ask(config)).toMatchObject({status: 502, text: expect.stringContaining('<h1>')})
  await ask('DELETE /sandbox/trouble')
  expect(await ask(config)).toMatchObject({success: true})
})

test.each([
  {does: 'offline', seen: 'ECONNRESET'},
  {does: 'lose-answer', seen: 'begun, ECONNRESET'}, // Browsers would repeat a request that got no answer at all.
])('$does cuts the connection: $seen', async ({does, seen}) => {
  const app = createSandbox()
  // A request inside the process has no connection that could be cut, so this needs a real server.
  // Port 0 lets the system choose a free one.
  const server = serve({fetch: app.fetch, port: 0})
  const {port} = server.address() as AddressInfo
  // The cookie puts the request that sets the trouble and the one over the network into the same
  // session. Without it the second wouldn't meet the trouble.
  const headers = {...appHeaders, cookie: 'sandbox=cut'}
  await app.request('/sandbox/trouble', {method: 'POST', headers, body: JSON.stringify({path: '*', does})})
  // An error on the request means that no answer had begun, and an error on the answer that its
  // headers had arrived. The call of resume reads the body, so that the stream runs on to its
  // break. If the answer came through whole, the promise would never settle and the test would
  // time out.
  const met = await new Promise((resolve) =>
    get({port, path: '/api/mirb/app/config', headers}, (answer) =>
      answer.on('error', ({code}: NodeJS.ErrnoException) => resolve(`begun, ${code}`)).resume(),
    ).on('error', ({code}: NodeJS.ErrnoException) => resolve(code)),
  )
  server.close()
  expect(met).toBe(seen)
})

test('on a slow network each session waits 0.1 to 1.5 s for an answer, and equally long with the same seed', async () => {
  // Calls back at once, so the test reads the lengths of the waits from the arguments and doesn't
  // spend the time.
  const timer = jest.spyOn(globalThis, 'setTimeout').mockImplementation((end) => end() as never)
  async function measure(SLOW: string) {
    // Drops the waits of the measurement before, or they would be counted again.
    timer.mockClear()
    // Set before the visitor is made and restored only after the last request, so the seed holds
    // for the whole session.
    const variables = jest.replaceProperty(process, 'env', {...process.env, SLOW})
    const ask = visitor()
    for (let times = 0; times < 3; times++) await ask('GET /api/mirb/app/config')
    variables.restore()
    // The two timers of a request are equally long, so twice one of them is the full wait. Three
    // requests give six entries, and a timer of 50 ms counts as 100.
    return timer.mock.calls.map(([, ms]) => 2 * ms!) // Each request waits twice.
  }
  const waits = await measure('7')
  expect(waits).toHaveLength(6)
  expect(waits.filter((ms) => ms < 100 || ms > 1500)).toEqual([])
  expect(await measure('7')).toEqual(waits)
  expect(await measure('8')).not.toEqual(waits)
  timer.mockRestore()
})
