import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'

export default function PointsMall() {
  return (
    <PageContainer title={'积分商城'}>
      <NoData />
    </PageContainer>
  )
}
