import type {Service} from '../service'

/** Merchants who want to sell in the mall. */
export const merchant: Service = {
  'GET /api/item/merchant/settled-config/is-show': () => ({isShow: true, isShowSettled: true}),
  /** Shares name for whom a member of staff works. */
  'GET /api/item/merchant/merchant/query/currentStaffMerchant': ({userIfAny}) => ({id: userIfAny?.employee.merchantId}),
  'GET /api/item/merchant/merchant/query/current': ({account}) => account.merchantApplication,
}
