import {isNumOrNumString} from '@/utils/number'
import {get} from '../endpoint'

/** The pages that show pop-ups. */
export const PageSite = {HomePage: 'HOME_PAGE', MerchantHomePage: 'MERCHANT_HOME_PAGE'} as const
export type PageSite = (typeof PageSite)[keyof typeof PageSite]

/** A pop-up of the operator's. */
export interface MarketingActivity {
  id?: number
  /** How often it pops up. "EVERY_TIMES" needs no counting. */
  popTimes?: string
  /** `url` is where the picture leads. */
  photoInfoPOS?: {image?: string | null; url?: string | null}[] | null
}

const getPopUps = get<MarketingActivity[] | null, {channel: 'NORMAL'; site: PageSite; merchantId: number | string}>(
  '/api/basic/play-up/get',
)

/** The user has been shown this pop-up once more. */
export const markMarketingActivityCount = get<unknown, {id: number}>('/api/basic/play-up/count')

/** The pop-ups of a page: the mall's own, or a merchant's. */
export const getMarketingActivities = ({site, merchantId}: {site: PageSite; merchantId?: number | string}) =>
  getPopUps({channel: 'NORMAL', site, merchantId: isNumOrNumString(merchantId) ? merchantId : ''})
