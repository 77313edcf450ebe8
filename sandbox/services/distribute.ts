import type {Service} from '../service'

export const distribute: Service = {
  'GET /api/distribute/distributor/detail': ({user}) => user.distributor,
}
