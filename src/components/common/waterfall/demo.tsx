/*
 * A waterfall of 200 blocks with no scroller around it, so it brings its own, bounded by the
 * `View`.
 */
import {View} from 'react-native'
import {SkeletonBlock} from '@/components/common/skeleton'
import type {Demos} from '@/kit/demo'
import {Waterfall} from '.'

/**
 * Lengths lie between 80 and 199 and are the same on each run: ids 0 to 4 give 80, 117, 154, 191
 * and 108.
 */
const cards = Array.from({length: 200}, (_, id) => ({id, length: 80 + ((id * 37) % 120)}))

export default {
  自己滚动: () => (
    <View style={{height: 480}}>
      <Waterfall
        data={cards}
        renderItem={({item}) => <SkeletonBlock height={item.length} style={{marginBottom: 7}} />}
      />
    </View>
  ),
} satisfies Demos
