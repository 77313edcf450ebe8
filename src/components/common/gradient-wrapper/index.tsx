import {memo} from 'react'
import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {NativeLinearGradient} from '@/kit/gradient'

type Props = PropsWithChildren<{
  start: string
  end: string
  /** The end of the first colour and the start of the second one, as shares of the width. */
  locations?: readonly number[]
  /** The colours change from the upper left to the lower right corner. */
  isDiagonal?: boolean
  style?: StyleProp<ViewStyle>
}>

const LEFT = {x: 0, y: 0}
const RIGHT = {x: 1, y: 0}
const LOWER_RIGHT = {x: 1, y: 1}

/** A background that changes from the colour `start` at the left to `end` at the right. */
export const GradientWrapper = memo(function GradientWrapper({start, end, isDiagonal, ...props}: Props) {
  return <NativeLinearGradient colors={[start, end]} start={LEFT} end={isDiagonal ? LOWER_RIGHT : RIGHT} {...props} />
})
