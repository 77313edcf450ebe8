/*
 * Lists the goods in stock of one category page by page, and passes a notice up when a row has
 * stored a purchase. The paging hook lives in an inner component that is mounted only for a linked
 * category, because a hook can't be skipped by a condition within one component.
 */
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
  /**
   * Whether the category is linked to categories of the mall. If it isn't, the backend is still filling it, and no
   * goods are requested.
   */
  isBound: boolean
  onPurchase: () => void
}

export const StoreItems = ({isBound, ...props}: Props) => (isBound ? <Items {...props} /> : <ListFooter loading />)

/**
 * Defined outside the component, so the paging hook gets the same function on every render.
 */
const getItems = (query: ItemSearchQuery) => postApiItemSearchFrontItem(query)

function Items({filters, onPurchase}: Omit<Props, 'isBound'>) {
  const list = usePagination({getData: getItems, initArgs: {inStock: true, ...filters}})
  // The row renderer stays the same as long as onPurchase does. A caller that passes a new
  // function on each render makes the list get a new renderer each time, too.
  const drawRow = useCallback(
    ({item}: {item: FrontItem}) => <CategoryRow item={item} onStored={onPurchase} />,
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
