/*
 * Serves as the page for an item that doesn't exist, with the shared notice as its content.
 */
import {PageContainer} from '@/components/common/page-container'
import {t} from '@/services/intl'
import {ItemNotFound} from '../shared/item-not-found'

export default function NotFound() {
  return (
    <PageContainer trackTitle="商品不存在" name={t('item.page.title')}>
      <ItemNotFound />
    </PageContainer>
  )
}
