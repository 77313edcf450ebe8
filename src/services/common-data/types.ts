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
 * The data that pages share for as long as the app runs. Optional slots are empty at first. A page that wants to pass
 * something to other pages declares its own slot, in its own file:
 * `declare module '@/services/common-data/types' { interface CommonData { chosenStore?: Store } }`
 * It compiles once `slots` names the slot's owner.
 */
export interface CommonData {
  /** Whether the start's requests are under way. Until they end, it isn't known who is signed in. */
  isStarting?: boolean
  /** Without an `id` nobody is signed in. */
  user: Partial<CurrentUser>
  memberInfo: Partial<MemberInfo>
  /** Without an `id` the user doesn't sell for a commission. */
  distributorInfo: Partial<Distributor>
  /** Undefined after a failed request: show a badge only for a count above 0. */
  cartCount?: number
  /** The operator's settings. Read them with `useAppConfig`. `error` tells why the newest request for them has failed. */
  appConfig: AppConfig & {error?: unknown}
  /**
   * A newer version of the app, or an empty record. With `isAskedFor`, the person is also told of a version that they
   * have declined before.
   */
  appUpdate?: Partial<AppVersion> & {isAskedFor?: boolean}
  /** The search words of the whole mall. */
  searchPlatformCommonWords: SearchWords
  /** The search words of the merchant whom the app shows. */
  searchCommonWords: SearchWords

  autoPosition: PositionInfo
  /** The place that the app delivers to: the phone's, or the one that the shopper has chosen. */
  changedPosition: PositionInfo
  /** Whether `changedPosition` was chosen on the map for the present shopper, the user or the staff's customer. */
  isPlaceChosen?: boolean
  /** Whether the app may ask for the position. Undefined until that is known. */
  showLocationPrompt?: boolean
  rejectLocationPermission?: boolean

  merchantInfo: Partial<DesignHost> & {isQX?: boolean}
  /** The design site of the page in front. "scope" is the mall's own. `useSiteOfLinks` writes it. */
  designScope: string
  designHost?: string | undefined
  activityDomain?: string
  /** Names of the stores' labels by their codes. */
  shopLabelEnums?: Record<string, string>

  /** `showAuth` keeps the login pages open for a user who is signed in already. */
  routeController: {showAuth: boolean}
  /** The member cards by merchant. Merchants where the user has no card have an entry too. */
  cardInfo?: Record<string, KnownCard>
  employeeInfo: Partial<EmployeeInfo> & {userMerchantId?: string}
  /** The customer for whom the user orders as staff: cart, cards and checkout are theirs. `shopping-mode` writes it. */
  customerId?: number
  customerMobile?: string
  /** "GW" if the person came through the partner's link, which opens `OpenGateway`. */
  referralSource?: string
  /** Prescription goods that wait for a doctor's answer. */
  purchaseOrderLineList: {shopSkuId: number; purchaseQty: number}[]
}

/**
 * The user's card at one merchant. Without a card, only the fields of `CardPresence` are set. `error` tells why a card
 * couldn't be loaded.
 */
export type KnownCard = Partial<MemberCardInfo> & CardPresence & {error?: unknown}

interface MemberInfo extends MemberProfile {
  currentLevel: Partial<OwnLevel>
}

export interface SearchWords {
  /** The text in the empty search field. */
  defaultWord: string
  hotWords: string[]
}

/** The record is empty until a place is known. */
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
  /** No place is known, so the app shows what is sold in its home town. */
  isDefault?: boolean
}

type Slot = keyof CommonData & string

export interface Refresh {
  /** Writes a slot. Null, false, 0 and the empty text are values too. */
  <Key extends Slot>(key: Key, value: CommonData[Key] | ((now: CommonData[Key]) => CommonData[Key])): Promise<void>
  /**
   * Asks the backend again, and resolves to the new values, one record for each slot. A failure shows nothing, and
   * leaves the slot as it is unless its definition has `onError`.
   */
  <Key extends Slot>(keys: Key | readonly Key[]): Promise<Partial<CommonData>[]>
}

/**
 * The owner of a slot decides when the slot is emptied:
 * - phone: never.
 * - person: when they sign out or somebody else signs in. An expired login empties nothing.
 * - customer: as "person", and also when staff begin or end an order for a customer. People who buy for themselves are
 * their own customer.
 */
export type Owner = 'phone' | 'person' | 'customer'

export interface SlotDefinition<Value> {
  of: Owner
  initialData?: Value
  isForStart?: boolean
  /** If the backend can't answer, the next change of page asks again, as it does for the start's slots. */
  isAskedAgain?: boolean
  load?(options: RequestOptions): Promise<Value>
  /** The slot's value after a failed request. Without this function, a failure changes nothing. */
  onError?(error: unknown, now: Value): Value
}

export type SlotDefinitions = {[Key in Slot]-?: SlotDefinition<CommonData[Key]>}
