import {PageContainer} from '@/components/common/page-container'

export default function InsuranceRefused() {
  return <PageContainer title="医保授权" />
}
