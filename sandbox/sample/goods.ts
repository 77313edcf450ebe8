/**
 * Makes the records of products, and of what the shops sell. Their ids can be worked out by hand:
 *
 * | id | is | the second pack of product 101, in shop 303 |
 * | --- | --- | --- |
 * | product | category × 100 + its place in `products.ts`, from 1 | 101 |
 * | item | 90000 + product | 90101 |
 * | SKU | product × 10 + pack | 1012 |
 * | barcode | 6901234, SKU + 55778, a check digit | 6901234567908 |
 * | shop item | (shop − 300) × 10000 + product | 30101 |
 * | shop SKU | shop item × 10 + pack | 301012 |
 */
import {sumBy} from 'es-toolkit'
import {toFen} from '../money'
import {tableOf} from '../records'
import type {Product, ShopItem, ShopSku} from '../records/goods'
import {branchIds, everydayGoods} from './branches'
import {brandOf} from './brands'
import {categories} from './categories'
import {shelves, type PackFactors} from './products'

/** How a product differs from an ordinary one. */
interface Special {
  /** The first of these shops sells at the listed price. */
  shopIds?: number[]
  /** One name for each word in the text of a pack. */
  attributeNames?: string[]
  packFactors?: PackFactors
  product?: Partial<Product>
  shopItem?: (shopId: number) => Partial<ShopItem>
  shopSku?: (own: ShopSku & {shopId: number; pack: number}) => Partial<ShopSku>
}

const forMembers: Special = {shopSku: ({price}) => ({memberPrice: shelfPrice(price * 0.9)})}
const onePrice: Special = {packFactors: [1, 1, 1]}
const withOldPrice: Special = {shopSku: ({price}) => ({originalPrice: Math.round((price * 1.25) / 100) * 100})}

/** One point is worth ten fen. */
const forPoints = (type: NonNullable<ShopSku['pointPrice']>['type'], cashShare: number): Special => ({
  shopSku: ({price}) => {
    const cash = shelfPrice(price * cashShare)
    return {pointPrice: {type, points: Math.round((price - cash) / 10), cash}}
  },
})

const series = [
  [501, 502, 505],
  [601, 605, 606],
]

/** Products that differ from ordinary ones, so that each case can be tried out. `campaigns.ts` names others. */
const specials: Record<number, Special | undefined> = {
  102: {product: {quota: 5}},
  103: {product: {isSpecialNeedRegister: true}},
  105: {
    shopItem: (shopId) => ({
      medicalType: ({301: 'SHENZHEN_ONLINE_MEDICAL', 302: 'SHANGHAI_WANXU_MEDICAL'} as const)[shopId],
    }),
  },
  106: {shopSku: () => ({stock: 0})},
  107: {product: {qualityLimitFlag: 'YELLOW'}},
  108: {shopItem: () => ({statusDict: 'OFF_SHELF'})},
  115: {product: {qualityLimitFlag: 'NO_ADULT'}},
  204: {shopIds: [301], product: {transportMethod: 'COLD_CHAIN'}},
  304: withOldPrice,
  405: {product: {isDoping: true}},
  501: withOldPrice,
  503: {
    shopIds: [304],
    product: {commerceType: 'CROSS_BORDER_COMMERCE_BONDED', taxRateBearer: 'BUYER', origin: '挪威'},
  },
  505: forMembers,
  507: forMembers,
  608: forMembers,
  701: {
    attributeNames: ['款式', '袖带'],
    product: {videoUrl: '/sandbox/videos/sample.mp4'},
    shopSku: ({pack}) => ({skuStatusDict: pack === 3 ? 'DISABLED' : 'ENABLED'}),
  },
  702: {product: {notice: '本品为医疗器械，购买前请仔细阅读产品说明书，或在医务人员的指导下购买和使用'}},
  704: withOldPrice,
  801: {product: {isDtp: true}},
  803: {product: {isNeedRegister: true}},
  1001: forPoints('POINT', 0),
  1002: forPoints('POINT_CASH', 0.3),
  1003: forPoints('POINT_TURN_CASH', 1),
  1006: forPoints('POINT', 0),
  1008: {shopItem: () => ({minLimitQty: 2})},
  1108: {packFactors: [1, 1.3, 1.6]},
  1203: {...withOldPrice, ...onePrice},
  1204: onePrice,
  1206: {shopItem: () => ({maxLimitQty: 3})},
  1208: {shopSku: ({shopId, stock}) => ({stock: shopId === 301 ? 0 : stock})},
  1407: forMembers,
  1501: {
    shopIds: [301, 302],
    packFactors: [1, 1.5, 2.5],
    product: {itemType: 'SERVICE', businessType: 'SERVICE', serviceExpireDate: 90},
  },
  1502: {
    shopIds: [303],
    attributeNames: ['面值'],
    packFactors: [1, 2, 5],
    product: {itemType: 'VIRTUAL', businessType: 'ELECTRONIC_GIFT_CARD', bizCode: 'virtual_shopping_card'},
  },
  1503: {...onePrice, attributeNames: ['颜色'], product: {itemType: 'GIFT'}},
  1504: {shopIds: [303], product: {itemType: 'VIRTUAL', businessType: 'PAYING_MEMBER'}},
}

