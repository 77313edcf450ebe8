import {delay} from 'es-toolkit/promise/delay'
import {changing, forSamePerson} from '@/api/changes'
import {postNewApiCouponWebCouponPagingAvailableCoupon} from '@/api/coupon'
import type {CampaignCouponGroup, MemberCoupon, OfferQuery} from '@/api/coupon'
import {
  postApiPromotionWebCouponBatchReceiveCampaignCoupon as receiveTogether,
  postApiPromotionWebCouponReceiveCampaignCoupon,
} from '@/api/promotion'
import type {PagedResult} from '@/api/types'
import {asOfNow} from '@/hooks/as-of-now'
import {PlatformError} from '@/platform/error'
import {getCommonData, shopperIdOf} from '@/services/common-data'
import {isSignedIn, loginIntercept} from '@/services/login'
import {backendNow} from '@/utils/clock'

type Offers = CampaignCouponGroup[] | PagedResult<MemberCoupon> | null

/** Merges the groups of all campaigns into one list. Each offer keeps the id of its campaign. */
export const flattenOffers = (answer: Offers): MemberCoupon[] =>
  Array.isArray(answer)
    ? answer.flatMap(({promotionCampaignID, coupons}) => (coupons ?? []).map((one) => ({...one, promotionCampaignID})))
    : (answer?.data ?? [])

export const runningOf = (offers: readonly MemberCoupon[], now = backendNow()) =>
  offers.filter(({endTime}) => !endTime || endTime > now)

export const getOffers = async (query: OfferQuery) =>
  runningOf(flattenOffers(await postNewApiCouponWebCouponPagingAvailableCoupon(query)))

export const couponIdOf = ({coupon}: MemberCoupon) => coupon?.couponId || coupon?.id

const toLogin = {focusLogin: true}

/** The backend's lists show a received coupon only after a moment. */
export const SETTLING_MS = 1000

/** The last request for each coupon. Offers that are loaded anew have none. */
const receipts = new WeakMap<MemberCoupon, Promise<unknown>>()

export function receiveOffer(offer: MemberCoupon) {
  const request = postApiPromotionWebCouponReceiveCampaignCoupon(
    {
      couponID: couponIdOf(offer),
      promotionCampaignID: offer.promotionCampaignID,
      // A guest signs in before the request is sent again.
      get userID() {
        return shopperIdOf(getCommonData())
      },
    },
    toLogin,
  )
  receipts.set(offer, request)
  request.then(() => changing('coupons', () => delay(SETTLING_MS))).catch(() => {})
  return request
}

/** Nobody waits longer than this for a coupon that was pressed before, neither to receive all nor to see the offers. */
export const PATIENCE_MS = 5000

async function isReceived(offer: MemberCoupon) {
  const request = receipts.get(offer)
  return request && Promise.race([request.then(() => true), delay(PATIENCE_MS)]).catch(() => false)
}

/** A failure that names no refused coupons means that all were refused. */
export const countRefused = (answer: Awaited<ReturnType<typeof receiveTogether>>, asked: number) =>
  Math.min(asked, answer?.couponIds?.length || (answer?.isSuccess === false ? asked : 0))

/** Receives all coupons but those that were received one by one, and answers how many were received and refused. */
export async function receiveAllOffers(offers: readonly MemberCoupon[]) {
  const receive = asOfNow(receiveTogether)
  // Until a guest has signed in, an earlier press for a single coupon has no answer either.
  if (!isSignedIn() && !(await loginIntercept())) throw new PlatformError('cancelled')
  const received = await forSamePerson(Promise.all(offers.map(isReceived)))
  const left = offers.filter((_, place) => !received[place])
  if (!left.length) return {received: 0, refused: 0}
  const userID = shopperIdOf(getCommonData())
  const asked = left.map(({coupon, promotionCampaignID}) => ({couponID: coupon?.id, promotionCampaignID, userID}))
  const request = receive(asked, toLogin)
  const refused = countRefused(await request, left.length)
  // Until the list has loaded again, another press would ask for the same coupons, and be refused.
  if (!refused) for (const offer of left) receipts.set(offer, request)
  return {received: left.length - refused, refused}
}
