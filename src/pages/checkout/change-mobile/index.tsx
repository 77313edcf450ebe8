/*
 * Shows an empty page that has nothing but its title.
 */
import {PageContainer} from '@/components/common/page-container'

export default function ChangeMobile() {
  return <PageContainer title="修改手机号" />
}
