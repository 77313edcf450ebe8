import {useEffect, useEffectEvent} from 'react'
import {postApiEBaoResult} from '@/api/trade/medical-insurance'
import {PageContainer} from '@/components/common/page-container'
import {PAYMENT_RESULT_STATUS} from '@/constants/payment'
import {useAnswer} from '@/hooks/use-answer'
import {useAskAgain} from '@/hooks/use-ask-again'
import {useRouteParams} from '@/hooks/use-route-params'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {openOrders} from '@/services/shopping-mode'
import {readSchemeQuery} from '@/services/links'
import {ResultBand, Way} from '../shared/result-band'
import {Details} from './details'

declare module '@/services/navigation/types' {
  interface RouteParams {
    Balance: {
      tradeId?: number | string
      contractId?: number | string
      /** The ids of the orders, joined by commas. An insured payment has only one. */
      tradeOrderIdList?: string
      medicalType?: string
      /** The query of the insurer's link back, with all of the above. */
      schemeQuery?: string
    }
  }
}

/** Values of `payStatus`, which can also come as numbers. */
const PARTLY_PAID = '0'
const PAID = '1'
const FAILED = '2'
/** With any other status, the insurance doesn't know the result yet. */
const KNOWN = [PARTLY_PAID, PAID, FAILED]

const statusTexts: Record<string, MessageId | undefined> = {
  [PARTLY_PAID]: 'trade.insurance.fundPaid',
  [FAILED]: 'trade.insurance.failed',
}

/** The page asks again by itself, so a failure shows no message. */
const ask = (order: {orderId: number}) => postApiEBaoResult(order, {quiet: true})

/** Shows what Shanghai's medical insurance has paid of an order. The payment takes place in Alipay's mini program. */
export default function InsuranceBalance() {
  const {schemeQuery, ...params} = useRouteParams<'Balance'>()
  const {tradeOrderIdList = '', ...trade} = {...readSchemeQuery(schemeQuery), ...params}
  const orderId = Number.parseInt(tradeOrderIdList)
  const answer = useAnswer(orderId ? ask : null, {orderId}, {isLive: true})
  const status = KNOWN.find((known) => known === String(answer.data?.payStatus))
  useAskAgain(answer, !!orderId && status === undefined)

  const showOrder = useEffectEvent(() =>
    NavigationService.replace('Checkout', {
      tradeId: trade.tradeId ?? '',
      contractId: trade.contractId ?? '',
      medicalType: trade.medicalType,
      told: {status: PAYMENT_RESULT_STATUS.SUCCESS},
    }),
  )
  useEffect(() => {
    if (status === PAID) showOrder()
  }, [status])

  return (
    <PageContainer trackTitle={t('trade.payResult.trackTitle')}>
      <ResultBand
        text={t(orderId ? (statusTexts[status ?? ''] ?? 'trade.insurance.asking') : 'trade.insurance.seeOrder')}
      >
        {!!answer.data?.orderId && <Way text={t('trade.payResult.lookOrder')} onPress={openOrders} />}
        <Way isMain={status === PARTLY_PAID} text={t('trade.pay.cancelModal.onText')} onPress={openOrders} />
      </ResultBand>
      {status === PARTLY_PAID && <Details payment={answer.data!} />}
    </PageContainer>
  )
}
