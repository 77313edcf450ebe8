/*
 * Shows the chips in each size and state, with icons and with a text too long for its row. Two
 * helpers build the demos: one draws a list of chips on a grey ground, the other feeds it the
 * three sizes with shared props.
 */
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Chips} from '.'

const ground = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 8} as const

const each = (...all: ComponentProps<typeof Chips>[]) =>
  function ChipsDemo() {
    return (
      <View style={{...ground, backgroundColor: '#F7F7F7'}}>
        {all.map((props, index) => (
          <Chips key={index} {...props} />
        ))}
      </View>
    )
  }

/**
 * The shared props are spread last, so they would replace a size or text set here.
 */
const sizes = (props: ComponentProps<typeof Chips>) =>
  each(
    {size: 'large', children: '24小时营业', ...props},
    {size: 'medium', children: '支持医保', ...props},
    {size: 'small', children: '送药上门', ...props},
  )

const picture = {
  uri: "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 2 2'%3E%3Ccircle cx='1' cy='1' r='1' fill='%23FEAB00'/%3E%3C/svg%3E",
}

export default {
  未选: sizes({}),
  已选: sizes({selected: true}),
  不可选: sizes({disabled: true}),
  带图标: each({icon: 'close', children: '布洛芬'}, {icon: picture, size: 'large', children: '会员价'}),
  很长的文字: each({size: 'large', selected: true, children: '国家医保目录乙类药品，限二级以上医疗机构，凭处方购买'}),
} satisfies Demos
