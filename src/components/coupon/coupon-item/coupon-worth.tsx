/*
 * Shows the value of a coupon in large figures, with its condition below. `worthOf` tells which
 * kind of value it is: a percentage is followed by a small label, while an amount of money goes
 * through `Money`. Either line is left out if it has nothing to show.
 */
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {Money} from '@/components/common/money'
import {conditionTextOf, worthOf} from '@/components/coupon/worth'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  data: MemberCoupon
  /** The condition is a text such as "满99元可用". */
  showCondition?: boolean
  /**
   * Applies to amounts of money, not to percentages.
   */
  symbolFontSize?: number
  discountFont?: number
}

export function CouponWorth({data, showCondition = true, symbolFontSize = 16, discountFont = 32}: Props) {
  // A value that is 0, empty or no number hides the line. `!!` matters there: a bare 0 would be
  // rendered as text outside of a `Text`, which React Native rejects.
  const {value, isPercentage} = worthOf(data)
  const condition = showCondition && conditionTextOf(data)
  // Grows with the font and is rounded up to whole units: 32 gives 40, and 18 gives 23 instead of
  // 22.5.
  const lineHeight = Math.ceil(discountFont * 1.25)
  return (
    <View>
      {!!Number(value) && (
        <Text numberOfLines={1} style={[styles.value, {fontSize: discountFont, lineHeight}]}>
          {isPercentage ? (
            <>
              {value}
              <Text style={styles.tenths}>{t('common.couponItem.off')}</Text>
            </>
          ) : (
            <Money isShort amount={value} size={discountFont} sideSize={symbolFontSize} color={themes.$colorTextRed} />
          )}
        </Text>
      )}
      {!!condition && (
        <Text numberOfLines={2} style={styles.condition}>
          {condition}
        </Text>
      )}
    </View>
  )
}
