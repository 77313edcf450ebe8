import {groupBy, uniqBy} from 'es-toolkit'
import type {ShopItemDynamic, ShopItemStatic} from '@/api/item/product'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {ShopItem} from '../records/goods'
import type {Mall} from '../service'
import {isRunning} from '../trade/campaigns'
import {freightOf} from '../trade/delivery'
import {goodsOf, isOnSale, type Goods} from '../trade/goods'
import {price} from '../trade/price'
import {pictureOf} from './front-item'

/** An item's packs and models, with the attributes by which they are chosen. */
export function staticItem(data: Data, {shopSkuIds}: ShopItem): ShopItemStatic {
  const all = shopSkuIds.map((id) => goodsOf(data, id))
  const values = uniqBy(
    all.flatMap(({sku}) => sku.attributes),
    ({attrKey, attrVal}) => `${attrKey}:${attrVal}`,
  )
  const rows = Object.entries(groupBy(values, ({attrKey}) => attrKey))
  return {
    itemRenderTO: {skuAttributes: rows.map(([attrKey, attributes]) => ({attrKey, attributes}))},
    shopSkuList: all.map((goods) => ({
      id: goods.shopSku.id,
      skuId: goods.sku.id,
      skuName: `${goods.product.name} ${goods.sku.specification}`,
      image: pictureOf(goods),
      attributes: goods.sku.attributes,
      skuStatusDict: goods.shopSku.skuStatusDict,
      salePrc: toYuan(goods.shopSku.price),
    })),
  }
}

/** One of them, as it can be bought now. */
export function dynamicItem(goods: Goods, mall: Mall, now: number): ShopItemDynamic {
  const {shop, shopItem, shopSku, sku, campaigns} = goods
  const campaign = campaigns.find((one) => one.groupType === 'SKU' && isRunning(one, now))
  const {amount} = price([{goods, quantity: 1}], {mall}, now)
  return {
    salePrc: toYuan(shopSku.price),
    image: pictureOf(goods),
    attributes: sku.attributes,
    purchaseLimit: isOnSale(goods) ? Math.min(shopSku.stock, shopItem.maxLimitQty ?? Infinity) : 0,
    matchedBenefit: campaign && {benefitCampaignLink: {playType: campaign.playType}},
    shipAmt: toYuan(freightOf(shop, amount)),
  }
}
