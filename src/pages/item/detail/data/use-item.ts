/*
 * Connects the item loader's store to React and returns the item with its state and actions. The
 * loader fills the store, and the hook merges the separately stored coupons and evaluations into
 * the loaded item. Loading starts when the position is settled, and again when the user or the
 * place changes, or when the buyer returns to the page.
 */
import {useCallback, useEffect, useMemo, useRef, useState} from 'react'
import {useStore} from 'zustand'
import type {StaticQuery} from '@/api/item/product'
import {postApiItemContentUpCreate} from '@/api/item/user-operations'
import {useIsLocating} from '@/hooks/use-common-position'
import {useReadAgain} from '@/hooks/use-read-again'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {createItemLoader} from './item-loader'
import type {ItemParams} from './params'

/** Loads the item that `query` names. For another item the component must be mounted anew. */
export function useItem(query: StaticQuery, {addressId, skuId}: Pick<ItemParams, 'addressId' | 'skuId'>) {
  // The initialiser runs once per mount, so the effects below keep the same store and functions
  // through all renders.
  const [loader] = useState(() => createItemLoader(query, addressId, skuId))
  const {store, loadAll, retry, followAddress, giveUpExtras, actions} = loader
  const {item: loaded, coupons, evaluations, error, unanswered, busy} = useStore(store)
  useTellFailure(error)

  // Prices and stock depend on the user and the place. The area code of the phone's position may come late.
  const {user, changedPosition} = useCommonData()
  const {longitude, latitude, addressComponent} = changedPosition
  const isLocating = useIsLocating()
  // Waiting for the position avoids a first load for a place that is about to change.
  useEffect(() => {
    if (!isLocating) void loadAll()
  }, [isLocating, user.id, longitude, latitude, addressComponent?.adcode, loadAll])

  const readAgain = useCallback(() => {
    void followAddress()
    return actions.reload()
  }, [actions, followAddress])

  // A buyer who returns to the page sees the current price and stock.
  const wasLeft = useRef(false)
  // The first focus reads nothing, because the effect above already loads. Only the cleanup sets
  // `wasLeft`.
  useScreenFocusEffect(
    useCallback(() => {
      if (wasLeft.current) void readAgain()
      return () => {
        wasLeft.current = true
        giveUpExtras()
      }
    }, [readAgain, giveUpExtras]),
  )

  // A string stands in place of an item and is passed on as it is. Coupons stored under the SKU's
  // id replace the answered ones, even if their list is empty.
  const item = useMemo(() => {
    if (typeof loaded === 'string') return loaded
    const {sku, coupons: answered} = loaded.dynamicData
    return {
      ...loaded,
      evaluations,
      dynamicData: {...loaded.dynamicData, coupons: (sku && coupons[sku.id]) ?? answered},
    }
  }, [loaded, coupons, evaluations])
  const shopItemId = typeof item === 'string' ? undefined : item.staticData.itemInfo.shopItemId
  useReadAgain(() => shopItemId && readAgain())

  // Depends on the ids alone, so reading the same item again doesn't report another visit. A
  // failed report is ignored.
  useEffect(() => {
    if (!user.id || !shopItemId) return
    const visit = {opType: 'LOOK', targetType: 'ITEM', targetId: shopItemId} as const
    void postApiItemContentUpCreate(visit, {quiet: true}).catch(() => {})
  }, [user.id, shopItemId])

  return {item, error, unanswered, isBusy: busy > 0, retry, actions}
}
