/** @jest-environment node */
import http from 'node:http'
import {createFront, listen} from './front'

/**
 * Collects the servers that the tests start, because one that still listens would keep the process
 * busy after the last test.
 */
const servers: http.Server[] = []
const start = (server: http.Server) => {
  servers.push(server)
  // Port 0 lets the system choose a free port, and `listen` resolves to the chosen one.
  return listen(server, 0)
}
afterAll(() => servers.forEach((server) => server.close()))

/** Asks a real backend through the front, as a page of the site `origin` does. */
async function ask(origin?: string) {
  // One entry for each request that gets through: an empty list means that the front answered by
  // itself, `[undefined]` that a request came without an origin.
  const asked: (string | undefined)[] = []
  const backend = http.createServer(({headers}, response) => {
    asked.push(headers.origin)
    response.setHeader('set-cookie', 'login=1; Domain=mall.example; Path=/; Secure; SameSite=None; HttpOnly').end()
  })
  const address = new URL(`http://localhost:${await start(backend)}`)
  const port = await start(createFront({app: '.', backend: address, environment: 'prod'}))
  const headers = origin === undefined ? {} : {origin: origin.replace('PORT', String(port))}
  const answer = await new Promise<http.IncomingMessage>((resolve) =>
    http.get({port, path: '/api/user/web/current-user', headers, agent: false}, resolve),
  )
  answer.resume()
  return {status: answer.statusCode, cookies: answer.headers['set-cookie'], asked, backend: address.origin}
}

test.each(['https://evil.example', 'http://localhost:1', 'http://evil.localhost:PORT', 'null'])(
  'a page of %s can’t ask a real backend as if it were the backend’s own page',
  async (origin) => expect(await ask(origin)).toMatchObject({status: 403, asked: []}),
)

test('the app’s own page can, and its login doesn’t go along with requests of other sites', async () => {
  const {backend, ...answer} = await ask('http://localhost:PORT')
  expect(answer).toEqual({status: 200, asked: [backend], cookies: ['login=1; Path=/; SameSite=Lax; HttpOnly']})
  expect((await ask()).asked).toEqual([undefined])
})

/** Returns the visitors' addresses that Metro learns from a request through the front. */
async function askMetro(headers: http.OutgoingHttpHeaders) {
  const askedFor: unknown[] = []
  const metro = http.createServer((request, response) => {
    askedFor.push(request.headers['x-forwarded-for'])
    response.end()
  })
  // A refused handshake reaches the client as an ordinary answer, so the promise below settles.
  metro.on('upgrade', (request, socket) => {
    askedFor.push(request.headers['x-forwarded-for'])
    socket.end('HTTP/1.1 400 Bad Request\r\n\r\n')
  })
  const app = new URL(`http://localhost:${await start(metro)}`)
  const port = await start(createFront({app, backend: app, environment: 'sandbox'}))
  // An error resolves too, because the front cuts off a web socket with too many headers instead
  // of answering it.
  await new Promise((resolve) =>
    http
      .get({host: '127.0.0.1', port, headers, agent: false}, (answer) => answer.resume().on('end', resolve))
      .on('error', resolve),
  )
  return askedFor
}

describe.each([
  {what: 'the page', headers: {accept: 'text/html'}},
  {what: 'a script', headers: {accept: '*/*'}},
  {what: 'a web socket', headers: {connection: 'upgrade', upgrade: 'websocket'}},
])('when somebody asks for $what', ({headers}) => {
  test('Metro learns who it really is', async () =>
    expect(await askMetro({...headers, 'X-Forwarded-For': '192.168.1.5'})).toEqual([
      expect.stringMatching(/^(::ffff:)?127\.0\.0\.1$/),
    ]))

  // `host` comes first, so it is among the headers that Node reads.
  test('nobody can hide behind a thousand headers', async () => {
    const many = Object.fromEntries(Array.from({length: 1000}, (_, index) => [`a${index}`, '']))
    expect(await askMetro({host: 'localhost', ...many, ...headers})).toHaveLength(0)
  })
})
