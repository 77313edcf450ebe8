import {get, post, put} from '../endpoint'
import type {PagedResult} from '../types'

export interface MemberCardInfo {
  cardNo: string
  merchantId: number | string
  merchantName: string
  storeName: string
  storePic: string
  nickname: string
  /** Decides the colours of the card. */
  weight: number | string
  integral: number
  /** The yuan that the member has spent within a year. `consumptionNumber` is the number of purchases. */
  consumptionAmount: number
  consumptionNumber: number
  electronicCurrency: number
  newCrm: boolean
  nationalMemberNo: string
  /** The id of the member to whom the points belong. */
  id?: number
  retailFormatId?: number
}

/** A card from a store's own system, which can be tied to the account. */
export interface OldCard {
  cardNo: string
  storeCode: string
  merchantId: number
  merchantName: string
  storeName: string
  storePic: string
  integral: number
  /** A text such as "2024-05-06 10:30:00", or milliseconds. */
  openCardTime?: string | number
  lastConsumptionTime?: string | number
}

export interface CardPresence {
  hasCardInfo: boolean
  enableMerchant: boolean
}

interface CardArea {
  lat: number | null
  lon: number | null
  cityId: string
  platformId: string
}

type OfMerchant = {merchantId: number | string}
type OfCard = OfMerchant & {cardNo: string}

/** Records that the user has agreed to the agreements. `version` is the id of the privacy policy. */
export const agreementVersion = post<unknown, {version: number | ''}>('/api/privacy/agreeAgreement')

export const checkCards = post<CardPresence | null, CardArea & OfMerchant>('/api/member/card/hasCardInfo')
/** Some merchants put the card into `res`. `getMemberCard` of `services/member-card` reads both forms, so call that. */
export const queryCardInfo = post<Partial<MemberCardInfo> | {res?: Partial<MemberCardInfo> | null} | null, OfMerchant>(
  '/api/member/card/bind/cardInfo',
  {quiet: true},
)
export const queryIntegral = post<number | null, OfCard>('/api/member/card/integral/query', {quiet: true})
export const queryCoin = post<number | null, OfCard>('/api/member/card/coin/query', {quiet: true})

export const boundCards = post<MemberCardInfo[] | null, CardArea & {stationMerchantId?: number | ''}>(
  '/api/member/card/bound/cards',
)
/** Lists cards that could be bound. */
export const getOldCards = post<OldCard[] | null, OfMerchant>('/api/member/card/bind/cards')

/** Tells whether some merchant at the user's place offers a card that the user doesn't have. */
export const checkHasMoreCards = post<{hasNoMemberCardMerchant?: boolean} | null, CardArea>(
  '/api/member/card/hasNoMemberCardMerchant',
)
/** Tells whether the user has no card at the merchant. */
export const checkHasMoreCardsNew = post<
  {hasNoMemberCardMerchant?: boolean} | null,
  CardArea & {shopMerchantId: number | string}
>('/api/member/card/queryMerchantIsBindCard')

/**
 * Opens a card. With the `cardNo` and the store of an old card, it ties that card to the account. Call `receiveCard` of
 * `services/member-card` instead.
 */
export const postReceiveCard = post<
  unknown,
  OfMerchant & {sellerName: string; shopId: number | string; recommendNo?: string; cardNo?: string; posCode?: string}
>('/api/member/card/receive/card', {refusal: 'trade.order.operationFailed', needsData: true})
/** Call `replaceMainCard` of `services/member-card` instead. */
export const postReplaceMain = post<unknown, OfCard & {posCode: string; oldCardNo: string}>(
  '/api/member/card/replace/main',
)

/** Points that were earned or spent. `thisIntegral` has its sign. */
export interface PointRecord {
  ddlName: string
  creDate: string
  thisIntegral: number
}

/** "offline" finds the points of purchases in stores, "online" those of benefits. */
export const integralsDetail = post<
  PagedResult<PointRecord> | PointRecord[],
  Partial<OfCard> & {pageNo?: number; pageSize?: number; operateTypeDict: 'offline' | 'online'}
>('/api/member/card/integrals/detail')

/** If `alertFlag` is true, the user must tell both before a card is opened. */
export const getSexAndBirthday = get<{alertFlag?: boolean; sex?: string; birthdayStr?: string} | null>(
  '/api/user/web/sexAndBirthday',
  {reads: 'user'},
)
export const putSexAndBirthday = put<unknown, {sex: string; birthdayStr: string}>('/api/user/web/sexAndBirthday', {
  changes: 'user',
})
