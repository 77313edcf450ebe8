import {isNumOrNumString} from '@/utils/number'
import {get} from '../endpoint'

export type PageSite = 'HOME_PAGE' | 'MERCHANT_HOME_PAGE'

export const reqMarketingActivities = get<unknown, {channel: 'NORMAL'; site: PageSite; merchantId: number | string}>(
  '/api/basic/play-up/get',
)

/** The pop-ups of a page. */
export const getMarketingActivities = (site: PageSite, merchantId?: unknown) =>
  reqMarketingActivities({channel: 'NORMAL', site, merchantId: isNumOrNumString(merchantId) ? merchantId : ''})
