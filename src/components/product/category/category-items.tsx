import {useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import type {Ref} from 'react'
import type {FlashListRef} from '@shopify/flash-list'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {postApiItemSearchFrontItem} from '@/api/item/search'
import type {FrontItem, ItemSearchQuery} from '@/api/item/search'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {usePagination} from '@/hooks/use-pagination'
import {showField, useKeyboard} from '@/kit/keyboard-scroll-view/keyboard'
import {t} from '@/services/intl'
import {CategoryRow, CategoryRowsSkeleton} from './category-row'

export type CategoryFilters = Omit<ItemSearchQuery, 'pageNo' | 'pageSize' | 'inStock'>

const getItems = (query: ItemSearchQuery) => postApiItemSearchFrontItem(query)

const drawRow = ({item}: {item: FrontItem}) => <CategoryRow item={item} />

interface Props {
  filters: CategoryFilters
  isRefreshable?: boolean
  ref?: Ref<FlashListRef<FrontItem>>
}

/**
 * The products that are in stock in a category. The list loads again when a filter changes, such as the place or the
 * merchant. Give each category its own `key`, so that no row and no late page of one can get into another.
 */
export function CategoryItems({filters, ref, ...props}: Props) {
  const list = usePagination({getData: getItems, initArgs: {inStock: true, ...filters}})
  const [asked, setAsked] = useState(filters)
  if (!isEqual(filters, asked)) {
    setAsked(filters)
    list.reload(filters)
  }

  const view = useRef<FlashListRef<FrontItem>>(null)
  useImperativeHandle(ref, () => view.current!)
  const keyboard = useKeyboard()
  // In a store, the products in the cart have fields for their quantities.
  useLayoutEffect(() => {
    if (keyboard) showField(view.current!.getScrollResponder())
  }, [keyboard])

  return (
    <PagedList
      {...props}
      ref={view}
      list={list}
      size="small"
      renderItem={drawRow}
      onEndReachedThreshold={0.2}
      skeleton={<CategoryRowsSkeleton />}
      empty={<NoData kind="products" size="small" text={t('design.category.empty')} />}
    />
  )
}
