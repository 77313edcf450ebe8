/*
 * Shows the stores around a place. Until usePlace has a place, a skeleton is shown, so Stores is
 * mounted only with a place and needn't handle a missing one. The label from the route is only the
 * first filter, which the shopper can change later.
 */
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useLocationConsent} from '@/hooks/use-location-consent'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Stores} from './stores'
import {usePlace} from './use-place'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `shopLabel` is the code of the label by which the stores are filtered at first. */
    NearbyStore: {shopLabel?: string}
  }
}

export default function NearbyStores() {
  useLocationConsent()
  const {shopLabel} = useRouteParams<'NearbyStore'>()
  const place = usePlace()
  return (
    <PageContainer title={t('item.store.nearby')}>
      {place ? <Stores place={place} firstLabel={shopLabel} /> : <Skeleton kind="cards" />}
    </PageContainer>
  )
}
