import {useCallback, useEffect, useRef, useState} from 'react'
import {useStore} from 'zustand'
import type {StaticQuery} from '@/api/item/product'
import {postApiItemContentUpCreate} from '@/api/item/user-operations'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {createItemLoader} from './item-loader'

/** The item that `query` names. It is one and the same for as long as the component is there. */
export function useItem(query: StaticQuery, addressId: number | undefined) {
  const [{store, loadAll, actions}] = useState(() => createItemLoader(query, addressId))
  const {item, busy} = useStore(store)

  // Another user, or another place, has other prices and another stock. A phone's place may get its codes late.
  const {user, changedPosition} = useCommonData()
  const {longitude, latitude, addressComponent} = changedPosition
  const {loading: isLocating} = useCommonPosition()
  useEffect(() => {
    if (!isLocating) void loadAll()
  }, [isLocating, user.id, longitude, latitude, addressComponent?.adcode, loadAll])

  // Whoever comes back finds the price and the stock of that moment.
  const wasLeft = useRef(false)
  useScreenFocusEffect(
    useCallback(() => {
      if (wasLeft.current) void actions.reload()
      return () => {
        wasLeft.current = true
      }
    }, [actions]),
  )

  const shopItemId = typeof item === 'string' ? undefined : item.staticData.itemInfo.shopItemId
  useEffect(() => {
    if (!user.id || !shopItemId) return
    const visit = {opType: 'LOOK', targetType: 'ITEM', targetId: shopItemId} as const
    void postApiItemContentUpCreate(visit, {quiet: true}).catch(() => {})
  }, [user.id, shopItemId])

  return {item, isBusy: busy > 0, actions}
}
