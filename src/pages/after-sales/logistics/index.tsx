import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {t} from '@/services/intl'

/** Who carries the goods back. No endpoint tells that yet, so there are only the labels. */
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
