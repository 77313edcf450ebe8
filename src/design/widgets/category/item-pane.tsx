import {useState} from 'react'
import type {Ref} from 'react'
import type {FlashListRef} from '@shopify/flash-list'
import type {FrontCategory} from '@/api/item/category'
import type {FrontItem} from '@/api/item/search'
import {CategoryChips} from '@/components/product/category/category-chips'
import {CategoryItems} from '@/components/product/category/category-items'
import type {CategoryFilters} from '@/components/product/category/category-items'
import {DEFAULT_LOCATION} from '@/constants/address'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'

interface Props {
  categories: FrontCategory[]
  whereabouts: CategoryFilters
  listRef: Ref<FlashListRef<FrontItem>>
}

export function ItemPane({categories, whereabouts, listRef}: Props) {
  const [selected, setSelected] = useState(0)
  const {id} = categories[selected] ?? categories[0]
  return (
    <CategoryChips names={categories.map(({name}) => name)} selected={selected} onSelect={setSelected}>
      <CategoryItems
        key={id}
        ref={listRef}
        filters={{frontCategoryId: id, ...whereabouts}}
        isRefreshable={false} // A pull leads to the category before this one.
      />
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
