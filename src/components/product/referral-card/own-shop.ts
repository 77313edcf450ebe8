import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {postApiDistributeShopItemAddByItemId, postApiDistributeShopItemRemoveByItemId} from '@/api/distribute/shop'
import type {FrontItem} from '@/api/item/search'
import {getCommonData} from '@/services/common-data'

/** What was put into the user's shop since the app started, and what was taken out: lists that came before don't know it. */
const changes = createStore<Record<string, boolean>>(() => ({}))

const keyOf = (shopItemId: number) => `${getCommonData().distributorInfo.id} ${shopItemId}`

export async function changeOwnShop(shopItemId: number, isAdded: boolean) {
  const key = keyOf(shopItemId)
  const send = isAdded ? postApiDistributeShopItemAddByItemId : postApiDistributeShopItemRemoveByItemId
  await send({itemId: shopItemId})
  changes.setState({[key]: isAdded})
}

export const useIsInOwnShop = ({id, inDistributionVirtualShop}: FrontItem) =>
  useStore(changes, (all) => all[keyOf(id)]) ?? !!inDistributionVirtualShop

/** Answers how to stop listening. */
export const onOwnShopChange = (listener: () => void) => changes.subscribe(listener)
