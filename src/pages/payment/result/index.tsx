/*
 * Shows the outcome of a checkout. `useResult` supplies the status, the payment record and the
 * contract, from which the page derives the band, the note and the rows of facts, while `Ways`
 * offers the next steps. Until loading ends there is only a skeleton, and leaving then brings a
 * message. The hooks stand before that early return, because React needs them in the same order at
 * each render.
 */
import type {IconType} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {PAY_CHANNEL_NAME} from '@/constants/payment'
import {useRouteParams} from '@/hooks/use-route-params'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Toast} from '@/kit/toast'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {PaymentResultStatus} from '@/services/payment'
import {useShoppingMode} from '@/services/shopping-mode'
import {formatDate} from '@/utils/date'
import {formatPrice} from '@/utils/price'
import {ResultBand} from '../shared/result-band'
import {useResult} from './use-result'
import {Ways} from './ways'

interface Look {
  icon: IconType
  text: MessageId
}

const looks: Record<PaymentResultStatus, Look> = {
  success: {icon: 'finish', text: 'trade.payment.resultSuccessTip'},
  pending: {icon: 'pre-sale', text: 'trade.payment.resultWaitingTip'},
  failed: {icon: 'shut', text: 'trade.payment.resultFailedTip'},
}

/**
 * The wider type makes a channel without a name yield undefined, which the code below has to
 * handle.
 */
const channelNames: Record<string, MessageId | undefined> = PAY_CHANNEL_NAME

export default function PaymentResult() {
  const params = useRouteParams<'Checkout'>({order: 'object', told: 'object'})
  const {status, isLoading, isAnswered, paymentRecord, tradeContract} = useResult(params)
  const {customerId} = useShoppingMode()
  const title = t('trade.payResult.trackTitle')
  // People may tap the arrow to stop an order that has just been placed, and perhaps paid.
  useBackKey(
    () => {
      NavigationService.goBack()
      // Shown after the step back, so it is read on the page beneath.
      Toast.info(t('trade.payResult.confirming'))
    },
    isLoading && !params.told, // After a cancelled wallet there is nothing to confirm.
  )
  if (isLoading) {
    return (
      <PageContainer title={title}>
        <Skeleton kind="cards" />
      </PageContainer>
    )
  }

  const {icon, text} = looks[status]
  const {tradeAmt, updatedAt, payChannel} = paymentRecord ?? {}
  const channelName = channelNames[payChannel ?? '']
  // Rows without a value drop out. The time stands only beside a success, since a failed or
  // pending record's `updatedAt` is no time of payment.
  const facts = [
    {label: t('trade.payResult.tradeNumber'), value: tradeContract?.contractCode},
    {label: t('trade.payResult.paymentTime'), value: status === 'success' && formatDate(updatedAt)},
    {label: t('trade.payResult.payMethod'), value: channelName && t(channelName)},
  ].filter(({value}) => value)
  const amount = tradeAmt ? `${t('trade.payResult.amount')} ${formatPrice({price: tradeAmt})}` : undefined
  // Before the backend has answered, the warning against a second payment takes the amount's
  // place. A pending payment that has been answered shows its amount again.
  const news = status === 'pending' && !isAnswered ? t('trade.payResult.confirming') : amount
  const forStaff = customerId && status === 'failed' && t('trade.pay.waitsForCustomer')
  // A failed payment with an amount, seen by staff acting for a customer, gives two lines. If both
  // parts are missing, the note is an empty string.
  const note = [news, forStaff].filter(Boolean).join('\n')
  return (
    <PageContainer trackTitle={title}>
      <Sections>
        <ResultBand isPaid={status === 'success'} icon={icon} text={t(text)} note={note}>
          <Ways status={status} isAnswered={isAnswered} params={params} orders={tradeContract?.tradeOrderList ?? []} />
        </ResultBand>
        {facts.length > 0 && (
          <Section>
            {facts.map((fact) => (
              <InfoRow key={fact.label} {...fact} />
            ))}
          </Section>
        )}
      </Sections>
    </PageContainer>
  )
}
