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
  /** The backend's number for them. */
  patientNo?: string | null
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
    // What it is for
    diseases_codes?: string[] | null
    diseases_names?: string[] | null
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

export interface Disease {
  code: string
  name: string
}

/** `keyCodes`: part of the name. */
export const getApiItemPurchaseCommonDiseasesPage = post<
  {diseasesList?: PagedResult<Disease> | null} | null,
  {pageNo: number; pageSize: number; keyCodes: string}
>('/api/item/purchase/common-diseases/page')

/** What a medicine is for. */
export interface DrugIndications {
  shopSkuVO?: {id: number; image?: string | null; skuName?: string | null} | null
  indications?: Disease[] | null
}

export const purchaseDrugsIndicationsApi = post<
  DrugIndications[] | null,
  {shopSkuIdList: (number | string)[]; generalCodeList: (string | undefined)[]}
>('/api/item/purchase/drugs/indications')

interface Purchase {
  purchaseOrder?: PrescriptionDemand | null
}

/**
 * The patient's latest demand for these medicines that was not ordered yet. Here alone one that is with the pharmacist
 * is "WAITING_ORDER", with the `auditStatus` "WAITING_AUDIT".
 */
export const getInnerPurchaseLastWaitingOrder = post<
  Purchase | null,
  {shopSkuIdList: (number | string)[]; diseases_codes: string[]; diseases_names: string[]; id_no: string}
>('/api/item/purchase/last/waiting/order')

/** The user's last purchase on prescription. */
export const getApiItemPurchaseLastInfo = post<Purchase | null, {type: 1}>('/api/item/purchase/last/info')

/** What is asked of a doctor. */
export interface Inquiry {
  purchaseOrder: {
    /** Pictures that prove an earlier treatment, joined by commas. */
    preImageLink?: string
    purchaseOrderLineList: {
      shopSkuId: number
      purchaseQty: number
      lineBaseData?: {diseases_codes: string[]; diseases_names: string[]}
    }[]
    baseData: {patientInfo: PatientRecord}
  }
  /** Where the doctor's page leads to in the end: "navigateto://…". */
  backUrl: string
}

/** Answers the address of the doctor's page, perhaps without its scheme. */
export const getApiItemPurchaseInquiries = post<{link?: string | null} | null, Inquiry>('/api/item/purchase/inquiries')
export const getInnerPurchaseDetail = post<Purchase | null, {purchaseOrderId: number}>('/api/item/purchase/detail')

/** For how much staff may buy in their own mall. In yuan. */
export interface PurchaseQuota {
  /** What is left of it. */
  balance?: number | null
  totalAmount?: number | null
  /** HTML. */
  ruleDescription?: string | null
}

export const getInnerPurchaseBalance = get<PurchaseQuota | null, {merchantId: number | string}>(
  '/api/trade/order/innerPurchaseBalance',
)
