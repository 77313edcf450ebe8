import type {PagedResult} from '@/api/types'
import {post} from '../endpoint'

/** A medicine that is out of stock. Its numbers are texts. */
export interface NeededMedicine {
  medicineName: string
  producerName?: string
  /** The quantity that is left. `demandCount` is the quantity that is needed. */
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
  outStockReason: string
  remark?: string | undefined
  /** The id of the user. */
  registerId?: number | undefined
  /** The name of the merchant who serves the area. */
  areaB2cShopName?: string | undefined
  medicineRegisterFrontTOList: NeededMedicine[]
}

/** Answers the new record, its id, or something else as `data`. A record with neither is a refusal. */
export const needRegisterRequest = post<
  {id?: number | null; data?: unknown} | number | boolean | null | undefined,
  MedicineNeed
>('/api/trade/demand/create', {refusal: 'needRegister.failed'})

export interface DemandRegistration {
  id: number
  updatedAt?: number | null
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
