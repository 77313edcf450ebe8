import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Flex} from '@/kit/flex'
import {Text} from '@/kit/text'
import {icons} from './icons'
import {Icon} from '.'
import type {IconType} from '.'

const types = Object.keys(icons).filter((key) => key !== 'viewBox') as IconType[]

export default {
  大小: () => (
    <Flex justify="between">
      {['xxs', 'xs', 'sm', 'md', 'big', 'lg'].map((size) => (
        <Icon key={size} type="shop" size={size} color="#31B7AA" />
      ))}
    </Flex>
  ),
  全部: () => (
    <Flex wrap="wrap" align="start">
      {types.map((type) => (
        <View key={type} style={{width: 96, alignItems: 'center', gap: 4, paddingVertical: 8}}>
          <Icon type={type} size="big" />
          <Text style={{fontSize: 9, textAlign: 'center'}}>{type.replace('icon-', '')}</Text>
        </View>
      ))}
    </Flex>
  ),
} satisfies Demos
