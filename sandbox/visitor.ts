/*
 * Lets a test talk to the sandbox as a browser would, with requests written like "GET /path". The
 * cookie lives in the closure, so one visitor stays one session across calls, and two visitors
 * don't share a cookie. The other helpers build the bodies for signing in by code and for
 * ordering.
 */
import type {Calculation} from '@/api/trade/checkout'
import {createSandbox} from '.'
import {appHeaders} from './control-client'

type Visitor = ReturnType<typeof visitor>

/** Acts as one browser in the sandbox's own tests: it keeps the cookie that the sandbox gives it. */
export function visitor(app = createSandbox()) {
  let cookie = ''
  return async (route: string, body?: unknown, headers?: Record<string, string>) => {
    const [method, path] = route.split(' ')
    // The caller's headers come last and can replace even the cookie. A string is sent as it is,
    // and a missing body stays undefined, as a GET needs.
    const answer = await app.request(path, {
      method,
      headers: {...appHeaders, cookie, ...headers},
      body: typeof body === 'string' ? body : JSON.stringify(body),
    })
    // Keeps only the "name=value" part, and the old cookie if the answer sets none.
    cookie = answer.headers.get('set-cookie')?.split(';')[0] ?? cookie
    const text = await answer.text()
    return {status: answer.status, text, ...(text.startsWith('{') ? JSON.parse(text) : {})}
  }
}

export async function askForCode(ask: Visitor, path: string, body: object) {
  // The code must be asked for with the token just fetched: the token "AB12Cxyz" goes with the
  // captcha "ab12c".
  const {token} = (await ask('GET /api/user/web/get-captcha')).data
  return ask(`POST ${path}`, {...body, token, captcha: token.slice(0, 5).toLowerCase(), prefix: 86})
}

/** The fields that every checkout sends. */
export const checkoutRequest = {
  tradeType: 'NORMAL_SALE_O2O',
  tradeSource: {channel: {channelCode: 'B2C'}, touchPoint: {touchPointCode: 'Android'}},
  fulfillmentType: 'SITE_SHIPPING',
}

/** Orders what a checkout shows. */
export const orderFrom = ({renderTradeContractRspVO: contract}: Calculation) => ({
  id: contract?.id,
  selectedAddress: contract?.selectedAddress,
  tradeOrderReqList: contract?.renderTradeOrderTOList?.map(({shopId, renderTradeOrderLineRspVOList: lines}) => ({
    shopId,
    fulfillmentType: checkoutRequest.fulfillmentType,
    tradeOrderLineReqList: lines?.map(({shopSkuId, tradeQty}) => ({shopSkuId, tradeQty})),
  })),
  buyerSelectedInvoiceList: [],
  pickupPhone: '19900001234',
  medicineInfo: {},
  buyerInformation: {},
})
