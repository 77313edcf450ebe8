/*
 * Shows a page with a fixed Chinese title and no content.
 */
import {PageContainer} from '@/components/common/page-container'

export default function SwitchShop() {
  return <PageContainer title="切换店铺" />
}
