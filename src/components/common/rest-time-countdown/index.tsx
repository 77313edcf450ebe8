import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {useCountDown} from '@/hooks/use-count-down'
import {split} from '@/kit/countdown/time-left'
import {TextOrElement} from '@/kit/text/text-or-element'

/** Days, hours, minutes and seconds, with leading zeros. */
export type RestTime = Record<'d' | 'h' | 'm' | 's', string>

interface Props {
  /** In milliseconds. The countdown starts again when this has another number of whole seconds. */
  restTime: number
  /** Called once when the time runs out, but not if there was none from the start. */
  onEnd?: (() => void) | undefined
  children: (left: RestTime) => ReactNode
  /** Replaces the time once it has run out. */
  overText?: ReactNode
  leftPadLength?: number
  /** Freezes the countdown. */
  stop?: boolean
  style?: StyleProp<ViewStyle>
}

export function RestTimeCountdown({restTime, onEnd, children, overText, leftPadLength = 2, stop, style}: Props) {
  const given = Math.max(0, Math.trunc(restTime / 1000))
  const {leftTime} = useCountDown(stop ? null : given, {unit: 's', manual: !given, onEnd})
  const seconds = stop ? given : Math.ceil(leftTime / 1000) // Ticks come a little late, so this rounds up.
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
