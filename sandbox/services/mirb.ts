/*
 * Serves the app's configuration, placements, recommended items, the counts on the home page and
 * file uploads. Handlers read the shared data and the user's record; uploading is the one that
 * hands something over to be kept.
 */
import type {HomeStats} from '@/api/mirb'
import type {Order} from '../records/trade'
import {Bare, byId, fail, type Call, type Service} from '../service'
import {countCoupons} from '../trade/coupons'
import {isInTab, waitsForEvaluation} from '../trade/order-offers'
import {search} from '../trade/search'
import {keepUpload} from '../uploads'
import {frontItem} from '../views/front-item'
import {ownOrders} from './orders'

/** This answer has no envelope. It lists the addresses in the order of the files, under names that mean nothing. */
async function storeFiles({body}: Call<{file?: File | string | (File | string)[]}>) {
  // One file, a list or nothing at all becomes a flat list here, and texts are dropped from it.
  const files = [body.file ?? []].flat().filter((file) => typeof file !== 'string')
  if (!files.length) fail('file.empty', '请选择要上传的文件')
  // The results keep the order of the files even if a later one is finished first, so file0
  // belongs to the first file.
  const addresses = await Promise.all(files.map(keepUpload))
  return new Bare(Object.fromEntries(addresses.map((address, index) => [`file${index}`, address])))
}

function recommendedItems({data, query, mall, now}: Call<unknown>) {
  const {recommendId, itemSize, shopId, longitude, latitude} = query
  const {productIds} = byId(data.recommendations, recommendId)
  const geoLocation = longitude ? {lon: Number(longitude), lat: Number(latitude)} : undefined
  const found = productIds.length ? search(data, {varietyIds: productIds, shopId, geoLocation}, mall) : []
  // A missing, unreadable or zero itemSize becomes undefined, and slice then keeps the whole list.
  return found.slice(0, Number(itemSize) || undefined).map((goods) => frontItem(data, goods, mall, now))
}

/**
 * Each of these is used both as the tab to test and as the name in the answer.
 */
const COUNTED = ['PENDING_PAY', 'UN_DELIVERY', 'UN_RECEIVED']

function homeStats({data, user, mall, now}: Call<unknown>): HomeStats {
  // Archived orders and those with a platform are removed before counting, so they appear in none
  // of the four numbers.
  const orders = ownOrders({data, user, mall}).filter(({archivedAt, platform}) => !archivedAt && !platform)
  const count = (displayOrderStatus: string, has: (order: Order) => boolean) => ({
    displayOrderStatus,
    quantity: orders.filter(has).length,
  })
  return {
    orderStats: [
      ...COUNTED.map((tab) => count(tab, (order) => isInTab(data, order, tab))),
      count('WAIT_EVALUATED', (order) => waitsForEvaluation(data, order)),
    ],
    PersonalStats: {
      favoriteItemCount: user.favouriteItemIds.length,
      concernShopCount: user.followedShopIds.length,
      footPrintCount: user.viewedItems.length,
    },
    couponStats: countCoupons(user, now),
  }
}

export const mirb: Service = {
  'GET /api/mirb/app/config': ({data}) => data.appConfig,
  'GET /api/mirb/placementPlan/info': ({data, query}) => byId(data.launchSchedules, query.launchScheduleId),
  'GET /api/mirb/recommend-items': recommendedItems,
  'GET /api/mirb/user/home-stats': homeStats,
  'POST /api/mirb/files/upload': storeFiles,
}
