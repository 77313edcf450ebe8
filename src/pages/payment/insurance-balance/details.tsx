/*
 * Shows the amounts of one insured payment as labelled rows, and the delivery details if there are
 * any. Nothing is fetched or added up here: the caller passes the payment, and its figures are
 * only formatted.
 */
import type {InsurancePayment} from '@/api/trade/medical-insurance'
import {InfoRow} from '@/components/common/info-row'
import {Section, Sections} from '@/components/common/section'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'

const priceOf = (price?: number | null) => formatPrice({price})

export function Details({payment}: {payment: InsurancePayment}) {
  const {orderSn, totalFee, ebaoAmount, thirdAmount, orderFee} = payment
  // Empty parts drop out before joining, so a missing phone leaves no stray space and a missing
  // address no blank line. With all three missing, `destination` is '' and its row is left out.
  const receiver = [payment.receiveName, payment.receivePhone].filter(Boolean).join(' ')
  const destination = [receiver, payment.receiveAddress].filter(Boolean).join('\n')
  return (
    <Sections>
      <Section>
        <InfoRow label={t('trade.payResult.tradeNumber')} value={orderSn} />
        <InfoRow label={t('trade.order.totalAmount')} value={priceOf(totalFee)} />
        <InfoRow label={t('trade.insurance.paidByInsurance')} value={priceOf(ebaoAmount)} />
        <InfoRow label={t('trade.insurance.paidByBuyer')} value={priceOf(thirdAmount)} />
        <InfoRow label={t('trade.insurance.leftToPay')} value={priceOf(orderFee)} />
        {!!destination && <InfoRow label={t('trade.payResult.deliveryInfo')} value={destination} />}
      </Section>
    </Sections>
  )
}
