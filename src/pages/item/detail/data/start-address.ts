import {getApiBasicAddressList} from '@/api/basic/address'
import type {ReceiveAddress} from '@/api/basic/address'
import {DEFAULT_ADDRESS, defaultAddressText, DEFAULT_LOCATION} from '@/constants/address'
import {readAddress} from '@/services/address'
import {getCommonData} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {areaIdsOf} from '@/utils/address'
import type {ItemAddressInfo} from './records'

/** Of the place that the app works with. One that was chosen a moment ago doesn't have its districts yet. */
function addressOfPosition({longitude, latitude, address, addressComponent, districts}: PositionInfo) {
  const {province, city, district, adcode} = addressComponent ?? {}
  const isWhole = !!district && address?.includes(district) // as the phone's own place tells it
  const [, , regionId = adcode, streetId = ''] = districts ?? []
  const displayAddress = isWhole ? address : [province, city, district, address].join('') || t('common.location.here')
  return {longitude, latitude, displayAddress, ...areaIdsOf(regionId), streetId}
}

export function addressOfBuyer(address: ReceiveAddress): ItemAddressInfo {
  const {region, text, latitude, longitude} = readAddress(address)
  return {...region, addressId: address.id, displayAddress: text, longitude, latitude}
}

/** The chosen address, else the place that the app works with, the buyer's default address, or the default place. */
export async function findStartAddress(chosenId?: number): Promise<ItemAddressInfo> {
  const {changedPosition, user} = getCommonData()
  const isPlaced = !!changedPosition.longitude
  if (isPlaced && !chosenId) return addressOfPosition(changedPosition)
  const own = user.id ? await getApiBasicAddressList(undefined, {quiet: true}).catch(() => null) : null
  const chosen = own?.find(({id}) => id === chosenId)
  if (chosen) return addressOfBuyer(chosen)
  if (isPlaced) return addressOfPosition(changedPosition)
  const first = own?.find(({isDefault}) => isDefault) ?? own?.at(0)
  const address = first && addressOfBuyer(first)
  if (address?.longitude) return address
  return {...DEFAULT_LOCATION, ...DEFAULT_ADDRESS, displayAddress: defaultAddressText()}
}
