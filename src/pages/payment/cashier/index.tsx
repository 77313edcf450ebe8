import {useEffect, useRef} from 'react'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useRouteParams} from '@/hooks/use-route-params'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {showConfirmDialog} from '@/utils/dialogs'
import {seeOrders} from '../shared/see-orders'
import {Counter} from './counter'
import {useCashier} from './use-cashier'

const MINUTE = 60_000

export default function Cashier() {
  const order = useRouteParams<'Cashier'>({needDaLianHipp: 'flag'})
  const cashier = useCashier(order)
  const {detail, hasFailed, reload} = cashier
  const closeQuestion = useRef<() => void>(undefined)
  // A payment that ends meanwhile has shown its result: the order may be paid.
  useEffect(() => () => closeQuestion.current?.(), [])

  function leave() {
    if (closeQuestion.current) return
    const timeLeft = detail?.closesAt ? detail.closesAt - Date.now() : 30 * MINUTE
    const expireDuration = Math.max(1, Math.round(timeLeft / MINUTE))
    const stay = () => {
      closeQuestion.current = undefined
    }
    const question = t('trade.pay.confirmContent', {expireDuration})
    closeQuestion.current = showConfirmDialog(t('trade.pay.confirmTitle'), question, stay, {
      okText: t('trade.pay.cancelModal.onText'),
      activeOk: true,
      cancelText: t('trade.pay.leave'),
      onCancel: NavigationService.back,
    })
  }
  const isOpen = !!detail && !hasFailed
  useBackKey(leave, isOpen)

  return (
    <PageContainer title={t('trade.pay.checkoutCounter')} onLeftClick={isOpen ? leave : undefined}>
      {hasFailed ? (
        <NoData
          kind="failed"
          actions={[
            {text: t('trade.payResult.lookOrder'), onPress: seeOrders},
            {text: t('common.loadFailed.retry'), onPress: reload},
          ]}
        />
      ) : detail ? (
        <Counter detail={detail} order={order} cashier={cashier} />
      ) : (
        <Skeleton kind="cards" />
      )}
    </PageContainer>
  )
}
