import {get, post} from '../endpoint'
import type {PagedResult} from '../types'

/** Prescription drugs that the user wants for a patient. They can be bought once a doctor has prescribed them. */
export interface PrescriptionDemand {
  id: number
  purchaseOrderCode: string
  /** "WAITING_SYC" until a doctor has prescribed, "WAITING_AUDIT" for the pharmacist, "WAITING_ORDER" to be bought … */
  status: string
  /** "SZYYB": can't be bought in the app. */
  saleChannelCode?: string
  rejectionReason?: string
  /** When the doctor prescribed. */
  openTime?: number
  prescriptionRequest?: {jlCode?: string; departName?: string; diagnose?: string; doctorName?: string}
  baseData?: {
    preScImageListByObs?: string[]
    shop?: {id: number; shopType: string}
    patientInfo?: {name?: string; id_no?: string; mobile?: string}
  }
  purchaseOrderLineList?: PrescriptionDemandLine[]
}

export interface PrescriptionDemandLine {
  id: number
  shopSkuId: number
  purchaseQty: number
  lineBaseData?: {
    shopSku?: {
      shopId: number
      image?: string
      skuName: string
      salePrc: number
      validMedicalInsuranceItem?: boolean
      transportMethod?: string
      isDtp?: boolean
      shopItem?: {mainImage?: string; medicineType?: string; specification?: string}
    }
    // How it is taken
    usagem?: string
    consume?: string
    doseUnit?: string
    frequency?: string
  }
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

export const getApiItemPurchaseCommonDiseasesPage = post('/api/item/purchase/common-diseases/page')
export const purchaseDrugsIndicationsApi = post('/api/item/purchase/drugs/indications')
export const getInnerPurchaseLastWaitingOrder = post('/api/item/purchase/last/waiting/order')
export const getApiItemPurchaseLastInfo = post('/api/item/purchase/last/info')
export const getApiItemPurchaseInquiries = post('/api/item/purchase/inquiries')
export const getInnerPurchaseDetail = post('/api/item/purchase/detail')
export const getInnerPurchaseBalance = get('/api/trade/order/innerPurchaseBalance')
