/*
 * Shows the flex box with its children packed, spread out, in a column, sharing the space, and as
 * a button. `demo` puts the same three boxes under different props, so the states differ only in
 * layout.
 */
import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {Flex} from '.'

const box = {width: 48, height: 32, backgroundColor: '#D8F3F0'}

const demo = (props: ComponentProps<typeof Flex>) => () => (
  <Flex {...props}>
    <View style={box} />
    <View style={box} />
    <View style={box} />
  </Flex>
)

export default {
  靠前: demo({style: {gap: 4}}),
  两端: demo({justify: 'between'}),
  环绕: demo({justify: 'around'}),
  一列: demo({direction: 'column', align: 'end', style: {gap: 4}}),
  // The first item has no `flex` and counts as 1, so the shares are 1 to 2.
  按份分配: () => (
    <Flex>
      <Flex.Item style={box} />
      <Flex.Item flex={2} style={{...box, backgroundColor: '#FFE7C8'}} />
    </Flex>
  ),
  // `onPress` is what turns this row into a button.
  可以按: () => (
    <Flex justify="between" style={{padding: 12, backgroundColor: '#fff'}} onPress={() => Toast.info('已按下')}>
      <Text>收货地址</Text>
      <Text>北京市</Text>
    </Flex>
  ),
} satisfies Demos
