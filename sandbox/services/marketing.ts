/*
 * Provides the words for the search field, the pop-ups that are due, and two rewards: one for a
 * complete profile and one for holding a merchant's card. Both rewards check their conditions
 * first and then write to the user, as points or coupons. Pop-ups take two requests: one lists
 * what may be shown, and the other records the time per user, from which the next list works out
 * the pause.
 */
import type {MarketingActivity} from '@/api/basic/marketing'
import type {claimProfileReward, postApiPlayJoinMemberCardGift, ProfileReward} from '@/api/coupon'
import type {HotWordQuery} from '@/api/item/search'
import type {PopUp} from '../records/marketing'
import {byId, fail, page, type Call, type CallOf, type Service} from '../service'
import {DAY} from '../time'
import {bookPoints} from '../trade/balances'
import {giveCoupon, refusalOf} from '../trade/coupons'
import {cardAt} from '../trade/member-cards'
import {ownCouponEntry} from '../views/coupon'

/**
 * The shortest time between two showings, compared with the time since the last one. A user who
 * has seen nothing counts as -Infinity, so the difference is Infinity and even ONCE passes. After
 * one showing the difference is finite, and ONCE never passes again.
 */
const PAUSES: Record<PopUp['popTimes'], number> = {EVERY_TIMES: 0, ONCE_A_DAY: DAY, ONCE: Infinity}

function findWords({data, body, merchantId}: Call<HotWordQuery>) {
  // Called without an owner, this picks the words that have no merchantId, which are the mall's
  // own.
  const hotWordsOf = (owner?: number) => data.hotWords.filter((word) => word.merchantId === owner)
  const own = body.ownerType === 'PLATFORM' ? [] : hotWordsOf(merchantId)
  // A merchant's words replace the mall's completely, and the two are never mixed.
  const words = (own.length ? own : hotWordsOf()).map(({type, key}) => ({type, key}))
  return page(words, body)
}

const PROFILE_CAMPAIGN = {id: 901, beans: 20, couponIds: [8221]}

function rewardProfile({data, user, body, now}: CallOf<typeof claimProfileReward>): ProfileReward {
  // The id may come as text, so it is converted before the comparison.
  if (Number(body.campaignId) !== PROFILE_CAMPAIGN.id) fail('campaign.unknown', '活动不存在')
  if (user.hasProfileReward) fail('campaign.joined', '您已领取过奖励')
  const {nickname, userDetail} = user.profile
  const hasBirthday = (userDetail?.birthday ?? '') !== '' // A birthday can be 0, the first day of 1970.
  if (!nickname || !hasBirthday) fail('campaign.profile', '请先完善个人资料')
  // The mark that stops a second claim is set only after all checks, so an incomplete profile can
  // be filled in and tried again.
  user.hasProfileReward = true
  const {beans, couponIds} = PROFILE_CAMPAIGN
  bookPoints(user, 'beans', {at: now, amount: beans, reason: '完善资料'})
  const coupons = couponIds.map((id) => ownCouponEntry(data, giveCoupon(data.coupons[id], user, now), now))
  return {healthPoint: beans, couponPrize: coupons}
}

function joinCardGift({data, user, body, now}: CallOf<typeof postApiPlayJoinMemberCardGift>) {
  if (!cardAt(user, Number(body.merchantId))) fail('campaign.card', '请先开通会员卡')
  const campaign = byId(data.couponCampaigns, body.campaignId)
  // Coupons that this user can't get are left out quietly. The list is complete before the first
  // coupon is given, so giving one can't affect whether another in the same request is open, and
  // its length is the number reported.
  const open = campaign.couponIds.map((id) => data.coupons[id]).filter((one) => !refusalOf(one, campaign, user, now))
  for (const coupon of open) giveCoupon(coupon, user, now)
  return {cardResult: '开通会员卡成功', couponResult: open.length ? `已获得${open.length}张优惠券` : '您已领取过优惠券'}
}

export const marketing: Service = {
  'GET /api/marketing/web/play/search/marketing/campaign': ({userIfAny}) => ({
    campaignId: PROFILE_CAMPAIGN.id,
    isJoinCampaign: !!userIfAny?.hasProfileReward,
  }),
  'POST /api/marketing/web/play/join/perfect/information': rewardProfile,
  'POST /api/marketing/web/play/join/memberCardGift/information': joinCardGift,

  'POST /api/item/search/hot-word': findWords,
  'GET /api/basic/play-up/get': ({data, query, account, now}): MarketingActivity[] =>
    data.popUps
      .filter(({site, merchantId}) => site === query.site && (!merchantId || merchantId === Number(query.merchantId)))
      .filter(({popTimes, shownAt}) => now - (shownAt?.[account.profile.id] ?? -Infinity) >= PAUSES[popTimes])
      .map(({id, popTimes, photoInfoPOS}) => ({id, popTimes, photoInfoPOS})),
  'GET /api/basic/play-up/count'({data, query, account, now}) {
    const popUp = byId(data.popUps, query.id)
    // The copy keeps the times of other users and replaces only this one's, so their pauses run on
    // separately.
    popUp.shownAt = {...popUp.shownAt, [account.profile.id]: now}
    return true
  },
}
