import {get} from './endpoint'

/** Who works for a merchant may buy in the staff's own mall. */
export interface EmployeeInfo {
  /** The merchant has such a mall. */
  merchantInternal: boolean
  /** "ENABLED", or "NOT_FOUND" for who works for nobody. Anything else: barred from buying there. */
  employeeInternal: string
  /** Buys from the merchant of the area instead of an own one. */
  isGeneralEmployee?: boolean
  merchantId?: number
}

export const getCurrentInternal = get<EmployeeInfo | null, {merchantId?: number | string | null}>(
  '/api/employee/internal/current',
)
