import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getApiItemContentDistrictMatchByLocation} from '@/api/item/merchant'
import type {DesignHost} from '@/api/item/merchant'
import {START_TIMEOUT} from '@/api/request'
import {createSharedRequests} from '@/api/shared-requests'
import type {EnvConfig} from '@/constants/environments'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import {getCommonData, refresh} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {areaIdsOf} from '@/utils/address'

/** An empty record if no merchant serves the area. */
type Merchant = Partial<DesignHost>

/** What the backend needs to find the merchant, the stores or the cards of a place. */
export const areaQueryOf = ({latitude, longitude, addressComponent}: PositionInfo) => ({
  lat: latitude ?? null,
  lon: longitude ?? null,
  cityId: areaIdsOf(addressComponent?.adcode).cityId ?? '',
  platformId: system.getPlatformId(),
})

/** Home and a page that a link has opened above it ask for the same merchant at the same time. */
const shareLookup = createSharedRequests<Merchant | null>()

/**
 * Finds the merchant who serves a place. A failure shows its message. Search and Market show nothing until this ends.
 */
export async function findMerchantAt(place: PositionInfo): Promise<Merchant> {
  const area = areaQueryOf(place)
  const lookUp = () => getApiItemContentDistrictMatchByLocation(area, {timeout: START_TIMEOUT})
  return (await shareLookup(area, lookUp)) ?? {}
}

/** The numbers of the latest publication that began, and of the latest that took effect. */
let begun = 0
let taken = 0
/** The number of the latest publication that began before the app moved. */
let left = 0

/** The merchants that are still being looked up are those of the last place, so they no longer count. */
export const leaveArea = () => void (left = begun)

/**
 * Publishes the merchant whose goods and prices the app shows. Pass the promise of a lookup, not its answer: then the
 * lookup changes nothing if a later publication has overtaken it, if the app has moved meanwhile, or if it fails.
 */
export async function publishMerchant(coming: Merchant | Promise<Merchant | undefined>) {
  const turn = ++begun
  const merchant = await coming
  if (!merchant || taken > turn || left >= turn) return
  taken = turn
  const {merchantId: id, organizationCode: code} = merchant
  const merchantId = id === 0 ? id : id || ''
  const next = {...merchant, merchantId, isQX: code == null || /^[A-Za-z_]+$/.test(code)} as const
  // The id is stored first: widgets ask again when the slot changes, and their requests carry the stored id.
  await storage.set('merchantId', String(merchantId))
  if (taken === turn) await refresh('merchantInfo', (now) => (isEqual(now, next) ? now : next))
}

/** Looks up and publishes the merchant who serves a place. It never rejects. */
export const publishMerchantAt = (position: PositionInfo) =>
  publishMerchant(findMerchantAt(position).catch(() => undefined))

/**
 * Whether the app still shows the merchant of the last place, or none, because the latest lookup has failed or is under
 * way.
 */
export const isMerchantDue = () => taken < begun || getCommonData().merchantInfo.merchantId === undefined

export const defaultDesignHost = (businessType: string, env: EnvConfig) =>
  businessType === 'o2o' ? env.o2oDesignHost : env.bbcDesignHost
