import {get, post} from '../endpoint'

export const getApiItemPurchaseCommonDiseasesPage = post('/api/item/purchase/common-diseases/page')
export const purchaseDrugsIndicationsApi = post('/api/item/purchase/drugs/indications')
export const getInnerPurchaseLastWaitingOrder = post('/api/item/purchase/last/waiting/order')
export const getApiItemPurchaseLastInfo = post('/api/item/purchase/last/info')
export const getApiItemPurchaseInquiries = post('/api/item/purchase/inquiries')
export const getInnerPurchaseDetail = post('/api/item/purchase/detail')
export const getInnerPurchaseBalance = get('/api/trade/order/innerPurchaseBalance')
