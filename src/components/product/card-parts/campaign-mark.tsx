import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {PromotionTag} from '@/components/common/promotion-tag'
import {styles} from './style'

/** The band of a running campaign across the foot of a picture, whatever its size. */
export const CampaignMark = ({item, style}: {item: FrontItem; style?: StyleProp<ViewStyle>}) => (
  <PromotionTag item={item} wrapStyle={[styles.campaign, style]} textStyle={styles.campaignText} />
)
