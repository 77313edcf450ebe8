import type {EmployeeCertification} from '@/api/trade/employee-certification'
import type {Call, Service} from '../service'

const certificationOf = ({account}: Call<unknown>): EmployeeCertification => ({
  isEmployeeCertification: account.employee.employeeInternal !== 'NOT_FOUND',
})

export const employee: Service = {
  'GET /api/employee/internal/current': ({account}) => account.employee,
  'POST /api/trade/order/query/Lindmoore/employee': certificationOf,
}
