/*
 * Draws the label for four kinds of delivery side by side, to compare their texts and colours.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {DeliveryLabel} from '.'

const every = () => (
  <View style={{flexDirection: 'row', gap: 8}}>
    {(['RAPID', 'COLD_CHAIN_SELF_RAPID', 'CITY', 'B2C'] as const).map((label) => (
      <DeliveryLabel key={label} delivery={label} />
    ))}
  </View>
)

export default {一般: every} satisfies Demos