/** Commissions in percent of the price, by top category. */
const COMMISSIONS: Record<number, number | undefined> = {4: 6, 5: 8, 6: 5, 11: 6}

const USUAL_SHOPS = [301, 302, 303]
/** The first three shops have these price levels. The others sell at the listed price. */
const SHOP_FACTORS = [1, 1.05, 0.95]
const PACK_FACTORS = [1, 1.85, 2.6]

/** Rounds to a typical price in a shop: ¥42.18 becomes 42.2, and ¥268.6 becomes 269. */
function shelfPrice(fen: number) {
  const step = fen < 100_00 ? 10 : 100
  return Math.round(fen / step) * step
}

/**
 * Makes an EAN-13 barcode. The first product has the one that people often type to try out a scanner: 6901234567892.
 */
function barcodeOf(skuId: number) {
  const digits = String(690_123_455_778 + skuId)
  const sum = sumBy([...digits], (digit, place) => Number(digit) * (place % 2 ? 3 : 1))
  return `${digits}${(10 - (sum % 10)) % 10}`
}

export function goods() {
  const {rows, idsByProduct} = categories()
  const products: Product[] = []
  const shopItems: ShopItem[] = []
  const shopSkus: ShopSku[] = []

  for (const shelf of shelves) {
    shelf.products.forEach(([name, form, medicineType, listedPrice, pack1, pack2, pack3, advertise], place) => {
      const id = shelf.categoryId * 100 + place + 1
      const usualShops = everydayGoods.includes(id) ? [...USUAL_SHOPS, ...branchIds] : USUAL_SHOPS
      const {shopIds = usualShops, attributeNames = ['规格'], ...special} = specials[id] ?? {}
      const packFactors = special.packFactors ?? shelf.packFactors ?? PACK_FACTORS
      const skus = [pack1, pack2, pack3].map((specification, index) => ({
        id: id * 10 + index + 1,
        generalCode: `SG${id * 10 + index + 1}`,
        barcode: barcodeOf(id * 10 + index + 1),
        specification,
        attributes: specification.split(' ').map((attrVal, word) => ({attrKey: attributeNames[word], attrVal})),
      }))
      products.push({
        id,
        itemId: 90_000 + id,
        name,
        brand: brandOf(id, shelf.categoryId),
        advertise,
        form,
        categoryIds: idsByProduct[id],
        skus,
        medicineType,
        itemType: 'COMMON',
        commerceType: 'GENERAL_COMMERCE',
        businessType: shelf.isWeighed ? 'WEIGH' : 'NORMAL',
        unitName: shelf.isWeighed ? '两' : '件',
        adjustStep: 1,
        commissionPercent: COMMISSIONS[shelf.categoryId],
        seriesIds: series.find((ids) => ids.includes(id))?.slice(),
        ...special.product,
      })

      shopIds.forEach((shopId, rank) => {
        const shopItemId = (shopId - 300) * 10_000 + id
        const own = skus.map((sku, index): ShopSku => {
          const pack = index + 1
          const usual: ShopSku = {
            id: shopItemId * 10 + pack,
            shopItemId,
            skuId: sku.id,
            skuStatusDict: 'ENABLED',
            stock: 20 + (((shopItemId * 10 + pack) * 37) % 480),
            price: shelfPrice(toFen(listedPrice) * packFactors[index] * (SHOP_FACTORS[rank] ?? 1)),
          }
          return special.shopSku ? {...usual, ...special.shopSku({...usual, shopId, pack})} : usual
        })
        shopSkus.push(...own)
        shopItems.push({
          id: shopItemId,
          shopId,
          productId: id,
          shopSkuIds: own.map((shopSku) => shopSku.id),
          statusDict: 'ON_SHELF',
          ...special.shopItem?.(shopId),
        })
      })
    })
  }
  return {
    categories: tableOf(rows),
    products: tableOf(products),
    shopItems: tableOf(shopItems),
    shopSkus: tableOf(shopSkus),
  }
}
