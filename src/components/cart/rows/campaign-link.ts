/*
 * Decides where the link on a campaign's row leads and carries out the press. `campaignLinkOf`
 * only picks a label and a direction from the campaign's data. The caller then either runs
 * `openRewards`, which just navigates, or the function from `useGatherOrder`, which first updates
 * the cart's lines and then navigates with the campaign's data as search parameters.
 */
import {postApiTradeCartUpdateCampaign} from '@/api/trade/cart'
import type {CartCampaign, GiftLineInfo} from '@/api/trade/cart-campaigns'
import {useCartActions} from '@/components/cart/context'
import type {GatherCampaign} from '@/components/search/context'
import {ACTIVITY_KEY_TYPE, ACTIVITY_STYLE_MAP, GIFT_SEND_TYPE} from '@/constants/campaign'
import {followCartChange} from '@/hooks/pending-changes'
import {useSendOnce} from '@/hooks/use-send-once'
import type {MessageId} from '@/locales/zh-cn'
import {createStillWanted, NavigationService} from '@/services/navigation'
import {asChosenCampaign} from '@/utils/campaign'

/**
 * A key without an entry here never leads to rewards, even if its threshold is met.
 */
const rewards: Partial<Record<string, MessageId>> = {
  [ACTIVITY_KEY_TYPE.freeGift]: 'trade.cart.table.activityFreeGiftBtn',
  [ACTIVITY_KEY_TYPE.exchange]: 'trade.cart.table.activityExchangeBtn',
}

/**
 * A campaign's link leads to its gifts or exchange goods if the buyer can pick some, or else to more goods that count
 * for the campaign.
 */
export function campaignLinkOf({satisfied, giftSendType, display}: CartCampaign): {
  label: MessageId
  toRewards: boolean
} {
  const isAutomatic = giftSendType === GIFT_SEND_TYPE.systemChoose
  const reward = satisfied && !isAutomatic && rewards[display?.key ?? '']
  if (reward) return {label: reward, toRewards: true}
  const {needFee, needQuantity} = display?.details ?? {}
  // Gifts that are sent automatically need nothing more once the threshold is met. Other campaigns
  // may have a further one: satisfied with `needFee` 50 still gives the add-on label, while
  // satisfied with neither figure gives the view label.
  const isComplete = satisfied && (isAutomatic || !(needFee || needQuantity))
  const label = isComplete ? 'trade.cart.table.activityViewBtn' : 'trade.cart.table.activityAddonBtn'
  return {label, toRewards: false}
}

/** Opens the search for goods that count for a campaign. It also makes the cart's lines count for that campaign. */
export function useGatherOrder({id, lines, groupType, ...campaign}: CartCampaign) {
  const {isInTab, businessType} = useCartActions()

  return useSendOnce(async () => {
    // Created before the request, so that the check after it covers the time spent waiting.
    const isStillShown = createStillWanted()
    const cartLines = lines?.map((lineId) => ({id: lineId, ...asChosenCampaign({id, groupType})}))
    if (cartLines?.length) {
      // The search opens only after this has ended, and a rejection here skips the navigation. The
      // answer itself isn't used.
      await followCartChange(postApiTradeCartUpdateCampaign({needRefreshCart: false, cartLines}))
    }
    if (!(await isStillShown())) return
    const order: GatherCampaign = {
      campaignId: id,
      campaignGroupType: groupType,
      playDescription: campaign.playDescription,
      playTags: campaign.playTags,
      businessType,
      activityType: ACTIVITY_STYLE_MAP.GATHER_ORDER,
      prevScreen: isInTab ? 'TabCart' : 'Cart',
    }
    NavigationService.navigate('GetherOrder', {campaignId: id, campaignGroupType: groupType, optionalParams: order})
  })
}

export const openRewards = (campaign: CartCampaign, giftLines?: GiftLineInfo[] | null, shopId?: number) =>
  NavigationService.navigate('PromotionList', {
    campaignId: campaign.id,
    shopId,
    campaign,
    giftLineInfoList: giftLines ?? [],
  })
