import {get} from './endpoint'

export interface EmployeeInfo {
  /** True if the merchant has a mall for its staff. */
  merchantInternal: boolean
  /**
   * "ENABLED" is an employee, and "NOT_FOUND" is not one. Anything else is an employee who may not buy in the staff's
   * mall.
   */
  employeeInternal: string
  /** General employees buy from the merchant of the area, all others from the merchant for whom they work. */
  isGeneralEmployee?: boolean
  merchantId?: number
}

export const getCurrentInternal = get<EmployeeInfo | null, {merchantId?: number | string | null}>(
  '/api/employee/internal/current',
)
