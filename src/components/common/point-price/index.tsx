/*
 * Draws a price in points, in money or in both, on one baseline. The type decides which parts
 * appear, and `size` sets the font size of the units, from which the other sizes are derived.
 */
import {memo} from 'react'
import {View} from 'react-native'
import type {ColorValue} from 'react-native'
import {Money} from '@/components/common/money'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  /** "POINT_CASH" takes points and money, "POINT_TURN_CASH" money alone, anything else points alone. */
  pointPriceType?: string | null
  /**
   * A missing number shows as "-", while 0 shows as 0.
   */
  pointPrc?: number | null
  /** In yuan. */
  cashPrc?: number | null
  size?: 'xs' | 'sm' | 'md'
  /**
   * Colours the amounts only. The units and the plus sign stay grey.
   */
  color?: ColorValue
  /** Draws the amounts as small as their units. */
  sameSize?: boolean
}

const SIZES = {xs: 10, sm: 12, md: 16}

export const PointPrice = memo(function PointPrice({pointPriceType, pointPrc, cashPrc, size = 'md', ...props}: Props) {
  const unitSize = SIZES[size]
  // For "md" the unit is 16 and the amount 22, which gives a line height of 28 (27.5 rounded up)
  // and a `sideSize` of 19. With `sameSize` all three font sizes are 16.
  const amountSize = props.sameSize ? unitSize : unitSize + 6
  const lineHeight = Math.ceil(amountSize * 1.25)
  // A missing or unknown type counts as points alone, so its `cashPrc` is ignored. For the other
  // types, a `cashPrc` of 0 or null hides the money together with its plus sign.
  const isPlain = pointPriceType !== 'POINT_CASH' && pointPriceType !== 'POINT_TURN_CASH'

  const unit = (text: string) => <Text style={[styles.unit, {fontSize: unitSize, lineHeight}]}>{text}</Text>
  return (
    <View style={styles.row}>
      {pointPriceType !== 'POINT_TURN_CASH' && (
        <>
          <Text style={[styles.amount, {fontSize: amountSize, lineHeight}, props.color ? {color: props.color} : null]}>
            {pointPrc ?? '-'}
          </Text>
          {unit(t('common.product.points'))}
        </>
      )}
      {!isPlain && !!cashPrc && (
        <>
          {pointPriceType === 'POINT_CASH' && unit('+')}
          <Money amount={cashPrc} size={amountSize} sideSize={(amountSize + unitSize) / 2} color={props.color} />
        </>
      )}
    </View>
  )
})
