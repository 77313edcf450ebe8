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
  parentId?: number | string
}

export interface AddressToSave {
  id?: number
  isDefault: boolean
  receiverName: string
  receiverPhone: string
  /** The districts from the province down. */
  districtList: DistrictEntry[]
  /** The name of the place on the map. */
  poi: string
  /** Null removes the saved position. */
  location?: {lat: number; lon: number} | null
  detail: string
  type: string
}

/** The fields of an address that change. The backend keeps the others. */
export type AddressChange = Partial<AddressToSave>

/**
 * A saved address. Most of its fields can come under either of two names, so read it with `readAddress` of
 * `services/address`.
 */
export interface ReceiveAddress {
  id: number
  receiverName?: string
  personName?: string
  receiverPhone?: string
  personPhone?: string
  districtList?: (Partial<DistrictEntry> & {districtName?: string; districtLevel?: number})[] | null
  poi?: string
  poiName?: string
  /** The building and the room, as in `detail`. */
  detailAddress?: string & {readonly of?: 'door'}
  detail?: string
  /** All parts of the address, joined by commas, the smallest part first. */
  fullAddress?: string | null
  location?: {lat?: number | string | null; lon?: number | string | null} | null
  addressLatitude?: number | string | null
  addressLongitude?: number | string | null
  postcode?: string | null
  isDefault?: boolean
  type?: string
}

/** The address on an order. The compiler refuses a saved address here, because its `detailAddress` means less. */
export interface OrderAddress extends Omit<ReceiveAddress, 'detailAddress'> {
  /** The whole address in one line. */
  detailAddress?: string & {readonly of?: 'address'}
}

/** Finds all addresses of the user, or only the one with this `id`. */
export const getApiBasicAddressList = get<ReceiveAddress[] | null, {id?: number; type?: string} | void>(
  '/api/basic/address/list',
  {reads: 'addresses'},
)
export const postApiBasicAddressSave = post<unknown, AddressChange>('/api/basic/address/save', {changes: 'addresses'})
export const deleteApiBasicAddressDeleteById = ({id}: {id: number}) =>
  remove(path`/api/basic/address/delete/${id}`, {changes: 'addresses'})
export const getApiBasicDistrictPage = get<{data?: District[] | null} | null, DistrictQuery>('/api/basic/district/page')
/** The district with this id or code, after the districts in which it lies. */
export const getApiBasicDistrictFindWithParent = get<DistrictEntry[] | null, {id: number | string}>(
  '/api/basic/district/find-with-parent',
)
