import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {DeliveryLabel} from '@/components/common/delivery-label'
import {ShopTags} from '@/components/common/shop-tags'
import {getMedicineTypeTag} from '@/utils/medicine'
import {getDistributeLabel} from '@/utils/product'
import {styles} from './style'

interface Props {
  item: FrontItem
  /** Without the tags of its campaigns. */
  hidesCampaigns?: boolean
  style?: StyleProp<ViewStyle>
}

const deliveryOf = ({distributeMode, shipType, shopType}: FrontItem) =>
  getDistributeLabel(distributeMode?.length ? distributeMode : (shipType ?? []), shopType)

/** How soon a product comes, what kind of medicine it is, and its campaigns: one line, as far as there is room. */
export const TagRow = ({item, hidesCampaigns, style}: Props) => (
  <View style={[styles.tags, style]}>
    <DeliveryLabel distributeLabel={deliveryOf(item)} />
    <ShopTags
      noWrap
      medicine={item}
      shop={{tradeType: item.commerceType}}
      promotionList={hidesCampaigns ? null : item.campaigns}
      tagStyle={styles.tag}
    />
  </View>
)

export const hasTags = (item: FrontItem) => !!deliveryOf(item) || getMedicineTypeTag(item).length > 0
