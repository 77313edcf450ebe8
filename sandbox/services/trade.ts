import {fail, newId, type Call, type Service} from '../service'

export const trade: Service = {
  'POST /api/trade/cart/count': ({user}) => user.cart.length,
  'POST /api/trade/cart/batch-add': ({user, data, body}: Call<{shopSkuId: number; skuQty: number}[]>) => {
    for (const {shopSkuId, skuQty} of body) {
      if (!data.products.some(({skuId}) => skuId === shopSkuId)) fail('trade.sku.missing', '商品已下架')
      const line = user.cart.find((one) => one.shopSkuId === shopSkuId)
      if (line) line.skuQty += skuQty
      else user.cart.push({id: newId(), shopSkuId, skuQty})
    }
    return true
  },
}
