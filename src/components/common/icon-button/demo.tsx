/*
 * Shows `IconButton` in its default look, with a size and colour of its own, and as a link.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Toast} from '@/kit/toast'
import {IconButton} from '.'

const press = () => Toast.info('已按下')

export default {
  颜色和大小: () => (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: 32, padding: 12}}>
      <IconButton type="share" label="分享" onPress={press} />
      <IconButton type="share" label="分享" icon={{size: 28}} iconColor="#31B7AA" onPress={press} />
    </View>
  ),
  // Here `linkParams` takes the place of `onPress`: it names a route, and no handler is given.
  打开一个页面: () => (
    <View style={{flexDirection: 'row', padding: 12}}>
      <IconButton type="cart" label="购物车" linkParams={['Cart']} />
    </View>
  ),
} satisfies Demos
