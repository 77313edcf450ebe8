import {post} from '../endpoint'

/** Whether the user has proved to work for the company. The rest is there only then. */
export interface EmployeeCertification {
  isEmployeeCertification: boolean
  name?: string
  companyName?: string
  authenticationTime?: number | string
  /** The number in the company's books. */
  emplid?: string
}

export const getApiQueryEmployeeCertification = post<EmployeeCertification | null>(
  '/api/trade/order/query/Lindmoore/employee',
  {payloadIn: 'query'},
)

/** Looks the user up among the staff by their phone number. */
export const getApiEmployeeCertification = post<
  (Omit<EmployeeCertification, 'isEmployeeCertification'> & {certificationSuccess?: boolean | null}) | null,
  {phone: string | undefined; merchantId: number | ''}
>('/api/trade/order/query/Lindmoore/IAM/Auth')
