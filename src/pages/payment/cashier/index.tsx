/*
 * Opens the cashier for the order in the route parameters and decides what the page shows: the
 * counter, a failure or the end of time, the lack of a way to pay, or a skeleton. `useCashier`
 * keeps the state of the order, and `useLeaveQuestion` supplies the check that the counter awaits
 * before a wallet opens.
 */
import {useEffect} from 'react'
import {CustomerBand} from '@/components/common/customer-band'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useRouteParams} from '@/hooks/use-route-params'
import {loadWhenIdle} from '@/platform/shared-script'
import {t} from '@/services/intl'
import {openOrders, useShoppingMode} from '@/services/shopping-mode'
import {channelsOf} from './channels'
import {Counter} from './counter'
import {useCashier} from './use-cashier'
import {useLeaveQuestion} from './use-leave-question'

export default function Cashier() {
  const order = useRouteParams<'Cashier'>({needDaLianHipp: 'flag'})
  const cashier = useCashier(order)
  const {detail, isPending, hasFailed, isOver, error, reload} = cashier
  const {customerId} = useShoppingMode()
  useEffect(() => loadWhenIdle('Checkout'), [])
  const channels = channelsOf(detail?.cashierChannelTOList ?? [], order, !!customerId)

  const isOpen = channels.length > 0 && !hasFailed && !isOver
  // Going back is questioned during loading too. `closesAt` is unknown then, and the question
  // assumes 30 minutes.
  const isStillShown = useLeaveQuestion(isPending || isOpen, detail?.closesAt)
  const toOrders = {text: t(customerId ? 'common.modal.backBtn' : 'trade.payResult.lookOrder'), onPress: openOrders}

  // The end of time is tested before the plain `detail`, which is still there at that point. An
  // order paid elsewhere has neither `detail` nor a failure, so the skeleton stays until the
  // result replaces the page.
  return (
    <PageContainer title={t('trade.pay.checkoutCounter')}>
      <CustomerBand />
      {detail && isOpen ? (
        <Counter {...{detail, channels, order, cashier, isStillShown}} />
      ) : hasFailed || isOver ? (
        <LoadFailed text={isOver && t('trade.pay.timeOver')} error={error} actions={[toOrders]} onRetry={reload} />
      ) : detail ? (
        <NoData
          kind="money"
          text={t('trade.pay.noWay')}
          actions={[toOrders, {text: t('common.loadFailed.retry'), onPress: reload}]}
        />
      ) : (
        <Skeleton kind="cards" />
      )}
    </PageContainer>
  )
}
