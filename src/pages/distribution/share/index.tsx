import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import type {ShareKind} from '@/components/share/vocabulary'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionShare: {
      shopItemId: number
      shopId: number
      /** Who draws the posters. */
      type: ShareKind
      title?: string | undefined
      price?: number | string | null | undefined
      /** Only with a lower price. */
      originalPrc?: number | string | undefined
      /** The link that the posters' codes carry, unless the mini program has one. */
      qrUrl: string
    }
  }
}

export default function ShareItem() {
  return (
    <PageContainer title={t('distribution.share.title')}>
      <NoData />
    </PageContainer>
  )
}
