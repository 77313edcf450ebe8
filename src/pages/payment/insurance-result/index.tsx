/*
 * Shows how an insured payment was split between the insurance fund, the buyer's insurance account
 * and cash, with the freight apart. The amounts come from one query and the heading from
 * `usePayResult`, which also gets the result that the previous page may have passed on. If the
 * amounts can't be loaded, a message appears, and the orders open after a pause.
 */
import {useEffect, useEffectEvent} from 'react'
import {View} from 'react-native'
import {postQueryPayAmount} from '@/api/trade/medical-insurance'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {Loading} from '@/kit/loading'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {openOrders} from '@/services/shopping-mode'
import {formatPrice} from '@/utils/price'
import {PAY_RESULT, resultTexts, usePayResult} from '../shared/insurance/pay-result'
import type {ReportedResult} from '../shared/insurance/pay-result'
import {styles as shared} from '../shared/insurance/style'
import {styles} from './style'

declare module '@/services/navigation/types' {
  interface RouteParams {
    EBaoResult: {
      orderId?: number | string
      told?: ReportedResult
    }
  }
}

/**
 * The later key wins, so only the text for success differs from the shared ones.
 */
const headings = {...resultTexts, [PAY_RESULT.SUCCESS]: 'trade.insurance.medicalPaid'} as const

const priceOf = (price?: number | null) => formatPrice({price})

/** Shows what each side has paid of an order, after a payment by medical insurance in WeChat. */
export default function InsuranceResult() {
  // `told` counts only as an object, which another page can pass. A link carries text, so a result
  // written into a link is not believed.
  const {orderId = '', told} = useRouteParams<'EBaoResult'>({told: 'object'})
  const answer = useAnswer(postQueryPayAmount, {orderId}, {once: true})
  const result = usePayResult({orderId}, told?.payResult)
  useLeaveOnFailure(answer.isError)

  const {totalAmt, fundPay, psnAcctPay, cashFee, shippingAmt} = answer.data ?? {}
  // Once there is an answer, a missing freight counts as 0. Before that `undefined` is passed on,
  // so the row doesn't claim a zero that nobody knows yet.
  const freight = priceOf(answer.data && (shippingAmt ?? 0))
  return (
    <PageContainer title={t('trade.payResult.trackTitle')}>
      <Loading toast visible={answer.isPending} text={t('user.member.loading')} />
      <Sections>
        <View style={shared.band}>
          <Text role="heading" style={styles.result}>
            {/* Nothing was paid for an order that nobody knows, so it shows no result. */}
            {(told || answer.data) && t(headings[result])} {answer.data && priceOf(totalAmt)}
          </Text>
        </View>
        <Section
          title={t('trade.insurance.total')}
          extra={<Text style={shared.total}>{priceOf(totalAmt)}</Text>}
          style={shared.firstCard}
        >
          <InfoRow label={t('trade.insurance.fundAmount')} value={priceOf(fundPay)} />
          <InfoRow label={t('trade.insurance.accountAmount')} value={priceOf(psnAcctPay)} />
          <InfoRow label={t('trade.insurance.otherAmount')} value={priceOf(0)} />
          <InfoRow label={t('trade.insurance.cashAmount')} value={priceOf(cashFee)} valueStyle={styles.cash} />
        </Section>
        <Section title={t('trade.insurance.otherCosts')} extra={<Text style={shared.total}>{freight}</Text>}>
          <InfoRow label={t('trade.insurance.freight')} value={freight} />
        </Section>
      </Sections>
      <BottomBar>
        <BarButton style={shared.button} onPress={openOrders}>
          {t('common.action.complete')}
        </BarButton>
      </BottomBar>
    </PageContainer>
  )
}

/**
 * How long the message can be read before the page changes.
 */
const READING_MS = 2000

/**
 * `leave` is an effect event and so needs no place among the dependencies. The effect runs when
 * `hasFailed` changes, and further renders don't repeat the message.
 */
function useLeaveOnFailure(hasFailed: boolean) {
  const isStillShown = useStillShown()
  const leave = useEffectEvent(async () => {
    Toast.info(t('trade.insurance.noDetails'))
    // A buyer who has left the page during the pause isn't pulled away to the orders.
    if (await isStillShown(READING_MS)) openOrders()
  })
  useEffect(() => {
    if (hasFailed) void leave()
  }, [hasFailed])
}
