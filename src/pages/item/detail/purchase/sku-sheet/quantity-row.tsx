/*
 * Lets the buyer set the quantity within the range that was worked out for the SKU, and tells the
 * limit of a promotion. The row keeps no quantity of its own: the value comes from the caller, and
 * changes go back through onChange.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {themes} from '@/constants/themes'
import {HeldView} from '@/kit/sending'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {QuantityRange} from '../../data/quantity'
import {styles} from './style'

// The button's padding ends at the sheet's edge, because the browser would scroll sideways to anything beyond.
const stepperStyles = {addButton: {paddingRight: themes.$pageMargin, marginRight: -themes.$pageMargin}}

interface Props {
  range: QuantityRange
  quantity: number
  onChange: (quantity: number) => void
  style: StyleProp<ViewStyle>
}

export function QuantityRow({range, quantity, onChange, style}: Props) {
  const {step, min, max, unit, isInPromotion} = range
  // The check for nothing left has to come first, or goods sold by weight would show a limit of 0
  // with their unit.
  const getLimit = () => {
    if (max <= 0) return t('trade.itemDetail.quantity.limit.over')
    if (unit !== undefined) return `${t('trade.itemDetail.quantity.limit.tip.label')}${max}${unit}`
    return t('trade.itemDetail.quantity.limit.tip', {promotionLimit: max})
  }
  // If min equals max there is nothing to choose. With 3 left and a usual minimum of 5, both are 3
  // and the stepper is locked.
  return (
    <HeldView style={[styles.quantity, style]}>
      <Text style={styles.quantityName}>{t('trade.itemDetail.quantity33')}</Text>
      <View style={styles.stepper}>
        <QuantityStepper
          size="middle"
          step={step}
          min={min}
          max={max}
          disabled={min === max}
          value={quantity}
          onChange={onChange}
          style={styles.count}
          styles={stepperStyles}
          behindUnit={unit}
        />
        {isInPromotion && max < Infinity && <Text style={styles.limit}>{getLimit()}</Text>}
      </View>
    </HeldView>
  )
}
