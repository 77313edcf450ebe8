import {sumBy} from 'es-toolkit/math/sumBy'
import type {OmsOrder} from '@/api/order-management/orders'
import {InfoRow} from '@/components/common/info-row'
import {Money} from '@/components/common/money'
import {claimFacts, Facts} from '@/pages/order-management/shared/facts'
import {GoodsLines} from '@/pages/order-management/shared/goods-lines'
import {linesOf} from '@/pages/order-management/shared/lines'
import {Pictures} from '@/pages/order-management/shared/pictures'
import {t} from '@/services/intl'

interface Props {
  claim: OmsOrder
  orderType: string
}

export function Claim({claim, orderType}: Props) {
  const {initiateSaleOrder: order, reverseSKUImage: pictures} = claim
  const lines = linesOf(claim, orderType, 'REVERSE')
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
        value={<Money amount={sumBy(lines, ({price}) => price ?? 0)} />}
      />
    </>
  )
}
