import type {MemberCardInfo, OldCard} from '@/api/member/card'
import {picture} from '../pictures'
import type {Data} from '../records'
import type {MemberCard, User} from '../records/users'
import {pointsOf} from '../trade/balances'

const placesOf = (data: Data, {merchantId, shopId}: MemberCard) => ({
  merchantId,
  merchantName: data.areaMerchants.find((merchant) => merchant.merchantId === merchantId)?.name ?? '',
  storeName: data.shops[shopId].name,
  storePic: picture.storefront(shopId),
})

export const memberCardInfo = (data: Data, user: User, card: MemberCard): MemberCardInfo => ({
  ...placesOf(data, card),
  cardNo: card.cardNo,
  nickname: user.profile.nickname ?? user.profile.username,
  weight: card.merchantId % 5,
  integral: pointsOf(user),
  // Nobody has bought anything yet, or been given coins.
  consumptionAmount: 0,
  consumptionNumber: 0,
  electronicCurrency: 0,
  newCrm: false,
  nationalMemberNo: String(user.member.id),
})

/** `isMain`: it is the one that is tied to the account, and carries the points. */
export const cardToTie = (data: Data, user: User, card: MemberCard, isMain: boolean): OldCard => ({
  ...placesOf(data, card),
  cardNo: card.cardNo,
  storeCode: `POS${card.shopId}`,
  integral: isMain ? pointsOf(user) : 0,
  openCardTime: card.openedAt,
})
