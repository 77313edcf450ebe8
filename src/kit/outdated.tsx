import type {PropsWithChildren} from 'react'
import {Animated} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {outOfReach} from '@/kit/out-of-reach'
import {useFade} from '@/kit/use-fade'

type Props = PropsWithChildren<{isOutdated: boolean; style?: StyleProp<ViewStyle>}>

/** For what the backend is about to replace. It takes no press until then, and turns pale if that takes a while. */
export const Outdated = ({isOutdated, style, children}: Props) => (
  <Animated.View collapsable={false} style={[style, {opacity: useFade(isOutdated)}]} {...outOfReach(isOutdated)}>
    {children}
  </Animated.View>
)
