/*
 * Draws one promotion as its tag, its text from benefitText and, at the end, either a warning or
 * whatever the caller passes as children.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {MatchedBenefit} from '@/api/trade/checkout'
import {CampaignTag} from '@/components/cart/campaign-tag'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {benefitText} from './promotions'
import {styles} from './style'

interface Props {
  benefit: MatchedBenefit
  /** How many gifts or exchange goods of this promotion are in the order. */
  selected?: number
  numberOfLines?: number
  children?: ReactNode
}

export function BenefitRow({benefit, selected, numberOfLines = 3, children}: Props) {
  // Only an explicit false counts as out of coupons. With null or undefined the children stay, and
  // so they do for every other play type, even with couponIsEnough false.
  const hasNoCoupons = benefit.playType === 'FULL_REBATE' && benefit.couponIsEnough === false
  return (
    <View style={styles.benefit}>
      {!!benefit.playTags && (
        <View style={styles.benefitTag}>
          <CampaignTag>{benefit.playTags}</CampaignTag>
        </View>
      )}
      <Text numberOfLines={numberOfLines} style={styles.benefitText}>
        {benefitText(benefit, selected)}
      </Text>
      {hasNoCoupons ? <Text style={styles.warning}>{t('trade.cart.table.noCouponsLeft')}</Text> : children}
    </View>
  )
}
