/*
 * Shows an item's delivery label and its other tags in one row, and answers beforehand whether
 * there is something to show. Both go through `deliveryOf`, so the row and the answer agree about
 * the delivery.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {DeliveryLabel} from '@/components/common/delivery-label'
import {NameTags} from '@/components/common/name-tags'
import {isInPresale} from '@/components/common/promotion-tag/campaign'
import {getMedicineLabels} from '@/utils/medicine'
import {getBestDelivery, isDelivered} from '@/utils/product'
import {styles} from './style'

interface Props {
  item: FrontItem
  hidesCampaigns?: boolean
  style?: StyleProp<ViewStyle>
}

/** A presale is sent within days or weeks, whatever else its shop promises. */
function deliveryOf(item: FrontItem) {
  // An empty `distributeMode` counts as a missing one, so `shipType` decides in its place.
  const {businessType, distributeMode, shipType, shopType} = item
  if (!isDelivered(businessType) || isInPresale(item)) return ''
  return getBestDelivery(distributeMode?.length ? distributeMode : (shipType ?? []), shopType)
}

export const TagRow = ({item, hidesCampaigns, style}: Props) => (
  <View style={[styles.tags, style]}>
    <DeliveryLabel delivery={deliveryOf(item)} />
    <NameTags
      noWrap
      medicine={item}
      shop={{tradeType: item.commerceType}}
      promotionList={hidesCampaigns ? null : item.campaigns}
      tagStyle={styles.tag}
    />
  </View>
)

/**
 * Campaigns don't count here, so an item that has nothing else gives false.
 */
export const hasTags = (item: FrontItem) => !!deliveryOf(item) || getMedicineLabels(item).length > 0
