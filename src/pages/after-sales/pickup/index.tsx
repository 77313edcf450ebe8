/*
 * Registers the route of the pickup page and lays that page out in two sections: the two ends of
 * the courier's trip, then the expected time at the door.
 */
import {Icon} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /**
     * The shipping rows of the after-sale details open this route. They pass the id, and the code
     * only if the after-sale has one.
     */
    ASPickupDetail: {reverseOrderId?: number; reverseTradeOrderCode?: string}
  }
}

/** The courier's visit and the receiver's address. No endpoint has these data yet, so only the labels show. */
export default function PickupDetail() {
  return (
    <PageContainer title={t('trade.afterSales.pickupDetail')}>
      <Sections>
        <Section>
          <InfoRow icon={<Icon type="pickup-sender" color="#CC342C" />} label={t('trade.afterSales.sender')} />
          <InfoRow
            icon={<Icon type="pickup-receiver" color={themes.$colorIconAssist} />}
            label={t('trade.afterSales.receiver')}
          />
        </Section>
        <Section>
          <InfoRow label={t('trade.afterSales.expectedDoorTime')} />
        </Section>
      </Sections>
    </PageContainer>
  )
}
