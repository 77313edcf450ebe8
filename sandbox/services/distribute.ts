import type {postDistributeRemarkService} from '@/api/distribute/customers'
import type {postApiDistributeApplyCreate} from '@/api/distribute/distributor'
import type {IncomeSummary, RankPeriod} from '@/api/distribute/income'
import type {ShareMaterial} from '@/api/distribute/sharing'
import type {postApiDistributeItemPage, putApiDistributeShopUpdate} from '@/api/distribute/shop'
import type {postApiDistributeWithdrawAddressCreate, postApiDistributeWithdrawApply} from '@/api/distribute/withdraw'
import type {ItemSearchQuery} from '@/api/item/search'
import {toFen, toYuan} from '../money'
import {picture} from '../pictures'
import {byId, fail, newId, page} from '../service'
import type {Call, CallOf, Service} from '../service'
import {defaultGoodsOf} from '../trade/goods'
import {isOnDay, rankingOf, type RankedBy} from '../trade/ranking'
import {search, searchAndSort} from '../trade/search'
import {
  applyToSell,
  askForPayout,
  balanceOfSeller,
  checkSeller,
  commissionsOf,
  customersOf,
  incomeOf,
  nameCustomer,
  ownerOfShop,
  rewardsOf,
  sellerOf,
} from '../trade/selling'
import {filters} from '../views/filters'
import {pictureOf} from '../views/front-item'
import * as view from '../views/selling'

const availableOf = ({data, account}: Call<unknown>) => ({availableAmt: toYuan(balanceOfSeller(data, account))})

function incomeDetail(call: Call<unknown>): IncomeSummary {
  checkSeller(call.account)
  const {settled, expected} = incomeOf(call.data, call.account)
  return {account: availableOf(call), actualTotalIncome: toYuan(settled), expectTotalIncome: toYuan(expected)}
}

function pageOfSales({data, account, query}: Call<unknown>) {
  const found = commissionsOf(data, account)
    .filter(({settledAt}) => !query.settleStatus || (query.settleStatus === 'SETTLE') === !!settledAt)
    .map((one) => view.sale(data, account, one))
    .filter(({tradeOrderCode, tradeOrderLine}) =>
      `${tradeOrderCode}\n${tradeOrderLine?.shopSku?.skuName}`.includes(query.keyword ?? ''),
    )
  return page(found, query)
}

function pageOfProfits({data, account, query, now}: Call<unknown>) {
  const found = commissionsOf(data, account).filter(
    ({kind, at, settledAt}) =>
      !kind && (!query.status || (query.status === 'SETTLE') === !!settledAt) && isOnDay(at, query.dateType, now),
  )
  const {total, data: rows} = page(found, query)
  return {
    summary: toYuan(found.reduce((sum, {amount}) => sum + amount, 0)),
    paging: {total, data: rows.map((one) => view.profit(data, one))},
  }
}

const ranking =
  (by: RankedBy) =>
  ({data, account, query, now}: Call<unknown>) => {
    const {places, own, rank} = rankingOf(data, account, by, query.dateType as RankPeriod, now)
    const figures = (amount: number) => (by === 'profit' ? {totalProfit: toYuan(amount)} : {totalCustomer: amount})
    const ranked = places.map(({id, name, mobile, amount}, index) => ({
      distributorId: id,
      distributorName: name,
      ...(by === 'profit' ? {distributorPhone: mobile} : {mobile}),
      avatar: id === own.id ? account.profile.avatar : picture.avatar(id),
      rank: index + 1,
      ...figures(amount),
    }))
    return {
      rankVOPaging: page(ranked, query),
      personalRank: {
        distributorName: own.name,
        distributorPhone: own.mobile,
        avatar: account.profile.avatar,
        rank,
        ...figures(own.amount),
      },
    }
  }

function pageOfCustomers({data, account, query}: Call<unknown>) {
  const level = Number(query.distributeLevel)
  const found = customersOf(data, account).filter(
    (customer) => (!level || customer.level === level) && (customer.remark ?? '').includes(query.remark ?? ''),
  )
  const {total, data: rows} = page(found, query)
  return {total, data: rows.map((one) => view.customerView(data, account, one))}
}

