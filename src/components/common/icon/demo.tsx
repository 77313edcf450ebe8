import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Flex} from '@/kit/flex'
import {Text} from '@/kit/text'
import {later} from '@/platform/later'
import {Icon} from '.'
import type {IconType} from '.'

// A plain import would move the drawings into the file that all lazy pages share, and Home's icons would wait for it.
const All = later(async () => {
  const {icons} = await import('./icons')
  const types = Object.keys(icons).filter((key) => key !== 'viewBox') as IconType[]
  return {default: () => <Grid types={types} />}
})

const Grid = ({types}: {types: IconType[]}) => (
  <Flex wrap="wrap" align="start">
    {types.map((type) => (
      <View key={type} style={{width: 96, alignItems: 'center', gap: 4, paddingVertical: 8}}>
        <Icon type={type} size="big" />
        <Text style={{fontSize: 9, textAlign: 'center'}}>{type.replace('icon-', '')}</Text>
      </View>
    ))}
  </Flex>
)

export default {
  大小: () => (
    <Flex justify="between">
      {['xxs', 'xs', 'sm', 'md', 'big', 'lg'].map((size) => (
        <Icon key={size} type="shop" size={size} color="#31B7AA" />
      ))}
    </Flex>
  ),
  全部: () => <All />,
} satisfies Demos
