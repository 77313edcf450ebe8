/*
 * Each entry keeps its own quantity and prints it beside the stepper, so the reported number can
 * be compared with the text in the field.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {QuantityStepper} from '.'

/**
 * `min={1}` stands before the spread, so an entry can replace it. `value` and `onChange` stand
 * after it and stay tied to the state.
 */
const demo = (start: number, props: ComponentProps<typeof QuantityStepper>) =>
  function Demo() {
    const [quantity, setQuantity] = useState(start)
    return (
      <View style={{flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 24}}>
        <QuantityStepper min={1} {...props} value={quantity} onChange={setQuantity} />
        <Text>购买 {quantity}</Text>
      </View>
    )
  }

export default {
  一般: demo(1, {}),
  三的倍数: demo(6, {step: 3, min: 3, max: 20, size: 'middle'}),
  按重量: demo(1.5, {step: 0.5, min: 0.5, behindUnit: 'kg'}),
  任意重量: demo(1.25, {needIntegerMultiplier: false, min: 0.1, behindUnit: 'kg'}),
  很大的数量: demo(12345, {max: 99999}),
  不可改: demo(2, {disabled: true}),
} satisfies Demos