/** Only what earns something. */
function findToSell({data, body, mall, now, userIfAny}: Call<ItemSearchQuery>) {
  const found = searchAndSort(data, body, mall, now).filter(({product}) => product.commissionPercent)
  const [, direction] = /^DISTRIBUTION_REWARD_(ASC|DESC)$/.exec(body.sortType ?? '') ?? []
  const sign = direction === 'DESC' ? -1 : 1
  const rewardOf = (goods: (typeof found)[0]) => rewardsOf(goods, goods.shopSku.price).reward
  const sorted = direction ? found.toSorted((one, other) => sign * (rewardOf(one) - rewardOf(other))) : found
  const {total, data: rows} = page(sorted, body)
  return {
    ...(body.fetchAggregation && filters(data, found)),
    total,
    data: rows.map((goods) => view.soldItem(data, goods, userIfAny?.distributor, mall, now)),
  }
}

function findByIds({data, body, mall, now, userIfAny}: CallOf<typeof postApiDistributeItemPage>) {
  const {shopItemIds, itemIds, varietyIds, inStock} = body
  const found = search(data, {ids: shopItemIds, itemIds, varietyIds, inStock}, mall)
  return page(
    found.map((goods) => view.soldItem(data, goods, userIfAny?.distributor, mall, now)),
    {pageSize: 50},
  )
}

function pageOfShop({data, query, mall, now, userIfAny}: Call<unknown>) {
  const {distributor} = ownerOfShop(data, query.distributeShopId)
  const items = (distributor?.shopItemIds ?? []).map((id) => defaultGoodsOf(data, byId(data.shopItems, id)))
  const {total, data: rows} = page(items, query)
  return {
    shop: distributor && view.sellersShop(distributor),
    shopItemPaging: {
      total,
      data: rows.map((goods) => view.soldItem(data, goods, userIfAny?.distributor, mall, now)),
    },
  }
}

/** Puts an item into the own shop, or takes it out. */
const changeShop =
  (isAdded: boolean) =>
  ({data, account, params}: Call<unknown>) => {
    checkSeller(account)
    const {id} = byId(data.shopItems, params.id)
    if (isAdded && !defaultGoodsOf(data, data.shopItems[id]).product.commissionPercent) {
      fail('distribute.item.closed', '该商品暂未参加分销')
    }
    const others = (account.distributor?.shopItemIds ?? []).filter((one) => one !== id)
    if (account.distributor) account.distributor.shopItemIds = isAdded ? [id, ...others] : others
    return true
  }

function changeShopFacts({account, body}: CallOf<typeof putApiDistributeShopUpdate>) {
  checkSeller(account)
  const {logo, name, desc} = body
  if (!name) fail('distribute.shop.name', '请设置店铺名称')
  const {shop} = account.distributor ?? {}
  if (account.distributor)
    account.distributor.shop = {...shop, name, ...(logo && {logo}), ...(desc !== undefined && {desc})}
  return true
}

/** What can be said of an item, and its pictures. The code leads to it, and names who has shared it. */
function materialOf({data, body, account, origin}: Call<{shopItemId: number}>): ShareMaterial {
  const {id} = checkSeller(account)
  const shopItem = byId(data.shopItems, body.shopItemId)
  const goods = defaultGoodsOf(data, shopItem)
  const {product, shop} = goods
  const pictures = shopItem.shopSkuIds.map((shopSkuId) => {
    const sku = byId(product.skus, data.shopSkus[shopSkuId].skuId)
    return pictureOf({...goods, sku})
  })
  return {
    images: pictures.map((imageUrl, index) => ({id: index + 1, imageUrl})),
    texts: [
      `${product.name}｜${product.advertise}`,
      `家里常备的${product.name}，${shop.name}就有，下单最快半小时送到。`,
      `${product.brand.name}${product.name}，自己一直在用，推荐给你。`,
    ].map((text, index) => ({id: index + 1, text})),
    sunCodeUrl: picture.qrCode(`${origin}/items/${shop.id}/${shopItem.id}?dId=${id}&duid=${account.profile.id}`),
  }
}

