import type {Service} from '../service'

export const employee: Service = {
  'GET /api/employee/internal/current': ({account}) => account.employee,
}
