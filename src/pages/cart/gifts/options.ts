import {postApiItemShopSkuEffectScope} from '@/api/item/product'
import type {CampaignSkuOption, CampaignSkuQuery} from '@/api/item/product'
import type {CampaignFigures, GiftLineInfo} from '@/api/trade/cart-campaigns'

interface Choice {
  isChecked: boolean
  selectedQuantity: number
}

export type Option = CampaignSkuOption & Choice

/** What the buyer has changed, by the option's id. */
export type Changes = Record<number, Partial<Choice>>

export const getOffers = async (query: CampaignSkuQuery) =>
  (await postApiItemShopSkuEffectScope(query))?.shopSkuRenderExtList ?? []

/** What is in the cart already begins ticked. */
export const optionsOf = (offers: CampaignSkuOption[], taken: GiftLineInfo[], changes: Changes) =>
  offers.map((offer): Option => {
    const line = taken.find(({skuId}) => skuId === offer.skuId)
    return {...offer, isChecked: !!line, selectedQuantity: line?.selectedQuantity ?? 1, ...changes[offer.id]}
  })

/** How many pieces of it the buyer may take: with none, it can't be ticked. */
export const availableOf = ({restQuantity, limitQty}: CampaignSkuOption) => Math.min(restQuantity ?? 0, limitQty ?? 0)

/** Also what the campaign no longer allows: the backend says so when the buyer confirms. */
export const isChosen = ({isChecked, restQuantity}: Option) => isChecked && (restQuantity ?? 0) > 0

/** How many pieces the campaign gives in all. */
export function limitOf(figures: CampaignFigures | null | undefined) {
  const limit = parseFloat(String(figures?.discount))
  return Number.isNaN(limit) ? Infinity : limit
}
