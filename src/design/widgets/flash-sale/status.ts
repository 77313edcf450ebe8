import type {CampaignGoods} from '@/api/item/product'
import type {FrontItem} from '@/api/item/search'
import {shownItems} from '@/components/product/item-list/shown-items'

/**
 * Turns a campaign's goods into items for the product cards. They can't be put into the cart, because they name no SKU.
 */
export const toCard = ({shopSkuTO: sku, promotionDiscountTO: discount, ...own}: CampaignGoods): FrontItem => ({
  ...own,
  id: sku.shopItemId,
  shopId: sku.shopId,
  itemName: sku.skuName,
  mainImage: sku.image,
  lowPrc: discount?.payAmount || sku.salePrc,
  highPrc: sku.originalPrc || sku.salePrc,
  inventory: sku.availabilityQty,
  availableQuantity: sku.availabilityQty,
})

interface Sale {
  status?: string | null
  cards: FrontItem[]
  hideSoldOut?: boolean
}

export const isWorthShowing = ({status, cards, hideSoldOut}: Sale) =>
  status !== 'ENDED' && shownItems(cards, {hideSoldOut}).length > 0
