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

/** A shop's own category. It holds those of the shop's goods that the mall has in `categoryIds`. */
interface ShopCategory {
  id: number
  name: string
  /** Only categories of the second level have a parent. */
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
  selfManagement: boolean
  /** The store delivers only orders of at least this amount. */
  minimumFee: Fen
  openTime: string
  closeTime: string
  /** The ways to pay, if they differ from the mall's. */
  payChannels?: string[]
  /** The store's riders deliver between these times. */
  rapidStartTime?: string
  rapidEndTime?: string
  desc?: string
  pharmacists?: (StaffMember & {licence: string})[]
  customerService?: StaffMember[]
  /** Categories have up to two levels. A shop without any shows those of the mall. */
  categories?: ShopCategory[]
  adcode: string
  /** The city and the district. */
  address: string
  detailAddress: string
  mobile: string
  geoLocation: Position
}

/** The merchant who serves a city, with a design site of its own. Most cities have none. */
export interface AreaMerchant {
  id: number
  cityId: number
  merchantId: number
  /** All merchants who sell in this city. */
  merchantIds: number[]
  name: string
  domain: string
  /** The app hides the member cards if this code has no digit. */
  organizationCode: string
}
