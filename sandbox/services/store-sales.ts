/*
 * Shows users what they bought in stores, and where a store is. Lists and details both start from
 * `ownSales`, so the sales of others can't be reached by their number. Order numbers and chain
 * codes are worked out from the records, so a lookup computes them for one record after another
 * until one matches.
 */
import type {
  postApiTradeConsumptionDetail,
  postApiTradeConsumptionPage,
  postApiTradeConsumptionQueryChainInfo,
} from '@/api/trade/consumption'
import {fail, page, type Call, type CallOf, type Service} from '../service'
import {chainCodeOf, numberOf, storeSaleLines, storeSaleView} from '../views/store-sale'

/**
 * A sale belongs to a user through the phone number alone, so a user with another number sees
 * other sales.
 */
const ownSales = ({data, user}: Pick<Call<unknown>, 'data' | 'user'>) =>
  data.storeSales.filter(({mobile}) => mobile === user.profile.mobile)

function findSales(call: CallOf<typeof postApiTradeConsumptionPage>) {
  const {data, body} = call
  // Narrows the user's own sales further: asking for somebody else's number gives an empty list.
  const found = ownSales(call).filter(({mobile}) => mobile === body.phone)
  const {total, data: list} = page(found, body, (sale) => storeSaleView(data, sale))
  return {total, list}
}

function findLines(call: CallOf<typeof postApiTradeConsumptionDetail>) {
  const sale = ownSales(call).find((one) => numberOf(one) === call.body.orderSn)
  // An unknown number and the sale of another user end in the same error.
  return sale ? storeSaleLines(call.data, sale) : fail('trade.consumption.unknown', '没有找到这笔消费记录')
}

function findStore({data, body}: CallOf<typeof postApiTradeConsumptionQueryChainInfo>) {
  const shop = Object.values(data.shops).find(({id}) => chainCodeOf(id) === body.chainCode)
  // An unknown chain code gives undefined, not an error as in `findLines`.
  return shop && {location: shop.geoLocation, mobile: shop.mobile, shopType: shop.shopType}
}

export const storeSales: Service = {
  'POST /api/trade/consumption/queryList': findSales,
  'POST /api/trade/consumption/consumptionDetail': findLines,
  'POST /api/trade/consumption/queryChainInfo': findStore,
}
