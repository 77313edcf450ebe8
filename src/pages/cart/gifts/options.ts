import {postApiItemShopSkuEffectScope} from '@/api/item/product'
import type {CampaignSkuOption, CampaignSkuQuery} from '@/api/item/product'
import type {CampaignFigures, GiftLineInfo} from '@/api/trade/cart-campaigns'

interface Choice {
  isChecked: boolean
  selectedQuantity: number
}

export type Option = CampaignSkuOption & Choice

export type Changes = Record<number, Partial<Choice>>

export const getOffers = async (query: CampaignSkuQuery) =>
  (await postApiItemShopSkuEffectScope(query))?.shopSkuRenderExtList ?? []

/** Options that are in the cart already start ticked. */
export const optionsOf = (offers: CampaignSkuOption[], taken: GiftLineInfo[], changes: Changes) =>
  offers.map((offer): Option => {
    const line = taken.find(({skuId}) => skuId === offer.skuId)
    return {...offer, isChecked: !!line, selectedQuantity: line?.selectedQuantity ?? 1, ...changes[offer.id]}
  })

/** How many pieces the buyer may take. An option with none can't be ticked. */
export const availableOf = ({restQuantity, limitQty}: CampaignSkuOption) =>
  Math.min(restQuantity ?? Infinity, limitQty ?? Infinity)

/** Includes options that the campaign no longer allows. The backend refuses these when the buyer confirms. */
export const isChosen = ({isChecked, restQuantity}: Option) => isChecked && (restQuantity ?? 1) > 0

export function limitOf(figures: CampaignFigures | null | undefined) {
  const limit = parseFloat(String(figures?.discount))
  return Number.isNaN(limit) ? Infinity : limit
}
