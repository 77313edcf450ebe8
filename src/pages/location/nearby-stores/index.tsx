import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Stores} from './stores'
import {usePlace} from './use-place'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The code of the label that the stores have at first. */
    NearbyStore: {shopLabel?: string}
  }
}

/** The stores around a place. */
export default function NearbyStores() {
  useLocationConsent() // a link may have opened this page before Home could ask
  const {shopLabel} = useRouteParams<'NearbyStore'>()
  const place = usePlace()
  return (
    <PageContainer title={t('item.store.nearby')}>
      {place ? <Stores place={place} firstLabel={shopLabel} /> : <Skeleton kind="cards" />}
    </PageContainer>
  )
}
