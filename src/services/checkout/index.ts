import type {ReceiveAddress} from '@/api/basic/address'
import type {InvoiceTitle} from '@/api/basic/invoice'
import type {PrescriptionContext} from '@/api/item/purchase'
import type {
  BenefitParam,
  CalculatedOrder,
  Calculation,
  CalculationRequest,
  CouponChoices,
  DeliveryTypeChange,
  MedicineBuyer,
  RequestedLine,
  TimeSlot,
} from '@/api/trade/checkout'
import {refresh} from '@/services/common-data'
import type {CheckoutInput} from './input'

/**
 * The buyer's choices for the order that they are about to confirm. Opening the checkout replaces the whole record. The
 * pages that the checkout leads to write their own field and keep the others.
 */
export interface CheckoutCommonData {
  redirectParams?: CheckoutInput
  /** Set if the choices are for paying the balance of this contract's presale. */
  tradeContractId?: number
  selectedAddress?: ReceiveAddress | null
  /** The invoice titles by shop. An empty record means that no invoice is wanted. */
  selectedInvoices?: SelectedInvoices
  selectedDeliveryMethod?: DeliveryMethod
  /** The time slots by shop: when the riders come, or when the goods can be fetched. */
  deliveryTimeMap?: Partial<Record<string, TimeSlot | null>>
  /**
   * What the buyer has chosen or declined. The backend chooses all other coupons anew after each change. But once the
   * buyer has chosen for one shop, the other shops keep their coupons.
   */
  selectedCoupons?: CouponChoices
  /**
   * `selectedPoint` is the number of health beans to pay with. `enablePointDeduction` is false only after the buyer has
   * declined that.
   */
  selectedPoint?: number | null
  enablePointDeduction?: boolean
  /** The chosen gift cards. */
  selectedCards?: BenefitParam[]
  /**
   * `wantsCommission` is the buyer's choice, if they have made one. `useCommission` is what the backend makes of it.
   */
  wantsCommission?: boolean
  useCommission?: boolean | null
  /** `presaleMobile` gets a presale's notices. The store calls `pickupMobile` when the goods can be fetched. */
  presaleMobile?: string | null
  pickupMobile?: string | null
  /** The notes by shop. */
  buyerNotes?: Partial<Record<string, string>>
  /** Whether the buyer accepts the rules of the order's promotions. */
  agreementChecked?: boolean

  /** The goods of each shop, as they were last shown. */
  renderTradeOrderTOList?: CalculatedOrder[]
  /** Tells the backend what the buyer has changed since its last answer. */
  latestChange?:
    | Pick<CalculationRequest, 'addressChange' | 'extraParam' | 'enablePointDeduction' | 'usedPointNum'>
    | undefined
  /** These lines replace those in `redirectParams`. They come from a prescription, or are what is left of it. */
  renderTradeOrderLineReqVO?: RequestedLine[]
  /** The goods are ordered from shops of another type. */
  deliveryTypeChangeInfo?: DeliveryTypeChange
  /**
   * Maps the SKUs in `redirectParams` to those of a store that was chosen since, or to the codes that all shops share.
   */
  afterChangeMap?: Record<string, number | string>

  medicineInfo?: MedicineBuyer<string[]>
  buyerInformation?: MedicineRegistration
  /** `shopAndPurchaseMap` holds the demands behind a prescription order by shop, and `baseData` what was prescribed. */
  shopAndPurchaseMap?: Record<string, number | string>
  baseData?: OrderedPrescription | null
  /** The buyer's member cards by shop, for orders in the points mall. */
  pointsCards?: Partial<Record<string, {areaId?: number | string; cardNo?: string}>>
}

/** "SITE_QUICKSHIPPING" is the delivery by a store's riders. */
export type DeliveryMethod = 'SITE_SHIPPING' | 'SITE_QUICKSHIPPING' | 'SITE_PICK_UP'

/**
 * The buyer's details for medicines that are limited during an epidemic. Fields that a form keeps as a list have one
 * entry.
 */
export interface MedicineRegistration {
  name?: string
  contactDetails?: string
  idCard?: string
  industry?: (number | string)[]
  /** Several symptoms are joined by commas. "无" means none. */
  symptom?: string
  /** In degrees Celsius. */
  bodyTemperature?: (number | string)[]
  /** "true" if the buyer was abroad or in a high-risk area. */
  isHighRiskSojourn?: string
  /** A picture of the buyer's health code. */
  image?: string[]
}

export interface OrderedPrescription extends PrescriptionContext {
  /** The demand's id. */
  purchaseDetailId?: number
  /** The shop SKUs that can be bought only with this prescription. */
  medicineIds?: (number | string)[]
}

type SelectedInvoices = Partial<Record<string, InvoiceTitle | {id?: undefined}>>

declare module '@/services/common-data/types' {
  interface CommonData {
    preOrderCommonData?: CheckoutCommonData | null
    /** The checkout as it was last shown, with its request. The page on which gift cards are chosen needs both. */
    cardCommonData?: {preOrderData: Calculation; calculationRequest: CalculationRequest} | null
    /** The address at which a courier fetches goods that go back to a shop. */
    doorToDoorSelectedAd?: ReceiveAddress | null
  }
}

export type AddressAsker = 'PreOrder' | 'SFDoorToDoor'

export async function setChosenAddress(address: ReceiveAddress, asker: AddressAsker) {
  if (asker === 'SFDoorToDoor') await refresh('doorToDoorSelectedAd', address)
  if (asker === 'PreOrder') await refresh('preOrderCommonData', (now) => ({...now, selectedAddress: address}))
}

/** Without a title, the shop's goods come without an invoice. */
export const setChosenInvoice = (shopId: number, title: InvoiceTitle | {}) =>
  refresh('preOrderCommonData', (now) => ({...now, selectedInvoices: {...now?.selectedInvoices, [shopId]: title}}))

/** The chosen invoices with their titles as they are now. If a title was deleted, its shop is without a choice again. */
export const withNewestTitles = (chosen: SelectedInvoices = {}, titles: InvoiceTitle[]): SelectedInvoices =>
  Object.fromEntries(
    Object.entries(chosen).flatMap(([shop, choice]) => {
      const title = choice?.id === undefined ? choice : findInvoiceTitle(titles, choice.id)
      return title ? [[shop, title] as const] : []
    }),
  )

/** Updates the chosen invoices. A shop without a choice gets the title `preferredId`, or the default. */
export const updateChosenInvoices = (titles: InvoiceTitle[], shopId: number, preferredId?: number | string) =>
  refresh('preOrderCommonData', (now) => {
    const usual = findInvoiceTitle(titles, preferredId) ?? titles.find(({isDefault}) => isDefault)
    const chosen = withNewestTitles(now?.selectedInvoices, titles)
    return {...now, selectedInvoices: {...(usual && {[shopId]: usual}), ...chosen}}
  })

/** Ids from links are texts. */
export const findInvoiceTitle = (titles: InvoiceTitle[], id?: number | string) =>
  titles.find((title) => String(title.id) === String(id))
