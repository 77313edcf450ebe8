/*
 * Answers the sandbox's requests about member cards, points and birthdays by reading and changing
 * the caller's `user`. A card is looked up either by merchant, with `cardAt`, which may find none,
 * or by its number, with `cardNamed`. Opening, tying and replacing are left to the helpers of
 * `trade/member-cards`, and later requests read the result from `user.cards` and `user.oldCards`.
 * Merchant ids in a body can be numbers or texts, so they pass through `Number` before they are
 * used.
 */
import {orderBy} from 'es-toolkit'
import type {
  boundCards,
  checkCards,
  checkHasMoreCards,
  checkHasMoreCardsNew,
  integralsDetail,
  postReceiveCard,
  postReplaceMain,
  putSexAndBirthday,
  queryIntegral,
} from '@/api/member/card'
import {fail, page} from '../service'
import type {Call, CallOf, Service} from '../service'
import {areaAt} from '../trade/areas'
import {entriesOf, isInBalance, pointsOf} from '../trade/balances'
import {cardAt, cardNamed, openCard, replaceCard, tieCard} from '../trade/member-cards'
import {cardToTie, memberCardInfo} from '../views/member-card'
import {pointRecord} from '../views/membership'

export const cards: Service = {
  'POST /api/member/card/hasCardInfo': ({data, user, body}: CallOf<typeof checkCards>) => ({
    hasCardInfo: !!cardAt(user, Number(body.merchantId)),
    enableMerchant: !!areaAt(data, body)?.merchantIds.includes(Number(body.merchantId)),
  }),
  'POST /api/member/card/bind/cardInfo'({data, user, body, now}: Call<{merchantId: number | string}>) {
    // A merchant without a card is no error here: the missing card itself becomes the answer.
    const card = cardAt(user, Number(body.merchantId))
    return card && memberCardInfo(data, user, card, now)
  },
  'POST /api/member/card/bound/cards': ({data, user, now}: CallOf<typeof boundCards>) =>
    user.cards.map((card) => memberCardInfo(data, user, card, now)),
  'POST /api/member/card/integral/query': ({user, body}: CallOf<typeof queryIntegral>) =>
    pointsOf(user, 'points', cardNamed(user, body.cardNo).merchantId),
  'POST /api/member/card/coin/query'({data, user, body, now}: CallOf<typeof queryIntegral>) {
    return memberCardInfo(data, user, cardNamed(user, body.cardNo), now).electronicCurrency
  },

  'POST /api/member/card/integrals/detail'({user, body}: CallOf<typeof integralsDetail>) {
    const entries = entriesOf(user, 'points', cardNamed(user, body.cardNo).merchantId)
    // Both sides are booleans, so 'online' selects the entries marked `isBenefit`, and any other
    // value selects the unmarked ones. An entry without the mark counts as unmarked.
    const found = entries.filter(
      (entry) => isInBalance(entry) && !!entry.isBenefit === (body.operateTypeDict === 'online'),
    )
    // Sorting has to come before paging, so that the first page holds the newest entries of the
    // whole list.
    return page(orderBy(found, ['at'], ['desc']), body, pointRecord)
  },

  'POST /api/member/card/hasNoMemberCardMerchant': ({data, user, body}: CallOf<typeof checkHasMoreCards>) => ({
    hasNoMemberCardMerchant: !!areaAt(data, body)?.merchantIds.some((merchantId) => !cardAt(user, merchantId)),
  }),
  'POST /api/member/card/queryMerchantIsBindCard': ({user, body}: CallOf<typeof checkHasMoreCardsNew>) => ({
    hasNoMemberCardMerchant: !cardAt(user, Number(body.shopMerchantId)),
  }),

  'POST /api/member/card/bind/cards'({data, user, body, now}: Call<{merchantId: number | string}>) {
    const isAsked = (card: {merchantId: number}) => card.merchantId === Number(body.merchantId)
    // Current cards come before replaced ones, and both are limited to the merchant that was asked
    // for.
    return [...user.cards, ...user.oldCards].filter(isAsked).map((card) => cardToTie(data, user, card, now))
  },
  'POST /api/member/card/receive/card'({data, user, body, now}: CallOf<typeof postReceiveCard>) {
    const merchantId = Number(body.merchantId)
    // The card number decides between the two ways to get a card. The shop matters just for
    // opening a new one. If either helper throws, `true` is never returned.
    if (body.cardNo) tieCard(user, merchantId, body.cardNo)
    else openCard(data, user, {merchantId, shopId: Number(body.shopId), now})
    return true
  },
  'POST /api/member/card/replace/main'({user, body}: CallOf<typeof postReplaceMain>) {
    replaceCard(user, Number(body.merchantId), body.cardNo)
    return true
  },

  'GET /api/user/web/sexAndBirthday'({user}) {
    const {gender, birthday = ''} = user.profile.userDetail ?? {}
    const isMissing = birthday === '' // Users who have only told their gender have an empty birthday.
    return {
      alertFlag: isMissing,
      sex: String(gender ?? 0),
      birthdayStr: isMissing ? undefined : new Date(birthday).toISOString().slice(0, 10),
    }
  },
  'PUT /api/user/web/sexAndBirthday'({user, body}: CallOf<typeof putSexAndBirthday>) {
    // A date without a time is parsed as midnight UTC, and the GET above formats in UTC too. So
    // '1990-05-01' comes back as the same day in every time zone of the server.
    const birthday = Date.parse(body.birthdayStr)
    // The check stands before the assignment, so an unreadable date leaves the stored profile as
    // it was.
    if (Number.isNaN(birthday)) fail('user.birthday.invalid', '请选择出生日期')
    // The spread keeps the other details of the user, as only gender and birthday are replaced.
    user.profile.userDetail = {...user.profile.userDetail, gender: Number(body.sex), birthday}
    return true
  },
}
