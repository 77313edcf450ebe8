/*
 * Keeps a user's member cards in two lists: cards for those in use, and oldCards for those that
 * can still be tied. Opening and tying refuse a second card of the same merchant, while replacing
 * swaps two cards between the lists.
 */
import type {Data} from '../records'
import type {MemberCard} from '../records/membership'
import type {User} from '../records/users'
import {byId, fail, newId} from '../service'

export const cardAt = ({cards}: User, merchantId: number) => cards.find((card) => card.merchantId === merchantId)

export const cardNamed = ({cards}: User, cardNo: string | undefined) =>
  cards.find((card) => card.cardNo === cardNo) ?? fail('member.card.unknown', '没有找到这张会员卡')

interface Opening {
  merchantId: number
  shopId: number
  now: number
}

export function openCard(data: Data, user: User, {merchantId, shopId, now}: Opening) {
  if (byId(data.shops, shopId).merchantId !== merchantId) fail('member.card.shop', '该门店不能办理此会员卡')
  refuseSecond(user, merchantId)
  // Merchant 31 and the new id 1234 give the number 310000001234.
  user.cards.push({cardNo: `${merchantId}${String(newId()).padStart(10, '0')}`, merchantId, shopId, openedAt: now})
}

export function tieCard(user: User, merchantId: number, cardNo: string) {
  refuseSecond(user, merchantId)
  user.cards.push(takeOldCard(user, merchantId, cardNo))
}

export function replaceCard(user: User, merchantId: number, cardNo: string) {
  const tied = cardAt(user, merchantId) ?? fail('member.card.none', '您还没有该商家的会员卡')
  // The tied card is looked up before this, so a user without one keeps oldCards unchanged.
  const next = takeOldCard(user, merchantId, cardNo)
  user.cards[user.cards.indexOf(tied)] = next
  user.oldCards.push(tied)
}

function refuseSecond(user: User, merchantId: number) {
  if (cardAt(user, merchantId)) fail('member.card.exists', '您已有该商家的会员卡')
}

function takeOldCard(user: User, merchantId: number, cardNo: string): MemberCard {
  const card = user.oldCards.find((one) => one.merchantId === merchantId && one.cardNo === cardNo)
  if (!card) fail('member.card.unknown', '没有找到这张会员卡')
  // The card leaves oldCards here, so the caller has to put it into cards or it is lost.
  user.oldCards.splice(user.oldCards.indexOf(card), 1)
  return card
}
