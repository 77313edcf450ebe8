import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {useCountDown} from '@/hooks/use-count-down'
import {split} from '@/kit/countdown/time-left'
import {TextOrElement} from '@/kit/text/text-or-element'

/** Days, hours, minutes and seconds, with zeros in front. */
export type RestTime = Record<'d' | 'h' | 'm' | 's', string>

interface Props {
  /** Milliseconds from now on. The countdown begins anew when it gets another number of whole seconds. */
  restTime: number
  /** Once, when the time runs out. Not if there was none from the start. */
  onEnd: () => void
  children: (left: RestTime) => ReactNode
  /** In place of the time, once there is none left. */
  overText?: ReactNode
  /** Digits of each field, at least. */
  leftPadLength?: number
  /** Shows the time as it is. */
  stop?: boolean
  style?: StyleProp<ViewStyle>
}

/** How much time is left until a moment, second by second. Its owner draws it. */
export function RestTimeCountdown({restTime, onEnd, children, overText, leftPadLength = 2, stop, style}: Props) {
  const given = Math.max(0, Math.trunc(restTime / 1000))
  const {leftTime} = useCountDown(stop ? null : given, {unit: 's', manual: !given, onEnd})
  const seconds = stop ? given : Math.ceil(leftTime / 1000) // ticks come a little late
  return (
    <View role="timer" style={style}>
      {!seconds && overText ? <TextOrElement content={overText} /> : children(write(seconds, leftPadLength))}
    </View>
  )
}

function write(time: number, length: number): RestTime {
  const {days, hours, minutes, seconds} = split(time)
  const pad = (value: number) => String(value).padStart(length, '0')
  return {d: pad(days), h: pad(hours), m: pad(minutes), s: pad(seconds)}
}
