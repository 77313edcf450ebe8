import type {AddressChange} from '@/api/basic/address'
import type {Distributor} from '@/api/distribute/distributor'
import type {EmployeeInfo} from '@/api/employee'
import type {MemberProfile} from '@/api/member'
import type {CurrentUser} from '@/api/user/account'
import type {OwnedCoupon} from './coupons'

/** An account, and what belongs to it. */
export interface User {
  profile: Omit<CurrentUser, 'passwordExist'>
  password?: string
  member: MemberProfile
  /** Empty until they apply to sell for a commission. */
  distributor: Distributor | null
  employee: EmployeeInfo
  /** Customers who have told this member of staff their SMS code, and so may be ordered for. */
  customerIds: number[]
  addresses: (AddressChange & {id: number})[]
  cart: CartLine[]
  coupons: OwnedCoupon[]
  /** The codes of logins at a computer that were allowed or refused. */
  answeredWebLogins: string[]
}

export interface CartLine {
  id: number
  shopSkuId: number
  skuQty: number
}
