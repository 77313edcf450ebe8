import {useEffect, useEffectEvent, useState} from 'react'
import type {ShopSku} from '@/api/item/product'
import {isOnSale} from '@/utils/sku'
import {useItemDetail} from '../../data/context'

const MOST_REQUESTS = 2

interface ChosenSku {
  /** Undefined while an attribute has no value, and for a SKU that isn't sold. */
  id: number | undefined
  requests: number
}

/**
 * The SKU that the buyer has chosen. `isForSale` is false until the page has loaded it, so that nobody buys another SKU
 * than the chosen one.
 */
export function useChosenSku() {
  const {dynamicData, reload} = useItemDetail()
  const shownId = dynamicData.sku?.id
  const [chosen, setChosen] = useState<ChosenSku>()
  const isForSale = !!shownId && (!chosen || chosen.id === shownId)

  // A request can fail, or be overtaken by another one of the page. Then it is sent once more.
  const follow = useEffectEvent((isStillChosen: () => boolean) => {
    const {id, requests = 0} = chosen ?? {}
    if (!id || requests === MOST_REQUESTS || (requests > 0 && isForSale)) return
    void reload({skuId: id}).then(() => isStillChosen() && setChosen({id, requests: requests + 1}))
  })
  useEffect(() => {
    let isCurrent = true
    follow(() => isCurrent)
    return () => {
      isCurrent = false
    }
  }, [chosen])

  const choose = (sku: ShopSku | undefined) => setChosen({id: sku && isOnSale(sku) ? sku.id : undefined, requests: 0})
  // The page may still be loading the SKU chosen in an earlier sheet. Once the buyer chooses here, only this choice
  // counts.
  const start = chosen ? undefined : dynamicData.sku
  return {start, isForSale, choose}
}
