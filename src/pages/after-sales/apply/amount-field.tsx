import {useRef} from 'react'
import {Pressable, View} from 'react-native'
import type {TextInputInstance} from 'react-native'
import {Text, TextInput} from '@/kit/text'
import {withPoint} from '@/kit/text/with-point'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {CURRENCY, formatPrice} from '@/utils/price'
import {faultOf} from './request'
import {DIGIT_WIDTH, styles} from './style'

interface Props {
  amount: string
  most: number
  onChange: (amount: string) => void
}

const PLACEHOLDER = '0.00'

export function AmountField({amount, most, onChange}: Props) {
  const field = useRef<TextInputInstance>(null)
  function change(typed: string) {
    const text = withPoint(typed)
    const fault = faultOf(text, most)
    if (fault) Toast.info(t(fault))
    else onChange(text)
  }
  return (
    <View>
      <Pressable accessible={false} tabIndex={-1} style={styles.amountRow} onPress={() => field.current?.focus()}>
        <Text style={styles.label}>{t('trade.asApply.refundAmount')}</Text>
        <Text style={styles.amount}>{CURRENCY}</Text>
        <TextInput
          ref={field}
          aria-label={t('trade.asApply.refundAmount')}
          keyboardType="decimal-pad"
          selectTextOnFocus
          placeholder={PLACEHOLDER}
          value={amount}
          onChangeText={change}
          // A text field doesn't grow with its text by itself.
          style={[styles.amount, styles.field, {width: (amount || PLACEHOLDER).length * DIGIT_WIDTH}]}
        />
      </Pressable>
      <Text style={styles.note}>{t('trade.asApply.maxReturnTip', {maxPrice: formatPrice({price: most})})}</Text>
    </View>
  )
}
