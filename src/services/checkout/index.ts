import type {ReceiveAddress} from '@/api/basic/address'
import type {InvoiceTitle} from '@/api/basic/invoice'
import type {PrescriptionContext} from '@/api/item/purchase'
import type {
  BenefitParam,
  CouponChoices,
  DeliveryTypeChange,
  MedicineBuyer,
  RenderedOrder,
  RenderLineRequest,
  TimeSlot,
  TradeRenderRequest,
  TradeRenderResult,
} from '@/api/trade/checkout'
import {refresh} from '@/services/common-data'
import type {CheckoutInput} from './input'

/**
 * What the buyer has chosen for the order that they are about to confirm. Whoever opens the checkout replaces it whole;
 * the pages that it leads to write their own field and keep the others.
 */
export interface CheckoutCommonData {
  redirectParams?: CheckoutInput
  selectedAddress?: ReceiveAddress | null
  /** By shop. An empty record: no invoice is wanted. */
  selectedInvoices?: SelectedInvoices
  selectedDeliveryMethod?: DeliveryMethod
  /** By shop: when its riders come, or when the goods are ready. */
  deliveryTimeMap?: Partial<Record<string, TimeSlot | null>>
  selectedCoupons?: CouponChoices
  /** How many health beans pay for it; and whether the buyer wants that. They do until they say no. */
  selectedPoint?: number | null
  enablePointDeduction?: boolean
  /** Gift cards, as the page that they are chosen on hands them over. */
  selectedCards?: BenefitParam[]
  /** What the buyer has said of their commission, if anything; and what the backend makes of it. */
  wantsCommission?: boolean
  useCommission?: boolean | null
  /** Where a presale's notices go, and whom the store calls when the goods can be fetched. */
  presaleMobile?: string | null
  pickupMobile?: string | null
  /** By shop. */
  buyerNotes?: Partial<Record<string, string>>
  /** The buyer accepts the rules of the order's promotions. */
  agreementChecked?: boolean

  /** What each shop sells, as it was last shown. */
  renderTradeOrderTOList?: RenderedOrder[]
  /** In place of the opener's lines: those of a prescription, or what is left of them. */
  renderTradeOrderLineReqVO?: RenderLineRequest[]
  /** The goods are to come from shops of another type. */
  deliveryTypeChangeInfo?: DeliveryTypeChange
  /** From the opener's SKUs to those of a store that was chosen since, or to the codes in which all shops agree. */
  afterChangeMap?: Record<string, number | string>

  /** Registrations that some medicines need. */
  medicineInfo?: MedicineBuyer<string[]>
  buyerInformation?: MedicineRegistration
  /** The demand that a prescription order comes from, by shop; and what it says. */
  shopAndPurchaseMap?: Record<string, number | string>
  baseData?: OrderedPrescription | null
  /** The buyer's card in the points mall. */
  submitIntegralMall?: {areaId?: number | string; cardNo?: string}
}

/** "Quick" is by a store's riders. */
export type DeliveryMethod = 'SITE_SHIPPING' | 'SITE_QUICKSHIPPING' | 'SITE_PICK_UP'

/** Who buys medicines that an epidemic's rules limit, and how they are. What a form keeps as a list has one entry. */
export interface MedicineRegistration {
  name?: string
  contactDetails?: string
  idCard?: string
  industry?: (number | string)[]
  /** Joined by commas; "无" for none. */
  symptom?: string
  /** In degrees Celsius. */
  bodyTemperature?: (number | string)[]
  /** "true": was abroad or in a high-risk area. */
  isHighRiskSojourn?: string
  /** The health code. */
  image?: string[]
}

/** What an order on prescription is based on. */
export interface OrderedPrescription extends PrescriptionContext {
  /** The demand's id. */
  purchaseDetailId?: number
}

type SelectedInvoices = Partial<Record<string, InvoiceTitle | {id?: undefined}>>

declare module '@/services/common-data/types' {
  interface CommonData {
    preOrderCommonData?: CheckoutCommonData | null
    /** For the choice of gift cards: the checkout as it was last shown, and how it was asked for. */
    cardCommonData?: {preOrderData: TradeRenderResult; renderParams: TradeRenderRequest} | null
    /** Where a courier fetches what goes back to a shop. */
    doorToDoorSelectedAd?: ReceiveAddress | null
  }
}

export type AddressAsker = 'PreOrder' | 'SFDoorToDoor'

/** Hands the address to the page that asked for it. */
export async function setChosenAddress(address: ReceiveAddress, asker: AddressAsker) {
  if (asker === 'SFDoorToDoor') await refresh('doorToDoorSelectedAd', address)
  if (asker === 'PreOrder') await refresh('preOrderCommonData', (now) => ({...now, selectedAddress: address}))
}

/** Without a title, the shop's goods come without an invoice. */
export const setChosenInvoice = (shopId: number, title: InvoiceTitle | {}) =>
  refresh('preOrderCommonData', (now) => ({...now, selectedInvoices: {...now?.selectedInvoices, [shopId]: title}}))

/**
 * Brings the choices up to date with the buyer's titles, since the order carries them as they stand here: a corrected
 * title replaces what was chosen, and one that is gone goes here too. A shop without a choice gets `preferredId` or the
 * default.
 */
export const updateChosenInvoices = (titles: InvoiceTitle[], shopId: number, preferredId?: number | string) =>
  refresh('preOrderCommonData', (now) => {
    const chosen = Object.entries(now?.selectedInvoices ?? {}).flatMap(([shop, choice]) => {
      const title = choice?.id === undefined ? choice : findInvoiceTitle(titles, choice.id)
      return title ? [[shop, title] as const] : []
    })
    const usual = findInvoiceTitle(titles, preferredId) ?? titles.find(({isDefault}) => isDefault)
    return {...now, selectedInvoices: {...(usual && {[shopId]: usual}), ...Object.fromEntries(chosen)}}
  })

/** An id from a link is a text. */
export const findInvoiceTitle = (titles: InvoiceTitle[], id?: number | string) =>
  titles.find((title) => String(title.id) === String(id))
