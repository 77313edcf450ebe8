import type {Service} from '../service'
import {areaAt} from '../trade/areas'

export const areas: Service = {
  'GET /api/item/content/district/matchByGeoLocation': ({data, query}) => {
    const area = areaAt(data, query)
    if (!area) return null
    const {cityId: _, ...merchant} = area
    return merchant
  },
  /** The staff's own mall has the same site as the public one, with other pages. */
  'GET /api/item/content/district/matchEmployeeDomain': ({data, query}) => {
    const area = areaAt(data, query)
    return area && {domain: area.domain, merchantId: area.merchantId}
  },
}
