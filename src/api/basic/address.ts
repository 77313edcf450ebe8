import type {DistrictEntry} from '@/utils/address'
import {get, path, post, remove} from '../endpoint'

export interface District extends DistrictEntry {
  /** The name in Latin letters. */
  alias?: string
}

interface DistrictQuery {
  pageNo: number
  pageSize: number
  level: number
  /** Not for provinces. */
  parentId?: number | string
}

export interface AddressToSave {
  /** The address to change. Without an id, a new one is made. */
  id?: number
  isDefault: boolean
  receiverName: string
  receiverPhone: string
  /** From the province down. */
  districtList: DistrictEntry[]
  /** The name of the place on the map. */
  poi: string
  location?: {lat: number; lon: number}
  detail: string
  type: string
}

/** The fields of an address that change. The backend keeps the others. */
export type AddressChange = Partial<AddressToSave>

/**
 * A saved address. The backend writes some fields under two names, and not always under both: `readAddress` of
 * `services/address` knows them.
 */
export interface ReceiveAddress {
  id: number
  receiverName?: string
  personName?: string
  receiverPhone?: string
  personPhone?: string
  districtList?: (Partial<DistrictEntry> & {districtName?: string; districtLevel?: number})[] | null
  /** The name of the place on the map. */
  poi?: string
  poiName?: string
  detailAddress?: string
  detail?: string
  /** Its parts, joined by commas, the smallest first. */
  fullAddress?: string | null
  location?: {lat?: number | string | null; lon?: number | string | null} | null
  addressLatitude?: number | string | null
  addressLongitude?: number | string | null
  postcode?: string | null
  isDefault?: boolean
  type?: string
}

/** The user's addresses; with `id`, only that one. */
export const getApiBasicAddressList = get<ReceiveAddress[] | null, {id?: number; type?: string} | void>(
  '/api/basic/address/list',
)
export const postApiBasicAddressSave = post<unknown, AddressChange>('/api/basic/address/save')
export const deleteApiBasicAddressDeleteById = ({id}: {id: number}) => remove(path`/api/basic/address/delete/${id}`)
export const getApiBasicDistrictPage = get<{data?: District[]} | null, DistrictQuery>('/api/basic/district/page')
/** A district, or the code of one, after those in which it lies. */
export const getApiBasicDistrictFindWithParent = get<DistrictEntry[] | null, {id: number | string}>(
  '/api/basic/district/find-with-parent',
)
