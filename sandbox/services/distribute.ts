import type {Service} from '../service'

export const distribute: Service = {
  'GET /api/distribute/distributor/detail': ({user}) => user.distributor,
  'GET /api/distribute/shop/scheme': ({query}) => `weixin://dl/business/?t=${encodeURIComponent(query.path)}`,
}
