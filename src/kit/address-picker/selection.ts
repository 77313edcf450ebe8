import {storage} from '@/platform/storage'
import type {StoredKey} from '@/platform/storage/keys'

export const LEVELS = ['province', 'city', 'region', 'street'] as const
export type Level = (typeof LEVELS)[number]

type Id = number | string

/** The way to a region in one flat record. Levels that are not chosen are missing. */
export type RegionSelection = Partial<Record<Level | `${Level}Code`, string> & Record<`${Level}Id`, Id>>

export interface District {
  id: Id
  name: string
  code?: string
  /** 1 province, 2 city, 3 region, 4 street. */
  level?: number
  /** The name in Latin letters. */
  pinyin?: string
}

/** What is chosen, by level. */
export type Way = readonly (District | undefined)[]

/** The parent of the provinces. */
const ROOT = 1

/** Reads the first `depth` levels, and says which one to choose next; with all chosen, that is the last. */
export function readWay(address: RegionSelection, depth: number) {
  const way = LEVELS.slice(0, depth).map((level): District | undefined => {
    const name = address[level]
    return name ? {id: address[`${level}Id`] ?? '', name, code: address[`${level}Code`]} : undefined
  })
  return {way, current: Math.min(way.findLastIndex(Boolean) + 1, depth - 1)}
}

export function toSelection(way: Way): RegionSelection {
  const fields = way.flatMap((chosen, index) => {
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

/** Whose children are on show at a step, and which of them is chosen. */
export function returnPIdSecId(step: number, address: RegionSelection) {
  return {
    parentId: step > 0 ? address[`${LEVELS[step - 1]!}Id`] : ROOT,
    selectId: address[`${LEVELS[step]!}Id`],
  }
}

/** The step at which a picker opens, and whose children it shows there. */
export function getParentIdAndLevel(address: RegionSelection, depth: number) {
  const {current} = readWay(address, depth)
  return {current, ...returnPIdSecId(current, address)}
}

/** Empty fields don't count. */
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

/** What was chosen last time, else the caller's address, else a place in Beijing. */
export async function getAddressFromStorage(initAddress: RegionSelection, key: StoredKey): Promise<RegionSelection> {
  const text = await storage.get(key)
  try {
    const stored: RegionSelection | null = JSON.parse(text ?? 'null')
    if (stored?.provinceId) return stored
  } catch {} // unreadable: as good as nothing
  return Object.keys(initAddress).length ? initAddress : BEIJING
}
