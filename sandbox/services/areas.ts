import type {Service} from '../service'

export const areas: Service = {
  'GET /api/item/content/district/matchByGeoLocation': ({data, query}) => {
    const area = data.areaMerchants.find(({cityId}) => cityId === Number(query.cityId))
    if (!area) return null
    const {cityId: _, ...merchant} = area
    return merchant
  },
}
