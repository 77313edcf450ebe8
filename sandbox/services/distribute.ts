import type {Service} from '../service'

export const distribute: Service = {
  'GET /api/distribute/distributor/detail': ({account}) => account.distributor,
  'GET /api/distribute/shop/scheme': ({query}) => `weixin://dl/business/?t=${encodeURIComponent(query.path)}`,
}
