/*
 * Lists the used vouchers of one order, with the code and the time of use of each. The order comes
 * from `useOrder`, and `vouchersOf` flattens the coupons of its lines. The emptiness check and the
 * list apply the same `isUsed` test, so an order with only unused vouchers shows the text and not
 * an empty section. Titles count the used vouchers alone, from 1.
 */
import {Answered} from '@/components/common/answered'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useRouteParams} from '@/hooks/use-route-params'
import {useOrder, vouchersOf} from '@/pages/order/shared/use-order'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

/**
 * Merging the route into the shared interface is what gives `useRouteParams<'VoucherUsage'>` its
 * type.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    VoucherUsage: {orderId: number}
  }
}

export default function VoucherUsage() {
  const {orderId} = useRouteParams<'VoucherUsage'>({orderId: 'number'})
  // Whether the order is archived isn't known here, so the archive is searched too if the first
  // search finds nothing or is refused.
  const order = useOrder(orderId)
  return (
    <PageContainer title={t('order.service.voucherUsage')}>
      <Answered
        answer={order}
        isEmpty={(found) => !vouchersOf(found).some(({isUsed}) => isUsed)}
        empty={<NoData text={t('trade.service.noUsedVouchers')} />}
      >
        {(found) => (
          <Sections>
            <Section title={t('order.service.usedVouchers')}>
              {vouchersOf(found)
                .filter(({isUsed}) => isUsed)
                .map(({id, couponCode, useTime}, index) => (
                  <InfoRow
                    key={id}
                    label={t('order.service.voucherTitle', {idx: index + 1})}
                    hint={t('order.service.usedAt', {time: formatDate(useTime)})}
                    value={couponCode}
                  />
                ))}
            </Section>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
