import {post} from '../endpoint'

/** A purchase at a store's counter. */
export interface ConsumptionRecord {
  id: number | string
  orderSn?: string | null
  realmoney?: number | null
  goodsQty?: number | null
  chainName?: string | null
  chainCode?: string | null
  /** The text begins with the day of the purchase. */
  useDay?: string | null
  /** The place of the purchase, if it was not the store itself. */
  remarkName?: string | null
  changePoint?: number | null
  areaCode?: string | null
  pictureList?: (string | null)[] | null
  /** "1" means that the invoice can be fetched. */
  invoiceOnline?: string | null
  region?: number | string | null
}

export interface ConsumptionLine {
  picture?: string | null
  goodsName?: string | null
  spec?: string | null
  goodsId?: number | string | null
  price?: number | null
  goodsQty?: number | null
  factoryName?: string | null
  productionDate?: string | null
  validProd?: string | null
  lotNo?: string | null
  approvedocNo?: string | null
}

export interface ConsumptionChainInfo {
  location?: {lon?: number | null; lat?: number | null} | null
  mobile?: string | null
  /** "B2C" shops can't be visited. */
  shopType?: string | null
}

export const postApiTradeConsumptionPage = post<
  {list?: ConsumptionRecord[] | null; total?: number} | null,
  {phone: string; pageNo: number; pageSize: number}
>('/api/trade/consumption/queryList')
export const postApiTradeConsumptionDetail = post<ConsumptionLine[] | null, {orderSn: string}>(
  '/api/trade/consumption/consumptionDetail',
)
export const postApiTradeConsumptionQueryChainInfo = post<
  ConsumptionChainInfo | null,
  {chainCode?: string; orgCode?: string}
>('/api/trade/consumption/queryChainInfo')
