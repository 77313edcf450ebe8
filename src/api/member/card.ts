import {get, post, put} from '../endpoint'
import type {PagedResult} from '../types'

/** The card at one merchant. */
export interface MemberCardInfo {
  /** What the member's barcode and QR code say. */
  cardNo: string
  merchantId: number | string
  merchantName: string
  /** Where it was opened. */
  storeName: string
  storePic: string
  nickname: string
  /** Picks the card's colours. */
  weight: number | string
  integral: number
  /** Yuan spent and purchases made within a year. */
  consumptionAmount: number
  consumptionNumber: number
  electronicCurrency: number
  newCrm: boolean
  nationalMemberNo: string
  /** The member's: whose points they are. */
  id?: number
  retailFormatId?: number
}

/** A card of a store's own system, which can be tied to the account. */
export interface OldCard {
  cardNo: string
  storeCode: string
  merchantId: number
  merchantName: string
  storeName: string
  storePic: string
  integral: number
  /** "2024-05-06 10:30:00", or milliseconds. */
  openCardTime?: string | number
  lastConsumptionTime?: string | number
}

export interface CardPresence {
  /** The user has a card there. */
  hasCardInfo: boolean
  /** The merchant offers cards where the user is. */
  enableMerchant: boolean
}

/** Where the user is: `areaOf` of `services/position`. */
interface CardArea {
  lat: number | null
  lon: number | null
  cityId: string
  platformId: string
}

type OfMerchant = {merchantId: number | string}
type OfCard = OfMerchant & {cardNo: string}

/** Records that the user agrees to a version of the agreements: the id of the privacy policy. */
export const agreementVersion = post<unknown, {version: number | ''}>('/api/privacy/agreeAgreement')

export const checkCards = post<CardPresence | null, CardArea & OfMerchant>('/api/member/card/hasCardInfo')
/** Some merchants put the card into a record of its own. `getMemberCard` of `services/member-card` reads both forms. */
export const queryCardInfo = post<Partial<MemberCardInfo> | {res?: Partial<MemberCardInfo> | null} | null, OfMerchant>(
  '/api/member/card/bind/cardInfo',
  {quiet: true},
)
export const queryIntegral = post<number | null, OfCard>('/api/member/card/integral/query', {quiet: true})
export const queryCoin = post<number | null, OfCard>('/api/member/card/coin/query', {quiet: true})

export const boundCards = post<MemberCardInfo[] | null, CardArea & {stationMerchantId?: number | ''}>(
  '/api/member/card/bound/cards',
)
export const bindOldCardInfo = post<OldCard[] | null, OfMerchant>('/api/member/card/bind/cards')

/** Whether merchants there still offer the user a card. */
export const checkHasMoreCards = post<{hasNoMemberCardMerchant?: boolean} | null, CardArea>(
  '/api/member/card/hasNoMemberCardMerchant',
)
/** Whether the user has no card at that merchant. */
export const checkHasMoreCardsNew = post<
  {hasNoMemberCardMerchant?: boolean} | null,
  CardArea & {shopMerchantId: number | string}
>('/api/member/card/queryMerchantIsBindCard')

/**
 * With an old card's `cardNo` and store it ties that card to the account. Call `receiveCard` of `services/member-card`.
 */
export const postReceiveCard = post<
  unknown,
  OfMerchant & {sellerName: string; shopId: number | string; recommendNo?: string; cardNo?: string; posCode?: string}
>('/api/member/card/receive/card')
/** Call `replaceMain` of `services/member-card`. */
export const postReplaceMain = post<unknown, OfCard & {posCode: string; oldCardNo: string}>(
  '/api/member/card/replace/main',
)

/** Points that came or went: `thisIntegral` has its sign. */
export interface PointRecord {
  ddlName: string
  creDate: string
  thisIntegral: number
}

/** Points earned and spent: "offline" at the stores, "online" as benefits. */
export const integralsDetail = post<
  PagedResult<PointRecord> | PointRecord[],
  Partial<OfCard> & {pageNo?: number; pageSize?: number; operateTypeDict: 'offline' | 'online'}
>('/api/member/card/integrals/detail')

/** `alertFlag`: both must be asked for before a card is opened. */
export const getSexAndBirthday = get<{alertFlag?: boolean; sex?: string; birthdayStr?: string} | null>(
  '/api/user/web/sexAndBirthday',
)
export const postSexAndBirthday = put<unknown, {sex: string; birthdayStr: string}>('/api/user/web/sexAndBirthday')
