/*
 * Shows a purchase at a store's counter in two ways: as one record with totals, and as a list of
 * lines with the details of each product. Both read the same pairs of shop SKU and quantity and
 * look up names and prices in the data at the time of the call. Whatever the data doesn't hold,
 * such as production dates and lot numbers, is derived from the sale's time and the product's id,
 * so the same sale gives the same answer each time.
 */
import {sumBy} from 'es-toolkit'
import type {ConsumptionLine, ConsumptionRecord} from '@/api/trade/consumption'
import {timeInChina} from '@/utils/clock'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {StoreSale} from '../records/trade'
import {DAY} from '../time'
import {goodsOf} from '../trade/goods'
import {licenceOf} from './description'
import {pictureOf} from './front-item'

export const numberOf = ({id}: StoreSale) => `XS${6_100_000_000 + id}`

export const chainCodeOf = (shopId: number) => `MD${shopId}`

/** Shops that only have a counter sell nothing in the app, so their goods have no pictures. */
const hasPictures = ({shops}: Data, {shopId}: StoreSale) => shops[shopId].shopType !== 'POS'

export function storeSaleView(data: Data, sale: StoreSale): ConsumptionRecord {
  const {id, shopId, at, buys, source, region} = sale
  // The sum is taken in the stored unit and converted once afterwards, so the total and the points
  // start from the same number.
  const sum = sumBy(buys, ([shopSkuId, quantity]) => data.shopSkus[shopSkuId].price * quantity)
  const {name, merchantId} = data.shops[shopId]
  return {
    id,
    orderSn: numberOf(sale),
    realmoney: toYuan(sum),
    goodsQty: sumBy(buys, ([, quantity]) => quantity),
    chainName: name,
    chainCode: chainCodeOf(shopId),
    areaCode: data.areaMerchants.find(({merchantIds}) => merchantIds.includes(merchantId))?.organizationCode,
    useDay: timeInChina(at),
    remarkName: source,
    changePoint: Math.floor(toYuan(sum)),
    pictureList: hasPictures(data, sale) ? buys.map(([shopSkuId]) => pictureOf(goodsOf(data, shopSkuId))) : undefined,
    invoiceOnline: region ? '1' : '0',
    region,
  }
}

export const storeSaleLines = (data: Data, sale: StoreSale): ConsumptionLine[] =>
  sale.buys.map(([shopSkuId, quantity]) => {
    const goods = goodsOf(data, shopSkuId)
    const {product, sku, shopSku} = goods
    // Product 250 was made 90 + 10 = 100 days before the sale. The remainder stays below 120, so
    // goods are at most 209 days old when sold and the 730 days of validity are far from over.
    const madeAt = sale.at - (90 + (product.id % 120)) * DAY
    return {
      picture: hasPictures(data, sale) ? pictureOf(goods) : '',
      goodsName: product.name,
      spec: sku.specification,
      goodsId: sku.generalCode,
      price: toYuan(shopSku.price),
      goodsQty: quantity,
      factoryName: product.brand.name,
      productionDate: timeInChina(madeAt),
      validProd: timeInChina(madeAt + 730 * DAY),
      lotNo: `${timeInChina(madeAt).slice(2, 10).replaceAll('-', '')}${product.id % 10}`,
      approvedocNo: licenceOf(product),
    }
  })
