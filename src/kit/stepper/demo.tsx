/*
 * Shows the stepper in both sizes with different counts, bounds and units, and once beside a
 * report of the value it passes on.
 */
import {useState} from 'react'
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {KitStepper} from '.'

const row = {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'} as const

const both = (props: ComponentProps<typeof KitStepper>) => () => (
  <View style={row}>
    <KitStepper {...props} />
    <KitStepper size="middle" {...props} />
  </View>
)

function Reporting() {
  // Typing a 2 reports the text '2', and leaving the field then reports the number 2.
  const [value, setValue] = useState<number | string>(1)
  return (
    <View style={row}>
      <KitStepper size="middle" min={1} value={value} onChange={setValue} />
      <Text>
        {typeof value === 'number' ? '数字' : '文字'} {value}
      </Text>
    </View>
  )
}

/**
 * The very large count needs its own `max`, or it would start at the default of 100.
 */
export default {
  一般: both({defaultValue: 12}),
  最少: both({defaultValue: 1, min: 1}),
  最多: both({defaultValue: 100}),
  不可改: both({defaultValue: 3, disabled: true}),
  按重量: both({defaultValue: 0.5, step: 0.1, behindUnit: 'kg'}),
  带单位: both({defaultValue: 2, frontUnit: '共', behindUnit: '盒'}),
  很大的数量: both({defaultValue: 12345.67, max: 99999}),
  报告的值: Reporting,
} satisfies Demos
