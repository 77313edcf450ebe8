import type {PagedResult} from '@/api/types'
import {post} from '../endpoint'

/** A medicine that is out of stock. Numbers are texts of digits. */
export interface NeededMedicine {
  medicineName: string
  producerName?: string
  /** What is left, and what is needed. */
  remainQty?: string
  demandCount?: string
  /** Addresses of pictures, joined by commas. */
  medicineImg?: string
}

export interface MedicineNeed {
  registerName: string
  idCard: string
  age: string
  /** "男" or "女" */
  sex: string
  phoneNumber: string
  disease: string
  /** Why it can't be had. */
  outStockReason: string
  remark?: string | undefined
  /** The user. */
  registerId?: number | undefined
  /** The merchant who serves the area. */
  areaB2cShopName?: string | undefined
  medicineRegisterFrontTOList: NeededMedicine[]
}

/** Asks for medicines that are out of stock. */
export const needRegisterRequest = post<unknown, MedicineNeed>('/api/trade/demand/create')

/** What somebody has asked for before, and what became of it. */
export interface DemandRegistration {
  id?: number
  updatedAt?: number | null
  /** "REPLIED" once it was answered. */
  replyStatusDict?: string | null
  replyContent?: string | null
  medicineRegisterFrontVOList?: Partial<NeededMedicine>[] | null
  outStockReason?: string | null
  remark?: string | null
}

export const queryNeedRegisterRequest = post<
  PagedResult<DemandRegistration> | null,
  {registerId: number | undefined; pageNo?: number; pageSize?: number}
>('/api/trade/demand/pageByUser')
