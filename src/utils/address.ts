import {ADDRESS_STORAGE_KEY, DEFAULT_ADDRESS} from '@/constants/address'
import {getAddressFromStorage as getStoredAddress, LEVELS} from '@/kit/address-picker/selection'
import type {RegionSelection} from '@/kit/address-picker/selection'

/** One part of an address. `level` is 1 for the province, 2 for the city, 3 for the region and 4 for the street. */
export interface DistrictEntry {
  id: number | string
  code: string
  level: number
  name: string
}

/** An address's districts in one flat record, as forms and the storage keep them. A missing level is "". */
export type RegionAddress = Required<RegionSelection>

export function regionOf(districts?: Partial<DistrictEntry>[] | null) {
  const fields = LEVELS.flatMap((level, index) => {
    const entry = districts?.find((district) => district.level === index + 1)
    return [
      [level, entry?.name ?? ''],
      [`${level}Id`, entry?.id ?? ''],
      [`${level}Code`, entry?.code ?? ''],
    ]
  })
  return Object.fromEntries(fields) as RegionAddress
}

/** Lists the districts from the province down to `depth`, or to the first level without an id. */
export function districtsOf(address?: Partial<RegionAddress> | null, depth = 3) {
  const districtList: DistrictEntry[] = []
  for (const [index, level] of LEVELS.slice(0, depth).entries()) {
    const id = address?.[`${level}Id`]
    if (!id) break
    districtList.push({id, code: address?.[`${level}Code`] ?? '', level: index + 1, name: address?.[level] ?? ''})
  }
  return {districtList}
}

export const getAddressFromStorage = () => getStoredAddress(DEFAULT_ADDRESS, ADDRESS_STORAGE_KEY)

/** "310101" → the ids of its province, its city and itself */
export function areaIdsOf(adcode = '') {
  if (!adcode) return {}
  return {provinceId: `${adcode.slice(0, 2)}0000`, cityId: `${adcode.slice(0, 4)}00`, regionId: adcode.slice(0, 6)}
}

interface GeocodedArea {
  adcode?: string
  /** Some maps give an empty list for a place without a street. */
  towncode?: string | string[]
}

export const districtCodesOf = ({adcode = '', towncode}: GeocodedArea) => [
  `${adcode.slice(0, 2)}0000`,
  `${adcode.slice(0, 4)}00`,
  adcode,
  Array.isArray(towncode) ? towncode.join(',') : towncode,
]
