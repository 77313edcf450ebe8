import {request, RequestError} from './request'
import type {Method, RequestOptions} from './types'

// One line for each endpoint of the backend:
//
//   export const getApiBasicAddressList = get<ReceiveAddress[]>('/api/basic/address/list')
//   export const postApiTradeOrderCancel = post<void, {tradeContractId: number}>('/api/trade/order/cancel', {payloadIn: 'query'})
//   export const deleteAddress = (id: number) => remove(path`/api/basic/address/delete/${id}`)
//
// They stand by backend service, each with its records: a small service is one file (coupon.ts), a large one a folder
// with a file for each topic (trade/order.ts). Folders have no index: who asks one topic loads no other.
// The folder `uncalled` holds the endpoints that nothing calls yet. When a page needs one, move it to its service's file
// beside that folder, and give it types: `post<Answer, Payload>(…)`.
//
// A payload travels in the query of a GET and in the body of anything else, unless `payloadIn` says otherwise.
// A caller may add to an endpoint's options or change them: `getApiBasicAddressList(undefined, {quiet: true})`.

class Path {
  constructor(readonly url: string) {}
}

/** An address with values in it, each encoded: a value from a link must not lead to another endpoint. */
export const path = (texts: TemplateStringsArray, ...values: (string | number | boolean)[]) =>
  new Path(String.raw({raw: texts}, ...values.map(encodeURIComponent)))

// No encoding helps against a value that is "." or "..": whoever sends the request reads it as a step in the path.
async function askPath({url}: Path, options: RequestOptions) {
  if (/^[^?]*\/\.\.?(\/|\?|$)/.test(url)) throw new RequestError('request.failed', '请求响应异常')
  return request(url, options)
}

interface Declare {
  /** Names an endpoint: it is asked when the result is called. */
  <Answer = unknown, Payload = void>(
    url: string,
    options?: RequestOptions,
  ): (payload: Payload, options?: RequestOptions) => Promise<Answer>
  /** An address made with `path` is complete: it is asked at once. */
  <Answer = unknown>(url: Path, options?: RequestOptions): Promise<Answer>
}

const declare = (method: Method) => {
  const ask = (url: string | Path, own?: RequestOptions) => {
    if (url instanceof Path) return askPath(url, {method, ...own})
    return (payload: unknown, options?: RequestOptions) => request(url, {method, ...own, payload, ...options})
  }
  return ask as Declare
}

export const get = declare('GET')
export const post = declare('POST')
export const put = declare('PUT')
export const patch = declare('PATCH')
export const remove = declare('DELETE')
