import {useCallback, useState} from 'react'
import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {SearchEntry} from '@/components/shortcuts/search-entry'
import {pageLoading} from '@/design/engine/page-view'
import {DesignPage} from '@/design/page'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {enterPointsMall, useIntegralMall} from '@/hooks/use-integral-mall'
import {t} from '@/services/intl'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'
import {styles} from './style'
import {PATH, SCOPE, useMallSite} from './use-mall-site'

/** Goods for points. Whatever is opened from here shows prices in points too, until the shopper leaves. */
export default function PointsMall() {
  const title = t('user.home.planet.pointMall')
  const {url} = useCurrentRoute()
  useMallSite()

  // On each return, since an order's page leads out of the mall.
  const [hasEntered, setEntered] = useState(false)
  useScreenFocusEffect(
    useCallback(() => {
      void enterPointsMall()
        .catch(console.error)
        .then(() => setEntered(true))
    }, []),
  )

  const {delIntegralMallCache} = useIntegralMall()
  async function leave() {
    await delIntegralMallCache().catch(console.error)
    NavigationService.pop()
  }

  return (
    <PageContainer title={title} onLeftClick={() => void leave()}>
      <View style={styles.search}>
        <SearchEntry word={t('user.pointsMall.search')} from="integralMall" />
      </View>
      {hasEntered ? <DesignPage path={PATH} scope={SCOPE} currentUrl={url} currentPageName={title} /> : pageLoading}
    </PageContainer>
  )
}
