import {
  getApiItemContentUpPageUPItem as getItems,
  getApiItemContentUpPageUPShop as getShops,
  postApiItemContentUpBatchCancel as cancel,
} from '@/api/item/user-operations'
import type {FollowedShop, ItemOfUser} from '@/api/item/user-operations'
import {mapRows} from '@/hooks/use-pagination/pages'
import type {PageArgs} from '@/hooks/use-pagination/pages'

/** `id` is the item's or the shop's id, by which a favourite is removed. */
export type Favourite = {kind: 'goods'; id: number; item: ItemOfUser} | {kind: 'shops'; id: number; shop: FollowedShop}

interface Query extends PageArgs {
  kind: Favourite['kind']
  keyword?: string | undefined
}

const OF_ITEM = {targetType: 'ITEM', opType: 'FAVORITES'} as const
const OF_SHOP = {targetType: 'SHOP', opType: 'CONCERN'} as const

/** Each row carries its kind, since the last tab's rows may still be shown after the next tab was chosen. */
export async function getFavourites({kind, keyword, pageNo = 1, pageSize = 10}: Query) {
  if (kind === 'shops') {
    const shops = await getShops({pageNo, pageSize, shopName: keyword, ...OF_SHOP})
    return mapRows(shops, (shop): Favourite => ({kind, id: shop.shopId, shop}))
  }
  const items = await getItems({pageNo, pageSize, itemName: keyword, ...OF_ITEM})
  return mapRows(items, (item): Favourite => ({kind, id: item.shopItemId, item}))
}

/** All rows must be of the same kind. */
export const removeFavourites = (rows: readonly Favourite[]) =>
  cancel({targetId: rows.map(({id}) => id), ...(rows[0]?.kind === 'shops' ? OF_SHOP : OF_ITEM)})
