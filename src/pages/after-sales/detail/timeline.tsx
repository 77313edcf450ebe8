/*
 * Turns the history that historyOf derives from an after-sale into timeline entries, with
 * translated tips and formatted times.
 */
import type {ReverseOrderDetail} from '@/api/trade/after-sales'
import {Section} from '@/components/common/section'
import {TimeLine} from '@/components/order/logistics/time-line'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {historyOf} from './history'

export function AfterSaleTimeline({detail}: {detail: ReverseOrderDetail}) {
  const history = historyOf(detail)
  if (!history.length) return null
  // The index in the key keeps two steps with the same key apart. A step without a time shows
  // none.
  return (
    <Section title={t('trade.afterSales.trackingAftersales')}>
      <TimeLine
        entries={history.map(({key, time, tip}, index) => ({
          key: `${index}-${key}`,
          text: tip && t(tip),
          time: time ? formatDate(time) : undefined,
        }))}
      />
    </Section>
  )
}
