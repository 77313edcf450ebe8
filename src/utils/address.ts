import {ADDRESS_STORAGE_KEY, DEFAULT_ADDRESS} from '@/constants/address'
import {getAddressFromStorage as getStoredAddress, LEVELS} from '@/kit/address-picker/selection'
import type {RegionSelection} from '@/kit/address-picker/selection'

/** One level of the way to an address: 1 province, 2 city, 3 region, 4 street. */
export interface DistrictEntry {
  id: number | string
  code: string
  level: number
  name: string
}

/** The same way in one flat record, as forms and the storage keep it. A level that is not there is "". */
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

/** The way from the province down to `depth`, or to the first level without an id. */
export function districtsOf(address?: Partial<RegionAddress> | null, depth = 3) {
  const districtList: DistrictEntry[] = []
  for (const [index, level] of LEVELS.slice(0, depth).entries()) {
    const id = address?.[`${level}Id`]
    if (!id) break
    districtList.push({id, code: address?.[`${level}Code`] ?? '', level: index + 1, name: address?.[level] ?? ''})
  }
  return {districtList}
}

/** The region that the shopper last chose, else the default one. */
export const getAddressFromStorage = () => getStoredAddress(DEFAULT_ADDRESS, ADDRESS_STORAGE_KEY)

/** "310101" → the ids of its province, its city and itself */
export function areaIdsOf(adcode = '') {
  if (!adcode) return {}
  return {provinceId: `${adcode.slice(0, 2)}0000`, cityId: `${adcode.slice(0, 4)}00`, regionId: adcode.slice(0, 6)}
}

interface GeocodedArea {
  adcode?: string
  /** Where there is no street, some maps give an empty list. */
  towncode?: string | string[]
}

/** The codes of province, city, region and street. */
export const districtCodesOf = ({adcode = '', towncode}: GeocodedArea) => [
  `${adcode.slice(0, 2)}0000`,
  `${adcode.slice(0, 4)}00`,
  adcode,
  Array.isArray(towncode) ? towncode.join(',') : towncode,
]
