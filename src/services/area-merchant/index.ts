import {isEqual} from 'es-toolkit/predicate/isEqual'
import {getApiItemContentDistrictMatchByLocation} from '@/api/item/merchant'
import type {DesignHost} from '@/api/item/merchant'
import {START_TIMEOUT} from '@/api/request'
import {ENABLE_BBC_MULTI_DESIGN_SITE, ENABLE_O2O_MULTI_DESIGN_SITE} from '@/constants/business-type'
import type {EnvConfig} from '@/constants/environments'
import {storage} from '@/platform/storage'
import {refresh} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {changeSite} from '@/services/design-site'
import {getEnvAsync} from '@/services/environment'
import {areaQueryOf} from '@/services/position'
import {createSharedRequests} from '@/utils/shared-requests'

/** Empty where nobody serves the area. */
type Merchant = Partial<DesignHost>

/** A page that a link has opened looks for the same as Home below it. */
const shareLookup = createSharedRequests<Merchant | null>()

/** Who serves a place. A failure shows its message. Search and Market show nothing before it has ended. */
export async function findMerchantAt(place: PositionInfo): Promise<Merchant> {
  const area = areaQueryOf(place)
  const lookUp = () => getApiItemContentDistrictMatchByLocation(area, {timeout: START_TIMEOUT})
  return (await shareLookup(area, lookUp)) ?? {}
}

/** The numbers of the last publication that began, and of the last that took effect. */
let begun = 0
let taken = 0

/**
 * Makes a merchant the one whose goods and prices the app shows. Hand over a lookup that is under way, not its answer:
 * then it changes nothing if it is overtaken by a later one. Neither does one that yields nothing, or fails.
 */
export async function publishMerchant(coming: Merchant | Promise<Merchant | undefined>) {
  const turn = ++begun
  const merchant = await coming
  if (!merchant || taken > turn) return
  taken = turn
  const {merchantId: id, organizationCode: code} = merchant
  const merchantId = id === 0 ? id : id || ''
  const next = {...merchant, merchantId, isQX: code == null || /^[A-Za-z_]+$/.test(code)} as const
  // In this order: widgets ask anew when the slot changes, and their requests carry what is stored.
  await storage.set('merchantId', String(merchantId))
  if (taken === turn) await refresh('merchantInfo', (now) => (isEqual(now, next) ? now : next))
}

/** Looks a place's merchant up and publishes it. It never fails: a lookup that does has shown its message. */
export const publishMerchantAt = (position: PositionInfo) =>
  publishMerchant(findMerchantAt(position).catch(() => undefined))

/** What a business type shows where the area has no site of its own. */
export const defaultDesignHost = (businessType: string, env: EnvConfig) =>
  businessType === 'o2o' ? env.o2oDesignHost : env.bbcDesignHost

const HAS_AREA_SITES: Record<string, boolean | undefined> = {
  o2o: ENABLE_O2O_MULTI_DESIGN_SITE,
  bbc: ENABLE_BBC_MULTI_DESIGN_SITE,
}

interface Area {
  /** The scope to switch. */
  businessType: string
  position?: PositionInfo
  /** Who is known to serve there. If they have a site, nothing is looked up. */
  merchantInfo?: Merchant
  /** The site that stays if the lookup fails. Without one it is the default. */
  lastHost?: string | undefined
}

async function findSite({businessType, position, lastHost}: Area) {
  const mayAsk = position && HAS_AREA_SITES[businessType]
  const merchant: Merchant | undefined = mayAsk ? await findMerchantAt(position).catch(() => undefined) : {}
  const otherwise = (!merchant && lastHost) || defaultDesignHost(businessType, await getEnvAsync())
  return {...merchant, host: merchant?.domain || otherwise}
}

/**
 * Switches a business type to the site of an area, and yields that area's merchant without publishing it: only `{host}` if
 * there is none or the lookup has failed, and nothing if a later switch has overtaken this one.
 */
export async function changeSiteForArea(area: Area): Promise<(Merchant & {host?: string}) | undefined> {
  const {businessType: scope, merchantInfo} = area
  if (merchantInfo?.domain) return (await changeSite({scope, host: merchantInfo.domain})) ? merchantInfo : undefined
  const site = findSite(area)
  return (await changeSite({scope, host: site.then(({host}) => host)})) ? site : undefined
}
