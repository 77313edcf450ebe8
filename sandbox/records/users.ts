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

export interface User {
  profile: Omit<CurrentUser, 'passwordExist'>
  password?: string
  email?: string
  /** With this token the user may change their phone number, since they have confirmed the old one. */
  oldNumberCheck?: string
  /** The point accounts are worked out from `points` and `beans`. */
  member: Omit<MemberProfile, 'pointAccountDOS'>
  points: LedgerEntry[]
  beans: LedgerEntry[]
  coins: CoinBatch[]
  /** `null` until the user applies to sell for a commission. */
  distributor: Seller | null
  /** Commissions of the samples. `commissionsOf` adds those of real orders. */
  commissions: Commission[]
  customers: Customer[]
  invited: Invited[]
  payoutWays: PayoutWay[]
  payouts: Payout[]
  employee: EmployeeInfo
  /** An employee's entry in the company's books. `certifiedAt` is when they proved to be that person. */
  staffFile?: {emplid: string; name: string; certifiedAt?: number}
  /** The stores whose orders this member of staff handles. */
  storeIds: number[]
  /**
   * Customers who have told this member of staff their SMS code. The staff may order for them until they sign out. If
   * their login has merely expired, they go on after the next one.
   */
  customerIds: number[]
  addresses: (AddressChange & {id: number})[]
  cart: CartLine[]
  coupons: OwnedCoupon[]
  /** The user has at most one card of each merchant. */
  cards: MemberCard[]
  /** Cards of the stores' own systems that are not tied to the account yet. */
  oldCards: MemberCard[]
  letters: Letter[]
  invoiceTitles: (InvoiceTitle & {id: number})[]
  /** Invoices that were asked for after the order was completed. */
  requestedInvoices: {tradeOrderId: number; invoice: InvoiceTitle}[]
  certifiedPeople: (CertifiedPerson & {id: number})[]
  patients: (NewPatient & {id: number})[]
  merchantApplication: MerchantApplication | null
  /** The moment in which the application was last sent. Missing once it was answered. */
  merchantAppliedAt?: number
  /** The latest first. */
  demands: Demand[]
  needs: Need[]
  /** Checkouts, the oldest first. An older one can still be ordered. */
  drafts: Draft[]
  favouriteItemIds: number[]
  followedShopIds: number[]
  /** The latest first. */
  viewedItems: {id: number; shopItemId: number; at: number}[]
  hasProfileReward?: boolean
  socialAccounts: SocialAccount[]
  /** Wrong passwords since the last right one. */
  wrongPasswords: number
  /** Codes of logins at a computer that the user has allowed or refused. */
  answeredWebLogins: string[]
}

export interface CartLine {
  id: number
  shopSkuId: number
  skuQty: number
  /** A line without this value is ticked. */
  isSelected?: boolean
  /**
   * The campaigns that the buyer has chosen for the line. `null` means none, and if missing, the first that fits is
   * used.
   */
  shopCampaignId?: number | null
  platformCampaignId?: number | null
  /** The campaign that gives this line as a gift or an exchange purchase. */
  rewardOf?: number
}
