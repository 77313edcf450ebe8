import {PageContainer} from '@/components/common/page-container'

export default function PartnerResult() {
  return <PageContainer title="支付结果" />
}
