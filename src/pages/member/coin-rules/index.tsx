import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

export default function CoinRules() {
  return (
    <PageContainer title={t('user.member.myCurrencyDes')}>
      <NoData />
    </PageContainer>
  )
}
