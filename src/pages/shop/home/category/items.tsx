import {useCallback} from 'react'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem, ItemSearchQuery} from '@/api/item/search'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {CategoryRow, CategoryRowsSkeleton} from '@/components/product/category/category-row'
import {usePagination} from '@/hooks/use-pagination'
import {ListFooter} from '@/hooks/use-pagination/list-footer'
import {t} from '@/services/intl'

interface Props {
  filters: Pick<ItemSearchQuery, 'shopId' | 'shopCategoryId' | 'shopCategoryIds'>
  /** The category stands for some of the mall's. Else the backend has yet to fill it, and is not asked. */
  isBound: boolean
  onPurchase: () => void
}

export const StoreItems = ({isBound, ...props}: Props) => (isBound ? <Items {...props} /> : <ListFooter loading />)

const getItems = (query: ItemSearchQuery) => postApiItemSearchFrontItem(query)

/** What the store has in stock there. */
function Items({filters, onPurchase}: Omit<Props, 'isBound'>) {
  const list = usePagination({getData: getItems, initArgs: {inStock: true, ...filters}})
  const drawRow = useCallback(
    ({item}: {item: FrontItem}) => <CategoryRow item={item} updateSkuQty={onPurchase} />,
    [onPurchase],
  )
  return (
    <PagedList
      list={list}
      size="small"
      renderItem={drawRow}
      onEndReachedThreshold={0.2}
      skeleton={<CategoryRowsSkeleton />}
      empty={<NoData kind="products" size="small" text={t('design.category.empty')} />}
    />
  )
}
