import {PageContainer} from '@/components/common/page-container'

export default function InsuranceBalance() {
  return <PageContainer title="支付结果" />
}
