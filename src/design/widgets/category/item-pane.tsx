import {useState} from 'react'
import type {Ref} from 'react'
import type {FlashListRef} from '@shopify/flash-list'
import type {FrontCategory} from '@/api/item/category'
import type {FrontItem} from '@/api/item/search'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {CategoryChips} from '@/components/product/category/category-chips'
import {CategoryRow, CategoryRowsSkeleton} from '@/components/product/category/category-row'
import {useCategoryItems} from '@/components/product/category/use-category-items'
import type {CategoryFilters} from '@/components/product/category/use-category-items'
import {DEFAULT_LOCATION} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'

interface ListProps {
  whereabouts: CategoryFilters
  listRef: Ref<FlashListRef<FrontItem>>
}

export function ItemPane({categories, ...list}: ListProps & {categories: FrontCategory[]}) {
  const [selected, setSelected] = useState(0)
  const {id} = categories[selected] ?? categories[0]
  return (
    <CategoryChips names={categories.map(({name}) => name)} selected={selected} onSelect={setSelected}>
      {/* Each category has its own list, so that no row and no late page of one can get into another. */}
      <Items key={id} categoryId={id} {...list} />
    </CategoryChips>
  )
}

/**
 * The merchants who sell to the shopper, and the place to deliver to. Call this above the lists, because each new
 * caller has the phone located again.
 */
export function useWhereabouts(): CategoryFilters {
  const {merchantInfo, changedPosition} = useCommonData()
  const {longitude = DEFAULT_LOCATION.longitude, latitude = DEFAULT_LOCATION.latitude} = useCommonPosition().location
  return {
    areaMerchantId: merchantInfo.merchantId,
    areaMerchantIds: merchantInfo.merchantIds,
    geoLocation: {lon: longitude, lat: latitude},
    districts: changedPosition.districts ?? [],
  }
}

const drawRow = ({item}: {item: FrontItem}) => <CategoryRow item={item} />

function Items({categoryId, whereabouts, listRef}: ListProps & {categoryId: number}) {
  const list = useCategoryItems({frontCategoryId: categoryId, ...whereabouts})
  return (
    <PagedList
      ref={listRef}
      list={list}
      size="small"
      isRefreshable={false} // A pull leads to the category before this one.
      renderItem={drawRow}
      onEndReachedThreshold={0.2}
      skeleton={<CategoryRowsSkeleton />}
      empty={<NoData kind="products" size="small" text={t('design.category.empty')} />}
    />
  )
}
