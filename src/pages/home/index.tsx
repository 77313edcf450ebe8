import {startTransition, useCallback, useEffect, useState} from 'react'
import {View} from 'react-native'
import {PageSite} from '@/api/basic/marketing'
import {PageContainer} from '@/components/common/page-container'
import {PopUps, usePopUps} from '@/components/marketing/pop-ups'
import {FrontPage} from '@/design/front-page'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {later} from '@/platform/later'
import {loadSharedWhenIdle} from '@/platform/shared-script'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {isNumOrNumString} from '@/utils/number'
import {HomeHeader} from './header'
import {styles} from './style'
import {useAreaMerchant} from './use-area-merchant'
import {PATH, SCOPE, usePlatformSite} from './use-platform-site'

export {prepare} from './use-platform-site'

/** They wait until the page stands: what they load would take the line from it. One that doesn't come holds them up so long. */
const LAYERS_AFTER_MS = 500
const PAGE_PATIENCE_MS = 5000
const Layers = later(() => import('./layers'), {failed: () => null})

export default function Home() {
  const title = t('home.common.title')
  usePlatformSite()
  const retryArea = useAreaMerchant()

  const isAskingForLocation = useLocationConsent()
  const {merchantInfo, user, isStarting} = useCommonData()
  const popUps = usePopUps({site: PageSite.HomePage, isReady: isNumOrNumString(merchantInfo.id), gapMs: 200})

  const [isDrawn, setDrawn] = useState(false)
  const onDrawn = useCallback(() => {
    startTransition(() => setDrawn(true))
    loadSharedWhenIdle()
  }, [])

  // Nothing is advertised to somebody unknown, before there is a page below it, or beside a question to the person.
  const mustAgree = !!user.id && !user.hasAgreeAgreement
  const mayAdvertise = isDrawn && !isStarting && !isAskingForLocation && !mustAgree
  const [isOffering, setOffering] = useState(false)
  const isFree = mayAdvertise && popUps.isEmpty

  const [hasLayers, setLayers] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLayers(true), isDrawn ? LAYERS_AFTER_MS : PAGE_PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isDrawn])

  return (
    <PageContainer trackTitle={title} forceInset={{bottom: 'never'}}>
      <HomeHeader />
      <View testID="home-content" style={styles.content}>
        <FrontPage path={PATH} scope={SCOPE} currentPageName={title} onDrawn={onDrawn} onRetry={retryArea} />
      </View>
      {hasLayers && <Layers isPageDrawn={isDrawn} {...{isFree, isOffering, setOffering}} />}
      {mayAdvertise && !isOffering && <PopUps queue={popUps} />}
    </PageContainer>
  )
}