export const distribute: Service = {
  'GET /api/distribute/config/detail': ({data}) => data.distribution,
  'GET /api/distribute/config/detail-all': ({data}) => data.distribution,
  'GET /api/distribute/distributor/detail': ({account}) => account.distributor && view.distributor(account.distributor),
  'POST /api/distribute/apply/create': ({data, account, body, now}: CallOf<typeof postApiDistributeApplyCreate>) => {
    applyToSell(data, account, body, now)
    return true
  },

  'GET /api/distribute/income/detail': incomeDetail,
  'GET /api/distribute/assets-account/detail': availableOf,
  'GET /api/distribute/order/page': pageOfSales,
  'GET /api/distribute/profit/page-with-summary': pageOfProfits,
  'GET /api/distribute/rank/profit': ranking('profit'),
  'GET /api/distribute/rank/customer': ranking('customers'),
  'GET /api/distribute/customer/page': pageOfCustomers,
  'POST /api/distribute/customer/remark': ({data, account, body}: CallOf<typeof postDistributeRemarkService>) => {
    nameCustomer(data, account, body.id, body.remark)
    return true
  },
  'GET /api/distribute/distributor/subordinates': ({data, account, query}) => {
    const {total, data: rows} = page(account.invited, query)
    return {total, data: rows.map((one) => view.subordinate(data, one))}
  },

  'GET /api/distribute/shop/detail': ({account}) => account.distributor?.id && view.sellersShop(account.distributor),
  'GET /api/distribute/shop/detail/:id': ({data, params}) => {
    const {distributor} = sellerOf(data, params.id) ?? {}
    return distributor && view.sellersShop(distributor)
  },
  'PUT /api/distribute/shop/update': changeShopFacts,
  'GET /api/distribute/shopItem/page': pageOfShop,
  'POST /api/distribute/shopItem/add/:id': changeShop(true),
  'POST /api/distribute/shopItem/remove/:id': changeShop(false),
  'POST /api/distribute/item/page': findByIds,
  'POST /api/distribute/item/search': findToSell,

  'GET /api/distribute/distributor/sun-code': ({account, origin}) => ({
    sunCodeUrl: picture.qrCode(`${origin}/distribution/apply?distributorId=${checkSeller(account).id}`),
  }),
  'POST /api/distribute/shop/sun-code': ({data, body, origin}: Call<{id: number}>) => {
    ownerOfShop(data, body.id)
    return {sunCodeUrl: picture.qrCode(`${origin}/distribution/shop/index?shopId=${body.id}`)}
  },
  'POST /api/distribute/item/material': materialOf,
  'POST /api/distribute/item/param': ({data, body}: Call<{code: string}>) =>
    Object.hasOwn(data.shareCodes, body.code) ? data.shareCodes[body.code] : fail('share.code.invalid', '分享码已失效'),
  /** The app that the link opens finds the page in it: see `apps/weixin`. */
  'GET /api/distribute/shop/scheme': ({query}) => `weixin://dl/business/?${new URLSearchParams(query)}`,

  'GET /api/distribute/withdraw-address/list': ({account}) => account.payoutWays.map(view.payoutMethod),
  'POST /api/distribute/withdraw-address/create': ({
    account,
    body,
  }: CallOf<typeof postApiDistributeWithdrawAddressCreate>) => {
    checkSeller(account)
    const {holderName, idNumber, mobile} = body
    account.payoutWays.push({id: newId(), holderName, idNumber, mobile})
    return true
  },
  'PUT /api/distribute/withdraw-address/delete/:id': ({account, params}) => {
    const gone = byId(account.payoutWays, params.id)
    account.payoutWays = account.payoutWays.filter((one) => one !== gone)
    return true
  },
  'POST /api/distribute/withdraw/apply': ({
    data,
    account,
    body,
    now,
  }: CallOf<typeof postApiDistributeWithdrawApply>) => {
    checkSeller(account)
    const {withdrawAmt, withdrawAddressId} = body
    return askForPayout(data, account, {amount: toFen(withdrawAmt), wayId: withdrawAddressId}, now).id
  },
  'GET /api/distribute/withdraw/page': ({account, query}) =>
    page(
      account.payouts.map(view.withdrawal).filter(({status}) => !query.status || status === query.status),
      query,
    ),
  'GET /api/distribute/withdraw/detail/:id': ({account, params}) => view.withdrawal(byId(account.payouts, params.id)),
}
