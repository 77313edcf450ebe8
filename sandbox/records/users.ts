import type {AddressChange} from '@/api/basic/address'
import type {CertifiedPerson} from '@/api/basic/certification'
import type {InvoiceTitle} from '@/api/basic/invoice'
import type {NewPatient} from '@/api/basic/patient'
import type {EmployeeInfo} from '@/api/employee'
import type {MerchantApplication} from '@/api/item/merchant'
import type {MemberProfile} from '@/api/member/profile'
import type {CurrentUser} from '@/api/user/account'
import type {SocialAccount} from '@/api/user/third-party'
import type {OwnedCoupon} from './coupons'
import type {Letter} from './letters'
import type {CoinBatch, LedgerEntry, MemberCard} from './membership'
import type {Demand, Need} from './pharmacy'
import type {Commission, Customer, Invited, Payout, PayoutWay, Seller} from './selling'
import type {Draft} from './trade'

/** An account, and what belongs to it. */
export interface User {
  profile: Omit<CurrentUser, 'passwordExist'>
  password?: string
  /** In place of the number, it serves to sign in with the password. */
  email?: string
  /** The old number was checked, and may be changed with this token. */
  oldNumberCheck?: string
  /** Its accounts are worked out: `points` and `beans` hold what they come to. */
  member: Omit<MemberProfile, 'pointAccountDOS'>
  points: LedgerEntry[]
  beans: LedgerEntry[]
  coins: CoinBatch[]
  /** Empty until they apply to sell for a commission. */
  distributor: Seller | null
  /** What comes with that. What checkouts took of the commissions is told by their contracts. */
  commissions: Commission[]
  customers: Customer[]
  invited: Invited[]
  payoutWays: PayoutWay[]
  payouts: Payout[]
  employee: EmployeeInfo
  /** What the company's books say of them; `certifiedAt`: they have proved to be that person. */
  staffFile?: {emplid: string; name: string; certifiedAt?: number}
  /** Whose orders they handle. */
  storeIds: number[]
  /** Customers who have told this member of staff their SMS code, and so may be ordered for. */
  customerIds: number[]
  addresses: (AddressChange & {id: number})[]
  cart: CartLine[]
  coupons: OwnedCoupon[]
  /** At most one at a merchant. */
  cards: MemberCard[]
  /** Cards of the stores' own systems that are not tied to the account yet. */
  oldCards: MemberCard[]
  letters: Letter[]
  invoiceTitles: (InvoiceTitle & {id: number})[]
  /** Asked for after the order was finished. */
  requestedInvoices: {tradeOrderId: number; invoice: InvoiceTitle}[]
  certifiedPeople: (CertifiedPerson & {id: number})[]
  patients: (NewPatient & {id: number})[]
  /** To sell in the mall. */
  merchantApplication: MerchantApplication | null
  /** When it was sent last; none once it was answered. */
  merchantAppliedAt?: number
  /** The latest first. */
  demands: Demand[]
  needs: Need[]
  /** Checkouts, the latest last. An older one can still be ordered. */
  drafts: Draft[]
  favouriteItemIds: number[]
  followedShopIds: number[]
  /** The latest first. */
  viewedItems: {id: number; shopItemId: number; at: number}[]
  /** Was rewarded for a complete profile. */
  hasProfileReward?: boolean
  /** By which the user can sign in. */
  socialAccounts: SocialAccount[]
  /** Since the right one was given. After three, a picture's letters must be copied too. */
  wrongPasswords: number
  /** The codes of logins at a computer that were allowed or refused. */
  answeredWebLogins: string[]
}

export interface CartLine {
  id: number
  shopSkuId: number
  skuQty: number
  /** Missing: it is ticked. */
  isSelected?: boolean
  /** The campaign that the buyer has chosen for it; null: none. Missing: the first that it can count for. */
  shopCampaignId?: number | null
  platformCampaignId?: number | null
  /** It is a gift or an exchange purchase of this campaign. */
  rewardOf?: number
}
