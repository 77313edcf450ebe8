/*
 * Opens the application for an after-sale from the parameters of the route. ApplyForAfterSale
 * mounts Application only with an order id and at least one line id, so useApplication never asks
 * without them. Application then shows the form, a skeleton or the failure, by what the hook
 * holds.
 */
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {ApplicationForm} from './application-form'
import {useApplication} from './use-application'

declare module '@/services/navigation/types' {
  interface RouteParams {
    AsApply: {
      tradeOrderId?: number
      /** The ids of the order lines, joined by commas. */
      tradeOrderLineId?: string
      /** A key of `APPLY_TYPE`. Without it the backend chooses. */
      asType?: string
      /** How a chilled delivery is refused. 1: completely, 2: in part, 3: when it is received. */
      asStatus?: number
    }
  }
}

export default function ApplyForAfterSale() {
  const {
    tradeOrderId,
    tradeOrderLineId = '',
    asType,
    asStatus,
  } = useRouteParams<'AsApply'>({
    tradeOrderId: 'number',
    asStatus: 'number',
  })
  // '12,,abc,0' becomes [12]: Number turns the empty part into 0 and the letters into NaN, and the
  // filter drops both. Without the parameter the list is empty.
  const lineIds = tradeOrderLineId.split(',').map(Number).filter(Boolean)
  return (
    <PageContainer title={t('trade.asApply.appleAfterSales')}>
      {tradeOrderId && lineIds.length ? (
        <Application orderId={tradeOrderId} lineIds={lineIds} type={asType || undefined} asStatus={asStatus} />
      ) : (
        <NoData {...nothingToClaim()} />
      )}
    </PageContainer>
  )
}

interface ApplicationProps {
  orderId: number
  lineIds: number[]
  type: string | undefined
  asStatus: number | undefined
}

function Application({asStatus, ...wish}: ApplicationProps) {
  const {application, ...rest} = useApplication(wish)
  // This comes first because the application stays while a new quantity is asked about, and after
  // a failure. Otherwise the form would be unmounted and lose its state.
  if (application) return <ApplicationForm {...rest} {...wish} application={application} asStatus={asStatus} />
  if (rest.isAsking) return <Skeleton kind="detail" />
  return <LoadFailed {...nothingToClaim()} error={rest.error} onRetry={rest.ask} />
}

/**
 * A function, so that the texts are looked up at each render and not once when the module loads.
 */
const nothingToClaim = () =>
  ({
    kind: 'orders',
    text: t('trade.asApply.noAfterSales'),
    actions: [{text: t('trade.payResult.lookOrder'), onPress: () => NavigationService.navigate('Orders')}],
  }) as const
