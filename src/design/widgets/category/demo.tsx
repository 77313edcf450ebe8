/*
 * Shows the category widget with its search row, in a fixed height because the widget fills its
 * parent.
 */
import {View} from 'react-native'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import Category from '.'
import type {Settings} from '.'

export default {
  带搜索行: () => (
    <View style={{height: 560}}>
      <Category {...demoProps<Settings>({showSearchRow: true})} />
    </View>
  ),
} satisfies Demos
