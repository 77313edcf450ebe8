/*
 * Puts together the market page for one of two malls: the header, the designed front page and the
 * pop-ups. The business type from the address picks the mall, and with it the header's look and
 * the scope and path of the front page. The merchant in the common data decides whose pop-ups are
 * requested.
 */
import {PageSite} from '@/api/basic/marketing'
import {PageContainer} from '@/components/common/page-container'
import {PopUps, usePopUps} from '@/components/marketing/pop-ups'
import {CURRENT_BUSINESS_TYPE, INITIAL_BUSINESS_TYPE} from '@/constants/business-type'
import {FrontPage} from '@/design/front-page'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useRouteParams} from '@/hooks/use-route-params'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {isNumOrNumString} from '@/utils/number'
import {MarketHeader} from './header'
import {useDesignSite} from './use-design-site'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Market: {businessType?: string; _pre_?: string}
    AliasMarket: RouteParams['Market']
  }
}

export default function Market() {
  const title = t('member.basic.market')
  // An address could name any business type, but there are only two malls.
  const businessType = useRouteParams<'Market'>().businessType === 'bbc' ? 'bbc' : INITIAL_BUSINESS_TYPE
  // While this is true `PopUps` isn't rendered, although the queue is set up all the same.
  const isAskingForLocation = useLocationConsent()
  useDesignSite({businessType})

  // Under `AliasMarket` this is false, so the pop-ups are never ready there. They also wait until
  // the merchant has a numeric id.
  const isMainTab = useCurrentRoute().routeName === 'Market'
  const {merchantId} = useCommonData().merchantInfo
  const popUps = usePopUps({
    site: PageSite.MerchantHomePage,
    merchantId,
    isReady: isMainTab && isNumOrNumString(merchantId),
    askAfterMs: 1000,
    gapMs: 500,
  })

  // Where both malls share one site, the address of each one's pages begins with its business type.
  const path = CURRENT_BUSINESS_TYPE === 'BUSINESS_MIXED' ? `/${businessType}/index` : '/index'
  // For `bbc` the path is `/bbc/index` on a shared site, and `/index` otherwise.
  return (
    <PageContainer trackTitle={title} forceInset={{bottom: 'never'}}>
      <MarketHeader isOnlineMall={businessType === 'bbc'} />
      <FrontPage path={path} scope={businessType} currentPageName={title} />
      {!isAskingForLocation && <PopUps queue={popUps} />}
    </PageContainer>
  )
}
