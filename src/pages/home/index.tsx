/*
 * Draws Home from its header and the designed page, and adds the layers and pop-ups once the page
 * has had time to appear. The signal from `onDrawn` drives this: `isDrawn` lets a failed merchant
 * lookup be told, shortens the wait for the layers and is one condition for advertising. Pop-ups
 * and the card offer take turns: the card waits for an empty queue, and `isOffering`, which the
 * layers set, keeps pop-ups away while the card is open.
 */
import {startTransition, useCallback, useEffect, useState} from 'react'
import {View} from 'react-native'
import {PageSite} from '@/api/basic/marketing'
import {PageContainer} from '@/components/common/page-container'
import {PopUps, usePopUps} from '@/components/marketing/pop-ups'
import {FrontPage} from '@/design/front-page'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {later} from '@/platform/later'
import {loadWhenIdle} from '@/platform/shared-script'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {isNumOrNumString} from '@/utils/number'
import {HomeHeader} from './header'
import {styles} from './style'
import {useAreaMerchant} from './use-area-merchant'
import {PATH, SCOPE, usePlatformSite} from './use-platform-site'

export {prepare} from './use-platform-site'

/**
 * The layers over Home load this long after the page was drawn, so that they don't slow it down. If the page fails to
 * load, they wait for `PAGE_PATIENCE_MS`.
 */
const LAYERS_AFTER_MS = 500
const PAGE_PATIENCE_MS = 5000
const Layers = later(() => import('./layers'), {failed: () => null})

export default function Home() {
  const title = t('home.common.title')
  usePlatformSite()
  const [isDrawn, setDrawn] = useState(false)
  const retryArea = useAreaMerchant(isDrawn)

  const isAskingForLocation = useLocationConsent()
  const {merchantInfo, user, isStarting} = useCommonData()
  // After a failed lookup `merchantInfo` is empty, so its `id` is no number and the queue stays
  // unready.
  const popUps = usePopUps({site: PageSite.HomePage, isReady: isNumOrNumString(merchantInfo.id), gapMs: 200})

  const onDrawn = useCallback(() => {
    // As a transition, the render that follows can be interrupted by more urgent updates, such as
    // a touch.
    startTransition(() => setDrawn(true))
    loadWhenIdle('ItemDetail')
  }, [])

  // Advertising waits until the page is drawn, the user is known, and no question to the user is open.
  const mustAgree = !!user.id && !user.hasAgreeAgreement
  const mayAdvertise = isDrawn && !isStarting && !isAskingForLocation && !mustAgree
  const [isOffering, setOffering] = useState(false)
  const canOfferCard = mayAdvertise && popUps.isEmpty

  const [hasLayers, setLayers] = useState(false)
  useEffect(() => {
    // A page drawn after 800 ms cancels the 5000 ms timer and starts one of 500 ms, so the layers
    // come at 1300 ms. A page that is never drawn gets them at 5000 ms. They are not taken away
    // again.
    const timer = setTimeout(() => setLayers(true), isDrawn ? LAYERS_AFTER_MS : PAGE_PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isDrawn])

  return (
    <PageContainer trackTitle={title} forceInset={{bottom: 'never'}}>
      <HomeHeader />
      <View testID="home-content" style={styles.content}>
        <FrontPage path={PATH} scope={SCOPE} currentPageName={title} onDrawn={onDrawn} onRetry={retryArea} />
      </View>
      {hasLayers && <Layers isPageDrawn={isDrawn} {...{canOfferCard, isOffering, setOffering}} />}
      {mayAdvertise && !isOffering && <PopUps queue={popUps} />}
    </PageContainer>
  )
}
