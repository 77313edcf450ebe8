import {useState} from 'react'
import type {ShopSku} from '@/api/item/product'
import {isOnSale} from '@/utils/sku'
import {useItemDetail} from '../../data/context'

interface Choice {
  /** Undefined while an attribute has no value, and for a SKU that isn't sold. */
  sku: ShopSku | undefined
  isLoading: boolean
}

/**
 * The SKU that the buyer has chosen. Nothing is sold until the page has loaded it (`isShown`), so that nobody buys another
 * one. Until then it is `awaited`.
 */
export function useChosenSku() {
  const {dynamicData, reload, loadChosen} = useItemDetail()
  const [choice, setChoice] = useState<Choice>()
  const shownId = dynamicData.sku?.id
  const id = choice ? choice.sku?.id : shownId
  const isShown = !!id && id === shownId

  async function choose(found: ShopSku | undefined) {
    const sku = found && isOnSale(found) ? found : undefined
    setChoice({sku, isLoading: true})
    if (!sku) return
    await reload({skuId: sku.id})
    setChoice((now) => (now?.sku === sku ? {sku, isLoading: false} : now))
  }

  const awaited = isShown ? undefined : choice?.sku
  return {
    // The page may still be loading the SKU chosen in an earlier sheet. Once the buyer chooses here, only this choice
    // counts.
    start: choice ? undefined : dynamicData.sku,
    choose,
    id,
    isShown,
    awaited,
    hasFailed: !!awaited && !choice?.isLoading,
    /** If this answers false, people have read why. */
    load: () => (isShown ? loadChosen() : reload({skuId: id})),
  }
}
