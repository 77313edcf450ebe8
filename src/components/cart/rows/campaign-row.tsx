/*
 * Draws one campaign in the cart as an optional tag, its text and an ending. The ending is a note
 * if the coupons have run out, or else a link. `CampaignRow` settles what is visible and passes
 * the remaining props on to `CampaignLink`, which holds the hook for the press, so rows without a
 * link never set it up.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {CartCampaign, GiftLineInfo} from '@/api/trade/cart-campaigns'
import {CampaignTag} from '@/components/cart/campaign-tag'
import {Touchable} from '@/components/common/touchable'
import {BENEFIT_GROUP_TYPE} from '@/constants/campaign'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {campaignLinkOf, openRewards, useGatherOrder} from './campaign-link'
import {campaignText} from './campaign-text'
import {styles} from './style'

interface Props {
  campaign: CartCampaign
  /** How many of the campaign's gifts or exchange goods are in the cart. */
  selectedQuantity?: number
  /**
   * Null and a missing list both reach the rewards screen as an empty list.
   */
  giftLines?: GiftLineInfo[] | null
  shopId?: number
  noBottomBorder?: boolean
}

export const CampaignRow = memo(function CampaignRow({campaign, selectedQuantity, ...props}: Props) {
  if (campaign.playType === 'MEMBERBENEFITS') return null // The goods' price shows that members pay less.
  // `noBottomBorder` matters only for platform campaigns, because the others take the `ofShop`
  // style whatever it says.
  const isOfPlatform = campaign.groupType === BENEFIT_GROUP_TYPE.platform
  // Only an explicit `false` counts. If the field is missing, the row keeps its link.
  const hasNoCoupons = campaign.playType === 'FULL_REBATE' && campaign.couponIsEnough === false
  return (
    <View style={[styles.campaign, isOfPlatform ? !props.noBottomBorder && styles.ruled : styles.ofShop]}>
      {!!campaign.playTags && (
        <View style={styles.tag}>
          <CampaignTag>{campaign.playTags}</CampaignTag>
        </View>
      )}
      <Text style={styles.campaignText}>{campaignText(campaign, selectedQuantity)}</Text>
      {hasNoCoupons ? (
        <Text style={styles.noCoupons}>{t('trade.cart.table.noCouponsLeft')}</Text>
      ) : (
        <CampaignLink campaign={campaign} {...props} />
      )}
    </View>
  )
})

function CampaignLink({campaign, giftLines, shopId}: Omit<Props, 'selectedQuantity'>) {
  // Hooks can't depend on a condition, so this runs for reward links too, and the press decides
  // whether `gather` is used.
  const [gather, isBusy] = useGatherOrder(campaign)
  const {label, toRewards} = campaignLinkOf(campaign)
  return (
    <Touchable
      aria-busy={isBusy}
      style={styles.link}
      onPress={() => (toRewards ? openRewards(campaign, giftLines, shopId) : gather())}
    >
      <Text style={styles.wayText}>{t(label)}</Text>
      <KitIcon name="right" size={12} color={themes.$primaryDeep} />
    </Touchable>
  )
}
