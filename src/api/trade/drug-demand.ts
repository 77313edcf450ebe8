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

export const queryNeedRegisterRequest = post('/api/trade/demand/pageByUser')
