/*
 * Draws one coupon of the reward as a paper ticket, with its worth to the left of the tear and its
 * name and condition to the right.
 */
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {CouponWorth} from '@/components/coupon/coupon-item/coupon-worth'
import {Text} from '@/kit/text'
import {styles} from './award-style'

/**
 * The worth leaves the condition out, as `couponContent` stands beside it. The texts keep to one
 * line because the ticket's height is fixed.
 */
export const Ticket = ({data}: {data: MemberCoupon}) => (
  <View style={styles.ticket}>
    <View style={styles.worth}>
      <CouponWorth data={data} showCondition={false} symbolFontSize={14} discountFont={20} />
    </View>
    <View style={styles.tear}>
      <View style={[styles.notch, styles.upperNotch]} />
      <View style={styles.dashes} />
      <View style={[styles.notch, styles.lowerNotch]} />
    </View>
    <View style={styles.facts}>
      <Text numberOfLines={1} style={styles.name}>
        {data.coupon?.couponName}
      </Text>
      <Text numberOfLines={1} style={styles.condition}>
        {data.coupon?.couponContent}
      </Text>
    </View>
  </View>
)
