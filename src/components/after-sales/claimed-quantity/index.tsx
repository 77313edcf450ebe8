import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {QuantityStepper} from '@/components/common/quantity-stepper'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {add, subtract} from '@/utils/arithmetic'
import {createStyle} from '@/utils/style'

interface Props extends Pick<ComponentProps<typeof QuantityStepper>, 'aria-label' | 'min' | 'disabled'> {
  label?: string
  value: number
  most: number
  isWeighed: boolean
  /** The unit of goods that are sold by weight. */
  unit?: string
  /** Without it the quantity can't be changed. */
  onChange: ((quantity: number) => void) | undefined
}

/** How much of an order's line is refunded, returned or exchanged. With 0 the line is left out. */
export function ClaimedQuantity({label, most, isWeighed, unit = '', onChange, ...props}: Props) {
  const {value} = props
  return (
    <View style={styles.row}>
      {!!label && <Text style={styles.label}>{label}</Text>}
      <Text style={styles.most}>
        {t('trade.asApply.availableApplyQuantity', {
          availableApplyQuantity: unit ? `${most}${unit}` : t('trade.asApply.pieces', {quantity: most}),
        })}
      </Text>
      {onChange && (
        <QuantityStepper
          {...props}
          max={most}
          needIntegerMultiplier={!isWeighed}
          {...(isWeighed && {
            behindUnit: unit,
            // The last step is shorter than the others: 0.5 kg are left out, and taken back, with one press.
            addValue: (quantity: number) => Math.min(add(quantity, 1), most),
            subValue: (quantity: number) => Math.max(subtract(quantity, 1), 0),
          })}
          onChange={(quantity) => quantity !== value && onChange(quantity)}
        />
      )}
    </View>
  )
}

const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8},
  label: {flexGrow: 1, flexShrink: 0, fontSize: 14, lineHeight: 20, color: '$colorText'},
  most: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', textAlign: 'right'},
})
