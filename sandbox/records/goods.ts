import type {MEDICINE_TYPE} from '@/constants/item'
import type {Fen} from '../money'
import type {Form} from '../pictures/forms'

export interface Category {
  id: number
  name: string
  level: number
  parentId?: number
  /** Only categories of the top level have a logo. */
  logo?: string
}

export interface Brand {
  id: number
  name: string
}

/** A product, whoever sells it. The app calls its id `varietyId`. */
export interface Product {
  id: number
  /** The product's id as an item of its merchant. */
  itemId: number
  name: string
  brand: Brand
  advertise: string
  /** The shape in which the product is drawn. */
  form: Form
  /** One category of each level, from the top. */
  categoryIds: number[]
  skus: Sku[]
  medicineType: (typeof MEDICINE_TYPE)[keyof typeof MEDICINE_TYPE]
  itemType: 'COMMON' | 'VIRTUAL' | 'SERVICE' | 'GIFT'
  businessType: 'NORMAL' | 'WEIGH' | 'SERVICE' | 'ELECTRONIC_GIFT_CARD' | 'PAYING_MEMBER'
  commerceType: 'GENERAL_COMMERCE' | 'CROSS_BORDER_COMMERCE_BONDED'
  /** The price is for one such unit. */
  unitName: string
  /** Quantities are multiples of this number. */
  adjustStep: number

  videoUrl?: string
  isDtp?: boolean
  transportMethod?: 'COLD_CHAIN'
  taxRateBearer?: 'BUYER'
  /** The app recognises a virtual order by this code. */
  bizCode?: 'virtual_shopping_card'
  /** For how many days after the purchase a service can be used. `serviceTime` names two dates instead. */
  serviceExpireDate?: number
  serviceTime?: {startAt: number; endAt: number}
  origin?: string
  /** Products of the same series, this one included. */
  seriesIds?: number[]
  /** A warning on the product's page. */
  notice?: string
  isDoping?: boolean
  /** The share of the price that distributors earn when they lead a buyer to the product. */
  commissionPercent?: number
  /** The checkout asks who takes the medicine. */
  isNeedRegister?: boolean
  /** The checkout also asks for symptoms. */
  isSpecialNeedRegister?: boolean
  /** The most packs of this medicine that one person may buy. */
  quota?: number
  /** The purchase check gives this answer, however little is bought. Verified adults don't get "NO_ADULT". */
  qualityLimitFlag?: 'YELLOW' | 'RED' | 'NO_ADULT'
}

/** One pack or model of a product. */
export interface Sku {
  id: number
  /** The code is the same in all shops. */
  generalCode: string
  barcode: string
  /** The values of all attributes, joined to one text. */
  specification: string
  attributes: {attrKey: string; attrVal: string}[]
}

/** A product in one shop. Product cards and the item's page use its id. */
export interface ShopItem {
  id: number
  shopId: number
  productId: number
  shopSkuIds: number[]
  statusDict: 'ON_SHELF' | 'OFF_SHELF'
  /** The platform has stopped the sale. */
  isFrozen?: boolean
  /** This medical insurance pays for the product in this shop. */
  medicalType?: 'SHENZHEN_ONLINE_MEDICAL' | 'SHANGHAI_WANXU_MEDICAL'
  minLimitQty?: number
  maxLimitQty?: number
}

/** A SKU in one shop. This is what buyers put into their cart. */
export interface ShopSku {
  id: number
  shopItemId: number
  skuId: number
  skuStatusDict: 'ENABLED' | 'DISABLED'
  stock: number
  price: Fen
  originalPrice?: Fen
  memberPrice?: Fen
  /** The price in the points mall. Without it, the SKU isn't sold there. */
  pointPrice?: {type: 'POINT' | 'POINT_CASH' | 'POINT_TURN_CASH'; points: number; cash: Fen}
}
