import {sortBy} from 'es-toolkit/array/sortBy'
import {getApiBasicDistrictPage} from '@/api/basic/address'
import type {District} from '@/api/basic/address'
import type {Address} from '@/platform/geocoding'

/** "Huangpu District" → "huangpu", "Xi'an" → "xian", "Shaanxi" → "shanxi" as in Pinyin. "黄浦区" stays as it is. */
const simplify = (name: string) => name.toLowerCase().split(' ')[0]!.replace(/['’]/g, '').replace('aa', 'a')

/** How many letters two names differ by, if one begins with the other: "上海" and "上海市", or "xian" and "xianshi". */
const gap = (one: string, other: string) =>
  one.startsWith(other) || other.startsWith(one) ? Math.abs(one.length - other.length) : Infinity

function findByName(districts: readonly District[], wanted: string) {
  const distance = ({name, alias}: District) =>
    Math.min(...[name, alias || name].map((one) => gap(simplify(one), simplify(wanted))))
  return sortBy(
    districts.filter((district) => distance(district) < Infinity),
    [distance],
  )
}

/** Follows the names down the backend's region lists, as far as they match. */
async function follow([name, ...rest]: readonly string[], parent?: District): Promise<District[]> {
  if (!name) return []
  const query = {pageNo: 1, pageSize: 999, level: (parent?.level ?? 0) + 1, ...(parent && {parentId: parent.id})}
  const {data} = (await getApiBasicDistrictPage(query, {quiet: true})) ?? {}
  let longest: District[] = []
  for (const district of findByName(data ?? [], name)) {
    const way = [district, ...(await follow(rest, district))]
    if (way.length > longest.length) longest = way
    if (way.length > rest.length) break
  }
  return longest
}

/** The code of a district, or at least of its city, by the names that a phone's geocoder gives in its own language. */
export async function findAreaCode({province, city, district}: Address) {
  const way = await follow([province, city, district].flatMap((name) => name ?? []))
  return way.length > 1 ? String(way.at(-1)!.id) : undefined
}
