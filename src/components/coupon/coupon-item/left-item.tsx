/*
 * Shows a coupon's value with its condition below, on a light or dark ground. `worthOf` decides
 * between a percentage with a small label and an amount, which is written as a currency sign and a
 * bare number. A value of 0 and an empty condition leave out their lines.
 */
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {conditionTextOf, worthOf} from '@/components/coupon/worth'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {CURRENCY, formatPriceNumber} from '@/utils/price'
import {styles} from './style'

interface Props {
  data: MemberCoupon
  /** For a dark ground. */
  isWhite?: boolean
  /** Off, it doesn't say what must be bought. */
  showCouponAnalytics?: boolean
  /**
   * Size of the currency sign. A percentage has none, and its label has a fixed size.
   */
  symbolFontSize?: number
  discountFont?: number
}

/** What a coupon is worth, and from when on. */
export function LeftItem({data, isWhite, showCouponAnalytics = true, symbolFontSize = 16, discountFont = 32}: Props) {
  // The number is formatted without its prefix, because the sign before it is a `Text` of its own.
  // Nested in the large one, that sign changes the size and inherits colour and weight.
  const {value, isPercentage} = worthOf(data)
  // Becomes `false` when switched off, which the check below treats like an empty text.
  const condition = showCouponAnalytics && conditionTextOf(data)
  // A quarter more than the font size, rounded up: 32 gives 40, and 30 gives 38.
  const lineHeight = Math.ceil(discountFont * 1.25)
  return (
    <View>
      {!!Number(value) && (
        <Text numberOfLines={1} style={[styles.value, {fontSize: discountFont, lineHeight}, isWhite && styles.white]}>
          {isPercentage ? (
            <>
              {value}
              <Text style={styles.tenths}>{t('common.couponItem.off')}</Text>
            </>
          ) : (
            <>
              <Text style={{fontSize: symbolFontSize}}>{CURRENCY}</Text>
              {formatPriceNumber({price: value, isPrefix: false, isSimple: true, needComma: false})}
            </>
          )}
        </Text>
      )}
      {!!condition && (
        <Text numberOfLines={2} style={[styles.condition, isWhite && styles.white]}>
          {condition}
        </Text>
      )}
    </View>
  )
}
