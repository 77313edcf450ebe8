import {fail, newId, type Call, type Service} from '../service'

interface Line {
  shopSkuId: number
  skuQty: number
}

/** Answers how much of the last line's product is in the cart now. */
function addToCart({user, data, body: lines}: Call<Line[]>) {
  let inCart = 0
  for (const {shopSkuId, skuQty} of lines) {
    const product = data.products.find(({skuId}) => skuId === shopSkuId) ?? fail('trade.sku.missing', '商品已下架')
    const line = user.cart.find((one) => one.shopSkuId === shopSkuId)
    inCart = (line?.skuQty ?? 0) + skuQty
    if (inCart > product.availableQuantity) fail('trade.stock.short', '库存不足，看看其他商品吧')
    if (line) line.skuQty = inCart
    else user.cart.push({id: newId(), shopSkuId, skuQty})
  }
  return inCart
}

/** How much of a medicine one person may buy. */
function checkQuantity({data, body}: Call<{generalCode?: string; number: number}>) {
  const product = data.products.find(({frontSkuList}) => frontSkuList[0]!.generalCode === body.generalCode)
  const isTooMuch = !!product?.quota && body.number > product.quota
  return {qualityLimitFlag: isTooMuch ? `LIMIT_REACHED:该药品每人每天限购${product.quota}件。` : 'GREEN'}
}

export const cart: Service = {
  'POST /api/trade/cart/count': ({user}) => user.cart.length,
  'POST /api/trade/cart/batch-add': (call) => addToCart(call) > 0,
  'POST /api/trade/cart/batch-add-v1': addToCart,
  'POST /api/trade/order/queryQualityLimit': checkQuantity,
}
