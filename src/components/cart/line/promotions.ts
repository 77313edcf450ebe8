/*
 * Prepares the promotions of a cart line for the sheet and turns the buyer's choice back into
 * request data. `getPromotionInfo` splits the campaigns by level and finds what is chosen now;
 * `toCampaignChoice` takes one choice per level and leaves out a level that has none.
 */
import type {CartLine} from '@/api/trade/cart'
import type {CampaignChoice, OptionalCampaign} from '@/api/trade/cart-campaigns'
import {CART_PROMOTION_LEVEL} from '@/constants/cart'

/**
 * The key `noUse` tells this entry from a campaign, and its id of -1 lets lists and radio buttons
 * treat both alike.
 */
const NO_PROMOTION = {id: -1, noUse: true} as const

export type Promotion = OptionalCampaign | typeof NO_PROMOTION

export interface LinePromotionInfo {
  /** The shop's campaigns, with "no promotion" at the end. The list is empty if there are no campaigns. */
  shopPromotionList: Promotion[]
  platformPromotionList: Promotion[]
  selectedShopPromo: Promotion | undefined
  selectedPlatformPromo: Promotion | undefined
}

export function getPromotionInfo(line: CartLine): LinePromotionInfo {
  const all = line.optionalCampaignList ?? []
  const withNone = (level: string) => {
    const own = all.filter(({groupType}) => groupType === level)
    return own.length ? [...own, NO_PROMOTION] : []
  }
  const shopPromotionList = withNone(CART_PROMOTION_LEVEL.shop)
  const platformPromotionList = withNone(CART_PROMOTION_LEVEL.platform)
  // A chosen campaign that is no longer offered gives `undefined`, and the sheet then starts
  // without a choice.
  const byId = (chosenId?: number | null) => (chosenId ? all.find(({id}) => id === chosenId) : undefined)
  // "No promotion" wins over a matched campaign, and that one over the selected id. It counts only
  // where the list offers it.
  return {
    shopPromotionList,
    platformPromotionList,
    selectedShopPromo:
      line.noUseShopCampaign && shopPromotionList.length
        ? NO_PROMOTION
        : (line.matchShopCampaign ?? byId(line.selectShopCampaign)),
    selectedPlatformPromo:
      line.noUsePlatformCampaign && platformPromotionList.length
        ? NO_PROMOTION
        : (line.matchPlatformCampaign ?? byId(line.selectPlatformCampaign)),
  }
}

/** The backend keeps its choice for a level that is left out. */
export const toCampaignChoice = (id: number, shop?: Promotion, platform?: Promotion): CampaignChoice => ({
  id,
  ...(shop && ('noUse' in shop ? {noUseShopCampaign: true, selectShopCampaign: null} : {selectShopCampaign: shop.id})),
  ...(platform &&
    ('noUse' in platform
      ? {noUsePlatformCampaign: true, selectPlatformCampaign: null}
      : {selectPlatformCampaign: platform.id})),
})

export const isForMembers = (promotion?: Promotion) =>
  !!promotion && 'playType' in promotion && promotion.playType === 'MEMBERBENEFITS'
