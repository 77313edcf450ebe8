import {page, type Service} from '../service'

/** Prescription goods that were asked for. */
export const purchase: Service = {
  'POST /api/item/purchase/page': ({user, body}) => ({paging: page(user.demands, body)}),
  'POST /api/item/purchase/prescription/count': ({user}) =>
    user.demands.filter(({status}) => status !== 'DONE' && status !== 'CLOSE').length,
}
