import {
  getApiItemContentUpPageUPItem as getItems,
  getApiItemContentUpPageUPShop as getShops,
  postApiItemContentUpBatchCancel as cancel,
} from '@/api/item/user-operations'
import type {FollowedShop, ItemOfUser} from '@/api/item/user-operations'
import type {PagedResult} from '@/api/types'
import type {PageArgs} from '@/hooks/use-pagination/pages'

/** `id` is the item's or the shop's id, by which a favourite is removed. */
export type Favourite = {kind: 'goods'; id: number; item: ItemOfUser} | {kind: 'shops'; id: number; shop: FollowedShop}

interface Query extends PageArgs {
  kind: Favourite['kind']
  keyword?: string | undefined
}

const OF_ITEM = {targetType: 'ITEM', opType: 'FAVORITES'} as const
const OF_SHOP = {targetType: 'SHOP', opType: 'CONCERN'} as const

const listOf = <Row>(answer: PagedResult<Row> | null, toFavourite: (row: Row) => Favourite) => ({
  total: answer?.total ?? 0,
  data: (answer?.data ?? []).map(toFavourite),
})

/** Each row carries its kind, since the last tab's rows may still be shown after the next tab was chosen. */
export async function getFavourites({kind, keyword, pageNo = 1, pageSize = 10}: Query) {
  if (kind === 'shops') {
    const shops = await getShops({pageNo, pageSize, shopName: keyword, ...OF_SHOP})
    return listOf(shops, (shop) => ({kind, id: shop.shopId, shop}))
  }
  const items = await getItems({pageNo, pageSize, itemName: keyword, ...OF_ITEM})
  return listOf(items, (item) => ({kind, id: item.shopItemId, item}))
}

/** All rows must be of the same kind. */
export const removeFavourites = (rows: readonly Favourite[]) =>
  cancel({targetId: rows.map(({id}) => id), ...(rows[0]?.kind === 'shops' ? OF_SHOP : OF_ITEM)})
