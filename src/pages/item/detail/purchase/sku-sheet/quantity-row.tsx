import {useState} from 'react'
import {View} from 'react-native'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {getPrecision} from '@/utils/number'
import type {QuantityRange} from './quantity'
import {styles} from './style'

/** What the buyer has set, within the range of this moment. Another minimum begins anew. */
export function useQuantity({min, max}: QuantityRange) {
  const [own, setOwn] = useState({quantity: min, min})
  const quantity = own.min === min ? Math.min(own.quantity, max) : min
  return [quantity, (next: number) => setOwn({quantity: getPrecision(next) || min, min})] as const
}

// As far as the sheet's edge: the browser scrolls sideways to whatever lies beyond.
const stepperStyles = {addButton: {paddingRight: themes.$pageMargin, marginRight: -themes.$pageMargin}}

interface Props {
  range: QuantityRange
  quantity: number
  onChange: (quantity: number) => void
  onFocus: () => void
  /** Gets what was typed, which the range may not allow. */
  onBlur: (typed: number) => void
}

export function QuantityRow({range, quantity, onChange, onFocus, onBlur}: Props) {
  const {step, min, max, unit, isInPromotion} = range
  const getLimit = () => {
    if (max <= 0) return t('trade.itemDetail.quantity.limit.over')
    if (unit !== undefined) return `${t('trade.itemDetail.quantity.limit.tip.label')}${max}${unit}`
    return t('trade.itemDetail.quantity.limit.tip', {promotionLimit: max})
  }
  const name = t('trade.itemDetail.quantity33')
  return (
    <View style={styles.quantity}>
      <Text style={styles.quantityName}>{name}</Text>
      <View style={styles.stepper}>
        <QuantityStepper
          aria-label={name}
          size="middle"
          step={step}
          min={min}
          max={max}
          disabled={min === max}
          value={quantity}
          onChange={onChange}
          onFocus={onFocus}
          onBlur={(_, typed) => onBlur(Number(typed))}
          style={styles.count}
          styles={stepperStyles}
          {...(unit && {behindUnit: unit})}
        />
        {isInPromotion && <Text style={styles.limit}>{getLimit()}</Text>}
      </View>
    </View>
  )
}
