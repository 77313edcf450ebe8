import {MAP_APP_CALLER} from '@/constants/settings'
import {links} from '@/platform/links'
import {system} from '@/platform/system'
import {getCommonData} from '@/services/common-data'
import {getEnvAsync} from '@/services/environment'
import {t} from '@/services/intl'
import {NavigationService, createStillWanted} from '@/services/navigation'

export interface Place {
  longitude?: number | string | null
  latitude?: number | string | null
  name?: string
}

const encode = (value?: number | string | null) => encodeURIComponent(value ?? '')

function linkToMapApp({longitude, latitude, name}: Place) {
  const planner = system.isIOS ? 'iosamap://path' : 'amapuri://route/plan'
  const destination = `dlat=${encode(latitude)}&dlon=${encode(longitude)}&dname=${encode(name)}`
  // With `dev=0`, the coordinates are the map's own already. With `t=0`, the route is by car.
  return `${planner}?sourceApplication=${encode(MAP_APP_CALLER[system.os])}&${destination}&dev=0&t=0`
}

async function linkToMapSite(to: Place, from: Place) {
  const {sites} = await getEnvAsync()
  const write = ({longitude, latitude, name}: Place) => [longitude, latitude, name].map(encode).join(',')
  return `${sites.map}/navigation?from=${write(from)}&to=${write(to)}&callnative=1`
}

function whereThePhoneIs(): Place {
  const {longitude, latitude, poi, reGeocodeName} = getCommonData().autoPosition
  return {longitude, latitude, name: poi?.name ?? reGeocodeName}
}

/**
 * Shows the route in the map app, which starts it at the phone. Without that app, the map's web page starts it at
 * `from`.
 */
export async function openDirections(to: Place, from?: Place) {
  const isStillShown = createStillWanted()
  const link = linkToMapApp(to)
  const isOpened =
    (await links.canOpen(link)) &&
    (await links.open(link).then(
      () => true,
      () => false,
    ))
  if (isOpened) return
  const uri = await linkToMapSite(to, from?.latitude ? from : whereThePhoneIs())
  if (!(await isStillShown())) return
  NavigationService.navigate('WebPage', {title: t('item.store.directions'), uri, options: {isPartner: true}})
}
