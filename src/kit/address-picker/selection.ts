import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'

export const LEVELS = ['province', 'city', 'region', 'street'] as const
export type Level = (typeof LEVELS)[number]

type Id = number | string

export type RegionSelection = Partial<Record<Level | `${Level}Code`, string> & Record<`${Level}Id`, Id>>

export interface District {
  id: Id
  name: string
  code?: string
  /** 1 province, 2 city, 3 region, 4 street. */
  level?: number
  pinyin?: string
}

export type DistrictPath = readonly (District | undefined)[]

const CHINA_ID = 1

/** Reads the first `depth` levels. `current` is the first level that isn't chosen, or the last one if all are. */
export function readPath(address: RegionSelection, depth: number) {
  const path = LEVELS.slice(0, depth).map((level): District | undefined => {
    const name = address[level]
    return name ? {id: address[`${level}Id`] ?? '', name, code: address[`${level}Code`]} : undefined
  })
  return {path, current: Math.min(path.findLastIndex(Boolean) + 1, depth - 1)}
}

export function toSelection(path: DistrictPath): RegionSelection {
  const fields = path.flatMap((chosen, index) => {
    const level = LEVELS[index]
    if (!chosen) return []
    return [
      [level, chosen.name],
      [`${level}Id`, chosen.id],
      [`${level}Code`, chosen.code],
    ]
  })
  return Object.fromEntries(fields) as RegionSelection
}

export function returnPIdSecId(step: number, address: RegionSelection) {
  return {
    parentId: step > 0 ? address[`${LEVELS[step - 1]!}Id`] : CHINA_ID,
    selectId: address[`${LEVELS[step]!}Id`],
  }
}

/** The step at which a picker for this address opens. */
export function getParentIdAndLevel(address: RegionSelection, depth: number) {
  const {current} = readPath(address, depth)
  return {current, ...returnPIdSecId(current, address)}
}

/** Empty fields are ignored. */
export function isSameSelection(one: object, other: object) {
  const filled = (address: object) => new Map(Object.entries(address).filter(([, value]) => value))
  const [left, right] = [filled(one), filled(other)]
  return left.size === right.size && [...left].every(([name, value]) => right.get(name) === value)
}

const BEIJING: RegionSelection = {
  province: '北京',
  provinceId: 110000,
  provinceCode: 'CODE110000',
  city: '北京市',
  cityId: 110100,
  cityCode: 'CODE110100',
  region: '朝阳区',
  regionId: 110105,
  regionCode: 'CODE110105',
  street: '建外街道',
  streetId: 11010500100,
  streetCode: 'CODE11010500100',
}

/** Without a stored region or an `initAddress`, this is a place in Beijing. */
export async function getAddressFromStorage(initAddress: RegionSelection, key: StoredKey): Promise<RegionSelection> {
  const text = await storage.get(key)
  try {
    const stored: RegionSelection | null = JSON.parse(text ?? 'null')
    if (stored?.provinceId) return stored
  } catch {} // An unreadable text is ignored.
  return Object.keys(initAddress).length ? initAddress : BEIJING
}
