import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {mayBeDone} from '@/api/request'
import {DEFAULT_ADDRESS, DEFAULT_LOCATION} from '@/constants/address'
import {areaNames, inOneLine} from '@/platform/geocoding/in-one-line'
import {readAddress} from '@/services/address'
import {getCommonData} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {areaIdsOf} from '@/utils/address'
import type {ItemAddressInfo} from './records'

/** The address of the place that the app works with. A place that was chosen a moment ago has no districts yet. */
function addressOfPosition({longitude, latitude, address, addressComponent, districts}: PositionInfo) {
  const {province, city, district, adcode} = addressComponent ?? {}
  // The position of the phone itself comes with a complete address.
  const isWhole = !!district && address?.includes(district)
  const [, , regionId = adcode, streetId = ''] = districts ?? []
  const displayAddress = isWhole
    ? address
    : inOneLine(...areaNames(province, city, district), address) || t('common.location.here')
  return {longitude, latitude, displayAddress, ...areaIdsOf(regionId), streetId}
}

export function addressOfBuyer(address: ReceiveAddress): ItemAddressInfo {
  const {region, text, latitude, longitude} = readAddress(address)
  return {...region, addressId: address.id, displayAddress: text, longitude, latitude}
}

/**
 * The first that exists of these: the chosen one of the buyer's own addresses, the place that the app works with, the
 * buyer's default address, the default place.
 */
export function firstAddressOf(own: ReceiveAddress[] | null, chosenId?: number): ItemAddressInfo {
  const chosen = own?.find(({id}) => id === chosenId)
  if (chosen) return addressOfBuyer(chosen)
  const {changedPosition} = getCommonData()
  if (changedPosition.longitude) return addressOfPosition(changedPosition)
  const first = own?.find(({isDefault}) => isDefault) ?? own?.at(0)
  if (first) return addressOfBuyer(first)
  const {province, city, region} = DEFAULT_ADDRESS
  const displayAddress = inOneLine(...areaNames(province, city, region))
  return {...DEFAULT_LOCATION, ...DEFAULT_ADDRESS, displayAddress, isDefault: true}
}

/**
 * Whether nobody has chosen this place. The order then goes to the buyer's default address. Staff who order for a
 * customer see the goods for the place of their own phone, until they choose one on the map.
 */
export function isAssumed({addressId, isDefault}: ItemAddressInfo) {
  const {customerId, isPlaceChosen} = getCommonData()
  return !addressId && (!!isDefault || (!!customerId && !isPlaceChosen))
}

/**
 * Asks for the buyer's addresses if they are needed. It rejects if nobody can tell whether the chosen address exists,
 * because the answer was lost or is the status 500.
 */
export async function findStartAddress(chosenId?: number) {
  const {changedPosition, user} = getCommonData()
  if (!user.id || (changedPosition.longitude && !chosenId)) return firstAddressOf(null)
  // The item shows at once, even if an address is still being saved.
  const own = await getApiBasicAddressList(undefined, {quiet: true, reads: undefined}).catch((error) => {
    if (chosenId && mayBeDone(error)) throw error
    return null
  })
  return firstAddressOf(own, chosenId)
}
