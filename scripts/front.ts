// Serves the page and the backend at one address, as the mall's own web site does.
import {createReadStream, readFileSync, statSync} from 'node:fs'
import http from 'node:http'
import type {IncomingHttpHeaders, IncomingMessage, ServerResponse} from 'node:http'
import https from 'node:https'
import net from 'node:net'
import path from 'node:path'
import {pipeline} from 'node:stream'
import {text} from 'node:stream/consumers'
import {gzipSync} from 'node:zlib'
import {getMimeType} from 'hono/utils/mime'

interface Front {
  /** The folder of a built app, or Metro's address. */
  app: string | URL
  backend: URL
  environment: string
}

const isForBackend = (url: string) => /^\/(api|open\/api|static-images|sandbox)(\/|\?|$)/.test(url)

export function createFront({app, backend, environment}: Front) {
  const isSandbox = environment === 'sandbox'
  // A browser has no wallet and no WeChat. The sandbox plays these apps, a real backend doesn't.
  const apps = isSandbox ? '\n    <meta name="other-apps" content="/sandbox/apps" />' : ''
  const nameEnvironment = (html: string) =>
    html.replace('<head>', `<head>\n    <meta name="environment" content="${environment}" />${apps}`)
  const sendFile = typeof app === 'string' && createFileSender(app, nameEnvironment)

  const server = http.createServer((request, response) => {
    const {headers, url = '/'} = request
    if (isForBackend(url)) {
      if (isSandbox) forward(backend, request, response, {...headers, 'x-forwarded-host': headers.host})
      else if (isFromOtherSite(headers)) response.writeHead(403).end('Other sites may not ask the backend')
      else forward(backend, request, response, asOwnVisitor(headers, backend))
    } else if (sendFile) sendFile(url, response)
    else if (hasHiddenHeaders(request)) response.writeHead(431).end()
    else if (headers.accept?.includes('text/html')) {
      // All screens are the same page, and only other pages of `public` keep their address. Metro itself would fail on a
      // malformed address.
      request.url = /^\/(?!index\.)[\w-]+\.html(?=\?|$)/.exec(url)?.[0] ?? '/'
      forward(app as URL, request, response, {...forMetro(request), 'accept-encoding': 'identity'}, nameEnvironment)
    } else forward(app as URL, request, response, forMetro(request))
  })
  server.on('upgrade', (request, socket, head) => {
    if (app instanceof URL && !hasHiddenHeaders(request)) tunnel(app, request, socket as net.Socket, head)
    else socket.destroy()
  })
  return server
}

/** If the port is taken, the server listens on the next free one. */
export const listen = (server: http.Server, port: number) =>
  new Promise<number>((resolve, reject) => {
    server.on('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') server.listen(++port)
      else reject(error)
    })
    server.listen(port, () => resolve((server.address() as net.AddressInfo).port))
  })

function forward(
  {protocol, hostname, port, origin}: URL,
  request: IncomingMessage,
  response: ServerResponse,
  headers: IncomingHttpHeaders,
  rewrite?: (html: string) => string,
) {
  const {method, url} = request
  const send = protocol === 'https:' ? https.request : http.request
  // Each request gets a new connection, because the other side may close a kept one just when it is used again.
  const onward = send({protocol, hostname, port, method, path: url, headers, agent: false}, async (answer) => {
    const {statusCode = 502, headers: received} = answer
    received['set-cookie'] &&= received['set-cookie'].map(forThisAddress)
    if (rewrite && received['content-type']?.startsWith('text/html')) {
      const {'transfer-encoding': _, 'content-length': __, ...rest} = received
      response.writeHead(statusCode, rest).end(rewrite(await text(answer)))
    } else pipeline(answer, response.writeHead(statusCode, received), () => {})
  })
  // A broken connection is broken for the page too. The sandbox breaks some on purpose.
  onward.on('error', (error: NodeJS.ErrnoException) => {
    // The path isn't logged, because it may contain an identity number.
    if (!response.destroyed && error.code !== 'ECONNRESET') console.error(`${method} ${origin}: ${error.message}`)
    response.destroy()
  })
  response.on('close', () => onward.destroy())
  request.pipe(onward)
}

