import {memo} from 'react'
import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {NativeLinearGradient} from '@/kit/gradient'

type Props = PropsWithChildren<{
  /** The colour at the left. */
  start: string
  /** The colour at the right. */
  end: string
  /** How far the first colour reaches, and where the other one begins, as shares of the width. */
  locations?: readonly number[]
  style?: StyleProp<ViewStyle>
}>

const LEFT = {x: 0, y: 0}
const RIGHT = {x: 1, y: 0}

/** Two colours behind anything: a badge, a banner, the face of a coupon. */
export const GradientWrapper = memo(function GradientWrapper({start, end, ...props}: Props) {
  return <NativeLinearGradient colors={[start, end]} start={LEFT} end={RIGHT} {...props} />
})
