import {orderBy} from 'es-toolkit'
import type {
  boundCards,
  checkCards,
  checkHasMoreCardsNew,
  integralsDetail,
  postReceiveCard,
  postReplaceMain,
  postSexAndBirthday,
  queryIntegral,
} from '@/api/member/card'
import type {LedgerEntry} from '../records/membership'
import {fail, page} from '../service'
import type {Call, CallOf, Service} from '../service'
import {entriesOf, pointsOf} from '../trade/balances'
import {cardAt, merchantsIn, openCard, replaceCard, tieCard} from '../trade/member-cards'
import {cardToTie, memberCardInfo} from '../views/member-card'
import {writeTime} from '../views/moment'

const cardNamed = ({user, body}: Call<{cardNo?: string}>) =>
  user.cards.find(({cardNo}) => cardNo === body.cardNo) ?? fail('member.card.unknown', '没有找到这张会员卡')

export const cards: Service = {
  'POST /api/member/card/hasCardInfo': ({data, user, body}: CallOf<typeof checkCards>) => ({
    hasCardInfo: !!cardAt(user, Number(body.merchantId)),
    enableMerchant: merchantsIn(data, body.cityId).includes(Number(body.merchantId)),
  }),
  'POST /api/member/card/bind/cardInfo'({data, user, body, now}: Call<{merchantId: number | string}>) {
    const card = cardAt(user, Number(body.merchantId))
    return card && memberCardInfo(data, user, card, now)
  },
  'POST /api/member/card/bound/cards': ({data, user, now}: CallOf<typeof boundCards>) =>
    user.cards.map((card) => memberCardInfo(data, user, card, now)),
  'POST /api/member/card/integral/query': (call: CallOf<typeof queryIntegral>) =>
    pointsOf(call.user, 'points', cardNamed(call).merchantId),
  'POST /api/member/card/coin/query'(call: CallOf<typeof queryIntegral>) {
    return memberCardInfo(call.data, call.user, cardNamed(call), call.now).electronicCurrency
  },

  'POST /api/member/card/integrals/detail'(call: CallOf<typeof integralsDetail>) {
    const isAsked = ({isBenefit = false}) => isBenefit === (call.body.operateTypeDict === 'online')
    const found = entriesOf(call.user, 'points', cardNamed(call).merchantId).filter(isAsked)
    const {total, data} = page(orderBy(found, ['at'], ['desc']), call.body)
    const view = ({reason, amount, at}: LedgerEntry) => ({
      ddlName: reason,
      thisIntegral: amount,
      creDate: writeTime(at),
    })
    return {total, data: data.map(view)}
  },

  'POST /api/member/card/hasNoMemberCardMerchant': ({data, user, body}: Call<{cityId: string}>) => ({
    hasNoMemberCardMerchant: merchantsIn(data, body.cityId).some((merchantId) => !cardAt(user, merchantId)),
  }),
  'POST /api/member/card/queryMerchantIsBindCard': ({user, body}: CallOf<typeof checkHasMoreCardsNew>) => ({
    hasNoMemberCardMerchant: !cardAt(user, Number(body.shopMerchantId)),
  }),

  /** The card that is tied to the account, if there is one, and those that could be tied in its place. */
  'POST /api/member/card/bind/cards'({data, user, body}: Call<{merchantId: number | string}>) {
    const isAsked = (card: {merchantId: number}) => card.merchantId === Number(body.merchantId)
    return [
      ...user.cards.filter(isAsked).map((card) => cardToTie(data, user, card, true)),
      ...user.oldCards.filter(isAsked).map((card) => cardToTie(data, user, card, false)),
    ]
  },
  'POST /api/member/card/receive/card'({data, user, body, now}: CallOf<typeof postReceiveCard>) {
    const merchantId = Number(body.merchantId)
    if (body.cardNo) tieCard(user, merchantId, body.cardNo)
    else openCard(data, user, {merchantId, shopId: Number(body.shopId), now})
    return true
  },
  'POST /api/member/card/replace/main'({user, body}: CallOf<typeof postReplaceMain>) {
    replaceCard(user, Number(body.merchantId), body.cardNo)
    return true
  },

  'GET /api/user/web/sexAndBirthday'({user}) {
    const {gender, birthday} = user.profile.userDetail ?? {}
    return {
      alertFlag: birthday === undefined,
      sex: String(gender ?? 0),
      birthdayStr: birthday === undefined ? undefined : new Date(birthday).toISOString().slice(0, 10),
    }
  },
  'PUT /api/user/web/sexAndBirthday'({user, body}: CallOf<typeof postSexAndBirthday>) {
    const birthday = Date.parse(body.birthdayStr)
    if (Number.isNaN(birthday)) fail('user.birthday.invalid', '请选择出生日期')
    user.profile.userDetail = {...user.profile.userDetail, gender: Number(body.sex), birthday}
    return true
  },
}
