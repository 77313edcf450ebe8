import {CustomerBand} from '@/components/common/customer-band'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useRouteParams} from '@/hooks/use-route-params'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {openOrders, useShoppingMode} from '@/services/shopping-mode'
import {channelsOf} from './channels'
import {Counter} from './counter'
import {daysText} from './time-left'
import {useCashier} from './use-cashier'

const MINUTE = 60_000

export default function Cashier() {
  const order = useRouteParams<'Cashier'>({needDaLianHipp: 'flag'})
  const cashier = useCashier(order)
  const {detail, hasFailed, error, reload} = cashier
  const {customerId} = useShoppingMode()
  const channels = channelsOf(detail?.cashierChannelTOList ?? [], order, !!customerId)

  function leave() {
    const timeLeft = detail?.closesAt ? detail.closesAt - Date.now() : 30 * MINUTE
    if (timeLeft <= 0) return NavigationService.goBack()
    const expireDuration = Math.max(1, Math.round(timeLeft / MINUTE))
    const text = daysText(timeLeft) ?? t('trade.pay.confirmContent', {expireDuration})
    const forStaff = customerId ? `\n${t('trade.pay.waitsForCustomer')}` : ''
    showConfirmDialog(t('trade.pay.confirmTitle'), text + forStaff, undefined, {
      okText: t('trade.pay.cancelModal.onText'),
      isOkFilled: true,
      cancelText: t('trade.pay.leave'),
      onCancel: NavigationService.goBack,
    })
  }
  const isOpen = channels.length > 0 && !hasFailed
  const toOrders = {text: t(customerId ? 'common.modal.backBtn' : 'trade.payResult.lookOrder'), onPress: openOrders}
  useBackKey(leave, isOpen)

  return (
    <PageContainer title={t('trade.pay.checkoutCounter')}>
      <CustomerBand />
      {detail && isOpen ? (
        <Counter detail={detail} channels={channels} order={order} cashier={cashier} />
      ) : hasFailed ? (
        <LoadFailed error={error} actions={[toOrders]} onRetry={reload} />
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
