/*
 * Turns the lines of a checkout request into cart lines with their goods. Lines that name a pack
 * by number keep its shop, while all lines with a general code are served by one shop, chosen
 * before any line is built. `packIn` decides what a shop can supply, both for that choice and for
 * the line itself.
 */
import type {CalculationRequest, DeliveryTypeChange, RequestedLine} from '@/api/trade/checkout'
import type {Data} from '../records'
import type {Position, Shop} from '../records/shops'
import type {CartLine} from '../records/users'
import {fail} from '../service'
import {distanceTo} from './delivery'
import {goodsOf, isOnSale, quantityOf, type Goods} from './goods'

export function linesOf(data: Data, request: CalculationRequest, position: Position) {
  const asked = request.renderTradeOrderLineReqVO ?? []
  const codes = asked.flatMap(({shopSkuId}) => (isCode(shopSkuId) ? shopSkuId : []))
  // Without codes no shop is looked for, so such a request can't fail for want of one.
  const shop = codes.length ? shopFor(data, codes, request.deliveryTypeChangeInfo, position) : undefined
  // The id is the line's place in the request, counted from 1: the third line gets id 3, and
  // `askedWith` reads index 2 for it. Reordering or dropping lines here would break that.
  return asked.map((line, index): {line: CartLine; goods: Goods} => {
    const {shopSkuId = 0, tradeQty = 1, chosenShopBenefit, chosenPlatformBenefit} = line
    // `shopFor` only returns a shop in which `packIn` finds every code, so the pack is there.
    const goods = shop && isCode(shopSkuId) ? packIn(data, shop, shopSkuId)! : goodsOf(data, shopSkuId)
    // For the campaigns, null means that the buyer wants none. Undefined means no choice, and the
    // cart then takes the first campaign that fits.
    return {
      goods,
      line: {
        id: index + 1,
        shopSkuId: goods.shopSku.id,
        skuQty: quantityOf(tradeQty, goods.product),
        shopCampaignId: line.noUseShopCampaigns ? null : chosenShopBenefit && Number(chosenShopBenefit.linkId),
        platformCampaignId: line.noUsePlatformCampaigns
          ? null
          : chosenPlatformBenefit && Number(chosenPlatformBenefit.linkId),
        ...(isReward(line) && {rewardOf: Number((chosenShopBenefit ?? chosenPlatformBenefit)?.linkId)}),
      },
    }
  })
}

/** What was asked for with one of these lines. Its goods can come from another shop, and so have another id. */
export const askedWith = ({id}: CartLine, request: CalculationRequest | undefined) =>
  request?.renderTradeOrderLineReqVO?.[id - 1]

const isReward = ({businessType}: RequestedLine) => businessType === 'GIFT' || businessType === 'EXCHANGE'

/** Goods that should come from another shop are named by their general code, which is no number. */
const isCode = (id: number | string | undefined): id is string => !!id && Number.isNaN(Number(id))

/**
 * Gives undefined if the code is unknown, or if the shop doesn't have the pack, doesn't sell it
 * now or has none in stock.
 */
export function packIn(data: Data, shop: Shop, generalCode: string) {
  const product = Object.values(data.products).find(({skus}) => skus.some((sku) => sku.generalCode === generalCode))
  const sku = product?.skus.find((one) => one.generalCode === generalCode)
  const shopSku = Object.values(data.shopSkus).find(
    ({skuId, shopItemId}) => skuId === sku?.id && data.shopItems[shopItemId].shopId === shop.id,
  )
  const goods = shopSku && goodsOf(data, shopSku.id)
  return goods && isOnSale(goods) && shopSku.stock > 0 ? goods : undefined
}

/**
 * Takes the nearest open shop of the wanted kind that has all the codes. Goods are never split
 * between shops.
 */
function shopFor(data: Data, codes: string[], change: DeliveryTypeChange | undefined, position: Position) {
  const wantsStore = change?.afterTradeType === 'O2O'
  const found = Object.values(data.shops)
    .filter((shop) => (wantsStore ? shop.shopType === 'O2O' : shop.shopType === 'B2C') && shop.status === 'OPEN')
    .toSorted((one, other) => distanceTo(one, position) - distanceTo(other, position))
    .find((shop) => codes.every((code) => packIn(data, shop, code)))
  return found ?? fail('trade.shop.none', wantsStore ? '附近门店暂时没有全部商品' : '这些商品暂不支持快递')
}
