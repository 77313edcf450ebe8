/*
 * Shows the same two prices at five sizes. "lg" has no entry in `SIZES`, so it shows the fallback
 * of 18.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {MemberPrice} from '.'

const prices = {memberPrice: 11699, normalPrice: 12999}
const box = {backgroundColor: '#F7F7F7', marginBottom: 8}

export default {
  大小: () =>
    ['xs', 'sm', 'md', 'lg', 'big'].map((size) => (
      <View key={size} style={box}>
        <MemberPrice {...prices} size={size} />
      </View>
    )),
} satisfies Demos
