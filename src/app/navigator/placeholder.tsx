import type {ComponentProps} from 'react'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'

/** Stands for a page that is not built yet. */
export const Placeholder = (page: ComponentProps<typeof PageContainer>) => (
  <PageContainer {...page}>
    <NoData text={t('common.page.notBuilt')} />
  </PageContainer>
)
