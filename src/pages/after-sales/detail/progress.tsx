/*
 * Shows how far the after-sale has got, as a row of steps with the current one marked. A closed or
 * cancelled after-sale gets a title instead, and without any steps there is no section.
 */
import type {ReverseOrderDetail} from '@/api/trade/after-sales'
import {Section} from '@/components/common/section'
import {ProgressSteps} from '@/components/order/progress-steps'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export function Progress({detail}: {detail: ReverseOrderDetail}) {
  const {reverseTradeOrder, stepProcessList, currentKey, currentStatus} = detail
  const status = reverseTradeOrder?.reverseTradeOrderStatus
  // The two final statuses must be checked before the steps, because a cancelled after-sale can
  // still have some and would otherwise look as if it were under way.
  if (status === 'REVERSE_CLOSE') return <Section title={t('trade.afterSales.tip.afterSaleCancel')} />
  if (status === 'REVERSE_CANCELED') {
    return (
      <Section title={t('trade.afterSales.helper.afterSaleCancel')}>
        <Text style={styles.note}>{t('trade.afterSales.yourAfterSaleIsCancel')}</Text>
      </Section>
    )
  }
  if (!stepProcessList?.length) return null
  return (
    <Section>
      <ProgressSteps
        steps={stepProcessList.map(({desc}) => ({title: desc ?? ''}))}
        current={stepProcessList.findIndex(({key}) => key === currentKey)}
        currentStatus={currentStatus}
        activeColor={themes.$primaryFill}
      />
    </Section>
  )
}
