import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

/** Prescription drugs that the user wants for a patient. They can be bought once a doctor has prescribed them. */
export interface PrescriptionDemand {
  id: number
  purchaseOrderCode: string
  /**
   * "WAITING_SYC" waits for a doctor, "WAITING_AUDIT" for the pharmacist, and "WAITING_ORDER" for the purchase. There
   * are others.
   */
  status: string
  /** The pharmacist's decision: "WAITING_AUDIT" or "AUDIT_PASS". */
  auditStatus?: string
  /** "SZYYB" means that the drugs can't be bought in the app. */
  saleChannelCode?: string
  rejectionReason?: string
  /** The time at which the doctor prescribed the drugs. */
  openTime?: number
  prescriptionRequest?: {jlCode?: string; departName?: string; diagnose?: string; doctorName?: string}
  baseData?: PrescriptionContext | null
  purchaseOrderLineList?: PrescriptionDemandLine[] | null
}

/** The part of a demand that goes into the checkout. */
export interface PrescriptionContext {
  preScImageListByObs?: string[] | null
  shop?: {id?: number; shopType?: string | null} | null
  patientInfo?: PatientRecord | null
}

/** A patient's health record for the doctor. 1 means yes and 0 means no, and both can come as texts. */
export interface PatientRecord {
  name?: string
  mobile?: string
  id_no?: string
  /** Older records may have the identity number here. */
  certificateNumber?: string
  /** 1 is a man. */
  gender?: number | string | null
  /** A date such as "1992-05-20". */
  birthday?: string | null
  /**
   * 1 means that the liver doesn't work as it should. `renal_function` tells the same of the kidneys, and `special`
   * that the patient is pregnant, soon to be, or breast-feeding.
   */
  liver_function?: number | string | null
  renal_function?: number | string | null
  special?: number | string | null
  /** The chosen answers, joined by commas. The next two fields are written in the same way. */
  allergy?: string | null
  pre_medical?: string | null
  family_medical?: string | null
  diseases_codes?: string[] | null
  diseases_names?: string[] | null
  guardianName?: string | null
  guardianCertificateNumber?: string | null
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
    usagem?: string | null
    consume?: string | null
    doseUnit?: string | null
    frequency?: string | null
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
  channel: 'EMPLOYEE_INTERNAL' | 'NORMAL'
  /**
   * "100" finds all demands, "20" those that wait for the doctor, "30" for the pharmacist, and "40" for the purchase.
   */
  tagFlag?: '100' | '20' | '30' | '40'
}

export const postApiPurchasePage = post<{paging?: PagedResult<PrescriptionDemand>} | null, DemandQuery>(
  '/api/item/purchase/page',
)

const askCount = post<number | null, object>('/api/item/purchase/prescription/count')

export const postApiPurchasePrescriptionCount = (data: object | void) => askCount(data ?? {})

export const getOrderId = post<{orderId?: number} | null, {purchaseOrderId: number}>(
  '/api/item/purchase/order/relation',
)

export interface Disease {
  code: string
  name: string
}

/** `keyCodes` is a part of the disease's name. */
export const getApiItemPurchaseCommonDiseasesPage = post<
  {diseasesList?: PagedResult<Disease> | null} | null,
  {pageNo: number; pageSize: number; keyCodes: string}
>('/api/item/purchase/common-diseases/page')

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
 * The patient's latest demand for these medicines that was not ordered yet. Only in this answer, a demand that waits
 * for the pharmacist has the status "WAITING_ORDER" and the `auditStatus` "WAITING_AUDIT".
 */
export const getInnerPurchaseLastWaitingOrder = post<
  Purchase | null,
  {shopSkuIdList: (number | string)[]; diseases_codes: string[]; diseases_names: string[]; id_no: string}
>('/api/item/purchase/last/waiting/order')

export const getApiItemPurchaseLastInfo = post<Purchase | null, {type: 1}>('/api/item/purchase/last/info')

/** A request to a doctor to prescribe medicines. */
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
  /** The address to which the doctor's page leads at the end. On phones it begins with "navigateto://". */
  backUrl: string
}

/** Answers the address of the doctor's page. The scheme may be missing. */
export const getApiItemPurchaseInquiries = post<{link?: string | null} | null, Inquiry>('/api/item/purchase/inquiries')
export const getInnerPurchaseDetail = post<Purchase | null, {purchaseOrderId: number}>('/api/item/purchase/detail')

/** The amount for which staff may buy in their own mall, in yuan. */
export interface PurchaseQuota {
  balance?: number | null
  totalAmount?: number | null
  /** HTML. */
  ruleDescription?: string | null
}

export const getInnerPurchaseBalance = get<PurchaseQuota | null, {merchantId: number | string}>(
  '/api/trade/order/innerPurchaseBalance',
)
