import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {
  postApiDistributeItemPage,
  postApiDistributeShopItemAddByItemId,
  postApiDistributeShopItemRemoveByItemId,
} from '@/api/distribute/shop'
import type {FrontItem} from '@/api/item/search'
import {useCountChanges} from '@/hooks/use-tell-change'
import {getCommonData} from '@/services/common-data'
import {findIfLost} from '@/services/failures'

/**
 * The items that the user has added to their own shop (true) or removed from it since the app started. Lists that
 * loaded earlier don't know these changes. A press that has failed leaves what was last known.
 */
const changes = createStore<Record<string, boolean>>(() => ({}))

const keyOf = (shopItemId: number) => `${getCommonData().distributorInfo.id} ${shopItemId}`

export async function changeOwnShop(shopItemId: number, isAdded: boolean) {
  const key = keyOf(shopItemId)
  const send = isAdded ? postApiDistributeShopItemAddByItemId : postApiDistributeShopItemRemoveByItemId
  await findIfLost(send({itemId: shopItemId}), async () => {
    const found = await postApiDistributeItemPage({shopItemIds: [String(shopItemId)], inStock: true})
    const item = found?.data?.find(({id}) => id === shopItemId)
    return item && !!item.inDistributionVirtualShop === isAdded
  })
  changes.setState({[key]: isAdded})
}

export function useIsInOwnShop({id, inDistributionVirtualShop}: FrontItem) {
  const isAdded = useStore(changes, (all) => all[keyOf(id)]) ?? !!inDistributionVirtualShop
  useCountChanges(isAdded ? 'on' : 'off')
  return isAdded
}

export const onOwnShopChange = (listener: () => void) => changes.subscribe(listener)
