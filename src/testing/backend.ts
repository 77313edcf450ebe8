import {createSandbox} from '../../sandbox'
import {CUT, fits} from '../../sandbox/control'
import {sandboxOf} from '../../sandbox/control-client'

interface SentRequest {
  method: string
  path: string
  query: Record<string, string>
  /** A JSON body is parsed. A form stays a `FormData`. */
  body: unknown
  /** The names of the headers are in lower case. */
  headers: Record<string, string>
}

const PNG = Buffer.from('\x89PNG', 'latin1')

// On phones a form accepts a file as `{uri, name, type}`. Node would turn that into a text, so here it becomes a real
// file. The sandbox only takes pictures, so it begins like one.
globalThis.FormData = class extends FormData {
  override append(field: string, value: string | Pick<File, 'name' | 'type'> | Blob) {
    const isPart = typeof value === 'object' && !(value instanceof Blob)
    super.append(field, isPart ? new File([PNG], value.name) : value)
  }
}

const app = createSandbox()
let sessions = 0

/** Starts a fresh session of the sandbox, which the test reaches without a network. */
export function connect() {
  const cookie = `sandbox=test-${++sessions}`
  const requests: SentRequest[] = []
  const refusals: string[] = []
  const cuts: (() => void)[] = []

  const ask = async (url: string, init: RequestInit) => app.request(url, {...init, headers: {...init.headers, cookie}})

  async function answer(url: string, init: RequestInit) {
    const response = await ask(url, init)
    if (response.status === CUT) throw noNetwork()
    const text = await response.text()
    if (text.includes('"sandbox.refused"')) refusals.push(JSON.parse(text).message)
    return new Response(text || null, response)
  }

  const fetch = (url: RequestInfo | URL, {signal, ...init}: RequestInit = {}) =>
    new Promise<Response>((resolve, reject) => {
      const cut = () => reject(noNetwork())
      cuts.push(cut)
      signal?.addEventListener('abort', cut)
      requests.push(describe(String(url), init))
      answer(String(url), init).then(resolve, reject)
    })

  return {
    fetch,
    /** Requests that the sandbox couldn't answer, because the page has made a mistake or the endpoint is missing. */
    refusals,
    cutOff: () => cuts.splice(0).forEach((cut) => cut()),
    sent: (path = '*') => requests.filter((request) => fits(path, request.path)),
    sandbox: sandboxOf({
      async fetch(path, {method, headers, data}) {
        const response = await ask(path, {method, headers, body: data && JSON.stringify(data)})
        return {ok: () => response.ok, status: () => response.status, text: () => response.text()}
      },
    }),
  }
}

const noNetwork = () => new TypeError('Network request failed')

function describe(url: string, {method = 'GET', body, headers}: RequestInit): SentRequest {
  const {pathname, searchParams} = new URL(url)
  return {
    method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    body: typeof body === 'string' ? JSON.parse(body) : body,
    headers: Object.fromEntries(new Headers(headers)),
  }
}
