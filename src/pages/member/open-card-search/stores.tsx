/*
 * Feeds the store search with a paged list of one merchant's stores, and reloads the list when the
 * position changes.
 */
import {isEqual} from 'es-toolkit/predicate/isEqual'
import {searchmainShop} from '@/api/item/shop'
import type {ShopQuery, ShopRecord} from '@/api/item/shop'
import {StoreSearch} from '@/components/shop/store-choice/search'
import {SHOP_TYPE} from '@/constants/shop'
import {usePagination} from '@/hooks/use-pagination'

interface Props extends Required<Pick<ShopQuery, 'location'>> {
  merchantId: number
  chosenId: number | undefined
  onChoose: (store: ShopRecord) => void
}

/**
 * The page builds a new location object on each render, so the comparison below goes by value. By
 * identity, each render would start another reload.
 */
export function Stores({merchantId, location, ...choice}: Props) {
  const list = usePagination({
    getData: searchmainShop,
    initArgs: {merchantId, location, name: '', pageSize: 20, needElectronicFence: false, type: SHOP_TYPE.o2o},
  })
  // The phone's position can arrive late.
  if (!isEqual(location, list.args.location)) list.reload({location})
  return <StoreSearch list={list} {...choice} />
}