const isFromOtherSite = ({origin, host}: IncomingHttpHeaders) => !!origin && !origin.endsWith(`//${host}`)

/** A real backend may refuse requests from pages of other addresses, so they seem to come from its own. */
const asOwnVisitor = ({referer: _, ...headers}: IncomingHttpHeaders, {host, origin}: URL): IncomingHttpHeaders => ({
  ...headers,
  host,
  ...(headers.origin && {origin}),
})

/**
 * A real backend limits its login cookie to its own https address. Without these limits the browser accepts it for this
 * address. `SameSite=None` needs https too. Without any `SameSite`, some browsers send the login with other sites'
 * requests.
 */
const forThisAddress = (cookie: string) =>
  cookie.replace(/;\s*(domain=[^;]*|secure)(?=;|$)/gi, '').replace(/;\s*samesite=none(?=;|$)/i, '; SameSite=Lax')

/**
 * Metro lets only the developer's own computer debug the app. Without the visitor's address, Metro would take everybody
 * in the same network for that computer. A visitor who has left already has no address.
 */
const forMetro = ({headers, socket}: IncomingMessage): IncomingHttpHeaders => ({
  ...headers,
  'x-forwarded-for': socket.remoteAddress ?? 'unknown',
})

/**
 * Node reads only the first 1,000 headers. If a visitor sends more, Metro misses the visitor's address, or takes the rest
 * of the request for another one. Browsers send far fewer. `rawHeaders` holds names and values, so this allows 500.
 */
const hasHiddenHeaders = ({rawHeaders}: IncomingMessage) => rawHeaders.length > 1000

/** Metro reloads changed code over a web socket. */
function tunnel({port, hostname}: URL, request: IncomingMessage, socket: net.Socket, head: Buffer) {
  const headers = Object.entries(forMetro(request)).map(([name, value]) => `${name}: ${value}\r\n`)
  const onward = net.connect(Number(port), hostname, () => {
    onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`)
    onward.write(head)
    socket.pipe(onward).pipe(socket)
  })
  const end = () => {
    socket.destroy()
    onward.destroy()
  }
  for (const side of [socket, onward]) side.on('error', end).on('close', end)
}

function createFileSender(folder: string, rewriteStart: (html: string) => string) {
  const root = path.resolve(folder)
  const packed = new Map<string, Buffer>()
  const pack = (file: string) => {
    const known = packed.get(file) ?? gzipSync(readFileSync(file))
    packed.set(file, known)
    return known
  }
  const isFile = (file: string) => {
    try {
      return file.startsWith(root + path.sep) && statSync(file).isFile()
    } catch {
      return false // An address that is too long for a file's name ends here too.
    }
  }

  return (url: string, response: ServerResponse) => {
    const [address = '/'] = url.split('?')
    const file = path.join(root, address)
    const type = getMimeType(file)
    // The names of these files contain a hash of their content, so browsers may keep them for ever.
    const isHashed = /^\/(_expo|assets)\//.test(address)
    if (address !== '/index.html' && isFile(file)) {
      response.setHeader('content-type', type ?? 'application/octet-stream')
      response.setHeader('cache-control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache')
      if (isHashed && /script|json|svg|css|wasm/.test(type ?? ''))
        response.setHeader('content-encoding', 'gzip').end(pack(file))
      else pipeline(createReadStream(file), response, () => {})
    } else if (isHashed) response.writeHead(404).end()
    else {
      // All other addresses are screens of the app, which are one page.
      response.writeHead(200, {'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-cache'})
      response.end(rewriteStart(readFileSync(path.join(root, 'index.html'), 'utf8')))
    }
  }
}
