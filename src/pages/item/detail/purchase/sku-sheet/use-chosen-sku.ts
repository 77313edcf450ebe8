import {useEffect, useEffectEvent, useState} from 'react'
import type {ShopSku} from '@/api/item/product'
import {useItemDetail} from '../../data/context'

const MOST_REQUESTS = 2

/**
 * What the buyer has chosen, which the page then shows and sells. Until it does, `isForSale` is false: nobody gets another
 * SKU than the one that they see chosen.
 */
export function useChosenSku() {
  const {dynamicData, reload} = useItemDetail()
  const shownId = dynamicData.sku?.id
  const [chosen, setChosen] = useState({id: shownId, requests: MOST_REQUESTS})
  const isForSale = !!chosen.id && chosen.id === shownId

  // A request may fail, or be overtaken by another one of the page. Then it is sent once more.
  const follow = useEffectEvent((isStillChosen: () => boolean) => {
    const {id, requests} = chosen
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

  /** Nothing is chosen while a row is without a value. */
  const choose = (sku: ShopSku | undefined) =>
    setChosen({id: sku?.skuStatusDict === 'ENABLED' ? sku.id : undefined, requests: 0})
  return {isForSale, choose}
}
