/*
 * Collects how many records the backend keeps of each category and turns the numbers into what the
 * rows display. Short lists are fetched whole and measured, while paged ones are asked for a small
 * page and only their `total` is read. `useAnswer` runs the requests, and `show` maps a missing
 * answer to a dash. The cart's number is only read from the common data, so the page must refresh
 * it.
 */
import {getApiBasicAddressList} from '@/api/basic/address'
import {getApiBasicUserCertificationList} from '@/api/basic/certification'
import {getPatientListApi} from '@/api/basic/patient'
import {postApiPurchasePage} from '@/api/item/purchase'
import {getApiItemContentUpPageUPItem} from '@/api/item/user-operations'
import {boundCards} from '@/api/member/card'
import {postApiTradeOrderCommentLinePage, postApiTradeOrderCommentQueryPage} from '@/api/trade/evaluation'
import {postApiTradeOrderPage} from '@/api/trade/order'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {areaQueryOf} from '@/services/area-merchant'
import {useCommonData} from '@/services/common-data'

/**
 * One record per page is enough where only `total` is read.
 */
const ONE = {pageNo: 1, pageSize: 1}

/**
 * Without a list the result is undefined, not 0, so the row keeps its dash.
 */
const countCertified = async () => (await getApiBasicUserCertificationList())?.length
const countPatients = async () => (await getPatientListApi())?.length
const countAddresses = async () => (await getApiBasicAddressList())?.length
const countOrders = async () =>
  (await postApiTradeOrderPage({...ONE, fuzzyValue: {}, searchStatus: {value: 'ALL_ORDER'}}))?.total

async function countDemands() {
  const all = {includeLine: true, outCode: '', purchaseOrderCode: '', status: '', channel: 'NORMAL'} as const
  return (await postApiPurchasePage({...ONE, ...all}))?.paging?.total
}

async function countFavourites() {
  const items = {pageNo: 1, pageSize: 10, itemName: '', targetType: 'ITEM', opType: 'FAVORITES'} as const
  return (await getApiItemContentUpPageUPItem(items))?.total
}

/**
 * Evaluations are spread over two lists, which are asked for at the same time and added up: totals
 * of 2 and 3 give 5.
 */
async function countEvaluations() {
  const [waiting, done] = await Promise.all([
    postApiTradeOrderCommentQueryPage(ONE),
    postApiTradeOrderCommentLinePage(ONE),
  ])
  return waiting && done ? (waiting.total || 0) + (done.total || 0) : 0
}

const countCards = async (area: Parameters<typeof boundCards>[0]) => (await boundCards(area))?.length

function useCards() {
  const {location} = useCommonPosition()
  const {merchantId: stationMerchantId} = useCommonData().merchantInfo
  // `lat` and `lon` are split off so that each can get a fallback when it is missing; a real 0 is
  // kept. The other fields pass on unchanged.
  const {lat, lon, ...city} = areaQueryOf(location)
  return useAnswer(countCards, {...city, lat: lat ?? 32, lon: lon ?? 120, stationMerchantId})
}

/**
 * The highest cart number shown as it is: 99 stays 99, and 100 becomes '99+'.
 */
const MOST = 99

/** A dash shows until the backend has answered, because 0 would claim that nothing was collected. */
const show = (count: number | null | undefined) => (count === undefined ? '-' : (count ?? 0))

export function useCounts() {
  const {cartCount} = useCommonData()
  // Hooks run inside this object, so no entry may become conditional. An unknown cart count and a
  // count of 0 both skip the comparison and reach `show`, which gives '-' and 0.
  return {
    cards: show(useCards().data),
    certified: show(useAnswer(countCertified).data),
    patients: show(useAnswer(countPatients).data),
    demands: show(useAnswer(countDemands).data),
    addresses: show(useAnswer(countAddresses).data),
    orders: show(useAnswer(countOrders).data),
    favourites: show(useAnswer(countFavourites).data),
    evaluations: show(useAnswer(countEvaluations).data),
    cart: cartCount && cartCount > MOST ? `${MOST}+` : show(cartCount),
  }
}
