import type {PropsWithChildren} from 'react'
import {Animated} from 'react-native'
import {useFade} from '@/kit/use-fade'
import {useItemDetail} from '../data/context'

/** Prices turn pale while they are those of the last choice, because the backend hasn't answered the new one. */
export function LastPrice({children}: PropsWithChildren) {
  const {unanswered} = useItemDetail()
  return <Animated.View style={{opacity: useFade(!!unanswered)}}>{children}</Animated.View>
}
