import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {t} from '@/services/intl'

/** The parcel in which goods go back. No endpoint has its data yet, so only the labels show. */
export default function ReturnLogistics() {
  return (
    <PageContainer title={t('order.logistics.logisticsDetail')}>
      <Sections>
        <Section>
          <InfoRow label={t('trade.afterSales.carrierBusinessType')} />
          <InfoRow label={t('trade.afterSales.waybillCode')} />
        </Section>
      </Sections>
    </PageContainer>
  )
}
