/*
 * Builds the two views of a member card: the full card of a user, and the short one offered when a
 * card is to be tied to an account. Both take the names of merchant and shop from the same helper.
 * Spending, points and coins are worked out for the card's merchant on each call, with amounts
 * turned into yuan.
 */
import {sumBy} from 'es-toolkit'
import type {MemberCardInfo, OldCard} from '@/api/member/card'
import {toYuan} from '../money'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {MemberCard} from '../records/membership'
import type {User} from '../records/users'
import {DAY} from '../time'
import {pointsOf} from '../trade/balances'
import {coinsAt, leftOfCoins, spendingOf} from '../trade/membership'

/** The app has four designs for member cards. The weight chooses one. */
export const weightOf = (merchantId: number) => (merchantId - 31) % 4

/**
 * An unknown merchant gets an empty name, but the shop has to exist, because its name is read
 * without a check.
 */
const placesOf = (data: Data, {merchantId, shopId}: MemberCard) => ({
  merchantId,
  merchantName: data.areaMerchants.find((merchant) => merchant.merchantId === merchantId)?.name ?? '',
  storeName: data.shops[shopId].name,
  storePic: picture.storefront(shopId),
})

export function memberCardInfo(data: Data, user: User, card: MemberCard, now: number): MemberCardInfo {
  const spending = spendingOf(data, user, card.merchantId, now)
  return {
    ...placesOf(data, card),
    cardNo: card.cardNo,
    nickname: user.profile.nickname ?? user.profile.username,
    weight: weightOf(card.merchantId),
    integral: pointsOf(user, 'points', card.merchantId),
    consumptionAmount: toYuan(spending.amount),
    consumptionNumber: spending.count,
    electronicCurrency: toYuan(sumBy(coinsAt(user, card.merchantId, now), leftOfCoins)),
    newCrm: false,
    nationalMemberNo: String(user.member.id),
    id: user.member.id,
    retailFormatId: user.member.retailFormatId,
  }
}

/** Only the card that is tied to the account has points and was used lately. */
export function cardToTie(data: Data, user: User, card: MemberCard, now: number): OldCard {
  // This compares objects, not card numbers, so card must be the very object held in user.cards; a
  // copy would count as not tied. An untied card shows 0 points and a last use 40 days after its
  // opening, or now if that is earlier.
  const isMain = user.cards.includes(card)
  return {
    ...placesOf(data, card),
    cardNo: card.cardNo,
    storeCode: `POS${card.shopId}`,
    integral: isMain ? pointsOf(user, 'points', card.merchantId) : 0,
    lastConsumptionTime: isMain
      ? spendingOf(data, user, card.merchantId, now).lastAt || ''
      : Math.min(card.openedAt + 40 * DAY, now),
    openCardTime: card.openedAt,
  }
}
