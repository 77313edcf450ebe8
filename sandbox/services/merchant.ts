import type {Service} from '../service'

/** Merchants who want to sell in the mall. */
export const merchant: Service = {
  'GET /api/item/merchant/settled-config/is-show': () => ({isShow: true, isShowSettled: true}),
  'GET /api/item/merchant/merchant/query/current': ({account}) => account.merchantApplication,
}
