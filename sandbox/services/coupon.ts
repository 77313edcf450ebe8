/*
 * Lists the coupons on offer, gives them to users and shows what a user owns. Offers are found by
 * campaign or by item, and both ways end in offersOf, which drops what the caller couldn't
 * receive. Single and batch receipt share receive, so the same rules hold for both. Owned coupons
 * live in the user's own list, which the wallet filters by status at the current time.
 */
import type {BenefitCampaignQuery, CampaignCouponGroup, MemberCouponQuery, OfferQuery} from '@/api/coupon'
import type {CouponReceiveRequest, ItemCouponQuery} from '@/api/promotion'
import type {Data} from '../records'
import type {Coupon, CouponCampaign} from '../records/coupons'
import {byId, Failure, fail, page, type Call, type Service} from '../service'
import {countCoupons, countsFor, exchangeCode, receiveCoupon, refusalOf, statusOfOwned} from '../trade/coupons'
import {goodsOf} from '../trade/goods'
import {benefitLink, couponEntry, ownCouponEntry} from '../views/coupon'

/**
 * Campaigns asked for by id keep the order of the request, unknown ids are dropped, and those that
 * need a link are included. An empty list of ids gives no offers, since only a missing list falls
 * back to the open campaigns.
 */
function findOffers(call: Call<OfferQuery>): CampaignCouponGroup[] {
  const {data, body} = call
  const {couponCampaigns} = data
  const {campaignIds, merchantId} = body
  const campaigns =
    campaignIds?.flatMap((id) => couponCampaigns[Number(id)] ?? []) ??
    Object.values(couponCampaigns).filter(({isByLink}) => !isByLink)
  // Asking by id overrides the merchant, so merchantId narrows the list only when campaignIds is
  // missing.
  const isWanted = (coupon: Coupon) => !!campaignIds || !merchantId || isUsedAt(data, coupon, Number(merchantId))
  return offersOf(call, campaigns, isWanted)
}

/**
 * Starts from the open campaigns and keeps the coupons that count for the goods of this SKU.
 */
function findItemOffers(call: Call<ItemCouponQuery>) {
  const {data, body} = call
  const goods = goodsOf(data, body.skuId)
  const campaigns = Object.values(data.couponCampaigns).filter(({isByLink}) => !isByLink)
  return offersOf(call, campaigns, (coupon) => countsFor(coupon, goods))
}

/**
 * Guests have no user to check, hence userIfAny, which doesn't force a sign-in. The campaign's end
 * is spread in last and so wins over an endTime in the entry. Campaigns left without coupons are
 * removed.
 */
const offersOf = (
  {data, userIfAny, now}: Call<unknown>,
  campaigns: CouponCampaign[],
  isWanted: (coupon: Coupon) => boolean,
): CampaignCouponGroup[] =>
  campaigns
    .map((campaign) => ({
      promotionCampaignID: campaign.id,
      coupons: campaign.couponIds
        .map((id) => data.coupons[id])
        .filter((offered) => isWanted(offered) && !refusalOf(offered, campaign, userIfAny, now))
        .map((offered) => ({...couponEntry(data, offered), endTime: campaign.endAt})),
    }))
    .filter(({coupons}) => coupons.length)

/**
 * A coupon without shopIds can be used at every shop. Otherwise one shop of the merchant in the
 * list is enough.
 */
const isUsedAt = ({shops}: Data, {shopIds}: Coupon, merchantId: number) =>
  !shopIds || shopIds.some((id) => shops[id].merchantId === merchantId)

/** The coupon goes to whoever is signed in. The `userID` of the request is ignored. */
function receive({user, data, now}: Call<unknown>, wanted: CouponReceiveRequest) {
  // A missing id becomes 0 and is then looked up like any other.
  const {couponID = 0, promotionCampaignID = 0} = wanted
  receiveCoupon(byId(data.coupons, couponID), byId(data.couponCampaigns, promotionCampaignID), user, now)
  return true
}

function receiveAll(call: Call<CouponReceiveRequest[]>) {
  void call.user // Reading the user asks guests to sign in before any coupon is given.
  // Collects the refused ids: a success adds an empty array, which flatMap removes. The coupons
  // are tried one after another, and those already given stay with the user when a later one is
  // refused.
  const couponIds = call.body.flatMap((wanted) => {
    try {
      receive(call, wanted)
      return []
    } catch (error) {
      if (error instanceof Failure) return wanted.couponID ?? 0
      // Anything but a Failure is a fault of the program and must not pass for a refused coupon.
      throw error
    }
  })
  return {isSuccess: !couponIds.length, couponIds}
}

function findOwn({data, user, body, now}: Call<MemberCouponQuery>) {
  // A single value is treated as a list of one. With neither value nor values the filter is off
  // and the user's coupons are listed whatever their status.
  const {value, values = value ? [value] : undefined} = body.couponStatus ?? {}
  const found = user.coupons.filter((own) => !values || values.includes(statusOfOwned(own, now)))
  // New coupons are added at the end, so reversing before paging puts the latest on the first
  // page.
  return page(found.toReversed(), body, (own) => ownCouponEntry(data, own, now))
}

/**
 * Only a coupon of type ITEM names goods to exchange. The answer holds one SKU with a quantity of
 * 1.
 */
function findGoods({data, body}: Call<{couponId?: number}>) {
  const {benefit} = byId(data.coupons, body.couponId ?? 0)
  if (benefit.type !== 'ITEM') fail('coupon.no.goods', '该优惠券不能兑换商品')
  const {shopItem, shop, shopSku} = goodsOf(data, benefit.shopSkuId)
  return {itemList: [{id: shopItem.id, shopId: shop.id, skuList: [{id: shopSku.id, eachQty: 1}]}]}
}

function findGivenAway({data, body: [query]}: Call<[BenefitCampaignQuery]>) {
  const campaign = data.couponCampaigns[Number(query.campaign.id.value)]
  // An unknown campaign gives an empty page and not a failure. The id arrives as text, such as
  // '825', and is made a number above.
  const links = campaign?.couponIds.map((id) => benefitLink(data.coupons[id], campaign)) ?? []
  return page(links, query)
}

export const coupon: Service = {
  'POST /api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon': findOffers,
  'POST /api/promotion/web/coupon/queryCampaignCoupon': findItemOffers,
  'POST /api/promotion/web/coupon/receiveCampaignCoupon': (call: Call<CouponReceiveRequest>) =>
    receive(call, call.body),
  'POST /api/promotion/web/coupon/batchReceiveCampaignCoupon': receiveAll,
  'POST /api/pellmar/flow/marketing_PagingBenefitCampaignLinkBOFlow': findGivenAway,
  'POST /api/coupon/web/coupon/pagingMemberCoupon': findOwn,
  'POST /api/coupon/web/coupon/queryMemberCouponInfo': ({user, now}) => countCoupons(user, now),
  'POST /api/coupon/web/coupon/queryCouponItem': findGoods,
  'POST /api/coupon/web/coupon/receiveCoupon'({data, user, body, now}: Call<{couponCode: string}>) {
    // The code is matched against the coupons of the whole sandbox, so no campaign is needed here.
    exchangeCode(Object.values(data.coupons), body.couponCode, user, now)
    return true
  },
}
