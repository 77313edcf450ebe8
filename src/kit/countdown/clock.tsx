import {useEffect, useEffectEvent, useState} from 'react'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import dayjs from 'dayjs'
import type {ConfigType} from 'dayjs'
import {Text} from '@/kit/text'
import {styles} from './style'
import {getSecondsLeft, split, write} from './time-left'
import type {Accuracy, TimeLeft} from './time-left'

const LOADED_AT = Date.now()

export interface ClockProps {
  /** Counts down to `deadline`. Without, the time of day is shown. */
  isCountDown?: boolean
  deadline?: ConfigType
  /** Of the time of day, a pattern. Of the time left, a function that draws it. */
  format?: string | ((left: TimeLeft) => ReactNode)
  /** What the time left is cut to when no function draws it. */
  accuracy?: Accuracy
  /** Milliseconds between two looks at the clock. */
  interval?: number
  onFinish?: () => void
  textStyle?: StyleProp<TextStyle>
}

export function Clock({isCountDown, deadline = LOADED_AT, format = 'HH:mm:ss', ...props}: ClockProps) {
  const {accuracy = 'second', interval = 1000, textStyle} = props
  // A number, so that a new object for the same moment doesn't start anew.
  const end = isCountDown && deadline ? dayjs(deadline).valueOf() : undefined
  const now = useNow(interval, end, props.onFinish)

  const getContent = () => {
    if (end === undefined) return dayjs(now).format(typeof format === 'string' ? format : undefined)
    const left = split(getSecondsLeft(end, now))
    return typeof format === 'function' ? format(left) : write(left, accuracy)
  }
  const content = getContent()
  if (typeof content !== 'string' && typeof content !== 'number') return content
  return (
    <Text testID="countdown-text" role="timer" style={[styles.figures, textStyle]}>
      {content}
    </Text>
  )
}

/** The time, looked up again at each tick. The clock stops at `end`. */
function useNow(interval: number, end: number | undefined, onFinish?: () => void) {
  const [now, setNow] = useState(Date.now)
  const finish = useEffectEvent(() => onFinish?.())
  useEffect(() => {
    setNow(Date.now())
    const timer = setInterval(() => {
      const time = Date.now()
      setNow(time)
      if (end === undefined || getSecondsLeft(end, time) > 0) return
      clearInterval(timer)
      finish()
    }, interval)
    return () => clearInterval(timer)
  }, [interval, end])
  return now
}
