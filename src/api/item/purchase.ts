import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

/** Prescription drugs that the user wants for a patient. They can be bought once a doctor has prescribed them. */
export interface PrescriptionDemand {
  id: number
  purchaseOrderCode: string
  /** "WAITING_SYC" until a doctor has prescribed, "WAITING_AUDIT" for the pharmacist, "WAITING_ORDER" to be bought … */
  status: string
  /** What the pharmacist has said: "WAITING_AUDIT" or "AUDIT_PASS". */
  auditStatus?: string
  /** "SZYYB": can't be bought in the app. */
  saleChannelCode?: string
  rejectionReason?: string
  /** When the doctor prescribed. */
  openTime?: number
  prescriptionRequest?: {jlCode?: string; departName?: string; diagnose?: string; doctorName?: string}
  baseData?: PrescriptionContext | null
  purchaseOrderLineList?: PrescriptionDemandLine[] | null
}

/** What goes with a demand into the checkout. */
export interface PrescriptionContext {
  /** Pictures of the prescription. */
  preScImageListByObs?: string[] | null
  /** Who sells the goods. */
  shop?: {id?: number; shopType?: string | null} | null
  patientInfo?: PatientRecord | null
}

/** A patient as the doctor knows them. 1 means yes, and 0 no; some of it may come as texts. */
export interface PatientRecord {
  name?: string
  mobile?: string
  id_no?: string
  /** Older records may have the number here. */
  certificateNumber?: string
  /** 1: a man. */
  gender?: number | string | null
  /** "1992-05-20" */
  birthday?: string | null
  /** Liver or kidneys don't work as they should; pregnant, soon to be, or breast-feeding. */
  liver_function?: number | string | null
  renal_function?: number | string | null
  special?: number | string | null
  /** The chosen texts, joined by commas. */
  allergy?: string | null
  pre_medical?: string | null
  family_medical?: string | null
  diseases_codes?: string[] | null
  diseases_names?: string[] | null
  guardianName?: string | null
  guardianCertificateNumber?: string | null
}

export interface PrescriptionDemandLine {
  id: number
  shopSkuId: number
  purchaseQty: number
  lineBaseData?: {
    shopSku?: {
      shopId?: number
      image?: string | null
      skuName?: string | null
      salePrc?: number | null
      validMedicalInsuranceItem?: boolean | null
      transportMethod?: string | null
      isDtp?: boolean | null
      shopItem?: {mainImage?: string | null; medicineType?: string | null; specification?: string | null} | null
    } | null
    // How it is taken
    usagem?: string | null
    consume?: string | null
    doseUnit?: string | null
    frequency?: string | null
  } | null
}

interface DemandQuery {
  includeLine: true
  outCode: ''
  purchaseOrderCode: ''
  status: ''
  pageNo: number
  pageSize: number
  /** Of the staff's own mall, or of the public one. */
  channel: 'EMPLOYEE_INTERNAL' | 'NORMAL'
  /** All; or those that wait for the doctor, for the pharmacist, or to be bought. */
  tagFlag?: '100' | '20' | '30' | '40'
}

export const postApiPurchasePage = post<{paging?: PagedResult<PrescriptionDemand>} | null, DemandQuery>(
  '/api/item/purchase/page',
)

const askCount = post<number | null, object>('/api/item/purchase/prescription/count')

/** How many demands are under way. */
export const postApiPurchasePrescriptionCount = (data: object | void) => askCount(data ?? {})

/** The order that a demand has become. */
export const getOrderId = post<{orderId?: number} | null, {purchaseOrderId: number}>(
  '/api/item/purchase/order/relation',
)

export const postAddCart = post('/api/item/purchase/add/cart')

export interface Disease {
  code: string
  name: string
}

/** `keyCodes`: part of the name. */
export const getApiItemPurchaseCommonDiseasesPage = post<
  {diseasesList?: PagedResult<Disease> | null} | null,
  {pageNo: number; pageSize: number; keyCodes: string}
>('/api/item/purchase/common-diseases/page')
export const purchaseDrugsIndicationsApi = post('/api/item/purchase/drugs/indications')
export const getInnerPurchaseLastWaitingOrder = post('/api/item/purchase/last/waiting/order')

interface Purchase {
  purchaseOrder?: PrescriptionDemand | null
}

/** The user's last purchase on prescription. */
export const getApiItemPurchaseLastInfo = post<Purchase | null, {type: 1}>('/api/item/purchase/last/info')

/** What is asked of a doctor. */
export interface Inquiry {
  purchaseOrder: {
    purchaseOrderLineList: {shopSkuId: number; purchaseQty: number}[]
    baseData: {patientInfo: PatientRecord}
  }
  /** Where the doctor's page leads to in the end: "navigateto://…". */
  backUrl: string
}

/** Answers the address of the doctor's page, perhaps without its scheme. */
export const getApiItemPurchaseInquiries = post<{link?: string | null} | null, Inquiry>('/api/item/purchase/inquiries')
export const getInnerPurchaseDetail = post<Purchase | null, {purchaseOrderId: number}>('/api/item/purchase/detail')
export const getInnerPurchaseBalance = get('/api/trade/order/innerPurchaseBalance')
