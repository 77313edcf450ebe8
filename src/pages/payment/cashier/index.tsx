import {PageContainer} from '@/components/common/page-container'

export default function Cashier() {
  return <PageContainer title="支付订单" />
}
