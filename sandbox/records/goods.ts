import type {Fen} from '../money'
import type {Form} from '../pictures/forms'

export interface Category {
  id: number
  name: string
  level: number
  parentId?: number
  /** Of those at the top. */
  logo?: string
}

export interface Brand {
  id: number
  name: string
}

/** A product, whoever sells it. The app calls its id `varietyId`. */
export interface Product {
  id: number
  /** What the app calls it as a merchant's item. */
  itemId: number
  name: string
  brand: Brand
  advertise: string
  /** How it is drawn. */
  form: Form
  /** One of each level, from the top. */
  categoryIds: number[]
  skus: Sku[]
  /** 1 no medicine, 2 and 3 over the counter, 4 and 5 on prescription, 6 herbs. */
  medicineType: '1' | '2' | '3' | '4' | '5' | '6'
  itemType: 'COMMON' | 'VIRTUAL' | 'SERVICE' | 'GIFT'
  businessType: 'NORMAL' | 'WEIGH' | 'SERVICE' | 'ELECTRONIC_GIFT_CARD' | 'PAYING_MEMBER'
  commerceType: 'GENERAL_COMMERCE' | 'CROSS_BORDER_COMMERCE_BONDED'
  /** A price is for one of this unit; quantities are multiples of the step. */
  unitName: string
  adjustStep: number

  videoUrl?: string
  isDtp?: boolean
  transportMethod?: 'COLD_CHAIN'
  taxRateBearer?: 'BUYER'
  /** Of its orders. */
  bizCode?: 'virtual_shopping_card'
  /** For how many days after the purchase a service can be used; or between which two moments. */
  serviceExpireDate?: number
  serviceTime?: {startAt: number; endAt: number}
  /** Where goods from abroad come from. */
  origin?: string
  /** Other forms of it, itself among them. */
  seriesIds?: number[]
  /** What its page warns of; and whether it warns athletes. */
  notice?: string
  isDoping?: boolean
  /** Of its price, for who leads a buyer to it. */
  commissionPercent?: number
  /** The checkout asks who takes it; the special registration asks for symptoms too. */
  isNeedRegister?: boolean
  isSpecialNeedRegister?: boolean
  /** How much of this medicine one person may buy. */
  quota?: number
  /** What the check of a purchase says of it, however little is bought. */
  qualityLimitFlag?: 'YELLOW' | 'RED' | 'NO_ADULT'
}

/** One pack or model of a product. */
export interface Sku {
  id: number
  /** The same in all shops. */
  generalCode: string
  /** On the pack, for scanners. */
  barcode: string
  /** The values of its attributes, as one text. */
  specification: string
  attributes: {attrKey: string; attrVal: string}[]
}

/** A product in one shop. Its id is that of a product card, and opens the item's page. */
export interface ShopItem {
  id: number
  shopId: number
  productId: number
  shopSkuIds: number[]
  statusDict: 'ON_SHELF' | 'OFF_SHELF'
  /** The platform has stopped its sale. */
  isFrozen?: boolean
  /** The medical insurance that pays for it here. */
  medicalType?: 'SHENZHEN_ONLINE_MEDICAL' | 'SHANGHAI_WANXU_MEDICAL'
  /** Of one cart line. */
  minLimitQty?: number
  maxLimitQty?: number
}

/** A SKU in one shop: what is put into a cart. */
export interface ShopSku {
  id: number
  shopItemId: number
  skuId: number
  skuStatusDict: 'ENABLED' | 'DISABLED'
  stock: number
  price: Fen
  /** What it once cost. */
  originalPrice?: Fen
  /** For paying members. */
  memberPrice?: Fen
  /** What it costs in the points mall, if it is sold there. */
  pointPrice?: {type: 'POINT' | 'POINT_CASH' | 'POINT_TURN_CASH'; points: number; cash: Fen}
}
