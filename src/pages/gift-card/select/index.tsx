import {PageContainer} from '@/components/common/page-container'

export default function ChooseGiftCards() {
  return <PageContainer title="选择礼品卡" />
}
