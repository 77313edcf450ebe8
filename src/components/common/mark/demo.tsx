/*
 * Shows the five marks of `MARKS` side by side. `Mark` has no size of its own, so each one gets
 * its width and height here.
 */
import {View} from 'react-native'
import type {Demos} from '@/kit/demo'
import {Mark} from '.'

export default {
  全部: () => (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: 12}}>
      <Mark name="member" style={{width: 29, height: 16}} />
      <Mark name="prescription" style={{width: 66, height: 22}} />
      <Mark name="medicalInsurance" style={{width: 38, height: 20}} />
      <Mark name="crossBorder" style={{width: 46, height: 16}} />
      <Mark name="soldOut" style={{width: 64, height: 64}} />
    </View>
  ),
} satisfies Demos
