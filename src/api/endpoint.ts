import {request} from './request'
import type {Method, RequestOptions} from './types'

// Each endpoint of the backend is declared in one line:
//
//   export const getApiBasicAddressList = get<ReceiveAddress[]>('/api/basic/address/list')
//   export const postApiTradeOrderCancel = post<void, {tradeContractId: number}>('/api/trade/order/cancel', {payloadIn: 'query'})
//   export const deleteAddress = (id: number) => remove(path`/api/basic/address/delete/${id}`)
//
// Endpoints stand together by backend service, with the types of their records. A small service is one file
// (coupon.ts), a large one a folder with a file for each topic (trade/order.ts). These folders have no index file, so a
// page loads only the topics that it needs.
// The folder `uncalled` holds the endpoints that nothing calls yet. When a page needs one, move it to its service's
// file beside that folder, and give it types: `post<Answer, Payload>(…)`.
//
// A payload travels in the query of a GET and in the body of anything else, unless `payloadIn` says otherwise.
// A caller can add options or change them: `getApiBasicAddressList(undefined, {quiet: true})`.

class Path {
  constructor(readonly url: string) {}
}

/** `fetch` reads "." and ".." as steps in the path. Any field of an answer can be missing, an id too. */
const isSound = (value: unknown) => !['', '.', '..', 'null', 'undefined', 'NaN'].includes(String(value))

/**
 * Writes values into an address. Each value is encoded, so that one from a link can't lead to another endpoint. If one is
 * missing, the address is empty, and the request fails.
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number | boolean)[]) =>
  new Path(values.every(isSound) ? String.raw({raw: texts}, ...values.map(encodeURIComponent)) : '')

interface Declare {
  /** Declares an endpoint. The request is sent when the result is called. */
  <Answer = unknown, Payload = void>(
    url: string,
    options?: RequestOptions,
  ): (payload: Payload, options?: RequestOptions) => Promise<Answer>
  /** An address made with `path` is complete, so the request is sent at once. */
  <Answer = unknown>(url: Path, options?: RequestOptions): Promise<Answer>
}

const declare = (method: Method) => {
  const ask = (url: string | Path, own?: RequestOptions) => {
    if (url instanceof Path) return request(url.url, {method, ...own})
    return (payload: unknown, options?: RequestOptions) => request(url, {method, ...own, payload, ...options})
  }
  return ask as Declare
}

export const get = declare('GET')
export const post = declare('POST')
export const put = declare('PUT')
export const patch = declare('PATCH')
export const remove = declare('DELETE')
