import type {Service} from '../service'

export const mirb: Service = {
  'GET /api/mirb/app/config': ({data}) => data.appConfig,
}
