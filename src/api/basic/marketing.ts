import {isNumOrNumString} from '@/utils/number'
import {get} from '../endpoint'

export const PageSite = {HomePage: 'HOME_PAGE', MerchantHomePage: 'MERCHANT_HOME_PAGE'} as const
export type PageSite = (typeof PageSite)[keyof typeof PageSite]

/** A pop-up that the operator shows on a page. */
export interface MarketingActivity {
  id?: number
  /** How often the pop-up may show. "EVERY_TIMES" means always, so nobody counts how often it was. */
  popTimes?: string
  photoInfoPOS?: {image?: string | null; url?: string | null}[] | null
}

const getPopUps = get<MarketingActivity[] | null, {channel: 'NORMAL'; site: PageSite; merchantId: number | string}>(
  '/api/basic/play-up/get',
)

/** Records that the user has seen a pop-up once more. */
export const markMarketingActivityCount = get<unknown, {id: number}>('/api/basic/play-up/count')

/** The mall's own pop-ups for a page, or with a `merchantId` also those of the merchant. */
export const getMarketingActivities = ({site, merchantId}: {site: PageSite; merchantId?: number | string}) =>
  getPopUps({channel: 'NORMAL', site, merchantId: isNumOrNumString(merchantId) ? merchantId : ''})
