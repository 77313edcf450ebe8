/*
 * Draws the design page of the path "/integral-market" inside `OwnMall`, which is handed
 * `enterPointsMall`. The scope from `useMallSite` tells the design page which site to use, and the
 * route's address and the title go along with it. The search entry is left out while the shopping
 * mode has a customer id, so staff who order for a customer don't see it.
 */
import {View} from 'react-native'
import {PageContainer} from '@/components/common/page-container'
import {SearchEntry} from '@/components/shortcuts/search-entry'
import {OwnMall} from '@/design/own-mall'
import {DesignPage} from '@/design/page'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {t} from '@/services/intl'
import {enterPointsMall, useShoppingMode} from '@/services/shopping-mode'
import {styles} from './style'
import {useMallSite} from './use-mall-site'

/**
 * Sells goods for points. Pages that are opened from here show prices in points too, until the shopper leaves the mall.
 */
export default function PointsMall() {
  const title = t('user.home.planet.pointMall')
  const {url} = useCurrentRoute()
  const scope = useMallSite()
  const {customerId} = useShoppingMode()
  return (
    <PageContainer title={title}>
      {!customerId && (
        <View style={styles.search}>
          <SearchEntry text={t('user.pointsMall.search')} from="integralMall" />
        </View>
      )}
      <OwnMall enter={enterPointsMall}>
        <DesignPage path="/integral-market" scope={scope} currentUrl={url} currentPageName={title} />
      </OwnMall>
    </PageContainer>
  )
}
