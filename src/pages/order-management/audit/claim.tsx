/*
 * Lays out an after-sale for the decision: the facts of its order and claim, the pictures, the
 * goods and the refund. The order and the pictures may be missing.
 */
import {sumBy} from 'es-toolkit/math/sumBy'
import {InfoRow} from '@/components/common/info-row'
import {Money} from '@/components/common/money'
import {claimFacts, Facts} from '@/pages/order-management/shared/facts'
import {GoodsLines} from '@/pages/order-management/shared/goods-lines'
import {linesOf} from '@/pages/order-management/shared/lines'
import {Pictures} from '@/pages/order-management/shared/pictures'
import type {DeskAfterSale} from '@/pages/order-management/shared/search-desk'
import {t} from '@/services/intl'

export function Claim({claim}: {claim: DeskAfterSale}) {
  const {initiateSaleOrder: order, reverseSKUImage: pictures} = claim
  // The list and the total use the same lines, so they can't disagree. For the total, a missing
  // price counts as 0 and a text such as "29.80" is turned into a number first.
  const lines = linesOf(claim)
  return (
    <>
      <Facts
        facts={[
          ['orderManagement.order.code', order?.fulfilmentOrderCode],
          ['orderManagement.order.buyer', order?.buyerName],
          ...claimFacts(claim),
        ]}
      />
      {!!pictures?.length && <Pictures urls={pictures} size={72} />}
      <GoodsLines lines={lines} />
      <InfoRow
        label={t('trade.afterSales.refundAmount')}
        value={<Money amount={sumBy(lines, ({price}) => Number(price ?? 0))} />}
      />
    </>
  )
}
