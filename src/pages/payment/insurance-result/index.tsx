import {PageContainer} from '@/components/common/page-container'

export default function InsuranceResult() {
  return <PageContainer title="支付结果" />
}
