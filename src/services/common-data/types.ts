import type {EmployeeInfo} from '@/api/employee'
import type {DesignHost} from '@/api/item/merchant'
import type {AppVersion} from '@/api/basic/app'
import type {Distributor} from '@/api/distribute/distributor'
import type {CardPresence, MemberCardInfo} from '@/api/member/card'
import type {MemberProfile, OwnLevel} from '@/api/member/profile'
import type {AppConfig} from '@/api/mirb'
import type {RequestOptions} from '@/api/types'
import type {CurrentUser} from '@/api/user/account'

/**
 * What pages share for as long as the app runs. Optional slots have no value at first. A page that wants to hand something
 * to other pages adds its own, in its own file:
 * `declare module '@/services/common-data/types' { interface CommonData { chosenStore?: Store } }`
 * It compiles once `slots` says whose it is.
 */
export interface CommonData {
  /** The start's requests are under way: nobody knows yet who is signed in. */
  isStarting?: boolean
  /** Without an `id` nobody is signed in. */
  user: Partial<CurrentUser>
  memberInfo: Partial<MemberInfo>
  /** Without an `id` the user sells nothing for a commission. */
  distributorInfo: Partial<Distributor>
  /** Not known after a failed request: show a badge only for a count above 0. */
  cartCount?: number
  /** What the operator has set. `useAppConfig` reads it. */
  appConfig: AppConfig
  /** A newer version of the app; an empty record if there is none. Who asks for it also hears of a declined one. */
  appUpdate?: Partial<AppVersion> & {isAskedFor?: boolean}
  /** Of the whole mall. */
  searchPlatformCommonWords: SearchWords
  /** Of the merchant that the app shows. */
  searchCommonWords: SearchWords

  /** Where the phone was found last. */
  autoPosition: PositionInfo
  /** Where the app delivers to: there, or where the shopper said. */
  changedPosition: PositionInfo
  /** Whether the app may ask for the position; no value until that is settled. */
  showLocationPrompt?: boolean
  rejectLocationPermission?: boolean

  /** The merchant who serves the shopper's area. */
  merchantInfo: Partial<DesignHost> & {isQX?: boolean}
  /** On which design site the page in front stands: "scope" is the mall's own. `useSiteOfLinks` writes it. */
  designScope: string
  designHost?: string | undefined
  activityDomain?: string
  /** Names of the stores' labels by their codes. */
  shopLabelEnums?: Record<string, string>

  /** `showAuth` keeps the login pages open for a user who is signed in already. */
  routeController: {showAuth: boolean}
  /** The member cards by merchant, also of those where the user has none. */
  cardInfo?: Record<string, KnownCard>
  employeeInfo: Partial<EmployeeInfo> & {userMerchantId?: string}
  /** The customer whom the user orders for as staff: cart, cards and checkout are theirs. `shopping-mode` writes it. */
  customerId?: number
  /** What the customer has signed in with. */
  customerMobile?: string
  isEmployeeCertification?: boolean
  /** "GW" after the app was entered from the partner's. */
  referralSource?: string
  /** Prescription goods that wait for a doctor's answer. */
  purchaseOrderLineList: {shopSkuId: number; purchaseQty: number}[]
}

/** What is known of the user's card at one merchant: without a card, only that. */
export type KnownCard = Partial<MemberCardInfo> & CardPresence

interface MemberInfo extends MemberProfile {
  currentLevel: Partial<OwnLevel>
}

export interface SearchWords {
  /** Stands in the empty search field. */
  defaultWord: string
  hotWords: string[]
}

/** An empty record until a place is known. */
export interface PositionInfo {
  longitude?: number
  latitude?: number
  address?: string
  addressComponent?: {
    adcode?: string
    country?: string
    province?: string
    city?: string
    citycode?: string
    district?: string
    street?: string
    streetNumber?: string
  }
  poi?: {name?: string; address?: string; longitude?: number; latitude?: number}
  reGeocodeName?: string
  /** Codes of province, city, district and street. */
  districts?: string[]
  /** Nothing is known: the app shows what is sold in its home town. */
  isDefault?: boolean
}

export type Slot = keyof CommonData & string

export interface Refresh {
  /** Writes a slot: null, false, 0 and the empty text are values too. */
  <Key extends Slot>(key: Key, value: CommonData[Key] | ((now: CommonData[Key]) => CommonData[Key])): Promise<void>
  /**
   * Asks the backend again, and answers what came, slot by slot. A failure shows nothing, and leaves a slot as it is unless
   * its definition says otherwise.
   */
  <Key extends Slot>(keys: Key | readonly Key[]): Promise<Partial<CommonData>[]>
}

/**
 * Whose a slot is, and so when it is emptied:
 * - phone: never.
 * - person: when they sign out or somebody else signs in. An expired login empties nothing.
 * - customer: as "person", and when staff begin or end to order for somebody. Whoever buys for themselves is their own customer.
 */
export type Owner = 'phone' | 'person' | 'customer'

/** Whose a slot is, and where its value comes from, if not from a page. */
export interface SlotDefinition<Value> {
  of: Owner
  initialData?: Value
  /** Asked for at the start, together with the others. */
  isForStart?: boolean
  load?(options: RequestOptions): Promise<Value>
  /** The value after a failed request; without it a failure changes nothing. */
  onError?(error: unknown, now: Value): Value
}

export type SlotDefinitions = {[Key in Slot]-?: SlotDefinition<CommonData[Key]>}
