import {post} from '../endpoint'

export const postApiTradeOrderRender = post('/api/trade/order/render')
export const postApiTradeOrderRenderPresale = post('/api/trade/order/render/presale')
export const postApiTradeOrderCreate = post('/api/trade/order/create')
export const postApiTradeOrderUpdatePresale = post('/api/trade/order/update/presale')

/** Whether another store can deliver these goods. */
export const changeShop = post('/api/trade/order/change/shop')

/** The buyer's card in the points mall. */
export const queryMemberIntegral = post('/api/trade/order/queryMember', {ignoreMerchantId: true})
