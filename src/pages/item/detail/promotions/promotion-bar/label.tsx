/*
 * Draws a promotion's tag in colours that tell subsidies, the shop's own promotions and all others
 * apart.
 */
import {View} from 'react-native'
import {Text} from '@/kit/text'
import type {ItemPromotion} from '../../data/records'
import {isSubsidised} from '../../data/vocabulary'
import {styles} from './style'

function getLook(promotion: ItemPromotion) {
  // Has to come first: a subsidised promotion of the shop's own group would otherwise get the
  // shop's colours.
  if (isSubsidised(promotion)) return {box: styles.subsidy, text: styles.subsidyText}
  return promotion.group === 'SHOP'
    ? {box: styles.shop, text: styles.shopText}
    : {box: styles.mall, text: styles.mallText}
}

export function PromotionLabel({promotion}: {promotion: ItemPromotion}) {
  const look = getLook(promotion)
  return (
    <View style={[styles.label, look.box]}>
      <Text numberOfLines={1} style={[styles.labelText, look.text]}>
        {promotion.playTags || promotion.name}
      </Text>
    </View>
  )
}
