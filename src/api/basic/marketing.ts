import {isNumOrNumString} from '@/utils/number'
import {get} from '../endpoint'

/** The pages that show pop-ups. */
export const PageSite = {HomePage: 'HOME_PAGE', MerchantHomePage: 'MERCHANT_HOME_PAGE'} as const
export type PageSite = (typeof PageSite)[keyof typeof PageSite]

export const reqMarketingActivities = get<unknown, {channel: 'NORMAL'; site: PageSite; merchantId: number | string}>(
  '/api/basic/play-up/get',
)

/** The pop-ups of a page. */
export const getMarketingActivities = (site: PageSite, merchantId?: unknown) =>
  reqMarketingActivities({channel: 'NORMAL', site, merchantId: isNumOrNumString(merchantId) ? merchantId : ''})
