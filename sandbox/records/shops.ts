import type {Fen} from '../money'

export interface Position {
  lat: number
  lon: number
}

export const SHOP_LABELS = {PHARMACIST: '执业药师', MEDICAL_INSURANCE: '医保定点', CHRONIC_CARE: '慢病管理'}

interface StaffMember {
  name: string
  profile?: string
}

/** A shop's own shelf: it holds what the mall has in these categories. */
interface ShopCategory {
  id: number
  name: string
  /** Of one at the second level. */
  parentId?: number
  categoryIds: number[]
}

export interface Shop {
  id: number
  merchantId: number
  name: string
  /** "O2O" is a store that delivers nearby, "B2C" and "BBC" send parcels, "POS" only has a counter. */
  shopType: 'O2O' | 'B2C' | 'BBC' | 'POS'
  tradeType: 'NORMAL' | 'CROSS-BORDER'
  status: 'OPEN' | 'CLOSE'
  shipType: ('RAPID' | 'CITY' | 'SELF' | 'EXPRESS')[]
  shopLabel: (keyof typeof SHOP_LABELS)[]
  /** The mall runs it itself. */
  selfManagement: boolean
  /** A store delivers from this amount on. */
  minimumFee: Fen
  openTime: string
  closeTime: string
  /** When its riders deliver. */
  rapidStartTime?: string
  rapidEndTime?: string
  /** What it says of itself. */
  desc?: string
  /** Who answers questions there. */
  pharmacists?: (StaffMember & {licence: string})[]
  customerService?: StaffMember[]
  /** In two levels. A shop without any shows the mall's. */
  categories?: ShopCategory[]
  adcode: string
  /** Up to the district. */
  address: string
  detailAddress: string
  mobile: string
  geoLocation: Position
}

/** Who serves a city, with a design site of their own. Most cities have nobody. */
export interface AreaMerchant {
  id: number
  cityId: number
  merchantId: number
  /** All who sell there. */
  merchantIds: number[]
  name: string
  domain: string
  /** Without a digit in it, the app hides the member cards. */
  organizationCode: string
}
