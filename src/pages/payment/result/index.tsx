import {PageContainer} from '@/components/common/page-container'

export default function PaymentResult() {
  return <PageContainer title="支付结果" />
}
