import {PageContainer} from '@/components/common/page-container'

export default function InsurancePayment() {
  return <PageContainer title="支付订单" />
}
