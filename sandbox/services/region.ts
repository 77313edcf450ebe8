import {regionsIn, spell, wayTo} from '../sample/regions'
import type {Region} from '../sample/regions'
import {page} from '../service'
import type {Call, Service} from '../service'

const toDistrict = ({id, code, name, level}: Region) => ({id, code, name, level})

export const region: Service = {
  /** The regions directly below a parent. */
  'GET /api/basic/district/page': ({query}: Call<void>) => {
    const {data, total} = page(regionsIn(query.parentId ? Number(query.parentId) : undefined), query)
    return {total, data: data.map((found) => ({...toDistrict(found), alias: spell(found.name)}))}
  },
  /**
   * The way to a region: first the regions in which it lies, then the region itself. It is empty for an unknown code.
   */
  'GET /api/basic/district/find-with-parent': ({query}: Call<void>) =>
    wayTo(Number(query.id ?? query.ids)).map(toDistrict),
}
