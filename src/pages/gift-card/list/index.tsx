import {PageContainer} from '@/components/common/page-container'

export default function GiftCards() {
  return <PageContainer title="我的礼品卡" />
}
