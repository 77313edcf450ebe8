import {PageContainer} from '@/components/common/page-container'

export default function GiftCardRecord() {
  return <PageContainer title="礼品卡使用记录" />
}
