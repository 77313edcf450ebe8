import {round} from 'es-toolkit'
import type {NewCartLine} from '@/api/trade/cart'
import {fail, newId, type Call, type Service} from '../service'
import {goodsOf, isOnSale, quantityOf} from '../trade/goods'

/** Takes all lines or none. Answers how much of the last line's goods is in the cart now. */
function addToCart({user, data, body: lines}: Call<NewCartLine[]>) {
  const cart = user.cart.map((line) => ({...line}))
  let inCart = 0
  for (const {shopSkuId, skuQty} of lines) {
    const goods = goodsOf(data, shopSkuId)
    const {product, shopItem, shopSku} = goods
    if (!isOnSale(goods)) fail('trade.sku.missing', '商品已下架')
    if (product.itemType === 'GIFT') fail('trade.sku.gift', '赠品不能单独购买')
    const added = quantityOf(skuQty, product)

    const {minLimitQty = 0, maxLimitQty = Infinity} = shopItem
    const line = cart.find((one) => one.shopSkuId === shopSku.id)
    inCart = Math.max(minLimitQty, round((line?.skuQty ?? 0) + added, 3))
    if (inCart > maxLimitQty) fail('trade.quantity.limited', `该商品限购${maxLimitQty}${product.unitName}`)
    if (inCart > shopSku.stock) fail('trade.stock.short', '库存不足，看看其他商品吧')
    if (line) line.skuQty = inCart
    else cart.push({id: newId(), shopSkuId: shopSku.id, skuQty: inCart})
  }
  user.cart = cart
  return inCart
}

/** Only the lines that can still be bought. */
const countLines = ({user, data}: Call<unknown>) =>
  user.cart.map(({shopSkuId}) => goodsOf(data, shopSkuId)).filter((goods) => isOnSale(goods) && goods.shopSku.stock > 0)
    .length

/** How much of a medicine one person may buy. */
function checkQuantity({data, body}: Call<{generalCode?: string; number: number}>) {
  const {quota = Infinity, qualityLimitFlag = 'GREEN'} =
    Object.values(data.products).find(({skus}) => skus.some((sku) => sku.generalCode === body.generalCode)) ?? {}
  return {qualityLimitFlag: body.number > quota ? `LIMIT_REACHED:该药品每人每天限购${quota}件。` : qualityLimitFlag}
}

export const cart: Service = {
  'POST /api/trade/cart/count': countLines,
  'POST /api/trade/cart/batch-add': (call) => addToCart(call) > 0,
  'POST /api/trade/cart/batch-add-v1': addToCart,
  'POST /api/trade/order/queryQualityLimit': checkQuantity,
}
