import {post} from '../endpoint'

/** Tells whether the user has proved that they work for the company. Only then are the other fields given. */
export interface EmployeeCertification {
  isEmployeeCertification: boolean
  name?: string
  companyName?: string
  authenticationTime?: number | string
  emplid?: string
}

export const getApiQueryEmployeeCertification = post<EmployeeCertification | null>(
  '/api/trade/order/query/Lindmoore/employee',
  {payloadIn: 'query'},
)

/** Looks for the user's phone number among the company's staff. */
export const getApiEmployeeCertification = post<
  (Omit<EmployeeCertification, 'isEmployeeCertification'> & {certificationSuccess?: boolean | null}) | null,
  {phone: string | undefined; merchantId: number | ''}
>('/api/trade/order/query/Lindmoore/IAM/Auth')
