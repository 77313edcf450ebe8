/*
 * Serves the tree of regions in two directions: down, as a page of the regions at one level under
 * an optional parent, and up, as the way to a given region. Query values arrive as text and are
 * made numbers before the lookup.
 */
import {regionsIn, spell, wayTo} from '../sample/regions'
import type {Region} from '../sample/regions'
import {page} from '../service'
import type {Call, Service} from '../service'

const toDistrict = ({id, code, name, level}: Region) => ({id, code, name, level})

export const region: Service = {
  'GET /api/basic/district/page': ({query}: Call<void>) =>
    page(regionsIn(query.parentId ? Number(query.parentId) : undefined, Number(query.level)), query, (found) => ({
      ...toDistrict(found),
      alias: spell(found.name),
    })),
  'GET /api/basic/district/find-with-parent': ({query}: Call<void>) =>
    wayTo(Number(query.id ?? query.ids)).map(toDistrict),
}
