import type {PropsWithChildren} from 'react'
import {View} from 'react-native'
import {GLANCE_MS, useSettled} from '@/kit/use-settled'
import {useItemDetail} from '../../data/context'

/**
 * Coupons and evaluations may come late, and push down what stands below them. The page then takes no press for a
 * moment, because people have aimed at what was there before.
 */
export function SteadyContent({children}: PropsWithChildren) {
  const {dynamicData, evaluations} = useItemDetail()
  const names = dynamicData.coupons.map(({coupon}) => coupon?.couponName)
  const isSettled = useSettled(JSON.stringify([names, evaluations?.total]), GLANCE_MS)
  // Without `collapsable`, phones would build the sections' views anew each time.
  return (
    <View collapsable={false} {...(!isSettled && {pointerEvents: 'none'})}>
      {children}
    </View>
  )
}
